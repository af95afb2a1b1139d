import { waitFor } from '@testing-library/react-native';
import { alerts } from '../../components/dialogs/showAlert';
import {
  ACCOUNTS_INFO,
  AVATAR_SOURCE,
  BASIC_MEASUREMENT,
  HEALTH_RECORD_SEQ_SETTING,
  LOGIN_ACCOUNTS,
  LOGIN_USER_INFO,
} from '../../core/appConstants';
import { AppGlobal } from '../../core/AppGlobal';
import { Database } from '../../core/database/Database';
import { dicomFolder } from '../../core/ports/dicomFolder';
import { clearCookies } from '../../core/ports/httpTraces';
import { keyValueStore } from '../../core/ports/keyValueStore';
import { getParamsFromStorage, setParamsFromStorage } from '../../core/storage/storage';
import { hearAnswers } from '../../core/store/useRequest';
import { getPostParams, postMessage } from '../../core/sync/postMessage';
import { attachSyncWorker, type SyncMessage, syncWorker } from '../../core/sync/syncWorker';
import { configureStore } from '../../app/store/configureStore';
import { ask } from '../../test/app';
import * as phone from '../../test/phoneSqlite';
import { ok, playService, status } from '../../test/service';
import { saveBiometricsInfo } from '../biometrics/biometricsInfo';
import {
  doAutoLogin,
  doAutoOfflineLogin,
  doCheckIsApprove,
  doDeleteLoginCompanyAccount,
  doForceLogin,
  doVerifyOTP,
  getStoredAccounts,
  setHealthRecordSeqSettingAction,
  updateSyncFlag,
} from './authActions';
import { loginInfoOf } from './authState';
import { NO_ACCOUNT, type StorageData } from './loginRecords';
import { findOfflineLogin } from './storedLogin';
import { getLoginAccountInfos, getLoginUserInfo, renewPassword, saveAccounts } from './storedRecords';

jest.mock('../../core/ports/sqlite');
jest.mock('../../core/ports/httpTraces', () => ({ clearCookies: jest.fn() }));
jest.mock('../../core/ports/biometrics', () => ({
  RNOzvinBiometrics: {
    isSensorAvailable: () => Promise.resolve({ available: true, biometryType: 'FaceID' }),
    biometricKeysExist: () => Promise.resolve({ keysExist: true }),
  },
}));

const service = playService();

const FROM_ANOTHER_PHONE = { preDeviceToken: 'another phone' };

const accounts = (others: Partial<StorageData> = {}): StorageData => ({
  ...NO_ACCOUNT,
  uniqueId: 'this-phone',
  userAccountInfos: [],
  userURL: AppGlobal.url,
  accountUID: 'amy',
  unansweredUID: '',
  token: 'token of amy',
  ...others,
});

let store: ReturnType<typeof configureStore>;
const state = () => store.getState();

/** A start of the app, up to where the screen would log in again. */
async function start() {
  store = configureStore();
  await ask(store, getStoredAccounts());
  store.dispatch(doAutoLogin(loginInfoOf(state().auth)));
}
const loggedIn = () => waitFor(() => expect(state().global.isLoggedIn).toBe(true));

/** Somebody opens the app, or goes on with the form that is open, and presses the login button. */
async function logIn(accountUID: string, { isStart = true, preDeviceToken = '' } = {}) {
  if (isStart) {
    store = configureStore();
    await ask(store, getStoredAccounts());
  }
  const headers = { 'x-auth-token': `token of ${accountUID}` };
  service.answer('login.html', () => Response.json({ success: true, preDeviceToken }, { headers }));
  service.answer('currentUser', { accountUID });
  store.dispatch(doForceLogin({ ...loginInfoOf(state().auth), isSubmitLogin: true }));
}

const PRIVACY = { status: true, url: '/policy' };
/** The same, but one of the service's answers is missing. */
async function failToLogIn(...login: Parameters<typeof logIn>) {
  service.answer('isApprove', status(503));
  await logIn(...login);
  await waitFor(() => expect(state().auth.state).toBe('CHECK_PRIVACY_IS_APPROVE_FAILURE'));
  service.answer('isApprove', PRIVACY);
}

const limit = (defType: string, defValue: string) => ({ defGroup: 'StandardValue', defType, defValue });

