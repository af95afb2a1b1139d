import dayjs from 'dayjs';
import * as v from 'valibot';
import { appConfig } from '../../core/appConfig';
import { AppGlobal, type HealthRecordSeqSetting } from '../../core/AppGlobal';
import { Database } from '../../core/database/Database';
import { Device } from '../../core/deviceConstants';
import { appService, refusePage } from '../../core/http/appService';
import { parse } from '../../core/parse';
import { currentSession, type endedSession } from '../../core/session';
import { postMessage } from '../../core/sync/postMessage';
import { I18n } from '../../i18n/I18n';
import { anything, flag, givenNumber, isYes, listOf, text } from '../../core/http/fields';
import { get, path, post } from '../../core/http/service';
import { deleteDicomFolder } from '../dicom/dicomCache';
import { openHealthData } from './openHealthData';
import { forgetSettings } from './storedRecords';

const query = (values: Record<string, string>) => new URLSearchParams(values).toString();

const lang = () => I18n.serverLocale ?? appConfig.defaultLanguageCode;

/** A list that keeps nobody out, whatever it holds. */
const usable = <Row extends v.GenericSchema>(row: Row) => v.fallback(listOf(row), () => []);

// Before the login

/** Every company is served from one address. */
export const getCompanyDomain = async (_companyId: string): Promise<string> => appConfig.url;

const company = v.looseObject({ companyShortName: v.string(), companyPhoto: v.nullish(v.string()) });
export type Company = v.InferOutput<typeof company>;
const companyList = v.looseObject({ list: v.looseTuple([company]) });

/** The company of a code; fails for a code that names none. */
export async function getCompanyList(baseUrl: string, companyId: string): Promise<Company> {
  const address = `${baseUrl}api/company/getCompanyListByCompanyId?${query({ lang: lang(), companyId })}`;
  return parse(companyList, refusePage(await appService.get(address))).list[0];
}

/** Whether this phone is the one that the account is registered on. */
export function checkDeviceToken(accountId: string, companyId: string): Promise<boolean> {
  const values = { companyId, deviceToken: AppGlobal.deviceToken, username: accountId };
  return post(path`mobile/user/checkDeviceToken`, undefined, v.boolean(), values);
}

const loginReply = v.looseObject({
  success: v.pipe(v.unknown(), v.check(isYes)),
  preDeviceToken: v.nullish(v.string()),
});

export async function login(accountId: string, password: string, companyId: string) {
  const form = new FormData();
  form.append('username', accountId);
  form.append('password', password);
  form.append('companyId', companyId);
  form.append('deviceInfo', JSON.stringify(Device(AppGlobal.deviceToken)));
  const answer = await appService.post(`${AppGlobal.url}login.html?lang=${lang()}`, form, false);
  const { preDeviceToken } = parse(loginReply, answer);
  // Another phone has been given since what this one lacks. The service says so only once.
  if (preDeviceToken && preDeviceToken !== AppGlobal.getDeviceToken()) {
    Database.setNew().catch((error: unknown) => console.warn('[login] error:', error));
  }
}

/** Asks the service to mail a new password. Birthdays are calendar dates, whatever the time zone. */
export const sendMail = (accountId: string, birthday: string, companyId: string, baseUrl: string) =>
  appService
    .post(`${baseUrl}forgetPassword`, { accountId, birthday: dayjs(birthday).format('YYYY/MM/DD'), companyId })
    .then(refusePage);

// The second factor

const authenticateType = v.looseObject({
  accountUid: text,
  biometryType: v.nullish(v.string(), null),
  validTfa: flag,
  phone: text,
});

export type AuthenticateType = v.InferOutput<typeof authenticateType>;
export const getAuthenticateType = () => get(path`api/authenticate/type`, authenticateType);
export const sendOTP = (phone: string) => post(path`api/authenticate/otp/send`, phone ? { phone } : {});
// Whatever else than a plain yes comes back, an error in a good answer for one, lets nobody in.
export const verifyOTP = (verifyCode: string) => post(path`api/authenticate/otp/verify`, { verifyCode }, v.boolean());
export const verifySignature = (signatureData: string) =>
  post(path`api/authenticate/signature/verify`, { signatureData }, v.boolean());

// After the login

