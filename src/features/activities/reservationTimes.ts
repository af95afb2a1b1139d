import { showDate } from '../../components/dateFormat';
import { color } from '../../components/theme';
import type { ActivityReservation } from '../reservations/activityReservation';

type Texts = Pick<ActivityReservation, 'startDateString' | 'endDateString'>;
type Times = Pick<ActivityReservation, 'startDate' | 'endDate'>;

/** From when to when; of more than one day only the start. */
export function timeSpan({ startDateString, endDateString }: Texts) {
  const [start, end] = [startDateString, endDateString].map((time) => showDate(time, 'HH:mm', '')) as [string, string];
  const dayOf = (time: string) => showDate(time, 'YYYYMMDD', '');
  return end && dayOf(startDateString) === dayOf(endDateString) ? `${start} - ${end}` : start;
}

/** Blue before an activity, teal while it lasts, none afterwards. */
export function dotOf({ startDate, endDate }: Times, now = Date.now()) {
  if (startDate !== null && now < startDate) return color.primary;
  return endDate !== null && now < endDate ? color.accent : undefined;
}
