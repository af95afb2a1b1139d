import { appConfig } from '../../core/appConfig';
import { AppGlobal, type HealthRecordSeqSetting, type UserStandard } from '../../core/AppGlobal';
import { parseSettingData, takeThresholds } from '../../core/glucose/glucoseSettingHelpers';
import { isYes } from '../../core/http/fields';
import { beginSession } from '../../core/session';
import type { Sent } from '../../core/store/Action';
import type { AnswersOf } from '../../core/store/requestEpic';
import type { SessionEffects } from '../../core/store/sessionEffects';
import { clearCookies } from '../../core/ports/httpTraces';
import { disconnectFitness, getPostParams, postMessage } from '../../core/sync/postMessage';
import { syncWorker } from '../../core/sync/syncWorker';
import type { AccountInfo, AuthenticateType, CurrentUser } from './authService';
import type { doAutoOfflineLogin, doForceLogin } from './authActions';
import type * as loginEpics from './loginEpics';
import type * as logoutEpics from './logoutEpics';
import type * as postLoginEpics from './postLoginEpics';
import type * as sessionEpics from './sessionEpics';
import { forgetGlucoseSetting, saveGlucoseSetting } from './settingsRecords';
import type { SetupBody, updatePersonalData } from '../setup/initSetupActions';
import type * as setupEpics from '../setup/initSetupEpics';
import { chooseRecord } from './storedLogin';

const wholeNumber = (value: unknown) => {
  const number = parseInt(String(value), 10);
  return Number.isNaN(number) ? null : number;
};

interface Person {
  user: CurrentUser;
  core: readonly string[];
  allowIot: boolean;
}

/** Who has logged in, and what they may open. */
function takePerson({ user, core, allowIot }: Person) {
  const { isKeyreport } = user;
  AppGlobal.setNeedUpdatePassword(!user.status);
  AppGlobal.userOnlineLogin(
    {
      allowIot,
      uid: user.accountUID,
      name: user.accountName,
      loginId: user.accountId,
      mail: user.emailOffice,
      gender: user.gender,
      mobile: user.mobile,
      location: user.location,
      govId: user.govId,
      birthday: user.birthday,
      officeTelExt: user.officeTelExt,
      companyId: user.companyId,
      glucose: user.glucose && core.includes('GlucoseNavigator'),
      isGoToKeyreport: isKeyreport !== null && !isYes(isKeyreport),
      isGoToKeyreportCheckDataTime: Date.now(),
    },
    core,
    { tfaFlag: user.tfaFlag },
  );
  const sdkVersion = wholeNumber(user.mhbSdkVersion);
  if (sdkVersion !== null) AppGlobal.setMhbSdkVersion(sdkVersion);
}

const takeConsent = ({ isIot }: SetupBody) => {
  if (typeof isIot === 'boolean') AppGlobal.setAllowIot(isIot);
};

interface Step {
  type: string;
  person?: Person;
  allowIot?: boolean;
}

/** Between the steps of a login nobody counts as logged in. */
const takeStep =
  (isPending: boolean) =>
  ({ person, allowIot }: Step) => {
    if (person) takePerson(person);
    if (allowIot !== undefined) AppGlobal.setAllowIot(allowIot);
    AppGlobal.setLoginPending(isPending);
  };

/** Settings of the service go to the phone as well. */
const takeGlucose = (rows: AccountInfo['glucoseDefine']) => {
  if (rows.length === 0) return [];
  const setting = parseSettingData(rows);
  void saveGlucoseSetting(setting);
  return setting.showItemIds;
};

interface Merged {
  order: HealthRecordSeqSetting;
  glucose: AccountInfo['glucoseDefine'];
}

const takeSettings = ({ merged }: { type: string; merged?: Merged }) => {
  if (!merged) return;
  // Stored settings mean to a start without a network that the feature is on.
  if (!AppGlobal.glucose) void forgetGlucoseSetting();
  AppGlobal.userOnlineUpdateSetting(merged.order, AppGlobal.glucose ? takeGlucose(merged.glucose) : []);
};

const takeFactor = ({ served }: { served?: AuthenticateType }) => {
  if (served) AppGlobal.setAuthenticationType(served.accountUid, served.biometryType, served.phone);
};

/** The farewell still needs the cookies. By then they may be those of whoever has logged in since. */
const forgetCookies = () => {
  if (!AppGlobal.token) clearCookies();
};

const takeStandard = ({ userStandard }: { userStandard?: UserStandard }) => {
  if (userStandard) AppGlobal.setUserStandard(userStandard);
};

type Given =
  | { type: 'LOGOUT' }
  | AnswersOf<typeof loginEpics | typeof postLoginEpics | typeof sessionEpics | typeof setupEpics | typeof logoutEpics>
  | Sent<typeof updatePersonalData | typeof doForceLogin | typeof doAutoOfflineLogin>;

