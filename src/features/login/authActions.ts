import { AppGlobal, type HealthRecordSeqSetting } from '../../core/AppGlobal';
import type { LoginInfo, SavedAccount, StorageData } from './loginRecords';
import type { LoginUserInfo } from './storedRecords';

type LoginField = 'companyId' | 'accountId' | 'password' | 'isSaved';
type PlainLoginField = 'accountId' | 'password';
type PlainPasswordField = 'forgetPWDAccountId' | 'forgetPWDBirthday';
type PasswordField = 'forgetPWDCompanyId' | 'forgetPWDAccountId' | 'forgetPWDBirthday';

// Starting and logging in

/** Reads what the phone keeps of its accounts. */
export const getStoredAccounts = () => ({ type: 'GET_STORAGE_PARAMS' }) as const;
export const doLogin = (login: LoginInfo) =>
  ({ type: 'CHECK_DEVICE_REQUEST', payload: { ...login, isSubmitLogin: true } }) as const;
export const doForceLogin = (login: LoginInfo) => ({ type: 'LOGIN_REQUEST', payload: login }) as const;
export const doAutoLogin = (login: LoginInfo) =>
  ({ type: 'AUTO_LOGIN', loginInfo: { ...login, isSubmitLogin: true } }) as const;
export const doForceRegisterDevice = () => ({ type: 'REGISTER_DEVICE_TOKEN_REQUEST', isForce: true }) as const;
export const doCloseLoginMsg = () => ({ type: 'CLOSE_ALERT_LOGIN' }) as const;

// The login form

export const goToCompanyLogin = () => ({ type: 'COMPANY_LOGIN' }) as const;
/** The form without a company. */
export const goToLogin = () => ({ type: 'LOGIN' }) as const;
export const onLoginFormFieldChange = (field: PlainLoginField, value: string) =>
  ({ type: 'ON_LOGIN_FORM_FIELD_CHANGE', payload: { field, value } }) as const;
export const doCleanLoginErrorMsg = () => ({ type: 'CLEAN_LOGIN_ERROR_MESSAGE' }) as const;
export const onCompanyLoginFormFieldChange = (field: LoginField, value: string | boolean) =>
  ({ type: 'ON_COMPANY_LOGIN_FORM_FIELD_CHANGE', payload: { field, value } }) as const;
export const getCompanyDomain = (domainId: string) =>
  ({ type: 'GET_COMPANY_DOMAIN_REQUEST', payload: { domainId } }) as const;
export const doCleanCompanyId = () => ({ type: 'CLEAN_COMPANY_ID' }) as const;
export const doCleanCompanyLoginErrorMsg = () => ({ type: 'CLEAN_COMPANY_LOGIN_ERROR_MESSAGE' }) as const;
export const doCreateLoginCompanyAccount = () => ({ type: 'CREATE_LOGIN_COMPANY_ACCOUNT' }) as const;
export const doChangeLoginCompanyAccount = (accountInfo: SavedAccount) =>
  ({ type: 'CHANGE_LOGIN_COMPANY_ACCOUNT', payload: { domainId: accountInfo.companyId }, accountInfo }) as const;
export const doDeleteLoginCompanyAccount = (storageData: StorageData) =>
  ({ type: 'DELETE_LOGIN_COMPANY_ACCOUNT_REQUEST', storageData }) as const;

// The forgotten password

export const goToCompanyForgetPassword = () => ({ type: 'COMPANY_FORGET_PASSWORD', url: AppGlobal.url }) as const;
export const goToForgetPassword = () => ({ type: 'FORGET_PASSWORD', url: AppGlobal.url }) as const;
export const onForgetPasswordFormFieldChange = (field: PlainPasswordField, value: string) =>
  ({ type: 'ON_FORGET_PASSWORD_FORM_FIELD_CHANGE', payload: { field, value } }) as const;
export const onCompanyForgetPasswordFormFieldChange = (field: PasswordField, value: string) =>
  ({ type: 'ON_COMPANY_FORGET_PASSWORD_FORM_FIELD_CHANGE', payload: { field, value } }) as const;
