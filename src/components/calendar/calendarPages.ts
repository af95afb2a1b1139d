import type { Dayjs } from 'dayjs';
import type { RangeType } from '../../core/appConstants';
import { I18n } from '../../i18n/I18n';
import { calendarDays, monthTitle } from './calendarMonth';

export interface CalendarCell {
  /** The day, or the first day of the month or year. */
  date: Dayjs;
  label: string;
  flag?: 'isCurrent' | 'isAfter' | 'isNotInMonth';
}

const MONTHS = [0, 1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11] as const;
/** A page shows two years of the next decade too. */
const YEARS = 12;
const WEEKS = 6;

/** The other pages have months or years. */
export const hasDays = (rangeType: RangeType) => rangeType === 'day' || rangeType === 'week';

const decade = (page: Dayjs) => Math.floor(page.year() / 10) * 10;

function dayFlag(date: Dayjs, page: Dayjs, today: Dayjs): CalendarCell['flag'] {
  const isInMonth = date.isSame(page, 'month');
  if (date.isBefore(page)) return 'isNotInMonth';
  if (isInMonth && date.isSame(today, 'day')) return 'isCurrent';
  if (date.isAfter(today, 'day')) return 'isAfter';
  return isInMonth ? undefined : 'isNotInMonth';
}

function periodFlag(date: Dayjs, unit: 'month' | 'year', today: Dayjs): CalendarCell['flag'] {
  if (date.isSame(today, unit)) return 'isCurrent';
  return date.isAfter(today, unit) ? 'isAfter' : undefined;
}

/** What can be picked on a page: the days of a month, the months of a year or the years of a decade. */
export function getItems(page: Dayjs, rangeType: RangeType, today: Dayjs): CalendarCell[] {
  const january = page.startOf('year');
  if (rangeType === 'month') {
    return MONTHS.map((month) => {
      const date = january.month(month);
      const label = I18n.t(`calendar.months.${month}`) + I18n.t('healthRecord.date.month');
      return { date, label, flag: periodFlag(date, 'month', today) };
    });
  }
  if (rangeType === 'year') {
    return Array.from({ length: YEARS }, (_, at) => {
      const date = january.year(decade(page) + at);
      return { date, label: String(date.year()), flag: periodFlag(date, 'year', today) };
    });
  }
  return calendarDays(page, WEEKS).map((date) => ({
    date,
    label: String(date.date()),
    flag: dayFlag(date, page, today),
  }));
}

export function getHeaderTitle(page: Dayjs, rangeType: RangeType) {
  if (rangeType === 'month') return String(page.year());
  if (rangeType === 'year') return `${decade(page)} - ${decade(page) + YEARS - 1}`;
  return monthTitle(page);
}

/** Pages are the first days of months; those of years and decades keep the month they came with. */
export function turnPage(page: Dayjs, rangeType: RangeType, step: number) {
  if (rangeType === 'month') return page.add(step, 'year');
  return rangeType === 'year' ? page.add(10 * step, 'year') : page.add(step, 'month');
}

/** There is no next page while all of it would lie after today. */
export function calDisabledNextBtn(page: Dayjs, rangeType: RangeType, today: Dayjs) {
  const next = turnPage(page, rangeType, 1);
  if (rangeType === 'year') return next.year(decade(next)).isAfter(today, 'day');
  return (rangeType === 'month' ? next.startOf('year') : next).isAfter(today, 'day');
}

/** The whole day, week, month or year that holds a date, to its last millisecond. */
export function periodOf(date: Dayjs, rangeType: RangeType): [Date, Date] {
  if (rangeType !== 'week') return [date.startOf(rangeType).toDate(), date.endOf(rangeType).toDate()];
  // Weeks begin on Sunday in every language.
  const sunday = date.subtract(date.day(), 'day');
  return [sunday.startOf('day').toDate(), sunday.add(6, 'day').endOf('day').toDate()];
}