const currentUser = v.pipe(
  v.looseObject({
    accountUID: v.pipe(v.union([v.string(), v.number()]), v.transform(String)),
    accountId: text,
    accountName: text,
    gender: text,
    emailOffice: text,
    mobile: text,
    location: text,
    govId: text,
    birthday: text,
    officeTelExt: text,
    companyId: text,
    isIot: flag,
    isKeyreport: anything,
    glucose: flag,
    mhbSdkVersion: anything,
    status: flag,
    companyBasic: v.nullish(v.looseObject({ tfaFlag: flag })),
  }),
  v.transform(({ companyBasic, ...user }) => ({ ...user, tfaFlag: companyBasic?.tfaFlag ?? false })),
);
export type CurrentUser = v.InferOutput<typeof currentUser>;

export const getCurrentUser = () => get(path`currentUser`, currentUser);

async function clearForNewOwner(uid: string, wasLast: boolean, session: number) {
  if (await Database.isOwner(uid, wasLast)) return;
  // Whoever has logged in since may be their owner.
  if (session !== currentSession()) throw new Error('The session has ended');
  void postMessage({ task: 'reset' });
  await deleteDicomFolder(true);
  await Database.reset(uid);
  // Last, since a full phone has no room for it before.
  if (!wasLast) await forgetSettings();
  // Where there is no room for them, people go on without health data.
  void openHealthData();
}

/** Leaves nothing of somebody else on the phone of whoever has logged in. `lastUid` did so before. */
export async function takeOverPhone(uid: string, lastUid: string) {
  const wasLast = uid === lastUid;
  const session = currentSession();
  const settled = Database.settle(() => clearForNewOwner(uid, wasLast, session));
  // Nearly always the phone is theirs already: only their health data wait, not they.
  if (!wasLast) await settled;
}

const privacyState = v.looseObject({ status: flag, url: text });

/** Whether the privacy policy is accepted, and where it stands. */
export async function checkPrivacyIsApprove() {
  const baseUrl = AppGlobal.url;
  const { status, url } = await get(path`isApprove`, privacyState);
  return { status, policyUrl: url.startsWith('http') ? url : baseUrl + url.slice(1) };
}

const authority = v.looseObject({ core: listOf(v.string()) });
/** The names of the sections and features that the account may use. */
export const getFunctionalAuthority = async () => (await get(path`api/setting`, authority)).core;

const language = v.looseObject({ languageCode: v.string(), showName: v.string(), default: anything });
export const getLanguages = () => get(path`api/getLanguageList`, usable(language));

export const acceptedPrivacy = (body: { updateType: string }) => post(path`privacy/approveViaApp`, body);
export const privacySendMail = () => post(path`admin/sendMail/sendFirstLoginMail`);

const measure = v.nullish(v.union([v.string(), v.number()]));
const date = v.nullish(v.union([v.string(), v.number()]));
const accountInfo = v.looseObject({
  weight: measure,
  height: measure,
  glucoseDefine: usable(v.looseObject({ defGroup: text, defType: text, defValue: text })),
  healthRecordSeqDefine: usable(
    v.looseObject({
      defType: v.string(),
      listseq: givenNumber,
      modifyDate: date,
    }),
  ),
});
export type AccountInfo = v.InferOutput<typeof accountInfo>;
export const getUserAccountInfo = (body: { glucose: boolean }) => post(path`api/getUserAccountInfo`, body, accountInfo);
export const updateUserAccountInfo = (settings: object) => post(path`api/userAccountInfo/update`, settings);

const userPhoto = v.looseObject({
  accountId: text,
  accountName: text,
  accountUID: text,
  emailOffice: text,
  companyPhoto: v.nullish(v.string()),
  photo: v.nullish(v.string()),
});
export const getUserPhoto = () => get(path`api/getUserInfo`, userPhoto);

export const getHealthLifeSeqSetting = () => get(path`api/listLifeSeqSetting`);
export const updateHealthLifeSeqSetting = (order: HealthRecordSeqSetting) => post(path`api/listLifeSeqUpdate`, order);

export type EndedSession = ReturnType<typeof endedSession>;

/** Ends a session at the service. The app has already forgotten it, so its last token goes along. */
export const doLogout = ({ url, token }: EndedSession) =>
  appService.post(`${url}doLogout`, undefined, true, undefined, token).then(refusePage);
