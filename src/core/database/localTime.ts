import type { Dayjs } from 'dayjs';

/** A time as the charts hold it: a date object or Unix milliseconds. */
export type DateTime = Date | Dayjs | number;

type YearMonthDay = [year: number, month: number, day: number];
type Unit = 'day' | 'month';

const toUnix = (time: Date | number) => Math.floor(Number(time) / 1000);
const calendarDate = (time: DateTime): YearMonthDay => {
  const date = new Date(Number(time));
  return [date.getFullYear(), date.getMonth(), date.getDate()];
};

export const unixTime = (time: DateTime) => toUnix(Number(time));

/** Counted back from the time itself: where a clock is turned back, the hour of a date is not unique. */
export const hourStart = (time: DateTime) => {
  const date = new Date(Number(time));
  return toUnix(date) - date.getMinutes() * 60 - date.getSeconds();
};

/** First and last second of the local day or month. */
export const boundsOf = (unit: Unit, time: DateTime): [first: number, last: number] => {
  const [year, month, day] = calendarDate(time);
  return unit === 'day'
    ? [toUnix(new Date(year, month, day)), toUnix(new Date(year, month, day + 1)) - 1]
    : [toUnix(new Date(year, month, 1)), toUnix(new Date(year, month + 1, 1)) - 1];
};

/** 00:00 UTC of the local calendar date, which is how nights are named. */
export const utcDate = (time: DateTime) => toUnix(Date.UTC(...calendarDate(time)));

/** A local day or month: when it begins, and its first and last second within the range that was asked for. */
type Period = [begins: number, earliest: number, latest: number];

export const periodsBetween = (unit: Unit, first: number, last: number): Period[] => {
  const [year, month, day] = calendarDate(first * 1000);
  const startOf = (n: number) => toUnix(unit === 'day' ? new Date(year, month, day + n) : new Date(year, month + n, 1));
  const periods: Period[] = [];
  for (let n = 0, begins = startOf(0); begins <= last; n++) {
    const next = startOf(n + 1);
    periods.push([begins, Math.max(begins, first), Math.min(next - 1, last)]);
    begins = next;
  }
  return periods;
};
