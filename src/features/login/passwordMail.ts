import * as v from 'valibot';
import { flag, orNothing, text } from '../../core/http/fields';
import { parse } from '../../core/parse';
import { I18n } from '../../i18n/I18n';

/** Whatever else comes says nothing. */
const passwordReply = v.fallback(orNothing(v.object({ status: flag, message: text })), { status: false, message: '' });

/** What the service says about a forgotten password, in words. The address stands in its message behind a mark. */
export function describePasswordReply(reply: unknown): string {
  const { status, message } = parse(passwordReply, reply);
  const mail = message.split('{{')[1]?.split('}}')[1] ?? '';
  const unknown = I18n.t('forgotPassword.userInfo.error.unknowError');
  if (message.includes('analysisBirthday')) return unknown + mail;
  if (status) return I18n.t('forgotPassword.userInfo.send_success', { mail });
  return I18n.find(`forgotPassword.${message}`, unknown);
}
