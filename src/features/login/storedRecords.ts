import * as v from 'valibot';
import {
  ACCOUNTS_INFO,
  BASIC_MEASUREMENT,
  HEALTH_RECORD_SEQ_SETTING,
  LOGIN_ACCOUNTS,
  LOGIN_USER_INFO,
  type StorageEntry,
  USER_GLUCOSE_SETTING,
  USER_STANDARD,
} from '../../core/appConstants';
import { AppGlobal } from '../../core/AppGlobal';
import { parse } from '../../core/parse';
import { getUniqueId } from '../../core/ports/device';
import { getParamsFromStorage, setParamsFromStorage } from '../../core/storage/storage';
import { NO_ACCOUNT, type SavedAccount, type StorageData } from './loginRecords';

const text = v.fallback(v.string(), '');
const flag = v.fallback(v.boolean(), false);

const savedAccount = v.object({
  accountId: text,
  password: text,
  isSaved: flag,
  companyId: text,
  companyShortName: text,
});
const storageData = v.object({
  ...savedAccount.entries,
  uniqueId: text,
  userAccountInfos: v.fallback(v.optional(v.array(savedAccount)), undefined),
  userURL: text,
  accountUID: text,
  unansweredUID: text,
  token: text,
});

const settled = async (entry: StorageEntry): Promise<unknown> => {
  try {
    return await getParamsFromStorage(entry);
  } catch {
    // An entry that was never written is an empty one.
    return null;
  }
};

/** Records of the time before the list held one account, all of this company. */
const FORMER_COMPANY = 'Corvane';
const upgrade = (record: SavedAccount): SavedAccount => ({
  ...record,
  companyId: FORMER_COMPANY,
  companyShortName: FORMER_COMPANY,
});

/** Empty where the phone gives none. Then its accounts stay, and its token counts for nothing. */
export const phoneId = () => getUniqueId().catch(() => '');

async function readAccounts(entry: StorageEntry, isUpgraded: boolean): Promise<StorageData> {
  const stored = parse(storageData, (await getParamsFromStorage(entry)) ?? {});
  const { userAccountInfos: list, ...record } = stored;
  const current = isUpgraded && record.isSaved && !list ? upgrade(parse(savedAccount, record)) : null;
  const id = await phoneId();
  return {
    ...record,
    ...current,
    userAccountInfos: record.isSaved ? (current ? [current] : (list ?? [])) : [],
    userURL: record.userURL || AppGlobal.url,
    token: id && record.uniqueId === id ? record.token : '',
  };
}

const emptyRecord = (): StorageData => ({
  ...NO_ACCOUNT,
  uniqueId: '',
  userAccountInfos: [],
  userURL: AppGlobal.url,
  accountUID: '',
  unansweredUID: '',
  token: '',
});

/** The accounts of this phone. A failed read gives an empty record that names the failure. */
export async function getLoginAccountInfos(): Promise<StorageData & { error?: unknown }> {
  try {
    return await readAccounts(LOGIN_ACCOUNTS, true);
  } catch (error) {
    return { ...emptyRecord(), error };
  }
}

/** The second copy, for when the first one is lost. */
export async function getAccountInfos(): Promise<StorageData> {
  try {
    return await readAccounts(ACCOUNTS_INFO, false);
  } catch {
    return emptyRecord();
  }
}

let lastWrite: Promise<unknown> = Promise.resolve();
/** Changes both copies after whatever is changing them: nothing comes between what a change reads and what it writes. */
function inTurn<Result>(write: (entry: StorageEntry) => Promise<Result>): Promise<Result[]> {
  const writeBoth = () => Promise.all([LOGIN_ACCOUNTS, ACCOUNTS_INFO].map(write));
  const written = lastWrite.then(writeBoth, writeBoth);
  lastWrite = written;
  return written;
}

/**
 * Keeps both copies. While accounts are remembered the record says so, else the next read would drop them. A login goes
 * on when the phone stores nothing; whoever removes a password must know.
 */
export async function saveAccounts(record: StorageData, { mustBeStored = false } = {}): Promise<StorageData> {
  const kept = { ...record, isSaved: record.isSaved || record.userAccountInfos.length > 0 };
  const areStored = await inTurn((entry) => setParamsFromStorage(entry, kept));
  if (mustBeStored && areStored.includes(false)) throw new Error('The accounts were not stored');
  return kept;
}

const anyRecord = v.record(v.string(), v.unknown());

/** Changes single fields of what is stored, in both copies; there is nothing to change where nothing lies. */
const changeAccounts = (changesOf: (stored: v.InferOutput<typeof storageData>) => Partial<StorageData>) =>
  inTurn(async (entry) => {
    const stored = v.safeParse(anyRecord, await settled(entry));
    if (!stored.success) return true;
    return setParamsFromStorage(entry, { ...stored.output, ...changesOf(parse(storageData, stored.output)) });
  });

