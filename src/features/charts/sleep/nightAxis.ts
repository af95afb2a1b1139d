import dayjs from 'dayjs';
import { weekdayText } from '../../../components/weekday';
import type { RangeType } from '../../../core/appConstants';
import { I18n } from '../../../i18n/I18n';
import type { DateRange } from '../chartTypes';
import { monthDate, sundaysIn, timesIn } from '../range/timeAxis';

// The axis of the charts that set the nights of a range in a row.

/** A range whose ends lie in the first hour of their days: the last night stands at the end of the axis. */
export const normalizeRange = (range: Readonly<DateRange>): DateRange => {
  const [start, end] = range.map((date) => dayjs(date).hour(0).toDate());
  return [start ?? range[0], end ?? range[1]];
};

/** Every second day of a week, the Sundays of six weeks, or each month. */
export function nightTickValues(rangeType: RangeType, range: Readonly<DateRange>) {
  if (rangeType === 'year') return timesIn(range, 1, 'month');
  return rangeType === 'week' ? timesIn(range, 2, 'day') : sundaysIn(range);
}

/** The labels of all ticks. The first one of each year tells it, too, but not in a week. */
export const tickFormatX = (rangeType: RangeType, ticks: readonly Date[]) =>
  ticks.map((date, index) => {
    if (rangeType === 'week') return `${weekdayText(date)}\r\n\r\n${monthDate(date)}`;
    const label = rangeType === 'year' ? dayjs(date).format('MM') : monthDate(date);
    const year = date.getFullYear();
    return ticks[index - 1]?.getFullYear() === year
      ? label
      : `${label}\r\n\r\n${year}${I18n.t('healthRecord.date.year')}`;
  });