beforeEach(async () => {
  service.calls.length = 0;
  AppGlobal.resetUser();
  AppGlobal.setToken('');
  await setParamsFromStorage(LOGIN_ACCOUNTS, accounts());
  await Database.reset('amy');
  for (const [path, reply] of Object.entries({
    'api/authenticate/type': { validTfa: true },
    currentUser: { accountUID: 'amy' },
    isApprove: PRIVACY,
    'api/updateDeviceToken': ok,
    'api/setting': { core: ['HomeNavigator'] },
    'api/getLanguageList': [],
    'api/getUserAccountInfo': {},
    'api/getPersonalDefinedData': { initSetting: 'Finish' },
    'api/getUserInfo': {},
    'protobuf/sync/reset': ok,
    doLogout: ok,
  })) {
    service.answer(path, reply);
  }
});

test('a login needs no more than the service is bound to send', async () => {
  service.answer('api/setting', {});
  service.answer('api/getLanguageList', [{ languageCode: 'zh_TW', showName: '繁體中文', default: null }]);
  await start();
  await loggedIn();
  expect(AppGlobal).toMatchObject({ isGoToKeyreport: true, needUpdatePassword: true, allowIot: false });
});

test('rows that nobody can use keep nobody out', async () => {
  service.answer('isApprove', { status: true });
  service.answer('api/setting', { core: [null, 'HomeNavigator', 7] });
  service.answer('api/getLanguageList', [
    null,
    { languageCode: 'zh_TW' },
    { languageCode: 'en_US', showName: 'English' },
  ]);
  service.answer('api/getUserAccountInfo', {
    healthRecordSeqDefine: [null, { defType: 'Sleep' }, { defType: 'Glucose', listseq: '2' }],
  });
  await start();
  await loggedIn();
  expect(AppGlobal).toMatchObject({ navigatorIncluded: ['HomeNavigator'], healthRecordSeqSetting: { Glucose: 2 } });
});

test('a logout stops the sync, and no token outlives it', async () => {
  const tasks: SyncMessage[] = [];
  attachSyncWorker(() => ({ deliver: (message) => void tasks.push(message) }));
  await start();
  await loggedIn();
  store.dispatch({ type: 'LOGOUT' });
  expect(tasks.at(-1)).toMatchObject({ task: 'terminate', uid: 'amy' });
  store.dispatch({ type: 'LOGOUT' });
  await ask(store, getStoredAccounts());
  await waitFor(() => expect(service.calls.at(-1)).toMatchObject({ path: 'doLogout', token: 'token of amy' }));
  expect(AppGlobal.token).toBe('');
});

test('the cookies of a session go after its farewell, unless somebody has logged in since', async () => {
  const comeAndGo = async () => {
    await start();
    await loggedIn();
    jest.mocked(clearCookies).mockClear();
    service.calls.length = 0;
    const release = service.hold('doLogout');
    store.dispatch({ type: 'LOGOUT' });
    await waitFor(() => expect(service.count('doLogout')).toBe(1));
    expect(clearCookies).not.toHaveBeenCalled();
    return release;
  };
  (await comeAndGo())();
  await waitFor(() => expect(clearCookies).toHaveBeenCalledTimes(1));

  await setParamsFromStorage(LOGIN_ACCOUNTS, accounts());
  const release = await comeAndGo();
  service.answer('login.html', () => Response.json({ success: true }, { headers: { 'x-auth-token': 'token of ben' } }));
  store.dispatch(doForceLogin(loginInfoOf(state().auth)));
  await loggedIn();
  const farewell = new Promise<void>((resolve) => {
    hearAnswers(({ type }) => type.startsWith('LOGOUT_') && resolve());
  });
  release();
  await farewell;
  expect(clearCookies).not.toHaveBeenCalled();
});

