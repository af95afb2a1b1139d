import type { AuthState } from './authState';

const isAnyEmpty = (...fields: string[]) => fields.some((field) => field === '');

/** Which buttons of the login forms stay disabled, by what the forms hold. */
export const formValidation = (auth: AuthState): AuthState => ({
  ...auth,
  disabledLogin: isAnyEmpty(auth.accountId, auth.password),
  disabledCompanyLogin: isAnyEmpty(auth.accountId, auth.password, auth.companyId, auth.companyShortName),
  disabledSendMail: isAnyEmpty(auth.forgetPWDAccountId, auth.forgetPWDBirthday),
  disabledCompanySendMail: isAnyEmpty(
    auth.forgetPWDAccountId,
    auth.forgetPWDBirthday,
    auth.forgetPWDCompanyId,
    auth.forgetPWDCompanyShortName,
  ),
});
