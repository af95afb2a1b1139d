import { bookableDays } from '../../../components/calendar/bookableDays';
import type { ReserveEvents } from './bookingCalendarService';

/** The days of a month, "YYYY-MM", on which there still are places. Only tours have special ones. */
export function freeDays({ list }: ReserveEvents, month: string, isTour: boolean) {
  const free = list
    .filter(({ resvCnt, resvNum }) => (resvCnt ?? 0) > (resvNum ?? 0))
    .map((day) => ({ ...day, date: day.resvDate, isSpecial: isTour && day.specialDesc !== '' }));
  return bookableDays(free, month).map(({ day }) => day);
}