test('a session opened without the service knows the glucose settings, and goes online by the second factor', async () => {
  service.answer('currentUser', { accountUID: 'amy', glucose: true });
  service.answer('api/setting', { core: ['HomeNavigator', 'GlucoseNavigator'] });
  service.answer('api/getUserAccountInfo', {
    glucoseDefine: [limit('LowGlucose', '75'), limit('HighGlucose', '155')],
  });
  service.answer('api/getUserInfo', { accountUID: 'amy' });
  const startOffline = async () => {
    AppGlobal.resetUser();
    store = configureStore();
    const kept = await waitFor(async () => (await findOfflineLogin()) ?? Promise.reject(new Error('not stored yet')));
    await ask(store, doAutoOfflineLogin(kept.loginUserInfo, kept.storageData));
  };
  await start();
  await loggedIn();
  await startOffline();
  expect(AppGlobal).toMatchObject({ isOfflineLogin: true, glucose: true, lowGlucose: 75, heighGlucose: 155 });

  service.answer('api/authenticate/type', { accountUid: 'amy', validTfa: false });
  const goOnline = () => store.dispatch({ type: 'OFFLINE_TO_ONLINE_LOGIN', loginInfo: loginInfoOf(state().auth) });
  goOnline();
  await waitFor(() => expect(state().auth.isOTP).toBe(true));
  expect(AppGlobal).toMatchObject({ isOfflineLogin: true, isLoggedIn: false });

  // Whose feature was switched off meanwhile finds it off at the next start, too.
  service.answer('api/authenticate/type', { validTfa: true });
  service.answer('currentUser', { accountUID: 'amy', glucose: false });
  service.answer('api/getUserAccountInfo', {});
  goOnline();
  await loggedIn();
  expect(AppGlobal.isOfflineLogin).toBe(false);
  await startOffline();
  expect(AppGlobal.glucose).toBe(false);

  // Offline it would lie on the phone alone.
  const writing = jest.spyOn(keyValueStore, 'setItem').mockRejectedValue(new Error('The disk is full'));
  const reorder = await ask(store, setHealthRecordSeqSettingAction({ Sleep: 1 }));
  expect(reorder.type).toBe('SET_HEALTHRECORD_SEQ_SETTING_FAILURE');
  writing.mockRestore();

  store.dispatch({ type: 'LOGOUT' });
  await waitFor(async () => expect(await findOfflineLogin()).toBeNull());
});

test('a logout blanks the token that an earlier version kept among the settings', async () => {
  await setParamsFromStorage(BASIC_MEASUREMENT, { weight: 60, token: 'old' });
  store = configureStore();
  store.dispatch({ type: 'LOGOUT' });
  await waitFor(() => expect(state().auth.state).toBe('LOGOUT_SUCCESS'));
  expect(await getParamsFromStorage(BASIC_MEASUREMENT)).toEqual({ weight: 60, token: '' });
});

test('no token lies on the phone between the stored signature and the sensor', async () => {
  await saveBiometricsInfo({ accountId: 'amy', accountUID: 'amy', accountName: 'Amy', signatureData: 'signature' });
  service.answer('api/authenticate/type', { accountUid: 'amy', biometryType: 'FACE_ID', validTfa: false });
  const tokens: string[] = [];
  service.answer('api/authenticate/signature/verify', async () => {
    tokens.push((await getLoginAccountInfos()).token);
    return Response.json(true);
  });
  await start();
  await waitFor(() => expect(state().auth).toMatchObject({ loginInfo: { accountUID: 'amy' }, isOTP: false }));
  expect(tokens).toEqual(['']);

  store.dispatch(doCheckIsApprove(loginInfoOf(state().auth)));
  await loggedIn();
  expect((await getLoginAccountInfos()).token).toBe('token of amy');
});

test('only a plain yes of the service passes the second factor', async () => {
  jest.spyOn(console, 'warn').mockImplementation();
  store = configureStore();
  for (const reply of [false, 'false', { error: 'The code is wrong' }, true]) {
    service.answer('api/authenticate/otp/verify', reply);
    await ask(store, doVerifyOTP('123456'));
    expect(state().auth.state).toBe(`LOGIN_VERIFY_OTP_SMS_${reply === true ? 'SUCCESS' : 'FAILURE'}`);
  }
});

test('the question about health data is asked until it is answered, also at the next starts', async () => {
  const asked = () => waitFor(() => expect(state().auth.state).toBe('TRIGGER_IOT_ALERT'));
  const answer = () => {
    const { storageData, policyUrl, privacyStatus } = state().auth;
    store.dispatch(updateSyncFlag({ isIot: true, policyUrl, privacyStatus, storageData: storageData ?? accounts() }));
  };
  service.answer('login.html', { success: true });
  service.answer('currentUser', { accountUID: 'ben' });
  store = configureStore();
  await ask(store, getStoredAccounts());
  store.dispatch(doForceLogin(loginInfoOf(state().auth)));
  await asked();
  await start();
  await asked();

  service.answer('api/updatePersonalPartialData', status(500));
  answer();
  await waitFor(() => expect(service.count('api/updatePersonalPartialData')).toBe(1));
  await asked();
  service.answer('api/updatePersonalPartialData', { status: true });
  answer();
  await loggedIn();
  await start();
  await loggedIn();
});

