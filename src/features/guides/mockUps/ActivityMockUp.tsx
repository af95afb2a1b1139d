import { I18n } from '../../../i18n/I18n';
import { images } from '../../../images/images';
import { dayChart } from './dayChart';
import { type Label, looks, MockUp, titleLabel } from './MockUp';
import { signColors } from './signColors';

const average = (left: number, name: string, unit: string, value: string): Label[] => [
  { text: `${name}(${unit})`, place: [left, 372, 78], look: looks.small },
  { text: value, place: [left, 388, 78], look: [looks.figure, signColors.activity] },
];

const labels: Label[] = [
  titleLabel(I18n.t('healthRecord.activity.title')),
  ...dayChart,
  ...average(110, I18n.t('healthRecord.activity.averageStep'), I18n.t('healthRecord.activity.stepUnit'), '38888'),
  ...average(226, I18n.t('healthRecord.activity.averageCalories'), I18n.t('healthRecord.activity.calUnit'), '154'),
];

/** What opens from home: the activity of a day, and its averages. */
export const ActivityMockUp = () => <MockUp picture={images.ig_funcintro_2} labels={labels} />;
