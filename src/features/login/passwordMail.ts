import { I18n } from '../../i18n/I18n';

interface PasswordReply {
  status?: unknown;
  message?: unknown;
}

/** What the service says about a forgotten password, in words. The address stands in its message behind a mark. */
export function describePasswordReply(reply: unknown): string {
  const { status, message } = (reply ?? {}) as PasswordReply;
  const code = typeof message === 'string' ? message : '';
  const mail = code.split('{{')[1]?.split('}}')[1] ?? '';
  const unknown = I18n.t('forgotPassword.userInfo.error.unknowError');
  if (code.includes('analysisBirthday')) return unknown + mail;
  if (status === true) return I18n.t('forgotPassword.userInfo.send_success', { mail });
  return I18n.find(`forgotPassword.${code}`, unknown);
}
