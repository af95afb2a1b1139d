import { AppGlobal } from '../../core/AppGlobal';
import { nativeFileStore } from '../../core/storage/nativeFileStore';
import type { Action, Sent } from '../../core/store/Action';
import type { ActionType } from '../../core/store/actionTypes';
import { stepEpic } from '../../core/store/requestEpic';
import { I18n } from '../../i18n/I18n';
import type * as actions from './authActions';
import {
  acceptedPrivacy,
  type AccountInfo,
  checkPrivacyIsApprove,
  getCurrentUser,
  getFunctionalAuthority,
  getLanguages,
  getUserAccountInfo,
  getUserPhoto,
  takeOverPhone,
  updateUserAccountInfo,
} from './authService';
import { checkOrUpdateUserDeviceInfo } from './deviceInfoService';
import { isRefused, loginFailure } from './loginFailure';
import { composeStorageData, type LoginInfo, mustAskForSync } from './loginRecords';
import { getPersonalDefinedData, type StandardData, updatePersonalData } from '../profile/personalDataService';
import { orderOf, saveMeasurement, saveSeqSetting, saveUserInfo, saveUserStandard } from './settingsRecords';
import { isServiceNewer } from './settingsMerge';
import { withStored } from './storedLogin';
import {
  getLocalHealthRecordSeq,
  getLoginUserInfo,
  phoneId,
  saveAccounts,
  type StoredSeqSetting,
} from './storedRecords';

/** Keeps the languages on offer, with the one in use marked, for the next start and for the settings. */
function keepLanguages(offered: Awaited<ReturnType<typeof getLanguages>>) {
  const languages = offered.map(({ languageCode, showName, default: isDefault }) => ({
    languageCode,
    showName,
    default: isDefault,
    device: languageCode === I18n.serverLocale,
  }));
  if (languages.length > 0) void nativeFileStore.setLanguagesToFile(JSON.stringify(languages));
  return languages;
}

/** Finds out who has logged in, and what the person must still agree to. */
export const checkPrivacyIsApproveEpic = stepEpic(
  'CHECK_PRIVACY_IS_APPROVE_REQUEST',
  async ({ loginInfo: form }: Action & { loginInfo: LoginInfo }) => {
    const [user, privacy, core, offered] = await Promise.all([
      getCurrentUser(),
      checkPrivacyIsApprove(),
      getFunctionalAuthority(),
      getLanguages(),
      checkOrUpdateUserDeviceInfo(AppGlobal.getDeviceInfo()),
    ]);
    const loginInfo = await withStored(form);
    // Only now: a login that breaks off must have deleted nothing, and what it still waits for goes on.
    await takeOverPhone(user.accountUID, loginInfo.accountUID);
    const { policyUrl, status: privacyStatus } = privacy;
    const languages = keepLanguages(offered);
    const storageData = await saveAccounts(
      composeStorageData(loginInfo, user, {
        uniqueId: await phoneId(),
        userURL: AppGlobal.url,
        token: AppGlobal.token ?? '',
      }),
    );
    const person = { user, core, allowIot: user.accountUID === loginInfo.accountUID && user.isIot };
    const next = { storageData, policyUrl, languages, person };
    if (mustAskForSync(loginInfo, user)) return { ...next, type: 'TRIGGER_IOT_ALERT', privacyStatus };
    return privacyStatus
      ? { ...next, type: 'GET_PERSONALINFOSETTING_REQUEST', payload: user }
      : { ...next, type: 'PRIVACY' };
  },
  loginFailure('CHECK_PRIVACY_IS_APPROVE_FAILURE'),
);

/** Takes the answer to the question whether health data may be synced. */
export const updateSyncFlagEpic = stepEpic(
  'UPDATE_SYNC_FLAG',
  async ({ payload, policyUrl, privacyStatus, storageData: record }: Sent<typeof actions.updateSyncFlag>) => {
    const reply = await updatePersonalData(payload.body);
    const { isIot: allowIot, accountUid: accountUID } = payload.body;
    const storageData = await saveAccounts({ ...record, accountUID, unansweredUID: '' });
    return privacyStatus
      ? { type: 'GET_PERSONALINFOSETTING_REQUEST', payload: reply, storageData, allowIot }
      : { type: 'PRIVACY', policyUrl, storageData, allowIot };
  },
  loginFailure('UPDATE_SYNC_FLAG_FAILURE'),
);

export const acceptedPrivacyEpic = stepEpic(
  'ACCEPTED_PRIVACY_REQUEST',
  async ({ payload }: Sent<typeof actions.doAcceptedPrivacy>) => {
    await acceptedPrivacy(payload.body);
    return { type: 'GET_PERSONALINFOSETTING_REQUEST' };
  },
  (payload) => ({ type: 'ACCEPTED_PRIVACY_FAILURE', payload }),
);

/** The order of the cards to go by, and the stored one when the service must learn it. */
async function mergeOrder({ healthRecordSeqDefine }: AccountInfo, stored: StoredSeqSetting | null) {
  const [first] = healthRecordSeqDefine;
  if (!first) return { order: {} };
  if (stored && !isServiceNewer(stored, first.modifyDate, Date.now())) {
    return { order: orderOf(stored), toSend: orderOf(stored) };
  }
  const order = Object.fromEntries(healthRecordSeqDefine.map(({ defType, listseq }) => [defType, listseq]));
  await saveSeqSetting(order, first.modifyDate ?? Date.now());
  return { order };
}

