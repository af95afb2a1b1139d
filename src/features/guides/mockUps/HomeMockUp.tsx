import { I18n } from '../../../i18n/I18n';
import { IS_EN } from '../../../i18n/localeUtils';
import { images } from '../../../images/images';
import { dayChart } from './dayChart';
import { type Label, looks, MockUp, titleLabel } from './MockUp';
import { signColors } from './signColors';

/** The names of the rows are longer in English. */
const FIGURES = IS_EN ? 134 : 117;
const figure = (top: number, unit: string): Label => ({
  text: '14020',
  unit,
  place: [FIGURES, top, 262 - FIGURES],
  look: [looks.figure, signColors.activity],
});

const labels: Label[] = [
  titleLabel(I18n.t('home.title')),
  ...dayChart,
  { text: I18n.t('healthRecord.activity.title'), place: [84, 350, 120], look: looks.heading },
  { text: '2018/04/29', place: [84, 368, 100], look: looks.small },
  { text: `${I18n.t('home.activity.target')}:10000`, place: [196, 368, 98], look: [looks.small, looks.right] },
  { text: I18n.t('healthRecord.activity.stepCount'), place: [84, 398, 50, 22] },
  figure(398, I18n.t('healthRecord.activity.stepUnit')),
  { text: I18n.t('healthRecord.activity.calories'), place: [84, 428, 50, 22] },
  figure(428, I18n.t('healthRecord.activity.calUnit')),
];

/** The home screen, with the activity of a day. */
export const HomeMockUp = () => <MockUp picture={images.ig_funcintro_1} labels={labels} />;
