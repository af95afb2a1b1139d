/** One remembered account. Id and company together name it, whatever their letter case. */
export interface SavedAccount {
  accountId: string;
  password: string;
  isSaved: boolean;
  companyId: string;
  companyShortName: string;
}

/** What the phone keeps of its accounts, in the encrypted store alone. */
export interface StorageData extends SavedAccount {
  /** The device that wrote the record; on another one its token counts for nothing. */
  uniqueId: string;
  userAccountInfos: SavedAccount[];
  userURL: string;
  /** Who logged in last. */
  accountUID: string;
  /** Who was asked whether health data may be synced, and hasn't answered yet. */
  unansweredUID: string;
  token: string;
}

/** The login form as the login's actions carry it; `ori_` is the account that the form opened with. */
export interface LoginInfo extends SavedAccount {
  ori_accountId: string;
  ori_password: string;
  ori_isSaved: boolean;
  ori_companyId: string;
  ori_companyShortName: string;
  accountUID: string;
  unansweredUID?: string;
  userAccountInfos: SavedAccount[];
  /** The person pressed the login button, or the app logs in by itself. */
  isSubmitLogin?: boolean;
}

type AccountName = Pick<SavedAccount, 'accountId' | 'companyId'>;
type Owner = Pick<StorageData, 'accountUID'>;

export const isSameAccount = (a: AccountName, b: AccountName) =>
  a.accountId.toLowerCase() === b.accountId.toLowerCase() && a.companyId.toLowerCase() === b.companyId.toLowerCase();

export const NO_ACCOUNT: SavedAccount = {
  accountId: '',
  password: '',
  isSaved: false,
  companyId: '',
  companyShortName: '',
};

export const accountOf = ({ accountId, password, isSaved, companyId, companyShortName }: SavedAccount) => ({
  accountId,
  password,
  isSaved,
  companyId,
  companyShortName,
});

/** A login refreshes its entry of the list, or adds one when it is to be remembered. */
function nextList(login: LoginInfo): SavedAccount[] {
  const at = login.userAccountInfos.findIndex((saved) => isSameAccount(saved, login));
  if (at < 0) return login.isSaved ? [...login.userAccountInfos, accountOf(login)] : login.userAccountInfos;
  const { password, companyShortName } = login;
  return login.userAccountInfos.map((saved, index) =>
    index === at ? { ...saved, password, companyShortName } : saved,
  );
}

/** The account that the form shows at the next start: this one, or else the one that it opened with, if still listed. */
function nextCurrent(login: LoginInfo): SavedAccount {
  if (login.isSaved) return accountOf(login);
  const opened = { accountId: login.ori_accountId, companyId: login.ori_companyId };
  return nextList(login).find((saved) => isSameAccount(saved, opened)) ?? NO_ACCOUNT;
}

/** Whether the health-data question must be asked, or asked again, before this account counts as the device's. */
export const mustAskForSync = (login: LoginInfo, { accountUID }: Owner) =>
  accountUID !== login.accountUID && (!login.isSubmitLogin || accountUID === login.unansweredUID);

/** The record to keep after a login. */
export const composeStorageData = (
  login: LoginInfo,
  user: Owner,
  { uniqueId, userURL, token }: Pick<StorageData, 'uniqueId' | 'userURL' | 'token'>,
): StorageData => ({
  uniqueId,
  ...nextCurrent(login),
  userAccountInfos: nextList(login),
  userURL,
  // Until the answer comes nobody gets in without the service.
  ...(mustAskForSync(login, user)
    ? { accountUID: '', unansweredUID: user.accountUID }
    : { accountUID: user.accountUID, unansweredUID: login.unansweredUID ?? '' }),
  token,
});

/** The record without one of its accounts. The token goes too, so that nobody is logged in by it at the next start. */
export function withoutAccount(record: StorageData, deleted: AccountName): StorageData {
  const at = record.userAccountInfos.findIndex((saved) => isSameAccount(saved, deleted));
  return {
    ...record,
    ...(isSameAccount(record, deleted) && NO_ACCOUNT),
    token: '',
    userAccountInfos: record.userAccountInfos.filter((_, index) => index !== at),
  };
}
