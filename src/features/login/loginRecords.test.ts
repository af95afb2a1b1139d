import type { CurrentUser } from './authService';
import { composeStorageData, type LoginInfo, type SavedAccount, withoutAccount } from './loginRecords';
import { isServiceNewer } from './settingsMerge';

const account = (accountId: string, isSaved = true): SavedAccount => ({
  accountId,
  password: `${accountId}-password`,
  isSaved,
  companyId: 'demo',
  companyShortName: 'Demo',
});
const amy = account('amy');
const user = { accountUID: 'uid-ben' } as CurrentUser;
const phone = { uniqueId: 'phone', userURL: 'https://service/', token: 'token' };

const login = (who: SavedAccount, opened: SavedAccount, others: Partial<LoginInfo> = {}): LoginInfo => ({
  ...who,
  ori_accountId: opened.accountId,
  ori_password: opened.password,
  ori_isSaved: opened.isSaved,
  ori_companyId: opened.companyId,
  ori_companyShortName: opened.companyShortName,
  accountUID: 'uid-amy',
  userAccountInfos: [amy],
  isSubmitLogin: true,
  ...others,
});

test('an account that is not to be remembered leaves no password behind', () => {
  const record = composeStorageData(login(account('ben', false), amy), user, phone);
  expect(JSON.stringify(record)).not.toContain('ben-password');
  expect(record).toMatchObject({ accountId: 'amy', accountUID: 'uid-ben', userAccountInfos: [amy] });
});

test('a remembered account is kept once, with its newest password', () => {
  const record = composeStorageData(login({ ...account('AMY'), password: 'new' }, amy), user, phone);
  expect(record.userAccountInfos).toEqual([{ ...amy, password: 'new' }]);
  expect(composeStorageData(login(account('ben'), amy), user, phone).userAccountInfos).toHaveLength(2);
});

test('the form opens with the newest password, also if the account was typed in anew', () => {
  const record = composeStorageData(login({ ...account('amy', false), password: 'new' }, amy), user, phone);
  expect(record).toMatchObject({ accountId: 'amy', password: 'new' });
});

test('nobody counts as the last one in until the person has been asked', () => {
  const record = composeStorageData(login(account('ben'), amy, { isSubmitLogin: false }), user, phone);
  expect(record.accountUID).toBe('');
});

test('a forgotten account takes the token with it', () => {
  const record = composeStorageData(login(amy, amy), user, phone);
  expect(withoutAccount(record, { accountId: 'Amy', companyId: 'DEMO' })).toMatchObject({
    accountId: '',
    password: '',
    token: '',
    userAccountInfos: [],
  });
});

test.each([
  ['nothing is stored', null, true],
  ['the stored time is unknown', {}, true],
  ['stored in the hour before', { modifyTime: '2026-03-01T08:59:59Z' }, true],
  ['stored in the same hour', { modifyTime: '2026-03-01T09:30:00Z' }, false],
  ['stored while the clock ran ahead', { modifyTime: '2026-05-01T09:00:00Z' }, true],
  ['stored before the clock was set back a little', { modifyTime: '2026-04-01T00:30:00Z' }, false],
])("the service's settings are taken or not: %s", (_, stored, expected) => {
  const now = Date.parse('2026-04-01');
  expect(isServiceNewer(stored, '2026-03-01T09:45:00Z', now)).toBe(expected);
  expect(isServiceNewer({ modifyTime: '2020-01-01' }, 'no date', now)).toBe(false);
});
