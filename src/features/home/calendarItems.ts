import dayjs from 'dayjs';
import type { ActivityReservation } from '../reservations/activityReservation';
import type { HealthReservation } from '../reservations/healthReservation';
import type { VisitReservation } from '../reservations/visitReservation';

/** The kinds of reservations. */
export const TYPES = { HEALTH: 0, SERVICE: 1, ACTIVITY: 2 } as const;

interface Item<Type> {
  _id: string;
  _type: Type;
  /** By this the items are put in order. */
  _dateTime: number;
}

/** The people who take part in an activity, each at the same place in all three lists. */
export interface Participants {
  /** "self", "colleague" or who it is in the family. */
  joins: string[];
  joinStatus: string[];
  joinStatusNames: string[];
}

type HealthItem = HealthReservation & Item<typeof TYPES.HEALTH>;
type ServiceItem = VisitReservation & Item<typeof TYPES.SERVICE>;
export type ActivityItem = ActivityReservation & Item<typeof TYPES.ACTIVITY> & Participants;
export type BookCalendarItem = HealthItem | ServiceItem | ActivityItem;

/** Dates without a time are days of the calendar, wherever the phone is. */
const midnightUtc = (date: string) => Date.parse(date.replaceAll('/', '-'));
const WEEKS_AHEAD = 14;

const isWaiting = ({ status }: HealthReservation) => status === 'CR-APPLY' || status === 'CR-APPROVE';

/** Who has cancelled or refused, or was refused, takes no part. */
const PARTLESS = ['ACTIVITY-CANCEL', 'ACTIVITY-REJECT', 'ACTIVITY-INVITEX'];

/** One item for each activity, however many take part. */
function mergeActivities(reservations: readonly ActivityReservation[], now: number): ActivityItem[] {
  const today = dayjs(now).startOf('day');
  const items = new Map<string, ActivityItem>();
  for (const reservation of reservations) {
    const { defineId, relationship_type: kind, relationship, status, statusName } = reservation;
    const end = dayjs(reservation.endDate);
    if (!end.isValid() || end.isBefore(today) || PARTLESS.includes(status)) continue;
    const id = String(defineId);
    const item = items.get(id) ?? {
      ...reservation,
      _id: id,
      _type: TYPES.ACTIVITY,
      _dateTime: end.valueOf(),
      joins: [],
      joinStatus: [],
      joinStatusNames: [],
    };
    item.joins.push(kind === 'self' || kind === 'colleague' ? kind : relationship);
    item.joinStatus.push(status);
    item.joinStatusNames.push(statusName);
    items.set(id, item);
  }
  return [...items.values()];
}

/** What is coming up, in the order of its dates. */
export function parseCalendarItems(
  healthList: readonly HealthReservation[],
  serviceList: readonly VisitReservation[],
  activityList: readonly ActivityReservation[],
  now = Date.now(),
): BookCalendarItem[] {
  const [first, last] = [0, WEEKS_AHEAD].map((days) => dayjs(now).add(days, 'day').format('YYYY-MM-DD')) as [
    string,
    string,
  ];
  const items: BookCalendarItem[] = [
    ...healthList.filter(isWaiting).map((item): HealthItem => ({
      ...item,
      _id: String(item.id),
      _type: TYPES.HEALTH,
      _dateTime: midnightUtc(item.resvDate),
    })),
    ...serviceList
      .filter(({ visitDate }) => first <= visitDate && visitDate <= last)
      .map((item): ServiceItem => ({
        ...item,
        _id: String(item.id),
        _type: TYPES.SERVICE,
        _dateTime: midnightUtc(item.visitDate),
      })),
    ...mergeActivities(activityList, now),
  ];
  return items.sort((a, b) => a._dateTime - b._dateTime);
}

/** The local day that an item stands under. */
export const dayOf = (item: BookCalendarItem) => {
  if (item._type === TYPES.ACTIVITY) return dayjs(item._dateTime);
  return dayjs(item._type === TYPES.HEALTH ? item.resvDate : item.visitDate);
};
