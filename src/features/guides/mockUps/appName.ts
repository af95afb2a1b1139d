import { I18n } from '../../../i18n/I18n';

/** In one piece: captions and labels break before it. */
export const appName = I18n.t('common.appName').replaceAll(' ', '\u00a0');
