import { waitFor } from '@testing-library/react-native';
import { configureStore } from '../../app/store/configureStore';
import { ask } from '../../test/app';
import { playService, status } from '../../test/service';
import {
  doChangeLoginCompanyAccount,
  doCleanCompanyId,
  doCreateLoginCompanyAccount,
  doSendPassword,
  getCompanyDomain,
  onCompanyLoginFormFieldChange,
} from './authActions';
import { getCurrentUser } from './authService';
import type { SavedAccount } from './loginRecords';

const service = playService();
const LOOKUP = 'api/company/getCompanyListByCompanyId';
/** Only the first of the rows counts. */
const company = (companyShortName: string) => ({ list: [{ companyShortName }, null] });
const account = (accountId: string, companyId: string): SavedAccount => ({
  accountId,
  companyId,
  password: 'secret',
  isSaved: true,
  companyShortName: '',
});

const ben = doChangeLoginCompanyAccount(account('ben', 'two'));

test.each([
  ['a new account', doCreateLoginCompanyAccount(), { companyId: '', companyShortName: '', isFindingCompany: false }],
  ['a cleared field', doCleanCompanyId(), { companyId: '', companyShortName: '', isFindingCompany: false }],
  ['another saved account', ben, { accountId: 'ben', companyId: 'two', companyShortName: 'Two' }],
])('a company that the form no longer asks for changes nothing: %s', async (_name, next, expected) => {
  service.calls.length = 0;
  service.answer(LOOKUP, company('One'));
  const release = service.hold(LOOKUP);
  const store = configureStore();
  store.dispatch(onCompanyLoginFormFieldChange('companyId', 'one'));
  store.dispatch(getCompanyDomain('one'));
  await waitFor(() => expect(service.calls).toHaveLength(1));
  service.answer(LOOKUP, company('Two'));
  store.dispatch(next);
  release();
  await waitFor(() => expect(store.getState().auth).toMatchObject({ ...expected, isLoading: false }));
  await new Promise((resolve) => setTimeout(resolve));
  expect(store.getState().auth).toMatchObject(expected);
});

test.each([
  ['a service that is down', status(503), true],
  ['a service that fails', status(500), true],
  ['a page of the network to log in to', () => Promise.resolve(new Response('<html>')), true],
  ['a code that names no company', { list: [] }, false],
])('a lookup is worth another try, or not: %s', async (_name, reply, isKept) => {
  jest.spyOn(console, 'warn').mockImplementation();
  service.answer(LOOKUP, reply);
  const store = configureStore();
  const lookup = getCompanyDomain('one');
  store.dispatch(lookup);
  await waitFor(() => expect(store.getState().auth.isFindingCompany).toBe(false));
  expect(store.getState().auth.failedLookup).toBe(isKept ? lookup : null);

  service.answer(LOOKUP, company('One'));
  store.dispatch(lookup);
  await waitFor(() => expect(store.getState().auth).toMatchObject({ companyShortName: 'One', errorMsgLogin: '' }));
});

test.each([
  [{ status: 'Y', message: 'sent{{mail}}a***@b.example' }, /^新密碼已寄至a\*\*\*@b\.example/],
  [{ status: 0, message: 'userInfo.error.noEmail' }, /e-Mail/],
  ['odd', /未知/],
])('people hear of a forgotten password what the service says: %j', async (answer, words) => {
  service.answer('forgetPassword', answer);
  const form = {
    forgetPWDAccountId: 'amy',
    forgetPWDBirthday: '1990/01/02',
    forgetPWDCompanyId: 'one',
    forgetPWDUrl: '',
  };
  const store = configureStore();
  await ask(store, doSendPassword(form));
  expect(store.getState().auth.dialogContent).toMatch(words);
});

test.each([
  ['Y', true],
  ['false', false],
])('a company that says %j to a second factor has one: %s', async (tfaFlag, expected) => {
  service.answer('currentUser', { accountUID: 'amy', companyBasic: { tfaFlag } });
  expect(await getCurrentUser()).toMatchObject({ tfaFlag: expected });
});
