import type { AuthState } from './authState';
import { accountOf, type LoginInfo, type StorageData } from './loginRecords';
import { getAccountInfos, getLoginAccountInfos, getLoginUserInfo, type LoginUserInfo } from './storedRecords';

/** The stored records as the start reads them: the accounts, who logged in last, and the copy of the accounts. */
export type StoredLogin = readonly [StorageData, LoginUserInfo | null, StorageData];

export const readStoredLogin = (): Promise<StoredLogin> =>
  Promise.all([getLoginAccountInfos(), getLoginUserInfo(), getAccountInfos()]);

/** The record to go by: the copy steps in where the first one has lost its account. */
export const chooseRecord = ([accounts, , copy]: StoredLogin): StorageData =>
  !accounts.accountId && copy.accountId ? copy : accounts;

/** Without the record of who logged in last: it holds the person's photo, which takes long to decrypt. */
const readAccounts = async () => {
  const [accounts, copy] = await Promise.all([getLoginAccountInfos(), getAccountInfos()]);
  return chooseRecord([accounts, null, copy]);
};

/** The form with what is stored by now. Another login may have changed it since, or the first screen couldn't read it. */
export async function withStored(form: LoginInfo): Promise<LoginInfo> {
  const { accountUID, unansweredUID, userAccountInfos: stored } = await readAccounts();
  return { ...form, accountUID, unansweredUID, userAccountInfos: stored.length > 0 ? stored : form.userAccountInfos };
}

/** Who is logged in on this device, whether or not this run has got so far. */
export async function findReader() {
  const { accountUID, token } = await readAccounts();
  return token ? accountUID : null;
}

/** Who may open the app without the service: whoever was logged in last, and hasn't logged out. */
export async function findOfflineLogin() {
  const stored = await readStoredLogin();
  const [storageData, loginUserInfo] = [chooseRecord(stored), stored[1]];
  const isSamePerson = loginUserInfo?.accountUID === storageData.accountUID;
  return storageData.token && loginUserInfo && isSamePerson ? { loginUserInfo, storageData } : null;
}

/** What the login screens show of the stored records. */
export function fillFromStorage(stored: StoredLogin): Partial<AuthState> {
  const record = chooseRecord(stored);
  const current = accountOf((!record.accountId && record.userAccountInfos[0]) || record);
  const [, userInfo] = stored;
  return {
    ...current,
    ori_accountId: current.accountId,
    ori_password: current.password,
    ori_isSaved: current.isSaved,
    ori_companyId: current.companyId,
    ori_companyShortName: current.companyShortName,
    isCreateAccountInfo: !record.accountId || !current.companyId,
    storageData: record,
    userAccountInfos: record.userAccountInfos,
    accountUID: record.accountUID,
    ...(record.token && {
      token: record.token,
      loginUserInfo: userInfo?.accountUID === record.accountUID ? userInfo : null,
    }),
  };
}
