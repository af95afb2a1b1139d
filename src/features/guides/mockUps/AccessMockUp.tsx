import { I18n } from '../../../i18n/I18n';
import { images } from '../../../images/images';
import { appName } from './appName';
import { healthAppTabs } from './healthAppTabs';
import { type Label, looks, MockUp, titleLabel } from './MockUp';

const types = [
  I18n.t('iotLink.content4.systolic'),
  I18n.t('iotLink.content4.diastolic'),
  I18n.t('iotLink.content4.bloodGlucose'),
];

const labels: Label[] = [
  { text: I18n.t('iotLink.content3.title'), place: [75, 36, 60, 22], look: looks.red },
  titleLabel(appName),
  { text: I18n.t('iotLink.content4.closeAll'), place: [75, 84, 226, 34], look: looks.red },
  { text: I18n.t('iotLink.content4.description', { appName }), place: [75, 124, 226], look: looks.small, lines: 3 },
  { text: I18n.t('iotLink.content4.data'), place: [75, 169, 226], look: looks.heading },
  { text: I18n.t('iotLink.content4.allow', { appName }), place: [75, 192, 226, 24], look: looks.small },
  ...types.map((text, index): Label => ({ text, place: [75, 216 + 36 * index, 190, 36] })),
  { text: I18n.t('iotLink.content4.explain'), place: [75, 333, 226], look: looks.small, lines: 4 },
  ...healthAppTabs,
];

/** What the phone's health app lets this app read. */
export const AccessMockUp = () => <MockUp picture={images.ig_funcintro_5} labels={labels} />;
