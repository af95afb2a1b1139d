import dayjs from 'dayjs';
import { weekdayText } from '../../../components/weekday';
import type { RangeType } from '../../../core/appConstants';
import { I18n } from '../../../i18n/I18n';
import { IS_EN } from '../../../i18n/localeUtils';
import type { DateRange } from '../chartTypes';
import { hourLabel, monthDate, timesIn } from '../range/timeAxis';

const HOUR = 3_600_000;
const DAY = 24 * HOUR;
const SLOT = { day: HOUR, week: DAY, month: DAY, year: 30 * DAY };

/** A range with half a slot at both ends, so that the first and the last bar are whole. */
export function barWindow(rangeType: RangeType, [start, end]: DateRange): DateRange {
  const lastSlot = dayjs(end).startOf(rangeType === 'day' ? 'hour' : rangeType === 'year' ? 'month' : 'day');
  const half = SLOT[rangeType] / 2;
  return [new Date(start.getTime() - half), new Date(lastSlot.valueOf() + half)];
}

export const getBarWidth = (rangeType: RangeType) => (rangeType === 'week' || rangeType === 'year' ? 5 : 3);

/** Every third hour, each day, each seventh day, each month, counted from the start. */
export function buildTickValue(range: DateRange, rangeType: RangeType) {
  if (rangeType === 'day') return timesIn(range, 3, 'hour');
  return rangeType === 'year' ? timesIn(range, 1, 'month') : timesIn(range, rangeType === 'week' ? 1 : 7, 'day');
}

const monthText = (date: Date) =>
  IS_EN ? dayjs(date).format('MMMM') : `${date.getMonth() + 1}${I18n.t('healthRecord.date.month')}`;

/** The labels of the ticks. The first one, and the first of a new month or year, says in a second row where it is. */
export function buildTickLabel(range: DateRange, rangeType: RangeType) {
  return buildTickValue(range, rangeType).map((date, index, dates) => {
    const before = dates[index - 1];
    const year = date.getFullYear();
    const rows = {
      day: () => [hourLabel(date)],
      week: () => [weekdayText(date), !before && monthDate(date)],
      month: () => [dayjs(date).format('DD'), before?.getMonth() !== date.getMonth() && monthText(date)],
      year: () => [
        String(date.getMonth() + 1),
        before ? before.getFullYear() !== year && String(year) : `${year}${I18n.t('healthRecord.date.year')}`,
      ],
    };
    return rows[rangeType]().filter(Boolean).join('\r\n\r\n');
  });
}
