import dayjs from 'dayjs';
import { readTime } from '../../core/http/readTime';

type Time = string | number | null | undefined;

/**
 * Whether settings of the service replace the stored ones: when none are stored, when the stored ones carry no time or one
 * that is more than an hour ahead, since the clock once was, or when they are older than the hour of the service's date. An
 * unreadable date wins nothing.
 */
export function isServiceNewer(stored: { modifyTime?: Time } | null, serviceDate: Time, now: number): boolean {
  if (!stored?.modifyTime) return true;
  const storedTime = dayjs(readTime(stored.modifyTime));
  const date = dayjs(serviceDate ? readTime(serviceDate) : now);
  return storedTime.isAfter(dayjs(now).add(1, 'hour')) || (date.isValid() && storedTime.isBefore(date.startOf('hour')));
}
