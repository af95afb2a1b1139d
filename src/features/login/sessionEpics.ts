import { APP_INFO } from '../../core/appConstants';
import { AppGlobal } from '../../core/AppGlobal';
import { nativeFileStore } from '../../core/storage/nativeFileStore';
import { setParamsFromStorage } from '../../core/storage/storage';
import type { Action, Sent } from '../../core/store/Action';
import { requestEpic, stepEpic } from '../../core/store/requestEpic';
import { takeStoredAppInfo } from '../../core/VersionCheck';
import type * as actions from './authActions';
import { getUserAccountInfo, sendMail, takeOverPhone, updateHealthLifeSeqSetting } from './authService';
import type { StorageData } from './loginRecords';
import { updatePersonalData } from '../profile/personalDataService';
import { orderOf, saveSeqSetting } from './settingsRecords';
import type { StoredLogin } from './storedLogin';
import {
  getLocalGlucoseSetting,
  getLocalHealthRecordSeq,
  getLocalUserStandard,
  type LoginUserInfo,
  saveAccounts,
} from './storedRecords';

/** Opens a session from what the phone keeps, without the service. */
export const offlineAutoLoginEpic = stepEpic(
  'OFFLINE_AUTO_LOGIN',
  async ({ loginUserInfo, storageData }: Action & { loginUserInfo: LoginUserInfo; storageData: StorageData }) => {
    const { accountUID } = loginUserInfo;
    // Somebody else's first login may have ended before the phone remembered it.
    await takeOverPhone(accountUID, accountUID);
    const [order, standard, glucose] = await Promise.all([
      getLocalHealthRecordSeq(accountUID),
      getLocalUserStandard(accountUID),
      getLocalGlucoseSetting(accountUID),
    ]);
    return {
      type: 'OFFLINE_AUTO_LOGIN_SUCCESS',
      accountUID,
      kept: { loginUserInfo, storageData, order: order ? orderOf(order) : {}, standard, glucose },
    };
  },
  (error) => ({ type: 'OFFLINE_AUTO_LOGIN_FAILURE', error }),
);

/** Sends the renewed answer about the sync of health data. */
export const updateSyncFlgEpic = stepEpic(
  'UPDATE_RECONFIRM_SYNC_FLAG',
  async ({ params: { flag } }: Sent<typeof actions.updateReconfirmSyncFlag>) => {
    await updatePersonalData({ isIot: flag, accountUid: String(AppGlobal.uid) });
    return { type: 'UPDATE_RECONFIRM_SYNC_FLAG_SUCCESS', flag };
  },
  (payload) => ({ type: 'UPDATE_RECONFIRM_SYNC_FLAG_FAILURE', payload }),
);

/** Switches the glucose feature on once the service has settings for it. */
export const getGlucoseDefinedEpic = requestEpic('GET_GLUCOSE_DEFINE', () => getUserAccountInfo({ glucose: true }));

/** Keeps a new order of the health cards. One made offline is sent with the next login. */
export const setHealthRecordSeqSettingEpic = stepEpic(
  'SET_HEALTHRECORD_SEQ_SETTING_REQUEST',
  async ({ params }: Sent<typeof actions.setHealthRecordSeqSettingAction>) => {
    if (!AppGlobal.isOfflineLogin) await updateHealthLifeSeqSetting(params);
    const isStored = await saveSeqSetting(params, Date.now());
    // It lies nowhere else yet.
    if (AppGlobal.isOfflineLogin && !isStored) throw new Error('The order was not stored');
    return { type: 'SET_HEALTHRECORD_SEQ_SETTING_SUCCESS', order: params };
  },
  (payload) => ({ type: 'SET_HEALTHRECORD_SEQ_SETTING_FAILURE', payload }),
);

export const sendMailEpic = requestEpic('SEND_PASSWORD', ({ payload }: Sent<typeof actions.doSendPassword>) =>
  sendMail(payload.forgetPWDAccountId, payload.forgetPWDBirthday, payload.forgetPWDCompanyId, payload.forgetPWDUrl),
);

export const deleteCompanyLoginAccount = stepEpic(
  'DELETE_LOGIN_COMPANY_ACCOUNT_REQUEST',
  async ({ storageData }: Sent<typeof actions.doDeleteLoginCompanyAccount>) => ({
    type: 'DELETE_LOGIN_COMPANY_ACCOUNT_SUCCESS',
    storageData: await saveAccounts(storageData, { mustBeStored: true }),
  }),
  (payload) => ({ type: 'DELETE_LOGIN_COMPANY_ACCOUNT_FAILURE', payload }),
);

const LAST_LOG = 9;
const SECRETS = ['password', 'ori_password', 'token', 'signatureData'];
const withoutSecrets = (key: string, value: unknown) => (SECRETS.includes(key) ? undefined : value);

/** Notes a start at which the accounts could not be read, in a ring of ten. */
export const updateLoginAccountLogTimesEpic = stepEpic(
  'GET_STORAGE_PARAMS_SUCCESS',
  async ({ payload: [accounts, userInfo, copy] }: Action & { payload: StoredLogin }) => {
    await takeStoredAppInfo();
    if ('error' in accounts) {
      const index = AppGlobal.getLogTimes() >= LAST_LOG ? 0 : AppGlobal.getLogTimes() + 1;
      AppGlobal.setLogTimes(index);
      const diagnostic = { time: Date.now(), content: [userInfo, copy], error: String(accounts.error) };
      await nativeFileStore.setAccountInfoLogsToFile(index, JSON.stringify(diagnostic, withoutSecrets));
      void setParamsFromStorage(APP_INFO, AppGlobal.getAppInfo());
    }
    return { type: 'GET_APP_INFO_SUCCESS' };
  },
  (payload) => ({ type: 'GET_APP_INFO_FAILURE', payload }),
);
