import type { ImageSourcePropType } from 'react-native';
import type { Action } from '../../core/store/Action';
import type { ActionType } from '../../core/store/actionTypes';
import type { BiometryType } from '../biometrics/biometryTypes';
import type { LoginInfo, SavedAccount, StorageData } from './loginRecords';
import type { RecommendedApp } from './recommendedApps';
import type { LoginUserInfo } from './storedRecords';

/** All that the login shows or hands on. Other features read some of these fields by name. */
export interface AuthState {
  /** The last step that the login's screens wait for. */
  state: ActionType | null;
  isLoading: boolean;
  /** The company of a typed code is looked up. People fill in the rest meanwhile. */
  isFindingCompany: boolean;
  /** A lookup that failed because of the service, to be sent again. */
  failedLookup: Action | null;

  // The login form. `ori_` is the account that it opened with.
  accountId: string;
  password: string;
  isSaved: boolean;
  companyId: string;
  /** Empty until the service has named the company of the code. */
  companyShortName: string;
  companyPhoto: ImageSourcePropType | null;
  ori_accountId: string;
  ori_password: string;
  ori_isSaved: boolean;
  ori_companyId: string;
  ori_companyShortName: string;
  disabledLogin: boolean;
  disabledCompanyLogin: boolean;
  /** The form takes a new account; otherwise it shows a saved one. */
  isCreateAccountInfo: boolean;
  errorLogin: unknown;
  errorMsgLogin: string;
  isShowDialogLogin: boolean;
  dialogContent: string;

  // What the phone keeps
  userAccountInfos: SavedAccount[];
  /** Who logged in last. */
  accountUID: string;
  token: string;
  storageData: StorageData | null;
  loginUserInfo: LoginUserInfo | null;

  // The forgotten password
  forgetPWDCompanyId: string;
  forgetPWDCompanyShortName: string;
  forgetPWDAccountId: string;
  forgetPWDBirthday: string;
  forgetPWDUrl: string;
  disabledSendMail: boolean;
  disabledCompanySendMail: boolean;
  isFromCompanyLogin: boolean;
  errorForgetPassword: unknown;
  errorMsgForgetPassword: string;
  isShowDialogForgetPassword: boolean;

  // The second factor
  loginInfo: LoginInfo | null;
  /** The factor is a code by SMS; otherwise the phone's sensor. */
  isOTP: boolean;
  biometryType: BiometryType | null;
  serverBiometryType: BiometryType | null;
  errorMsgTFA: string;

  // Consent
  policyUrl: string;
  privacyStatus: boolean;
  errorPrivacy: unknown;
  errorMsgPrivacy: string;

  // Other apps of which people are told, if they have them
  recommendAppNames: readonly string[];
  recommendApps: readonly RecommendedApp[];

  // The session
  isOfflineLogin: boolean;
  isForcedLogout: boolean;
  /** "unfinished" when the login found steps of the setup still to do. */
  dataFrom: string;
  isShowIOTDialog: boolean;
  isShowBiometricsTip: boolean;
  isShowChangeBiometricsTip: boolean;

  // Saving the order of the health cards, and glucose settings and values
  recordIsloading: boolean;
  goBackIsloading: boolean;
  errorMsgRecord: string;
}

declare module '../../core/store/RootState' {
  interface RootState {
    readonly auth: AuthState;
  }
}

export const initialAuth: AuthState = {
  state: null,
  isLoading: false,
  isFindingCompany: false,
  failedLookup: null,
  accountId: '',
  password: '',
  isSaved: false,
  companyId: '',
  companyShortName: '',
  companyPhoto: null,
  ori_accountId: '',
  ori_password: '',
  ori_isSaved: false,
  ori_companyId: '',
  ori_companyShortName: '',
  disabledLogin: true,
  disabledCompanyLogin: true,
  isCreateAccountInfo: true,
  errorLogin: null,
  errorMsgLogin: '',
  isShowDialogLogin: false,
  dialogContent: '',
  userAccountInfos: [],
  accountUID: '',
  token: '',
  storageData: null,
  loginUserInfo: null,
  forgetPWDCompanyId: '',
  forgetPWDCompanyShortName: '',
  forgetPWDAccountId: '',
  forgetPWDBirthday: '',
  forgetPWDUrl: '',
  disabledSendMail: true,
  disabledCompanySendMail: true,
  isFromCompanyLogin: false,
  errorForgetPassword: null,
  errorMsgForgetPassword: '',
  isShowDialogForgetPassword: false,
  loginInfo: null,
  isOTP: true,
  biometryType: null,
  serverBiometryType: null,
  errorMsgTFA: '',
  policyUrl: '',
  privacyStatus: true,
  errorPrivacy: null,
  errorMsgPrivacy: '',
  recommendAppNames: [],
  recommendApps: [],
  isOfflineLogin: false,
  isForcedLogout: false,
  dataFrom: '',
  isShowIOTDialog: false,
  isShowBiometricsTip: false,
  isShowChangeBiometricsTip: false,
  recordIsloading: false,
  goBackIsloading: false,
  errorMsgRecord: '',
};

/** The login form as the login's actions carry it. */
export const loginInfoOf = (auth: AuthState): LoginInfo => ({
  accountId: auth.accountId,
  password: auth.password,
  isSaved: auth.isSaved,
  companyId: auth.companyId,
  companyShortName: auth.companyShortName,
  ori_accountId: auth.ori_accountId,
  ori_password: auth.ori_password,
  ori_isSaved: auth.ori_isSaved,
  ori_companyId: auth.ori_companyId,
  ori_companyShortName: auth.ori_companyShortName,
  accountUID: auth.accountUID,
  userAccountInfos: auth.userAccountInfos,
});
