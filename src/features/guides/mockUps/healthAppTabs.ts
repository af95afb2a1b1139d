import { color } from '../../../components/theme';
import { I18n } from '../../../i18n/I18n';
import { type Label, looks } from './MockUp';

/** The tab bar of the phone's health app, with its sources chosen. */
export const healthAppTabs = [
  I18n.t('iotLink.content2.today'),
  I18n.t('iotLink.content2.data'),
  I18n.t('iotLink.content2.source'),
  I18n.t('iotLink.content2.card'),
].map((text, index): Label => ({
  text,
  place: [64 + 62 * index, 456, 62],
  look: [looks.small, looks.center, { color: index === 2 ? color.primary : color.inkMuted }],
}));
