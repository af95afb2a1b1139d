import type { ImageSourcePropType } from 'react-native';
import { appConfig } from './appConfig';
import { AVATAR_SOURCE } from './appConstants';
import { avatarOf, photoSource } from './photoSource';

/** The person who is logged in. Logging in fills it step by step; a field keeps its value until it is given again. */
export interface SessionUser {
  /** Base address of the company's service, with a slash at its end. */
  url: string;
  deviceToken: string;
  avatarSource: ImageSourcePropType;
  companyPhoto?: ImageSourcePropType | null;
  uid?: string;
  loginId?: string;
  companyId?: string;
  name?: string;
  gender?: string;
  govId?: string;
  birthday?: string;
  officeTelExt?: string;
  mail?: string;
  mobile?: string;
  location?: string;
  /** The person agrees to the sync of health data. */
  allowIot?: boolean;
  /** The glucose feature is on. */
  glucose?: boolean;
  lowGlucose?: number;
  heighGlucose?: number;
  /** The key report is due. */
  isGoToKeyreport?: boolean | null;
  /** 1 once the newest key report has been read in this session. */
  isKeyreport?: number;
  isGoToKeyreportCheckDataTime?: number;
}

/** Personal norms, as the service sends them. */
export interface UserStandard {
  diastolicLow: number | string;
  diastolicHigh: number | string;
  systolicLow: number | string;
  systolicHigh: number | string;
  heartRateLow: number | string;
  heartRateHigh: number | string;
  dailyStep: number | string;
  /** Bed time, "HH:mm". */
  sleepTime: string;
}

/** Card name to its position from 1, or -1 for a hidden card. */
export type HealthRecordSeqSetting = Record<string, number>;

export interface AppInfo {
  /** All times in milliseconds. */
  versionCheckTime: number | null;
  /** Index of the last written login diagnostic, -1 for none. */
  logTimes: number;
  unitStandard: 'SI' | 'USCU';
  dicomCheckDate: number | null;
}