/**
 * Brings the settings of the phone and of the service together. The newer order of the cards wins, and always the service's
 * glucose settings: nobody can change them without it.
 */
export const getUserAccountInfoEpic = stepEpic(
  'GET_PERSONALINFOSETTING_REQUEST',
  async () => {
    // The last step's, so that people wait for both at once. That step tells how it went.
    const personal = getPersonalDefinedData();
    personal.catch(() => undefined);
    const [info, storedOrder] = await Promise.all([
      getUserAccountInfo({ glucose: Boolean(AppGlobal.glucose) }),
      getLocalHealthRecordSeq(),
    ]);
    void saveMeasurement({ weight: info.weight, height: info.height }, Date.now());
    const { order, toSend } = await mergeOrder(info, storedOrder);
    const merged = { order, glucose: info.glucoseDefine };
    return toSend
      ? { type: 'UPDATE_USER_ACCOUNT_INFO_REQUEST', settings: { healthRecordSeqDefines: toSend }, merged, personal }
      : { type: 'GET_PERSONAL_DEFINED_SETTING_REQUEST', merged, personal };
  },
  loginFailure('GET_PERSONALINFOSETTING_FAILURE'),
);

export const updateUserAccountInfoEpic = stepEpic(
  'UPDATE_USER_ACCOUNT_INFO_REQUEST',
  async ({ settings, personal }: Action & { settings: object; personal: Promise<StandardData> }) => {
    await updateUserAccountInfo(settings);
    return { type: 'GET_PERSONAL_DEFINED_SETTING_REQUEST', personal };
  },
  loginFailure('UPDATE_USER_ACCOUNT_INFO_FAILURE'),
);

/** The first step of the setup that is still to do; any other name means that it is done. */
const SETUP_STEPS: Record<string, ActionType> = {
  '': 'INITSETTING_DATASYNC',
  InitSetup: 'INITSETTING_DATASYNC',
  BasicInfo: 'INITSETTING_BASICINFO',
  BasicCustomInfo: 'INITSETTING_BASIC_CUSTOM_INFO',
  BodyMeasurement: 'INITSETTING_BODYMEASUREMENT',
  StandardValue: 'INITSETTING_STANDARDVALUE',
  DailyAchieve: 'INITSETTING_DAILYACHIEVE',
};

const userStandardOf = (data: StandardData) => ({
  diastolicLow: data.diastolicBlood1,
  diastolicHigh: data.diastolicBlood2,
  systolicLow: data.systolicBlood1,
  systolicHigh: data.systolicBlood2,
  heartRateLow: data.heartrate1,
  heartRateHigh: data.heartrate2,
  dailyStep: data.exercise,
  sleepTime: data.sleep,
});

/** Takes the personal norms, and leads on to the setup or to the start screen. */
export const getPersonalDefineDataEpic = stepEpic(
  'GET_PERSONAL_DEFINED_SETTING_REQUEST',
  async ({ personal }: Action & { personal: Promise<StandardData> }) => {
    const data = await personal;
    const userStandard = userStandardOf(data);
    void saveUserStandard(userStandard, Date.now());
    const { birthday, govId, isPersonalModify, weight, height, initSetting } = data;
    const person = { birthday, govId, isPersonalModify, weight, height, userStandard };
    const step = SETUP_STEPS[initSetting];
    return step
      ? { ...person, type: step, payload: { dataFrom: 'unfinished' } }
      : { ...person, type: 'HOME', payload: { accountUID: AppGlobal.uid } };
  },
  loginFailure('GET_PERSONAL_DEFINED_SETTING_FAILURE'),
);

/**
 * Ends the login with the person's photos. Without an answer it ends all the same, with those that the phone keeps, unless the
 * token was refused.
 */
export const getUserPhotoEpic = stepEpic(
  'HOME',
  async () => {
    const { loginId, name, uid, mail } = AppGlobal.user;
    const info = await getUserPhoto().catch(async (error: unknown) => {
      if (isRefused(error)) throw error;
      const stored = await getLoginUserInfo();
      const kept = stored?.accountUID === uid ? stored : null;
      return {
        accountId: loginId,
        accountName: name,
        accountUID: uid,
        emailOffice: mail,
        photo: kept?.photo,
        companyPhoto: kept?.companyPhoto,
      };
    });
    const { accountId, accountName, accountUID, companyPhoto, photo, emailOffice } = info;
    void saveUserInfo({ accountId, accountName, accountUID, companyPhoto, photo, emailOffice });
    return {
      type: 'LOGIN_SUCCESS',
      payload: info,
      accountUID: AppGlobal.uid,
      isBiometricsOffered: AppGlobal.getTfaFlag() && AppGlobal.navigatorIncluded.includes('BiometricsScreen'),
    };
  },
  (payload) => ({ type: 'GET_USER_PHOTO_FAILURE', payload }),
);

export const getPrivacyStatementEpic = stepEpic(
  'GET_PRIVACY_STATEMENT_REQUEST',
  async () => ({ type: 'GET_PRIVACY_STATEMENT_SUCCESS', policyUrl: (await checkPrivacyIsApprove()).policyUrl }),
  (payload) => ({ type: 'GET_PRIVACY_STATEMENT_FAILURE', payload }),
);