const SETTINGS = [BASIC_MEASUREMENT, USER_STANDARD, USER_GLUCOSE_SETTING, HEALTH_RECORD_SEQ_SETTING];

/** Settings that an earlier version has written hold a token, too. */
async function blankFormerToken(entry: StorageEntry) {
  const stored = v.safeParse(anyRecord, await settled(entry));
  return !stored.success || !stored.output.token || setParamsFromStorage(entry, { ...stored.output, token: '' });
}

/** From now on nobody is logged in by what lies on this phone. Fails when it still says otherwise. */
export async function blankStoredToken() {
  const formerTokens = [...SETTINGS, LOGIN_USER_INFO].map(blankFormerToken);
  const areBlank = [...(await changeAccounts(() => ({ token: '' }))), ...(await Promise.all(formerTokens))];
  if (areBlank.includes(false)) throw new Error('A stored token was not blanked');
}

/**
 * Remembers a new password wherever the account's old one is remembered. Its company doesn't count: the service may call it
 * otherwise than people type it.
 */
export async function renewPassword(accountId: string, old: string, password: string) {
  const isRenewed = (saved: SavedAccount) =>
    saved.accountId.toLowerCase() === accountId.toLowerCase() && saved.password === old;
  const remember = (next: string) =>
    changeAccounts((stored) => {
      const renew = (saved: SavedAccount) => (isRenewed(saved) ? { ...saved, password: next } : saved);
      return { password: renew(stored).password, userAccountInfos: stored.userAccountInfos?.map(renew) };
    });
  // Where there is no room for it, nothing is better remembered than something wrong.
  if ((await remember(password)).includes(false)) await remember('');
}

/** Settings outlive the logout, but not the login of another account. */
export const forgetSettings = () => Promise.all(SETTINGS.map((entry) => setParamsFromStorage(entry, null)));

const loginUserInfo = v.looseObject({
  accountId: text,
  accountName: text,
  accountUID: text,
  emailOffice: text,
  companyPhoto: v.fallback(v.nullish(v.string()), null),
  photo: v.fallback(v.nullish(v.string()), null),
  navigatorIncluded: v.fallback(v.array(v.string()), []),
});
export type LoginUserInfo = v.InferOutput<typeof loginUserInfo>;

/** Who logged in last, for a start without the service. */
export const getLoginUserInfo = async (): Promise<LoginUserInfo | null> =>
  parse(v.fallback(v.nullable(loginUserInfo), null), await settled(LOGIN_USER_INFO));

// Earlier versions named no account.
const accountUID = v.optional(v.string());

/** Settings as they lie on the phone, null when the account has none. A full phone may still hold those of another one. */
const readSettings =
  <Settings extends { accountUID?: string }>(entry: StorageEntry, shape: v.GenericSchema<unknown, Settings>) =>
  async (uid = AppGlobal.uid): Promise<Settings | null> => {
    const parsed = v.safeParse(shape, await settled(entry));
    return parsed.success && (parsed.output.accountUID ?? uid) === uid ? parsed.output : null;
  };

const modifyTime = v.nullish(v.union([v.string(), v.number()]));
const seqSetting = v.looseObject({ accountUID, token: text, modifyTime });
export type StoredSeqSetting = v.InferOutput<typeof seqSetting>;
export const getLocalHealthRecordSeq = readSettings(HEALTH_RECORD_SEQ_SETTING, seqSetting);

const glucoseSetting = v.looseObject({
  accountUID,
  settingItems: v.fallback(v.array(v.object({ time: v.number(), defType: v.string() })), []),
  settingData: v.record(v.string(), v.pipe(v.unknown(), v.toString())),
  showItemIds: v.array(v.string()),
  token: text,
});
export type StoredGlucoseSetting = v.InferOutput<typeof glucoseSetting>;
export const getLocalGlucoseSetting = readSettings(USER_GLUCOSE_SETTING, glucoseSetting);

const number = v.nullish(v.union([v.string(), v.number()]), '');
const userStandard = v.looseObject({
  accountUID,
  diastolicLow: number,
  diastolicHigh: number,
  systolicLow: number,
  systolicHigh: number,
  heartRateLow: number,
  heartRateHigh: number,
  dailyStep: number,
  sleepTime: text,
});
const measurement = v.looseObject({ accountUID, height: number, weight: number });
export const getLocalMeasurement = readSettings(BASIC_MEASUREMENT, measurement);
export const getLocalUserStandard = readSettings(USER_STANDARD, userStandard);
