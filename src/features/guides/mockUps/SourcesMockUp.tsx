import { I18n } from '../../../i18n/I18n';
import { images } from '../../../images/images';
import { appName } from './appName';
import { healthAppTabs } from './healthAppTabs';
import { type Label, looks, MockUp } from './MockUp';

const apps = [
  I18n.t('iotLink.content3.app.mi'),
  I18n.t('iotLink.content3.app.clock'),
  I18n.t('iotLink.content3.app.glucoseSync'),
  appName,
];

const labels: Label[] = [
  { text: I18n.t('iotLink.content3.title'), place: [75, 40, 226, 50], look: looks.largeTitle },
  ...apps.map((text, index): Label => ({ text, place: [120, 100 + 52 * index, 140, 52], look: looks.row })),
  ...healthAppTabs,
];

/** The apps and devices that the phone's health app knows, this one last. */
export const SourcesMockUp = () => (
  <MockUp picture={images.ig_funcintro_11} labels={labels} icons={[{ source: images.ic_app, place: [77, 266, 32] }]} />
);
