import dayjs, { type Dayjs } from 'dayjs';
import { AppGlobal } from '../../../core/AppGlobal';
import type { RangeType } from '../../../core/appConstants';
import type { GlucoseRangeClass } from '../../../core/glucose/glucoseSettingHelpers';
import type { DateRange } from '../chartTypes';
import { TYPE_INDEX, type TypeIndex } from '../vitalSigns';
import type { AskedRange, CalendarRange } from './readings';

/** Weeks of six fill the calendar page of a month, whatever day it begins on. */
const NIGHTS = 42;

const days = (start: Dayjs, count: number): DateRange => [
  start.startOf('day').toDate(),
  start
    .add(count - 1, 'day')
    .endOf('day')
    .toDate(),
];
const period = (day: Dayjs, unit: RangeType): DateRange => [day.startOf(unit).toDate(), day.endOf(unit).toDate()];

/** The day, week, month or year of a day. A month of nights is a whole calendar page. */
export const rangeOf = (rangeType: RangeType, day: Date | Dayjs, typeIndex: TypeIndex): DateRange =>
  rangeType === 'month' && typeIndex === TYPE_INDEX.sleep
    ? days(dayjs(day).startOf('month').startOf('week'), NIGHTS)
    : period(dayjs(day), rangeType);

/** The same range for another vital sign. */
export const sameRangeOf = ({ rangeType, dateRange }: CalendarRange, typeIndex: TypeIndex): CalendarRange => {
  const [start, end] = dateRange.map(Number) as [number, number];
  return { rangeType, dateRange: rangeOf(rangeType, new Date((start + end) / 2), typeIndex) };
};

/** The same range as another record, by which what stands beside the chart knows that there are new data. */
export const renewed = (range: AskedRange): AskedRange =>
  'dateRange2' in range ? range : { ...range, dateRange: [...range.dateRange] };

const GLUCOSE_DAYS = { 0: 1, 3: 3, 7: 7, 14: 14, 30: 30 } as const satisfies Record<GlucoseRangeClass, number>;

/** One step back or forward from the start of a range. */
export function calDateRange(range: AskedRange, step: 1 | -1, typeIndex: TypeIndex): DateRange {
  if ('dateRange2' in range) {
    const count = GLUCOSE_DAYS[range.glucoseSearchType];
    return days(dayjs(range.dateRange2[0]).add(step * count, 'day'), count);
  }
  const { rangeType } = range;
  const start = dayjs(range.dateRange[0]);
  if (rangeType === 'day') return days(start.add(step, 'day'), 1);
  if (rangeType === 'week') return days(start.add(step * 7, 'day'), 7);
  if (rangeType === 'month') {
    return typeIndex === TYPE_INDEX.sleep
      ? days(start.add(step * NIGHTS, 'day'), NIGHTS)
      : period(start.add(step, 'month'), 'month');
  }
  const month = start.add(step * 12, 'month');
  return [month.startOf('month').toDate(), month.add(11, 'month').endOf('month').toDate()];
}

/** Whether the range after this one begins later than today. */
export const isLastRange = (range: AskedRange, typeIndex: TypeIndex, endOfToday: number) =>
  calDateRange(range, 1, typeIndex)[0].getTime() > endOfToday;

/** Where another kind of range opens: near what was on show, and never in the future. */
export function changeRangeType(
  { rangeType: former, dateRange: [start, end] }: CalendarRange,
  rangeType: RangeType,
  typeIndex: TypeIndex,
  today: Dayjs,
): DateRange {
  const first = dayjs(start).startOf('day');
  if (former === 'year') {
    // A past year opens in its middle.
    const july = first.month(6).startOf('month');
    const middle = rangeType === 'day' ? july.add(1, 'day') : july;
    return rangeOf(rangeType, first.isSame(today, 'year') ? today : middle, typeIndex);
  }
  // The page of a month may begin in the month before.
  const within = former === 'month' ? first.add(Math.ceil(dayjs(end).diff(start, 'day') / 2), 'day') : first;
  const anchor = within.isAfter(today.endOf('day')) ? today.startOf('day') : within;
  const opensAtStart = former === 'month' ? rangeType !== 'year' : rangeType === 'day';
  return rangeOf(rangeType, opensAtStart ? anchor.startOf(former) : anchor, typeIndex);
}

/** The range in words. */
export function getCurrentRangeText(range: AskedRange) {
  const join = (dates: DateRange, format: string) => dates.map((date) => dayjs(date).format(format)).join(' ~ ');
  const dates = 'dateRange2' in range ? range.dateRange2 : range.dateRange;
  const isOneDay = dayjs(dates[0]).isSame(dates[1], 'day');
  if (isOneDay) return dayjs(dates[0]).format(AppGlobal.formatDate);
  if ('dateRange2' in range || range.rangeType === 'week' || range.rangeType === 'month') {
    return join(dates, AppGlobal.formatDate);
  }
  return join(dates, range.rangeType === 'year' ? AppGlobal.formatMonth : AppGlobal.format24Hour);
}

export const isSameRange = (a: AskedRange, b: AskedRange) => {
  const [first, second] = [a, b].map((range) =>
    'dateRange2' in range
      ? [range.glucoseSearchKey, range.glucoseSearchType, ...range.dateRange2.map(Number)]
      : [range.rangeType, ...range.dateRange.map(Number)],
  );
  return String(first) === String(second);
};
