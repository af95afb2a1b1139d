import dayjs from 'dayjs';
import { readTime } from '../../core/http/readTime';

// The service knows a day by its stamp: midnight in UTC of the date that people see, wherever they are. On the screens a day
// is its text "YYYY/MM/DD", which no time zone moves. Only this file turns one into the other.

export const DAY_FORMAT = 'YYYY/MM/DD';
const DAY = 86_400_000;

/** The text of the local day in which a time lies. */
export const dayOf = (time: number | Date) => dayjs(time).format(DAY_FORMAT);
/** When a day begins here. */
export const startOfDay = (day: string) => dayjs(day).startOf('day').toDate();
/** How many days the second one comes after the first. */
export const daysBetween = (first: string, second: string) =>
  (parseLocalDateTxtToUTCTime(second) - parseLocalDateTxtToUTCTime(first)) / DAY;
export const shiftDay = (day: string, days: number) => dayOf(dayjs(day).add(days, 'day').toDate());

export const parseLocalDateTxtToUTCTime = (day: string) => Date.parse(day.replaceAll('/', '-'));
export const parseLocalTimeToUTCTime = (time: number | Date) => parseLocalDateTxtToUTCTime(dayOf(time));
export const parseUTCTimeToLocalDateTxt = (stamp: number) =>
  new Date(stamp).toISOString().slice(0, DAY_FORMAT.length).replaceAll('-', '/');

const WITHOUT_ZONE = /^\d{4}[-/]\d\d?[-/]\d\d?([T ][\d:.]+)?$/;

/** The stamp that the service gives. A text without a time zone names the day itself. */
export function readStamp(given: unknown) {
  const time = readTime(given);
  return time !== null && WITHOUT_ZONE.test(String(given)) ? parseLocalTimeToUTCTime(time) : time;
}

/** For times that the service gives now as a stamp, now as an instant of the day. */
export const startOfGivenDay = (time: number) =>
  startOfDay(time % DAY === 0 ? parseUTCTimeToLocalDateTxt(time) : dayOf(time));
