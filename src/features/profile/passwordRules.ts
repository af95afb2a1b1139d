import { I18n } from '../../i18n/I18n';
import type { PasswordForm } from './profileService';

const KINDS = [/[0-9]/, /[A-Z]/, /[a-z]/, /[^A-Za-z0-9]/];

/** What is wrong with a change of the password, or null. The first broken rule speaks. */
export function passwordFault({ password, newPassword, confirmPassword }: PasswordForm) {
  if (password === '') return I18n.t('editPassword.userInfo.error.emptyPwd');
  if (newPassword.length < 8 || newPassword.length > 60) return I18n.t('editPassword.userInfo.error.pwdLength');
  if (!KINDS.every((kind) => kind.test(newPassword))) return I18n.t('editPassword.userInfo.error.pwdRuleLimit');
  if (newPassword === password) return I18n.t('editPassword.userInfo.error.pwdNeedDiff');
  return newPassword === confirmPassword ? null : I18n.t('editPassword.userInfo.error.diffPWD');
}
