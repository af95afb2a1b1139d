import { map, filter } from 'rxjs/operators';
import type { Action, Sent } from '../../core/store/Action';
import type { ActionType } from '../../core/store/actionTypes';
import { type AppEpic, requestEpic, stepEpic } from '../../core/store/requestEpic';
import { I18n } from '../../i18n/I18n';
import type * as actions from './authActions';
import {
  type AuthenticateType,
  checkDeviceToken,
  getAuthenticateType,
  getCompanyDomain,
  getCompanyList,
  login,
  sendOTP,
  verifyOTP,
  verifySignature,
} from './authService';
import { biometricsBridge } from '../biometrics/biometricsBridge';
import { getBiometricsInfo } from '../biometrics/biometricsInfo';
import { type BiometryType, BiometryServerType } from '../biometrics/biometryTypes';
import type { LoginInfo } from './loginRecords';
import { loginFailure } from './loginFailure';
import { readStoredLogin } from './storedLogin';
import { blankStoredToken } from './storedRecords';

/** Reads what the phone keeps of its accounts. */
export const getStorageEpic = requestEpic(
  { request: 'GET_STORAGE_PARAMS', success: 'GET_STORAGE_PARAMS_SUCCESS', failure: 'GET_STORAGE_PARAMS_FAILURE' },
  readStoredLogin,
);

// The company of a code is looked up for the login form, for a saved account and for a forgotten password.
interface Lookup {
  domain: ActionType;
  list: ActionType;
  success: ActionType;
}
const LOOKUPS: Partial<Record<ActionType, Lookup>> = {
  GET_COMPANY_DOMAIN_REQUEST: {
    domain: 'GET_COMPANY_DOMAIN_FAILURE',
    list: 'GET_COMPANY_LIST_FAILURE',
    success: 'GET_COMPANY_LIST_SUCCESS',
  },
  CHANGE_LOGIN_COMPANY_ACCOUNT: {
    domain: 'CHANGE_LOGIN_COMPANY_ACCOUNT_FAILURE',
    list: 'CHANGE_LOGIN_COMPANY_ACCOUNT_FAILURE',
    success: 'CHANGE_LOGIN_COMPANY_ACCOUNT_SUCCESS',
  },
  GET_COMPANY_DOMAIN_FORGET_PWD_REQUEST: {
    domain: 'GET_COMPANY_DOMAIN_FORGET_PWD_FAILURE',
    list: 'GET_COMPANY_LIST_FORGET_PWD_FAILURE',
    success: 'GET_COMPANY_LIST_FORGET_PWD_SUCCESS',
  },
};
const lookupOf = (type: unknown): Lookup => {
  const lookup = LOOKUPS[type as ActionType];
  if (!lookup) throw new Error(`${String(type)} looks up no company`);
  return lookup;
};

type LookupRequest = Action & { payload: { domainId: string } };

/** After these nobody waits any more for the company that was asked for. */
const ENDS_OF_LOOKUP: readonly ActionType[] = [
  'GET_COMPANY_DOMAIN_REQUEST',
  'CHANGE_LOGIN_COMPANY_ACCOUNT',
  'GET_COMPANY_DOMAIN_FORGET_PWD_REQUEST',
  'CREATE_LOGIN_COMPANY_ACCOUNT',
  'DELETE_LOGIN_COMPANY_ACCOUNT_SUCCESS',
  'CLEAN_COMPANY_ID',
  'CLEAN_FORGET_PWD_COMPANY_ID',
];

export const getCompanyDomainEpic = stepEpic(
  ['GET_COMPANY_DOMAIN_REQUEST', 'CHANGE_LOGIN_COMPANY_ACCOUNT', 'GET_COMPANY_DOMAIN_FORGET_PWD_REQUEST'],
  async (action: LookupRequest) => {
    const domainUrl = await getCompanyDomain(action.payload.domainId);
    if (!domainUrl) throw new Error('The company has no address');
    return { ...action, type: 'GET_COMPANY_LIST_REQUEST', domainUrl, from: action.type };
  },
  (payload, action) => ({ ...action, type: lookupOf(action.type).domain, payload }),
  { abandonedBy: ENDS_OF_LOOKUP },
);

export const getCompanyListEpic = stepEpic(
  'GET_COMPANY_LIST_REQUEST',
  async (action: LookupRequest & { domainUrl: string; from: ActionType }) => ({
    ...action,
    type: lookupOf(action.from).success,
    payload: await getCompanyList(action.domainUrl, action.payload.domainId),
  }),
  (payload, action) => ({ ...action, type: lookupOf(action.from).list, payload }),
  { abandonedBy: ENDS_OF_LOOKUP },
);

/** An account lives on one phone; taking it over to this one is asked first. */
export const checkDeviceTokenEpic = stepEpic(
  'CHECK_DEVICE_REQUEST',
  async ({ payload }: Sent<typeof actions.doLogin>) =>
    (await checkDeviceToken(payload.accountId, payload.companyId))
      ? { type: 'LOGIN_REQUEST', payload }
      : { type: 'CHECK_DEVICE_FORCE' },
  (payload) => ({ type: 'CHECK_DEVICE_FAILURE', payload }),
);

