import dayjs, { type Dayjs } from 'dayjs';
import { AppGlobal } from '../../core/AppGlobal';

/** The month counts from 0, as everywhere in dates. */
export const firstOfMonth = (year: number, month: number) => dayjs(new Date(year, month, 1));

export const monthTitle = (month: Dayjs) => month.format(AppGlobal.isUSCU ? 'M/YYYY' : 'YYYY/M');

/**
 * The days of a month in whole weeks from Sunday to Saturday, filled up with days of its neighbours. Takes as many weeks
 * as the month touches, or the given number.
 */
export const calendarDays = (first: Dayjs, weeks = Math.ceil((first.day() + first.daysInMonth()) / 7)): Dayjs[] =>
  Array.from({ length: weeks * 7 }, (_, at) => dayjs(new Date(first.year(), first.month(), 1 - first.day() + at)));
