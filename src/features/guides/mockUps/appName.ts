import { I18n } from '../../../i18n/I18n';

export const appName = I18n.t('common.appName');