/** What the login changes in the session. */
export const authEffects: SessionEffects<Given> = {
  GET_STORAGE_PARAMS_SUCCESS: ({ payload }, { auth }) => {
    const { userURL, token } = chooseRecord(payload);
    if (!appConfig.IS_LOCAL_URL && userURL) AppGlobal.setUrl(userURL);
    // After a logout the record may have been read before its token was blanked.
    if (token && auth.state === null) AppGlobal.setToken(token);
  },
  GET_COMPANY_LIST_REQUEST: ({ from, domainUrl }) => {
    // A forgotten password must not move the session to another address.
    if (from !== 'GET_COMPANY_DOMAIN_FORGET_PWD_REQUEST' && !appConfig.IS_LOCAL_URL) AppGlobal.setUrl(domainUrl);
  },

  // The automatic login is the first of a run; these may follow one that broke off.
  LOGIN_REQUEST: beginSession,
  OFFLINE_AUTO_LOGIN: beginSession,

  LOGIN_VERIFY_SIGNATURE_BIOMETRICS_REQUEST: takeFactor,
  GET_AUTHENTICATION_TYPE_SUCCESS: takeFactor,

  TRIGGER_IOT_ALERT: takeStep(true),
  PRIVACY: takeStep(true),
  GET_PERSONALINFOSETTING_REQUEST: takeStep(false),

  UPDATE_USER_ACCOUNT_INFO_REQUEST: takeSettings,
  GET_PERSONAL_DEFINED_SETTING_REQUEST: takeSettings,

  // The setup begins where it was left, or is done.
  INITSETTING_DATASYNC: takeStandard,
  INITSETTING_BASICINFO: takeStandard,
  INITSETTING_BASIC_CUSTOM_INFO: takeStandard,
  INITSETTING_BODYMEASUREMENT: takeStandard,
  INITSETTING_STANDARDVALUE: takeStandard,
  INITSETTING_DAILYACHIEVE: takeStandard,
  UPDATE_PERSONAL_DEFINE_SUCCESS: takeStandard,
  HOME: (action) => {
    takeStandard(action);
    // Home is there before the login has ended, which begins the sync: without data yet it would say that there are none.
    syncWorker.announce();
  },
  GET_USER_PHOTO_FAILURE: syncWorker.callOff,

  OFFLINE_AUTO_LOGIN_SUCCESS: ({ kept: { loginUserInfo, storageData, order, standard, glucose } }) => {
    AppGlobal.userOfflineLogin(
      {
        url: storageData.userURL,
        uid: loginUserInfo.accountUID,
        name: loginUserInfo.accountName,
        loginId: loginUserInfo.accountId,
        mail: loginUserInfo.emailOffice,
        companyId: storageData.companyId,
        glucose: glucose !== null && loginUserInfo.navigatorIncluded.includes('GlucoseNavigator'),
        isGoToKeyreport: null,
        isGoToKeyreportCheckDataTime: Date.now(),
      },
      standard ?? undefined,
      order,
      storageData.token,
      loginUserInfo.navigatorIncluded,
      loginUserInfo.photo,
      loginUserInfo.companyPhoto,
    );
    AppGlobal.setShowGlucoseItemIds(glucose?.showItemIds ?? []);
    if (glucose) takeThresholds(glucose.settingData);
  },

  // Also one that the service forces.
  LOGOUT: () => {
    void postMessage(getPostParams('terminate'));
    disconnectFitness();
  },
  LOGOUT_SUCCESS: forgetCookies,
  LOGOUT_FAILURE: forgetCookies,

  // Within a session

  LOGIN_SUCCESS: () => void postMessage(getPostParams('execute')),
  // The setup goes on before the answer is there; the settings count only what the service has taken.
  UPDATE_PERSONAL_DETAIL_REQUEST: ({ payload: { body } }) => {
    if (body.updateType) takeConsent(body);
  },
  UPDATE_PERSONAL_DETAIL_SUCCESS: ({ request: { payload } }) => {
    takeConsent(payload.body);
    // The menu and other forms show them.
    const { email, mobile } = payload.body;
    if (email && mobile) AppGlobal.editUserProfile(email, mobile);
  },
  UPDATE_PERSONAL_CUSTOM_SUCCESS: ({ request: { payload } }) => {
    const { birthday, govId } = payload.body;
    AppGlobal.setUser({ birthday, govId });
  },
  UPDATE_RECONFIRM_SYNC_FLAG_SUCCESS: ({ flag }) => {
    AppGlobal.setAllowIot(flag);
    if (!flag) disconnectFitness();
    void postMessage(getPostParams('execute'), undefined, flag);
  },
  GET_GLUCOSE_DEFINE_SUCCESS: ({ payload: { glucoseDefine } }) => {
    if (glucoseDefine.length > 0) AppGlobal.setGlucoseDefine(takeGlucose(glucoseDefine), true);
  },
  SET_HEALTHRECORD_SEQ_SETTING_SUCCESS: ({ order }) => AppGlobal.setHealthRecordSeqSetting(order),
};