/** The session: who is logged in, with which token and settings. One for the whole run, read by every layer. */
class Session {
  #token: string | undefined;
  #user: SessionUser = {
    url: appConfig.url,
    deviceToken: appConfig.fakeDeviceToken,
    avatarSource: AVATAR_SOURCE,
  };
  #userStandard: UserStandard | undefined;
  #healthRecordSeqSetting: HealthRecordSeqSetting | undefined;
  #showGlucoseItemIds: readonly string[] | undefined;
  #isOfflineLogin = false;
  #isNetworkConnected = true;
  #navigatorIncluded: readonly string[] = [];
  #appInfo: AppInfo = {
    versionCheckTime: null,
    logTimes: -1,
    unitStandard: appConfig.unitStandard,
    dicomCheckDate: null,
  };
  #deviceInfo: { deviceToken: string; platformId: string | null } = {
    deviceToken: appConfig.fakeDeviceToken,
    platformId: null,
  };
  #mhbSdkVersion = 0;
  #authenticate: { biometryType: string | null; tfaFlag: boolean } = { biometryType: null, tfaFlag: false };
  #needUpdatePassword = false;
  #isLoginPending = false;

  // Login and logout

  userOnlineLogin(user: Partial<SessionUser>, navigatorIncluded: readonly string[], options: { tfaFlag: boolean }) {
    this.setUser(user);
    this.#authenticate.tfaFlag = options.tfaFlag;
    this.#navigatorIncluded = navigatorIncluded;
    this.#isLoginPending = false;
  }

  userOnlineUpdateSetting(healthRecordSeqSetting: HealthRecordSeqSetting, showGlucoseItemIds: readonly string[]) {
    this.#healthRecordSeqSetting = healthRecordSeqSetting;
    this.#showGlucoseItemIds = showGlucoseItemIds;
  }

  userOfflineLogin(
    user: Partial<SessionUser>,
    userStandard: UserStandard | undefined,
    healthRecordSeqSetting: HealthRecordSeqSetting,
    token: string,
    navigatorIncluded: readonly string[],
    photo?: string | null,
    companyPhoto?: string | null,
  ) {
    this.setUser(user);
    this.userPhoto(photo, companyPhoto);
    this.#userStandard = userStandard;
    this.#token = token;
    this.#navigatorIncluded = navigatorIncluded;
    this.#healthRecordSeqSetting = healthRecordSeqSetting;
    this.#isOfflineLogin = true;
    this.#isLoginPending = false;
  }

  /** Takes the photos that end a login, given as Base64 texts; from here on the session is online. */
  userPhoto(photo?: string | null, companyPhoto?: string | null) {
    this.setUser({ avatarSource: avatarOf(photo), companyPhoto: photoSource(companyPhoto) });
    this.#isOfflineLogin = false;
  }

  resetUser(url = appConfig.url) {
    this.#user = { url, deviceToken: this.#user.deviceToken, avatarSource: AVATAR_SOURCE };
    this.#authenticate = { biometryType: null, tfaFlag: false };
    this.#isLoginPending = false;
  }

  /** A set `uid` is no login yet while the second factor or a consent is still to come. */
  get isLoggedIn() {
    return Boolean(this.#user.uid) && !this.#isLoginPending;
  }
  setLoginPending(isPending: boolean) {
    this.#isLoginPending = isPending;
  }

  // The person

  get user(): Readonly<SessionUser> {
    return this.#user;
  }
  setUser(user: Partial<SessionUser>) {
    Object.assign(this.#user, user);
  }

  get url() {
    return this.#user.url;
  }
  get uid() {
    return this.#user.uid;
  }
  get loginId() {
    return this.#user.loginId;
  }
  get companyId() {
    return this.#user.companyId;
  }
  get name() {
    return this.#user.name;
  }
  get gender() {
    return this.#user.gender;
  }
  get govId() {
    return this.#user.govId ?? '';
  }
  get birthday() {
    return this.#user.birthday;
  }
  get officeTelExt() {
    return this.#user.officeTelExt;
  }
  get deviceToken() {
    return this.#user.deviceToken;
  }
  get mail() {
    return this.#user.mail;
  }
  get mobile() {
    return this.#user.mobile;
  }
  get location() {
    return this.#user.location;
  }
  get allowIot() {
    return this.#user.allowIot;
  }
  get glucose() {
    return this.#user.glucose;
  }
  get lowGlucose() {
    return this.#user.lowGlucose;
  }
  get heighGlucose() {
    return this.#user.heighGlucose;
  }
  get avatarSource() {
    return this.#user.avatarSource;
  }
  get isGoToKeyreport() {
    return this.#user.isGoToKeyreport;
  }
  get isGoToKeyreportCheckDataTime() {
    return this.#user.isGoToKeyreportCheckDataTime;
  }
  get isKeyreport() {
    return this.#user.isKeyreport;
  }

  setUrl(url: string) {
    this.setUser({ url });
  }
  setMail(mail: string) {
    this.setUser({ mail });
  }
  editUserProfile(mail: string, mobile: string) {
    this.setUser({ mail, mobile });
  }
  setAvatarSource(avatarSource: ImageSourcePropType) {
    this.setUser({ avatarSource });
  }
  setAllowIot(allowIot: boolean) {
    this.setUser({ allowIot });
  }
  setLowGlucose(lowGlucose: number) {
    this.setUser({ lowGlucose });
  }
  setHeighGlucose(heighGlucose: number) {
    this.setUser({ heighGlucose });
  }
  setIsKeyreport(isKeyreport: number) {
    this.setUser({ isKeyreport });
  }
  setIsGoToKeyreportCheckDataTime(isGoToKeyreportCheckDataTime: number) {
    this.setUser({ isGoToKeyreportCheckDataTime });
  }
  setGlucoseDefine(showGlucoseItemIds: readonly string[], glucose: boolean) {
    this.#showGlucoseItemIds = showGlucoseItemIds;
    this.setUser({ glucose });
  }

  // Settings

  get userStandard() {
    return this.#userStandard;
  }
  setUserStandard(userStandard: UserStandard) {
    this.#userStandard = userStandard;
  }
  get healthRecordSeqSetting() {
    return this.#healthRecordSeqSetting;
  }
  setHealthRecordSeqSetting(setting: HealthRecordSeqSetting) {
    this.#healthRecordSeqSetting = setting;
  }
  get showGlucoseItemIds() {
    return this.#showGlucoseItemIds;
  }
  setShowGlucoseItemIds(ids: readonly string[]) {
    this.#showGlucoseItemIds = ids;
  }
  /** The sections and features that the service allows this person. */
  get navigatorIncluded() {
    return this.#navigatorIncluded;
  }
  get needUpdatePassword() {
    return this.#needUpdatePassword;
  }
  setNeedUpdatePassword(needed: boolean) {
    this.#needUpdatePassword = needed;
  }
  /** Charts stay where they are in this build. */
  get isAllowMoveChart() {
    return false;
  }

  // Token and network

  get token() {
    return this.#token;
  }
  setToken(token: string) {
    this.#token = token;
  }
  appendToken<Headers extends Record<string, string>>(headers: Headers, name: string): Headers {
    return this.#token ? Object.assign(headers, { [name]: this.#token }) : headers;
  }

  get isNetworkConnected() {
    return this.#isNetworkConnected;
  }
  connectedNetwork() {
    this.#isNetworkConnected = true;
  }
  disconnectedNetwork() {
    this.#isNetworkConnected = false;
  }
  get isOfflineLogin() {
    return this.#isOfflineLogin;
  }
  setOfflineLogin(isOffline: boolean) {
    this.#isOfflineLogin = isOffline;
  }

  // Device and app

  setDeviceInfo(platformId: string | null) {
    this.#deviceInfo.platformId = platformId;
  }
  setDeviceToken(deviceToken: string) {
    this.setUser({ deviceToken });
    this.#deviceInfo.deviceToken = deviceToken;
  }
  getDeviceToken() {
    return this.#user.deviceToken;
  }
  getDeviceInfo() {
    return { ...this.#deviceInfo };
  }

  getAppInfo(): Readonly<AppInfo> {
    return this.#appInfo;
  }
  getVersionCheckTime() {
    return this.#appInfo.versionCheckTime;
  }
  setVersionCheckTime(time: number) {
    this.#appInfo.versionCheckTime = time;
  }
  getLogTimes() {
    return this.#appInfo.logTimes;
  }
  setLogTimes(index: number) {
    this.#appInfo.logTimes = index;
  }
  getDicomCheckDate() {
    return this.#appInfo.dicomCheckDate;
  }
  setDicomCheckDate(date: number | null) {
    this.#appInfo.dicomCheckDate = date;
  }
  getUnitStandard() {
    return this.#appInfo.unitStandard;
  }
  get isSI() {
    return this.#appInfo.unitStandard === 'SI';
  }
  get isUSCU() {
    return this.#appInfo.unitStandard === 'USCU';
  }

  getMhbSdkVersion() {
    return this.#mhbSdkVersion;
  }
  setMhbSdkVersion(version: number) {
    this.#mhbSdkVersion = version;
  }

  // Second factor

  getTfaFlag() {
    return this.#authenticate.tfaFlag;
  }
  setTfaFlag(tfaFlag: boolean) {
    this.#authenticate.tfaFlag = tfaFlag;
  }
  /** The kind of sensor registered for the account, by the service's names ("TOUCH_ID"). */
  getBiometryType() {
    return this.#authenticate.biometryType;
  }
  setBiometryType(biometryType: string | null) {
    this.#authenticate.biometryType = biometryType;
  }
  resetBiometryType() {
    this.#authenticate.biometryType = null;
  }
  /** The service has named the person, who still owes the second factor. */
  setAuthenticationType(uid: string, biometryType: string | null, mobile: string) {
    this.#isLoginPending = true;
    this.setUser({ uid, mobile });
    this.#authenticate.biometryType = biometryType;
  }

  // Formats of dates

  get formatDate() {
    return appConfig.FORMAT_DATE;
  }
  get formatMonth() {
    return appConfig.FORMAT_MONTH;
  }
  get formatMonthDate() {
    return appConfig.FORMAT_MONTH_DATE;
  }
  get formatDateTime() {
    return appConfig.FORMAT_DATE_TIME;
  }
  get formatTime() {
    return appConfig.FORMAT_TIME;
  }
  get format24Hour() {
    return appConfig.FORMAT_24_HOUR;
  }
}

export const AppGlobal = new Session();