test('a phone without an id lets people in, and keeps their accounts', async () => {
  await setParamsFromStorage(LOGIN_ACCOUNTS, accounts({ accountId: 'amy', isSaved: true }));
  const device = jest.requireMock<{ getUniqueId: () => Promise<string> }>('../../core/ports/device');
  const unnamed = jest.spyOn(device, 'getUniqueId').mockRejectedValue(new Error('The phone gives no device id'));
  await start();
  await loggedIn();
  expect(await getLoginAccountInfos()).toMatchObject({ accountId: 'amy', token: '' });
  unnamed.mockRestore();
});

test.each([
  ['amy', expect.objectContaining({ uri: 'data:image/jpeg;base64,Zm90bw==' })],
  ['ben', AVATAR_SOURCE],
])(
  'where no photo comes, that of the last login stays, if it was of the same account: %s',
  async (accountUID, shown) => {
    await setParamsFromStorage(LOGIN_USER_INFO, { accountUID, photo: 'Zm90bw==' });
    service.answer('api/getUserInfo', status(500));
    await start();
    await loggedIn();
    expect(state().auth.errorMsgLogin).toBe('');
    expect(AppGlobal.avatarSource).toEqual(shown);
    await waitFor(async () => expect((await getLoginUserInfo())?.accountUID).toBe('amy'));
  },
);

/** Holds a call of the service; tells when it has come, and lets it go on. */
const holdCall = (path: string) => {
  const release = service.hold(path);
  return { hasCome: () => service.count(path) > 0, release };
};

/** The same for the writing of the accounts. */
const holdAccounts = () => {
  const { setItem } = keyValueStore;
  let release: () => void = () => undefined;
  const released = new Promise<void>((resolve) => {
    release = resolve;
  });
  const writing = jest.spyOn(keyValueStore, 'setItem');
  writing.mockImplementation((key, value) => released.then(() => setItem(key, value)));
  const hasCome = () => writing.mock.calls.some(([key]) => key.startsWith(LOGIN_ACCOUNTS.key));
  return { hasCome, release: () => (writing.mockRestore(), release()) };
};

test.each([
  ['currentUser', () => holdCall('currentUser')],
  ['the accounts are being stored', holdAccounts],
  ['api/getUserAccountInfo', () => holdCall('api/getUserAccountInfo')],
  ['api/getPersonalDefinedData', () => holdCall('api/getPersonalDefinedData')],
  ['api/getUserInfo', () => holdCall('api/getUserInfo')],
])('a logout in the midst of the login leaves nobody logged in: %s', async (_moment, hold) => {
  const { hasCome, release } = hold();
  await start();
  await waitFor(() => expect(hasCome()).toBe(true));
  store.dispatch({ type: 'LOGOUT' });
  release();
  await waitFor(() => expect(state().auth.state).toBe('LOGOUT_SUCCESS'));
  expect(AppGlobal).toMatchObject({ isLoggedIn: false, token: '' });
  expect((await getLoginAccountInfos()).token).toBe('');
});

test.each([
  ['api/getUserAccountInfo', 'GET_PERSONALINFOSETTING_FAILURE', {}],
  ['api/getPersonalDefinedData', 'GET_PERSONAL_DEFINED_SETTING_FAILURE', { Sleep: 2 }],
])('a login that asks for two things at once ends at the one that fails: %s', async (path, end, order) => {
  service.answer('api/getUserAccountInfo', { healthRecordSeqDefine: [{ defType: 'Sleep', listseq: 2 }] });
  service.answer(path, status(500));
  await start();
  await waitFor(() => expect(state().auth).toMatchObject({ state: end, isLoading: false }));
  expect(AppGlobal.healthRecordSeqSetting ?? {}).toEqual(order);
  expect(state().global.isLoggedIn).toBe(false);
});

