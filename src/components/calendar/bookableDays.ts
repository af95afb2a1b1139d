import dayjs from 'dayjs';
import { showDate } from '../dateFormat';

export interface BookableDay {
  /** A date as the service gives it. */
  date: string;
  isSpecial?: boolean;
}

export const MONTH = 'YYYY-MM';
const DAY = 'YYYY-MM-DD';

/** The days of a month ("YYYY-MM") that can still be booked, each once. An ordinary day wins over a special one. */
export function bookableDays<Day extends BookableDay>(days: readonly Day[], month: string, today = dayjs()) {
  const offered = new Map<string, { number: number; isSpecial: boolean; day: Day }>();
  for (const day of days) {
    const date = showDate(day.date, DAY, '');
    const isSpecial = day.isSpecial ?? false;
    if (!date.startsWith(month) || date < today.format(DAY)) continue;
    if (!offered.has(date) || (offered.get(date)?.isSpecial && !isSpecial)) {
      offered.set(date, { number: Number(date.slice(-2)), isSpecial, day });
    }
  }
  return [...offered.values()];
}
