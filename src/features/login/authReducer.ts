import { HttpError } from '../../core/http/HttpError';
import { photoSource } from '../../core/photoSource';
import type { Action } from '../../core/store/Action';
import type { ActionType } from '../../core/store/actionTypes';
import { I18n } from '../../i18n/I18n';
import type { TextKey } from '../../i18n/zh-TW';
import type * as actions from './authActions';
import type { Company } from './authService';
import { type AuthState, initialAuth } from './authState';
import type { BiometryType } from '../biometrics/biometryTypes';
import { formValidation } from './formValidation';
import { accountOf, type LoginInfo, NO_ACCOUNT, type SavedAccount, type StorageData } from './loginRecords';
import { describePasswordReply } from './passwordMail';
import type { RecommendedApp } from './recommendedApps';
import { fillFromStorage, type StoredLogin } from './storedLogin';

interface Failure {
  payload?: unknown;
  /** The network banner has reported it already. */
  isTimeout?: boolean;
  request?: Action;
}

type AuthAction =
  | ReturnType<(typeof actions)[keyof typeof actions]>
  | ({ type: Extract<ActionType, `${string}_FAILURE`> } & Failure)
  | { type: 'LOGOUT'; isForcedLogout?: boolean }
  | { type: 'LOGOUT_SUCCESS' }
  | { type: 'GET_STORAGE_PARAMS_SUCCESS'; payload: StoredLogin }
  | { type: 'GET_COMPANY_LIST_SUCCESS'; payload: Company }
  | { type: 'GET_COMPANY_LIST_FORGET_PWD_SUCCESS'; payload: Company; domainUrl: string }
  | { type: 'CHANGE_LOGIN_COMPANY_ACCOUNT_SUCCESS'; payload: Company; accountInfo: SavedAccount }
  | { type: 'DELETE_LOGIN_COMPANY_ACCOUNT_SUCCESS'; storageData: StorageData }
  | { type: 'CHECK_DEVICE_FORCE' }
  | { type: 'CHECK_APPS_INSTALLED_SUCCESS'; payload: RecommendedApp }
  | {
      type: 'GET_AUTHENTICATION_TYPE_SUCCESS';
      loginInfo: LoginInfo;
      isOTP?: boolean;
      biometryType: BiometryType | null;
      serverBiometryType: BiometryType | null;
    }
  | { type: 'GET_AUTHENTICATION_TYPE_REQUEST' }
  | { type: 'LOGIN_SEND_OTP_SMS_FAILURE'; errorMsg: string }
  | { type: 'LOGIN_SEND_OTP_SMS_SUCCESS' | 'LOGIN_VERIFY_OTP_SMS_SUCCESS' | 'LOGIN_VERIFY_BIOMETRICS_SUCCESS' }
  | { type: 'LOGIN_VERIFY_BIOMETRICS_CANCEL' }
  | { type: 'PRIVACY'; policyUrl: string; storageData?: StorageData }
  | { type: 'TRIGGER_IOT_ALERT'; storageData: StorageData; policyUrl: string; privacyStatus: boolean }
  | { type: 'GET_PRIVACY_STATEMENT_SUCCESS'; policyUrl: string }
  | { type: 'ACCEPTED_PRIVACY_SUCCESS' }
  | { type: Extract<ActionType, `INITSETTING_${string}`>; payload?: { dataFrom?: string } }
  | { type: 'LOGIN_SUCCESS'; accountUID: string; isBiometricsOffered: boolean }
  | { type: 'OFFLINE_AUTO_LOGIN_SUCCESS'; accountUID: string }
  | { type: 'SEND_PASSWORD_SUCCESS'; payload: unknown }
  | { type: 'RECONFIRM_ASK_IOT_ALERT' }
  | { type: `${'UPDATE_GLUCOSE_SETTING' | 'UPDATE_GLUCOSE_RECORD' | 'DELETE_GLUCOSE_RECORD'}_${'REQUEST' | 'SUCCESS'}` }
  | { type: 'SET_HEALTHRECORD_SEQ_SETTING_SUCCESS' };

const LOOKED_UP = { isLoading: false, isFindingCompany: false, failedLookup: null };
const lookupFailed = ({ payload, request }: Failure) => ({
  ...LOOKED_UP,
  failedLookup: (payload instanceof HttpError && request) || null,
});
const NO_LOGIN_ERROR = { errorLogin: null, errorMsgLogin: '' };
const NO_PASSWORD_ERROR = { errorForgetPassword: null, errorMsgForgetPassword: '' };

