import dayjs from 'dayjs';
import { AppGlobal } from '../../core/AppGlobal';
import { I18n } from '../../i18n/I18n';
import { IS_EN } from '../../i18n/localeUtils';
import type { DateRange } from './chartTypes';
import type { TypeIndex } from './vitalSigns';

const TITLES = [
  'healthRecord.heartRhythm.title',
  'healthRecord.bloodPressure.title',
  'healthRecord.activity.title',
  'healthRecord.sleeping.title',
  'healthRecord.bloodGlucose.title',
] as const;

/** "112-138", or a single value. */
export function spanText(values: readonly number[]) {
  const [low, high] = [Math.min(...values), Math.max(...values)];
  return low === high ? String(low) : `${low}-${high}`;
}

function rangeText([start, end]: Readonly<DateRange>) {
  const [first, last] = [start, end].map((date) => dayjs(date).format(AppGlobal.formatDate));
  return first === last ? String(first) : `${first} ~ ${last}`;
}

/** What a screen reader says of a chart: its title, the range and the key figures, or that there are none. */
export const describeChart = (
  title: TypeIndex | string | null,
  range: Readonly<DateRange> | null,
  figures: readonly string[],
) =>
  [
    ...(title === null ? [] : [typeof title === 'string' ? title : I18n.t(TITLES[title])]),
    ...(range ? [rangeText(range)] : []),
    ...(figures.length ? figures : [I18n.t('healthRecord.noData')]),
  ].join(IS_EN ? ', ' : '，');
