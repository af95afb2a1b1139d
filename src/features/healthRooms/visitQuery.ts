import dayjs from 'dayjs';
import type { DayQuery } from './visitService';

type Topic = DayQuery['roomTopic'];

/**
 * The first look into the calendar: from today to the end of the month, at midnights in UTC. Where the month there is
 * another one than here, the day here counts.
 */
export function firstDays(roomTopic: Topic, now: Date): DayQuery {
  const isSameMonth = now.getMonth() === now.getUTCMonth();
  const year = isSameMonth ? now.getUTCFullYear() : now.getFullYear();
  const date = isSameMonth ? now.getUTCDate() : now.getDate();
  const month = now.getMonth();
  return { roomTopic, startDate: Date.UTC(year, month, date), endDate: Date.UTC(year, month + 1, 1) };
}

/** A whole month, "YYYY-MM". */
export const daysOfMonth = (roomTopic: Topic, month: string): DayQuery => ({
  roomTopic,
  startDate: Date.parse(month),
  endDate: Date.parse(dayjs(month).add(1, 'month').format('YYYY-MM')),
});