// What the network banner has already said is not said again.
const loginError = ({ payload, isTimeout }: Failure, key: TextKey) =>
  isTimeout ? {} : { errorLogin: payload, errorMsgLogin: I18n.t(key) };
const passwordError = ({ payload, isTimeout }: Failure, key: TextKey) =>
  isTimeout ? {} : { errorForgetPassword: payload, errorMsgForgetPassword: I18n.t(key) };
const recordError = ({ isTimeout }: Failure) => (isTimeout ? {} : { errorMsgRecord: I18n.t('common.error_save') });

export function authReducer(auth: AuthState = initialAuth, action: AuthAction): AuthState {
  switch (action.type) {
    // What the phone keeps
    case 'GET_STORAGE_PARAMS':
    case 'DELETE_LOGIN_COMPANY_ACCOUNT_REQUEST':
    case 'GET_PRIVACY_STATEMENT_REQUEST':
    case 'ACCEPTED_PRIVACY_REQUEST':
    case 'CHECK_PRIVACY_IS_APPROVE_REQUEST':
      return { ...auth, isLoading: true };
    case 'GET_STORAGE_PARAMS_SUCCESS':
      return formValidation({ ...auth, ...fillFromStorage(action.payload), isLoading: false });
    case 'GET_STORAGE_PARAMS_FAILURE':
    case 'ACCEPTED_PRIVACY_SUCCESS':
      return { ...auth, isLoading: false };

    // The login form
    case 'GET_COMPANY_DOMAIN_REQUEST':
    case 'GET_COMPANY_DOMAIN_FORGET_PWD_REQUEST':
      return { ...auth, isLoading: true, isFindingCompany: true, failedLookup: null };
    case 'LOGIN':
    case 'COMPANY_LOGIN':
      return formValidation({ ...auth, ...NO_LOGIN_ERROR, state: action.type, isShowDialogLogin: false });
    case 'ON_LOGIN_FORM_FIELD_CHANGE':
    case 'ON_FORGET_PASSWORD_FORM_FIELD_CHANGE':
    case 'ON_COMPANY_LOGIN_FORM_FIELD_CHANGE':
    case 'ON_COMPANY_FORGET_PASSWORD_FORM_FIELD_CHANGE':
      return formValidation({
        ...auth,
        [action.payload.field]: action.payload.value,
        failedLookup: action.payload.field.endsWith('ompanyId') ? null : auth.failedLookup,
      });
    case 'CLEAN_LOGIN_ERROR_MESSAGE':
    case 'CLEAN_COMPANY_LOGIN_ERROR_MESSAGE':
      return { ...auth, ...NO_LOGIN_ERROR };
    case 'CLEAN_COMPANY_ID':
      return {
        ...auth,
        ...LOOKED_UP,
        disabledCompanyLogin: true,
        companyId: '',
        companyShortName: '',
        companyPhoto: null,
      };
    case 'GET_COMPANY_LIST_SUCCESS': {
      const { companyShortName, companyPhoto } = action.payload;
      return formValidation({
        ...auth,
        ...LOOKED_UP,
        ...NO_LOGIN_ERROR,
        companyShortName,
        companyPhoto: photoSource(companyPhoto),
      });
    }
    case 'GET_COMPANY_DOMAIN_FAILURE':
    case 'GET_COMPANY_LIST_FAILURE':
    case 'CHANGE_LOGIN_COMPANY_ACCOUNT_FAILURE':
      return {
        ...auth,
        ...loginError(action, 'warnMsg.getCompanyDomainFailed'),
        ...lookupFailed(action),
        disabledCompanyLogin: true,
      };

    // Remembered accounts
    case 'CREATE_LOGIN_COMPANY_ACCOUNT':
      return {
        ...auth,
        ...NO_LOGIN_ERROR,
        ...LOOKED_UP,
        accountId: '',
        password: '',
        isSaved: false,
        companyId: '',
        companyShortName: '',
        companyPhoto: null,
        disabledCompanyLogin: true,
        isCreateAccountInfo: true,
      };
    case 'CHANGE_LOGIN_COMPANY_ACCOUNT':
      return { ...auth, ...LOOKED_UP, isLoading: true, state: action.type, isCreateAccountInfo: false };
    case 'CHANGE_LOGIN_COMPANY_ACCOUNT_SUCCESS': {
      const { accountId, password, companyId } = action.accountInfo;
      const { companyShortName, companyPhoto } = action.payload;
      return formValidation({
        ...auth,
        ...NO_LOGIN_ERROR,
        state: action.type,
        isLoading: false,
        accountId,
        password,
        isSaved: true,
        companyId,
        companyShortName,
        companyPhoto: photoSource(companyPhoto),
      });
    }
    case 'DELETE_LOGIN_COMPANY_ACCOUNT_SUCCESS': {
      const { storageData } = action;
      const isEmpty = !storageData.accountId;
      return formValidation({
        ...auth,
        ...LOOKED_UP,
        ...(isEmpty ? NO_ACCOUNT : accountOf(storageData)),
        companyPhoto: storageData.companyId === auth.companyId ? auth.companyPhoto : null,
        state: action.type,
        storageData,
        userAccountInfos: storageData.userAccountInfos,
        // The fields of a saved account can't be edited, so an empty form is one for a new account.
        isCreateAccountInfo: isEmpty,
      });
    }
    case 'DELETE_LOGIN_COMPANY_ACCOUNT_FAILURE':
      return {
        ...auth,
        isLoading: false,
        errorLogin: action.payload,
        errorMsgLogin: I18n.t('warnMsg.deleteCompanyLoginAccountFailed'),
      };

    // Logging in
    case 'AUTO_LOGIN':
    case 'CHECK_DEVICE_REQUEST':
    case 'LOGIN_REQUEST':
      return {
        ...auth,
        ...NO_LOGIN_ERROR,
        state: action.type,
        isShowDialogLogin: false,
        isLoading: true,
        recommendApps: [],
      };
    case 'CHECK_APPS_INSTALLED_SUCCESS': {
      const { type: state, payload: app } = action;
      if (auth.recommendAppNames.includes(app.name)) return { ...auth, state };
      return {
        ...auth,
        state,
        recommendApps: [...auth.recommendApps, app],
        recommendAppNames: [...auth.recommendAppNames, app.name],
      };
    }
    case 'CHECK_DEVICE_FORCE':
      return {
        ...auth,
        isLoading: false,
        dialogContent: I18n.t('common.warn.foreRegister'),
        isShowDialogLogin: true,
      };
    case 'CLOSE_ALERT_LOGIN':
      return { ...auth, isShowDialogLogin: false, state: action.type };
    case 'CHECK_DEVICE_FAILURE':
      return { ...auth, ...loginError(action, 'login.accountIdNotFound'), isLoading: false };
    case 'LOGIN_FAILURE':
    case 'GET_USER_PHOTO_FAILURE':
    case 'OFFLINE_AUTO_LOGIN_FAILURE':
    case 'OFFLINE_TO_ONLINE_LOGIN_FAILURE':
      return { ...auth, ...loginError(action, 'login.auth_Fail'), state: action.type, isLoading: false };

    // The second factor
    case 'GET_AUTHENTICATION_TYPE_REQUEST':
    case 'LOGIN_VERIFY_BIOMETRICS_REQUEST':
      return { ...auth, state: action.type, errorMsgTFA: '' };
    case 'GET_AUTHENTICATION_TYPE_SUCCESS':
      return {
        ...auth,
        state: action.type,
        isLoading: false,
        isOTP: Boolean(action.isOTP),
        biometryType: action.biometryType,
        serverBiometryType: action.serverBiometryType,
        loginInfo: action.loginInfo,
      };
    case 'LOGIN_SEND_OTP_SMS_REQUEST':
    case 'LOGIN_VERIFY_OTP_SMS_REQUEST':
      return { ...auth, state: action.type, isLoading: true, errorMsgTFA: '' };
    case 'LOGIN_SEND_OTP_SMS_SUCCESS':
    case 'LOGIN_VERIFY_OTP_SMS_SUCCESS':
    case 'LOGIN_VERIFY_BIOMETRICS_SUCCESS':
      return { ...auth, state: action.type, isLoading: false };
    case 'LOGIN_SEND_OTP_SMS_FAILURE':
      return {
        ...auth,
        state: action.type,
        isLoading: false,
        errorMsgTFA: 'errorMsg' in action ? action.errorMsg : I18n.t('login.error.send'),
      };
    case 'LOGIN_VERIFY_OTP_SMS_FAILURE':
      return { ...auth, state: action.type, isLoading: false, errorMsgTFA: I18n.t('login.error.fail') };
    case 'LOGIN_VERIFY_BIOMETRICS_FAILURE':
      return { ...auth, state: action.type, errorMsgTFA: I18n.t('login.error.fail') };
    case 'LOGIN_VERIFY_BIOMETRICS_CANCEL':
      return { ...auth, state: action.type };

    // Consent and settings after the login
    case 'TRIGGER_IOT_ALERT': {
      const { type, storageData, policyUrl, privacyStatus } = action;
      return { ...auth, state: type, isLoading: false, storageData, policyUrl, privacyStatus };
    }
    case 'UPDATE_SYNC_FLAG':
      return { ...auth, isLoading: true, state: action.type };
    case 'UPDATE_SYNC_FLAG_FAILURE':
      // The answer got lost, so the question stands again.
      return { ...auth, isLoading: false, state: 'TRIGGER_IOT_ALERT' };
    case 'PRIVACY':
      return {
        ...auth,
        isLoading: false,
        policyUrl: action.policyUrl,
        storageData: action.storageData ?? auth.storageData,
      };
    case 'GET_PRIVACY_STATEMENT_SUCCESS':
      return { ...auth, isLoading: false, policyUrl: action.policyUrl, state: action.type };
    case 'ACCEPTED_PRIVACY_FAILURE':
      return {
        ...auth,
        isLoading: false,
        ...(!action.isTimeout && { errorMsgPrivacy: I18n.t('common.error_save'), errorPrivacy: action.payload }),
      };
    case 'GET_PERSONALINFOSETTING_REQUEST':
      return {
        ...auth,
        isLoading: true,
        state: action.type,
        storageData: action.storageData ?? auth.storageData,
        policyUrl: action.policyUrl ?? auth.policyUrl,
      };
    case 'GET_PRIVACY_STATEMENT_FAILURE':
    case 'GET_PERSONAL_DEFINED_SETTING_FAILURE':
    case 'GET_PERSONALINFOSETTING_FAILURE':
    case 'UPDATE_USER_ACCOUNT_INFO_FAILURE':
    case 'CHECK_PRIVACY_IS_APPROVE_FAILURE':
      return { ...auth, state: action.type, isLoading: false };
    case 'INITSETTING_DATASYNC':
    case 'INITSETTING_BASICINFO':
    case 'INITSETTING_BASIC_CUSTOM_INFO':
    case 'INITSETTING_BODYMEASUREMENT':
    case 'INITSETTING_STANDARDVALUE':
    case 'INITSETTING_DAILYACHIEVE':
      return { ...auth, isLoading: false, state: action.type, dataFrom: action.payload?.dataFrom ?? '' };

    // The session
    case 'LOGIN_SUCCESS': {
      const isOffered = action.isBiometricsOffered && auth.isOTP && auth.biometryType !== null;
      return {
        ...auth,
        isLoading: false,
        accountUID: action.accountUID,
        isOfflineLogin: false,
        isShowBiometricsTip: isOffered && !auth.serverBiometryType,
        isShowChangeBiometricsTip: isOffered && Boolean(auth.serverBiometryType),
      };
    }
    case 'OFFLINE_AUTO_LOGIN_SUCCESS':
      return { ...auth, isLoading: false, state: action.type, accountUID: action.accountUID, isOfflineLogin: true };
    case 'LOGOUT':
      return { ...auth, state: action.type, isLoading: true, isForcedLogout: Boolean(action.isForcedLogout) };
    case 'LOGOUT_SUCCESS':
    case 'LOGOUT_FAILURE':
      // Whoever has begun to log in meanwhile is left alone.
      return auth.state === 'LOGOUT' ? { ...auth, state: 'LOGOUT_SUCCESS', isLoading: false } : auth;
    case 'BIOMETRICS':
    case 'CLOSE_BIOMETRICS_TOAST':
      return { ...auth, isShowBiometricsTip: false, isShowChangeBiometricsTip: false };
    case 'RECONFIRM_ASK_IOT_ALERT':
      return { ...auth, isShowIOTDialog: true };
    case 'UPDATE_RECONFIRM_SYNC_FLAG':
      return { ...auth, isShowIOTDialog: false };

    // The forgotten password
    case 'FORGET_PASSWORD':
      return formValidation({
        ...auth,
        ...NO_LOGIN_ERROR,
        ...NO_PASSWORD_ERROR,
        state: action.type,
        isShowDialogForgetPassword: false,
        forgetPWDAccountId: auth.accountId,
        forgetPWDUrl: action.url,
      });
    case 'COMPANY_FORGET_PASSWORD': {
      const isCompanyKnown = auth.companyShortName !== '';
      return formValidation({
        ...auth,
        ...NO_LOGIN_ERROR,
        ...NO_PASSWORD_ERROR,
        state: action.type,
        isShowDialogForgetPassword: false,
        forgetPWDCompanyId: isCompanyKnown ? auth.companyId : '',
        forgetPWDCompanyShortName: auth.companyShortName,
        forgetPWDUrl: isCompanyKnown ? action.url : '',
        forgetPWDAccountId: auth.accountId,
        forgetPWDBirthday: '',
        isFromCompanyLogin: true,
      });
    }
    case 'CLEAN_FORGET_PASSWORD_ERROR_MESSAGE':
      return { ...auth, ...NO_PASSWORD_ERROR };
    case 'CLEAN_FORGET_PWD_COMPANY_ID':
      return {
        ...auth,
        ...LOOKED_UP,
        disabledCompanySendMail: true,
        forgetPWDCompanyId: '',
        forgetPWDCompanyShortName: '',
      };
    case 'GET_COMPANY_LIST_FORGET_PWD_SUCCESS':
      return formValidation({
        ...auth,
        ...LOOKED_UP,
        ...NO_PASSWORD_ERROR,
        forgetPWDUrl: action.domainUrl,
        forgetPWDCompanyShortName: action.payload.companyShortName,
      });
    case 'GET_COMPANY_DOMAIN_FORGET_PWD_FAILURE':
    case 'GET_COMPANY_LIST_FORGET_PWD_FAILURE':
      return {
        ...auth,
        ...passwordError(action, 'warnMsg.getCompanyDomainFailed'),
        ...lookupFailed(action),
        disabledCompanySendMail: true,
      };
    case 'SEND_PASSWORD_REQUEST':
      return { ...auth, ...NO_PASSWORD_ERROR, state: action.type, isLoading: true };
    case 'SEND_PASSWORD_SUCCESS':
      return {
        ...auth,
        isLoading: false,
        dialogContent: describePasswordReply(action.payload),
        isShowDialogForgetPassword: true,
      };
    case 'SEND_PASSWORD_FAILURE':
      return { ...auth, ...passwordError(action, 'warnMsg.netConnectError'), isLoading: false };
    case 'CLOSE_ALERT_FORGET_PASSWORD':
      return { ...auth, isShowDialogForgetPassword: false };

    // Saves of the health records that wait here
    case 'UPDATE_GLUCOSE_SETTING_REQUEST':
    case 'UPDATE_GLUCOSE_RECORD_REQUEST':
    case 'DELETE_GLUCOSE_RECORD_REQUEST':
      return { ...auth, state: action.type, errorMsgRecord: '', goBackIsloading: true };
    case 'UPDATE_GLUCOSE_SETTING_SUCCESS':
    case 'UPDATE_GLUCOSE_RECORD_SUCCESS':
    case 'DELETE_GLUCOSE_RECORD_SUCCESS':
      return { ...auth, state: action.type, goBackIsloading: false };
    case 'UPDATE_GLUCOSE_SETTING_FAILURE':
    case 'UPDATE_GLUCOSE_RECORD_FAILURE':
    case 'DELETE_GLUCOSE_RECORD_FAILURE':
      return { ...auth, ...recordError(action), state: action.type, goBackIsloading: false };
    case 'SET_HEALTHRECORD_SEQ_SETTING_REQUEST':
      return { ...auth, state: action.type, errorMsgRecord: '', recordIsloading: true };
    case 'SET_HEALTHRECORD_SEQ_SETTING_SUCCESS':
      return { ...auth, state: action.type, recordIsloading: false };
    case 'SET_HEALTHRECORD_SEQ_SETTING_FAILURE':
      return { ...auth, ...recordError(action), state: action.type, recordIsloading: false };

    default:
      return auth;
  }
}
