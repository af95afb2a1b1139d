import { I18n } from '../../../i18n/I18n';
import { images } from '../../../images/images';
import { healthAppTabs } from './healthAppTabs';
import { type Label, looks, MockUp } from './MockUp';

const tiles = [
  I18n.t('iotLink.content2.activity'),
  I18n.t('iotLink.content2.mindfulness'),
  I18n.t('iotLink.content2.nutrition'),
  I18n.t('iotLink.content2.sleep'),
];
const rows = [
  I18n.t('iotLink.content2.heart'),
  I18n.t('iotLink.content2.vitals'),
  I18n.t('iotLink.content2.reproductive'),
];

const labels: Label[] = [
  { text: I18n.t('iotLink.content2.title'), place: [75, 40, 226, 40], look: looks.largeTitle },
  ...tiles.map((text, index): Label => ({
    text,
    place: [83 + 116 * (index % 2), 124 + 68 * Math.floor(index / 2), 94],
    look: [looks.heading, looks.white],
  })),
  ...rows.map((text, index): Label => ({ text, place: [108, 238 + 44 * index, 190, 44], look: looks.row })),
  ...healthAppTabs,
];

/** The phone's own health app. */
export const HealthAppMockUp = () => <MockUp picture={images.ig_funcintro_10} labels={labels} />;