export const getForgetPWDCompanyDomain = (domainId: string) =>
  ({ type: 'GET_COMPANY_DOMAIN_FORGET_PWD_REQUEST', payload: { domainId } }) as const;
export const doCleanForgetPWDCompanyId = () => ({ type: 'CLEAN_FORGET_PWD_COMPANY_ID' }) as const;
export const doCleanForgetPasswordErrorMsg = () => ({ type: 'CLEAN_FORGET_PASSWORD_ERROR_MESSAGE' }) as const;
export const doCloseForgetPasswordMsg = () => ({ type: 'CLOSE_ALERT_FORGET_PASSWORD' }) as const;

interface PasswordForm {
  forgetPWDAccountId: string;
  forgetPWDBirthday: string;
  forgetPWDCompanyId: string;
  forgetPWDUrl: string;
}
export const doSendPassword = (payload: PasswordForm) => ({ type: 'SEND_PASSWORD_REQUEST', payload }) as const;

// The second factor

export const doVerifyOTP = (verifyCode: string) =>
  ({ type: 'LOGIN_VERIFY_OTP_SMS_REQUEST', params: { verifyCode } }) as const;
export const doSendOTP = (phone: string) => ({ type: 'LOGIN_SEND_OTP_SMS_REQUEST', params: { phone } }) as const;
export const doVerifySignature = () => ({ type: 'LOGIN_VERIFY_BIOMETRICS_REQUEST' }) as const;
export const doCheckIsApprove = (loginInfo: LoginInfo) =>
  ({ type: 'CHECK_PRIVACY_IS_APPROVE_REQUEST', loginInfo }) as const;

// Consent

export const doAcceptedPrivacy = (body: { updateType: string }) =>
  ({ type: 'ACCEPTED_PRIVACY_REQUEST', payload: { body } }) as const;
export const getPrivacyStatement = () => ({ type: 'GET_PRIVACY_STATEMENT_REQUEST' }) as const;

interface SyncAnswer {
  isIot: boolean;
  policyUrl: string;
  privacyStatus: boolean;
  storageData: StorageData;
}
/** The answer to the question whether health data may be synced. */
export const updateSyncFlag = ({ isIot, ...rest }: SyncAnswer) =>
  ({ type: 'UPDATE_SYNC_FLAG', payload: { body: { isIot, accountUid: String(AppGlobal.uid) } }, ...rest }) as const;

// Within a session

export const getIsKeyReportAction = () => ({ type: 'GET_IS_KEY_REPORT_REQUEST' }) as const;
interface SettingsRequest {
  type: 'GET_PERSONALINFOSETTING_REQUEST';
  storageData?: StorageData;
  policyUrl?: string;
}
export const getPersonalInfoAction = (): SettingsRequest => ({ type: 'GET_PERSONALINFOSETTING_REQUEST' });
/** Makes an offline session an online one. */
export const changeOfflineToOnlineLogin = (loginInfo: LoginInfo) =>
  ({ type: 'OFFLINE_TO_ONLINE_LOGIN', loginInfo }) as const;

export const setHealthRecordSeqSettingAction = (params: HealthRecordSeqSetting) =>
  ({ type: 'SET_HEALTHRECORD_SEQ_SETTING_REQUEST', params }) as const;
export const closeBiometricsTip = () => ({ type: 'CLOSE_BIOMETRICS_TOAST' }) as const;
export const forwardToBiometricsPage = () => ({ type: 'BIOMETRICS' }) as const;
export const updateReconfirmSyncFlag = (flag: boolean) =>
  ({ type: 'UPDATE_RECONFIRM_SYNC_FLAG', params: { flag } }) as const;
/** Opens a session from what the phone keeps, without the service. */
export const doAutoOfflineLogin = (loginUserInfo: LoginUserInfo, storageData: StorageData) =>
  ({ type: 'OFFLINE_AUTO_LOGIN', loginUserInfo, storageData }) as const;