test('the norms of one person never reach the next one, however late they come', async () => {
  let answerLate: (answer: Response) => void = () => undefined;
  const norms = (exercise: number) => ({ initSetting: 'Finish', exercise });
  service.answer('api/getPersonalDefinedData', () => new Promise((resolve) => (answerLate = resolve)));
  await start();
  await waitFor(() => expect(service.count('api/getPersonalDefinedData')).toBe(1));
  store.dispatch({ type: 'LOGOUT' });
  await waitFor(() => expect(state().auth.state).toBe('LOGOUT_SUCCESS'));

  service.answer('currentUser', { accountUID: 'ben' });
  service.answer('api/getPersonalDefinedData', norms(2000));
  store.dispatch(doAutoLogin(loginInfoOf(state().auth)));
  answerLate(Response.json(norms(1000)));
  await loggedIn();
  expect(AppGlobal).toMatchObject({ uid: 'ben', userStandard: { dailyStep: 2000 } });
});

test.each([
  ['had to begin anew', () => Database.setNew()],
  ['went on on another phone, as a login that broke off has told', () => failToLogIn('amy', FROM_ANOTHER_PHONE)],
])('the service hears once that the health data %s', async (_case, begin) => {
  await begin();
  await start();
  await loggedIn();
  await waitFor(async () => expect(await Database.isNew()).toBe(false));
  expect(service.count('protobuf/sync/reset')).toBe(1);
  await start();
  await loggedIn();
  expect(service.count('protobuf/sync/reset')).toBe(1);
});

test.each([
  ["somebody else's login that broke off", () => failToLogIn('ben')],
  ['a return from another phone at the second try', () => failToLogIn('amy', FROM_ANOTHER_PHONE)],
  [
    'the loss of the stored accounts',
    () => Promise.all([LOGIN_ACCOUNTS, ACCOUNTS_INFO].map((entry) => setParamsFromStorage(entry, null))),
  ],
])('glucose values that may lie here alone outlive %s', async (_case, happen) => {
  await Database.executeQuery(`INSERT INTO BloodGlucose (uuid, startDate, endDate, value, unit, dataType, accountUid)
    VALUES ('typed', 1, 1, 90, 'mg/dl', 'Glucose_Bed', 'amy')`);
  await happen();
  await logIn('amy');
  await loggedIn();
  await waitFor(async () => expect(await Database.isNew()).toBe(false));
  expect(await Database.selectQuery('SELECT uuid FROM BloodGlucose')).toEqual([{ uuid: 'typed' }]);
});

test('the late answer to a login that broke off leaves the next person their token', async () => {
  const headers = { 'x-auth-token': 'renewed token of amy' };
  service.answer('api/setting', () => Response.json({ core: [] }, { headers }));
  const release = service.hold('api/setting');
  await failToLogIn('amy');
  // Only what was asked before waits on.
  service.hold('api/setting')();
  service.answer('api/setting', { core: ['HomeNavigator'] });
  await logIn('ben', { isStart: false });
  await loggedIn();
  release();
  await new Promise((resolve) => setTimeout(resolve));
  expect(AppGlobal).toMatchObject({ uid: 'ben', token: 'token of ben' });
});

test('nothing of a login that broke off is left while the next person logs in', async () => {
  service.answer('currentUser', { accountUID: 'amy', glucose: true });
  service.answer('api/setting', { core: ['GlucoseNavigator'] });
  service.answer('api/getUserAccountInfo', { glucoseDefine: [limit('LowGlucose', '75')] });
  service.answer('api/getPersonalDefinedData', status(503));
  await start();
  await waitFor(() => expect(state().auth.state).toBe('GET_PERSONAL_DEFINED_SETTING_FAILURE'));
  expect(AppGlobal).toMatchObject({ isLoggedIn: true, lowGlucose: 75 });

  service.answer('api/getPersonalDefinedData', { initSetting: 'Finish' });
  const release = service.hold('currentUser');
  await logIn('ben', { isStart: false });
  await waitFor(() => expect(AppGlobal.token).toBe('token of ben'));
  expect(service.calls.find(({ path }) => path.startsWith('login.html'))?.token).toBeNull();
  expect(AppGlobal).toMatchObject({ isLoggedIn: false, uid: undefined, lowGlucose: undefined });
  release();
  await loggedIn();
});

