import { HEALTH_RECORD_SEQ_SETTING, LOGIN_ACCOUNTS } from '../../core/appConstants';
import { AppGlobal } from '../../core/AppGlobal';
import { keyValueStore } from '../../core/ports/keyValueStore';
import { setParamsFromStorage } from '../../core/storage/storage';
import type { Action } from '../../core/store/Action';
import { configureStore } from '../../core/store/configureStore';
import { doAutoLogin, doDeleteLoginCompanyAccount, getStoredAccounts } from './authActions';
import { loginInfoOf } from './authState';
import { NO_ACCOUNT, type StorageData } from './loginRecords';

jest.mock('../../core/ports/sqlite');

/** What the service answers, by path: data, or the status of an error. */
let replies: Record<string, unknown>;
const sent: { path: string; token: string | null }[] = [];
jest.spyOn(globalThis, 'fetch').mockImplementation((address, init) => {
  const path = (address as string).split('?')[0]?.replace(AppGlobal.url, '') ?? '';
  sent.push({ path, token: new Headers(init?.headers).get('x-auth-token') });
  const reply = replies[path];
  return Promise.resolve(typeof reply === 'number' ? new Response('', { status: reply }) : Response.json(reply ?? {}));
});
const wasSent = (path: string) => sent.some((call) => call.path === path);

const accounts = (others: Partial<StorageData> = {}): StorageData => ({
  ...NO_ACCOUNT,
  uniqueId: 'this-phone',
  userAccountInfos: [],
  userURL: AppGlobal.url,
  accountUID: 'amy',
  token: 'token of amy',
  ...others,
});

let store: ReturnType<typeof configureStore>;
const settle = () => new Promise((resolve) => setTimeout(resolve, 300));
const send = (action: Action) => store.dispatch(action);

/** A start of the app, up to where the screen would log in again. */
async function start() {
  store = configureStore();
  send(getStoredAccounts());
  await settle();
  send(doAutoLogin(loginInfoOf(store.getState().auth)));
}

beforeEach(async () => {
  sent.length = 0;
  AppGlobal.resetUser();
  AppGlobal.setToken('');
  await setParamsFromStorage(LOGIN_ACCOUNTS, accounts());
  replies = {
    'api/authenticate/type': { validTfa: true },
    currentUser: { accountUID: 'amy' },
    isApprove: { status: true, url: '/policy' },
    'api/setting': { core: ['HomeNavigator'] },
    'api/getLanguageList': [],
    'api/getPersonalDefinedData': { initSetting: 'Finish' },
  };
});

test('a login needs no more than the service is bound to send', async () => {
  replies['api/setting'] = {};
  replies['api/getLanguageList'] = [{ languageCode: 'zh_TW', showName: '繁體中文', default: null }];
  await start();
  await settle();
  expect(store.getState().global.isLoggedIn).toBe(true);
  expect(AppGlobal).toMatchObject({ isGoToKeyreport: true, needUpdatePassword: true, allowIot: false });
});

test('no token outlives the logout', async () => {
  await start();
  await settle();
  send({ type: 'LOGOUT' });
  send({ type: 'LOGOUT' });
  send(getStoredAccounts());
  await settle();
  expect(sent.at(-1)).toEqual({ path: 'doLogout', token: 'token of amy' });
  expect(AppGlobal.token).toBe('');
});

test('settings of the former account are never sent to the next one, even if its first login broke off', async () => {
  await setParamsFromStorage(HEALTH_RECORD_SEQ_SETTING, { Sleep: 1, modifyTime: Date.now() });
  replies.currentUser = { accountUID: 'ben' };
  replies['api/getUserAccountInfo'] = 500;
  await start();
  await settle();
  expect(store.getState().auth.state).toBe('GET_PERSONALINFOSETTING_FAILURE');

  replies['api/getUserAccountInfo'] = { healthRecordSeqDefine: [{ defType: 'Sleep', listseq: 2 }] };
  await start();
  await settle();
  expect(AppGlobal.healthRecordSeqSetting).toEqual({ Sleep: 2 });
  expect(wasSent('api/userAccountInfo/update')).toBe(false);
});

test('an account that could not be removed stays in the list', async () => {
  jest.spyOn(console, 'error').mockImplementation();
  await start();
  await settle();
  jest.spyOn(keyValueStore, 'setItem').mockRejectedValueOnce(new Error('The disk is full'));
  send(doDeleteLoginCompanyAccount(accounts()));
  await settle();
  expect(store.getState().auth.errorMsgLogin).not.toBe('');
});
