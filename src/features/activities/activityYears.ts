import { readTime } from '../../core/http/readTime';
import type { RootState } from '../../core/store/RootState';

interface Started {
  startDateString: string;
}

const FIRST_YEAR = 2017;

/** Reading the times of hundreds of activities at every drawing would hold up the screen. */
const known = new WeakMap<Started, number | null>();

/** Null for what has no readable start. */
export function yearOf(activity: Started) {
  const found = known.get(activity);
  if (found !== undefined) return found;
  const time = readTime(activity.startDateString);
  const year = time === null ? null : new Date(time).getFullYear();
  known.set(activity, year);
  return year;
}

/** The years in which activities begin, the latest first. */
export const openYears = (activities: readonly Started[]) =>
  [...new Set(activities.map(yearOf))].filter((year) => year !== null).sort((one, other) => other - one);

/** Every year in which somebody may have taken part, from the latest open activity on. */
export function reservationYears(activities: readonly Started[], now = new Date().getFullYear()) {
  const last = Math.max(now, ...openYears(activities));
  return Array.from({ length: last - FIRST_YEAR + 1 }, (_value, index) => last - index);
}

/** The year whose reservations were asked for last, at first the current one. */
export const askedYear = ({ bookingActivity }: RootState) => bookingActivity.actYear || new Date().getFullYear();