test('whoever comes back to the app starts no sync before the service knows what the phone lacks', async () => {
  const events: string[] = [];
  attachSyncWorker((report) => ({
    deliver: ({ task }) => {
      events.push(task);
      if (task === 'reset') report('{"sync":false}');
    },
  }));
  let shown = '';
  syncWorker.listen((text) => (shown = text));
  service.answer('protobuf/sync/reset', async () => {
    // Meanwhile people read that their data are coming.
    expect(shown).toBe('{"sync":true}');
    void postMessage(getPostParams('execute'));
    await new Promise((resolve) => setTimeout(resolve, 50));
    events.push('known');
    return new Response('OK');
  });
  await Database.setNew();
  await start();
  await waitFor(() => expect(events).toEqual(['reset', 'known', 'execute', 'execute']));
  expect(await Database.isNew()).toBe(false);
});

test('home shows from its beginning that a sync is coming, and no longer once nobody is in', async () => {
  const reports: string[] = [];
  attachSyncWorker(() => ({ deliver: () => undefined }));
  syncWorker.listen((text) => reports.push(text));
  service.answer('api/getUserInfo', status(401));
  const release = service.hold('api/getUserInfo');
  await start();
  await waitFor(() => expect(reports).toEqual(['{"sync":true}']));
  expect(state().global.isLoggedIn).toBe(false);
  release();
  await waitFor(() => expect(reports).toEqual(['{"sync":true}', '{"sync":false}']));
});

test('glucose limits that were chosen elsewhere win over those that the phone has kept', async () => {
  service.answer('currentUser', { accountUID: 'amy', glucose: true });
  service.answer('api/setting', { core: ['HomeNavigator', 'GlucoseNavigator'] });
  service.answer('api/userAccountInfo/update', ok);
  for (const high of [180, 150]) {
    service.answer('api/getUserAccountInfo', {
      // The order's date tells nothing of the limits.
      healthRecordSeqDefine: [{ defType: 'Sleep', listseq: 1, modifyDate: '2026-03-18T10:30:00' }],
      glucoseDefine: [limit('LowGlucose', '70'), limit('HighGlucose', String(high))],
    });
    await start();
    await loggedIn();
    expect(AppGlobal.heighGlucose).toBe(high);
  }
  expect(JSON.stringify(service.calls)).not.toContain('HighGlucose');
});

test("the health data of a person whose login the phone could not remember are nobody else's", async () => {
  jest.spyOn(console, 'error').mockImplementation();
  const writing = jest.spyOn(keyValueStore, 'setItem').mockRejectedValue(new Error('The quota has been exceeded'));
  await logIn('ben');
  await loggedIn();
  await Database.executeQuery('INSERT INTO StepCountStatistic VALUES (0, 9000, 300, 0, 1)');
  writing.mockRestore();
  const steps = () => Database.selectQuery('SELECT count FROM StepCountStatistic');
  await logIn('ben');
  await loggedIn();
  expect(await steps()).toEqual([{ count: 9000 }]);
  await setParamsFromStorage(LOGIN_ACCOUNTS, accounts());
  service.answer('currentUser', { accountUID: 'amy' });
  await start();
  await loggedIn();
  expect(await steps()).toEqual([]);
});

/** Has the database say whose the data are only when the given function is called. */
function holdOwner() {
  let answer = () => {};
  const opened = new Promise<void>((resolve) => (answer = resolve));
  const isOwner = Database.isOwner.bind(Database);
  jest.spyOn(Database, 'isOwner').mockImplementationOnce((...given) => opened.then(() => isOwner(...given)));
  return answer;
}

test("whoever was here last gets in before the database answers, and reads none of somebody else's data then", async () => {
  await Database.reset('ben');
  await Database.executeQuery('INSERT INTO StepCountStatistic VALUES (0, 9000, 300, 0, 1)');
  const answer = holdOwner();
  await start();
  await loggedIn();
  const steps = Database.selectQuery('SELECT count FROM StepCountStatistic');
  answer();
  expect(await steps).toEqual([]);
});

test('a login that has ended before the database answers empties nothing', async () => {
  await Database.renew('amy');
  await Database.executeQuery('INSERT INTO StepCountStatistic VALUES (0, 9000, 300, 0, 1)');
  const answer = holdOwner();
  await logIn('ben');
  await waitFor(() => expect(Database.isOwner).toHaveBeenCalled());
  store.dispatch({ type: 'LOGOUT' });
  await waitFor(() => expect(state().auth.state).toBe('LOGOUT_SUCCESS'));
  await logIn('amy', { isStart: false });
  answer();
  await loggedIn();
  expect(await Database.selectQuery('SELECT count FROM StepCountStatistic')).toEqual([{ count: 9000 }]);
});