export const loginEpic = stepEpic(
  ['LOGIN_REQUEST', 'CHECK_DEVICE_SUCCESS'],
  async ({ payload: loginInfo }: Action & { payload: LoginInfo }) => {
    await login(loginInfo.accountId, loginInfo.password, loginInfo.companyId);
    return { type: 'GET_AUTHENTICATION_TYPE_REQUEST', loginInfo };
  },
  (payload) => ({ type: 'LOGIN_FAILURE', payload }),
);

interface Factor extends Action {
  /** Whom the service has recognised, and by what. */
  served?: AuthenticateType;
  loginInfo: LoginInfo;
  biometryType?: BiometryType | null;
  serverBiometryType?: BiometryType | null;
}

/** Chooses the second factor: none, the phone's sensor, or a code by SMS. */
export const getAuthenticationTypeEpic = stepEpic(
  ['GET_AUTHENTICATION_TYPE_REQUEST', 'AUTO_LOGIN', 'OFFLINE_TO_ONLINE_LOGIN'],
  async (action: Factor) => {
    const [sensor, isKeyExist, stored, served] = await Promise.all([
      biometricsBridge.isSensorAvailable(),
      biometricsBridge.biometricKeysExist(),
      getBiometricsInfo(),
      getAuthenticateType(),
    ]);
    console.log('[getAuthenticationTypeEpic] biometric keys exist:', isKeyExist);
    if (served.validTfa) return { ...action, type: 'CHECK_PRIVACY_IS_APPROVE_REQUEST' };

    const biometryType = sensor.biometryType ?? null;
    const serverBiometryType = BiometryServerType[served.biometryType ?? ''] ?? null;
    const isEnrolled =
      sensor.available &&
      biometryType !== null &&
      biometryType === serverBiometryType &&
      stored.accountUID === served.accountUid;
    const factor = { ...action, biometryType, serverBiometryType, served };
    return isEnrolled
      ? { ...factor, type: 'LOGIN_VERIFY_SIGNATURE_BIOMETRICS_REQUEST', signatureData: stored.signatureData }
      : { ...factor, type: 'GET_AUTHENTICATION_TYPE_SUCCESS', isOTP: true };
  },
  loginFailure('CHECK_PRIVACY_IS_APPROVE_FAILURE'),
);

/**
 * The sensor counts only when the service still accepts the signature of its enrolment. From then on the service takes
 * the factor as given, so the phone forgets its token before: whoever refuses the sensor isn't in at the next start.
 */
export const loginVerifySignatureEpic = stepEpic(
  'LOGIN_VERIFY_SIGNATURE_BIOMETRICS_REQUEST',
  async ({ signatureData, ...factor }: Factor & { signatureData: string }) => {
    await blankStoredToken();
    return { ...factor, type: 'GET_AUTHENTICATION_TYPE_SUCCESS', isOTP: !(await verifySignature(signatureData)) };
  },
  (_error, { signatureData: _signature, ...factor }) => ({
    ...factor,
    type: 'GET_AUTHENTICATION_TYPE_SUCCESS',
    isOTP: true,
  }),
);

export const forwardTwoFactorAuthenticationEpic: AppEpic = (action$) =>
  action$.pipe(
    filter(({ type }) => type === 'GET_AUTHENTICATION_TYPE_SUCCESS'),
    map((): Action => ({ type: 'TWO_FACTOR_AUTHENTICATION' })),
  );

export const loginVerifyBiometricsEpic = stepEpic(
  'LOGIN_VERIFY_BIOMETRICS_REQUEST',
  async () => {
    const { success } = await biometricsBridge.simplePrompt(I18n.t('biometrics.verify'));
    return { type: success ? 'LOGIN_VERIFY_BIOMETRICS_SUCCESS' : 'LOGIN_VERIFY_BIOMETRICS_CANCEL' };
  },
  (payload) => ({ type: 'LOGIN_VERIFY_BIOMETRICS_FAILURE', payload }),
);

/** Minutes to wait before the service sends another code. */
const WAIT = 3;

export const loginSendOTPEpic = stepEpic(
  'LOGIN_SEND_OTP_SMS_REQUEST',
  async ({ params }: Sent<typeof actions.doSendOTP>) =>
    (await sendOTP(params.phone))
      ? { type: 'LOGIN_SEND_OTP_SMS_SUCCESS' }
      : { type: 'LOGIN_SEND_OTP_SMS_FAILURE', errorMsg: I18n.t('login.error.wait', { min: WAIT }) },
  (payload) => ({ type: 'LOGIN_SEND_OTP_SMS_FAILURE', payload, errorMsg: I18n.t('login.error.send') }),
);

export const loginVerifyOTPEpic = stepEpic(
  'LOGIN_VERIFY_OTP_SMS_REQUEST',
  async ({ params }: Sent<typeof actions.doVerifyOTP>) =>
    (await verifyOTP(params.verifyCode))
      ? { type: 'LOGIN_VERIFY_OTP_SMS_SUCCESS' }
      : { type: 'LOGIN_VERIFY_OTP_SMS_FAILURE' },
  (payload) => ({ type: 'LOGIN_VERIFY_OTP_SMS_FAILURE', payload }),
);
