import { I18n } from '../../../i18n/I18n';
import { images } from '../../../images/images';
import { halvesOfDay, timeAxis, valueAxis } from './dayChart';
import { type Label, looks, MockUp, titleLabel } from './MockUp';
import { signColors } from './signColors';

const VALUES = ['200', '150', '100', '50', '0'];
const HOURS = ['0:00', '6:00', '12:00', '18:00', '0:00'];
/** The middles of the first and last column. */
const [FIRST, LAST] = [106, 284] as const;

interface Card {
  top: number;
  sign: keyof typeof signColors;
  title: string;
  value: string;
  unit: string;
  date: string;
}

const card = ({ top, sign, title, value, unit, date }: Card): Label[] => [
  { text: title, place: [82, top, 100, 36], look: looks.heading },
  { text: value, unit, place: [182, top, 112, 36], look: [looks.figure, looks.right, signColors[sign]] },
  { text: date, place: [102, top + 40, 192], look: [looks.axis, looks.right] },
];

const labels: Label[] = [
  titleLabel(I18n.t('healthRecord.title')),
  ...card({
    top: 80,
    sign: 'heartRate',
    title: I18n.t('healthRecord.heartRhythm.title'),
    value: '53-128',
    unit: I18n.t('healthRecord.heartRhythm.unit'),
    date: '2018/02/06 ~ 2018/03/08',
  }),
  ...halvesOfDay(FIRST, LAST, 183),
  ...valueAxis(VALUES, 96, 136, 10.5),
  ...card({
    top: 212,
    sign: 'activity',
    title: I18n.t('healthRecord.activity.title'),
    value: '2688',
    unit: I18n.t('healthRecord.activity.stepUnit'),
    date: '2018/05/03',
  }),
  ...halvesOfDay(FIRST, LAST, 313),
  ...timeAxis(HOURS, FIRST, LAST, 322),
  ...valueAxis(VALUES, 96, 268, 10.5),
  ...card({
    top: 344,
    sign: 'sleep',
    title: I18n.t('healthRecord.sleeping.title'),
    value: '91',
    unit: '%',
    date: '2018/03/24',
  }),
];

/** The health record, with three vital signs. */
export const HealthRecordMockUp = () => <MockUp picture={images.ig_funcintro_3} labels={labels} />;