test('accounts that could not be read at the start outlive the next login', async () => {
  const amy = { accountId: 'amy', password: 'secret', isSaved: true, companyId: 'demo', companyShortName: 'Demo' };
  await setParamsFromStorage(LOGIN_ACCOUNTS, accounts({ ...amy, userAccountInfos: [amy] }));
  const reading = jest.spyOn(keyValueStore, 'getItem').mockRejectedValue(new Error('The phone is locked'));
  store = configureStore();
  await ask(store, getStoredAccounts());
  reading.mockRestore();
  await logIn('ben', { isStart: false });
  await loggedIn();
  expect((await getLoginAccountInfos()).userAccountInfos).toEqual([amy]);
});

test('settings and images of the former account never reach the next one, even if its first login broke off', async () => {
  await dicomFolder.write('image', new Uint8Array(1));
  await setParamsFromStorage(HEALTH_RECORD_SEQ_SETTING, { Sleep: 1, modifyTime: Date.now() });
  service.answer('currentUser', { accountUID: 'ben' });
  service.answer('api/getUserAccountInfo', status(500));
  await start();
  await waitFor(() => expect(state().auth.state).toBe('GET_PERSONALINFOSETTING_FAILURE'));

  service.answer('api/getUserAccountInfo', { healthRecordSeqDefine: [{ defType: 'Sleep', listseq: 2 }] });
  await start();
  await loggedIn();
  expect(await dicomFolder.exists()).toBe(false);
  expect(AppGlobal.healthRecordSeqSetting).toEqual({ Sleep: 2 });
  expect(service.count('api/userAccountInfo/update')).toBe(0);
});

test('an account that could not be removed stays in the list', async () => {
  jest.spyOn(console, 'error').mockImplementation();
  await start();
  await loggedIn();
  const writing = jest.spyOn(keyValueStore, 'setItem').mockRejectedValueOnce(new Error('The disk is full'));
  store.dispatch(doDeleteLoginCompanyAccount(accounts()));
  await waitFor(() => expect(state().auth.errorMsgLogin).not.toBe(''));
  writing.mockRestore();
});

test('a changed password is remembered, and where there is no room for it none is', async () => {
  jest.spyOn(console, 'error').mockImplementation();
  const amy = { accountId: 'amy', password: 'old', isSaved: true, companyId: 'demo', companyShortName: 'Demo' };
  const remembered = async () => {
    const { password, userAccountInfos } = await getLoginAccountInfos();
    return [password, ...userAccountInfos.map((saved) => saved.password)];
  };
  await saveAccounts(accounts({ ...amy, userAccountInfos: [amy] }));
  await renewPassword('Amy', 'old', 'new');
  expect(await remembered()).toEqual(['new', 'new']);
  const writing = jest.spyOn(keyValueStore, 'setItem').mockRejectedValueOnce(new Error('The disk is full'));
  await renewPassword('amy', 'new', 'newest');
  writing.mockRestore();
  expect(await remembered()).toEqual(['', '']);
});

test('somebody else comes in on a full phone without health data or settings of the former, and reads why', async () => {
  jest.spyOn(console, 'error').mockImplementation();
  await Database.executeQuery(`INSERT INTO DeleteLog VALUES ('of amy', 'Step')`);
  await setParamsFromStorage(HEALTH_RECORD_SEQ_SETTING, { accountUID: 'amy', Sleep: 1, modifyTime: Date.now() });
  // Something else takes the room that a deleted file leaves.
  jest.spyOn(keyValueStore, 'setItem').mockRejectedValue(new Error('The disk is full'));
  service.answer('currentUser', { accountUID: 'ben' });
  service.answer('api/getUserAccountInfo', { healthRecordSeqDefine: [{ defType: 'Sleep', listseq: 2 }] });
  phone.state.isFull = true;
  await start();
  await loggedIn();
  expect(AppGlobal.healthRecordSeqSetting).toEqual({ Sleep: 2 });
  expect(service.count('api/userAccountInfo/update')).toBe(0);
  expect(alerts.get()).toMatchObject([{ content: expect.stringContaining('儲存空間已滿') as string }]);
  expect(phone.files.size).toBe(0);
});
