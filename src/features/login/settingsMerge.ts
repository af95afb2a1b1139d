import dayjs from 'dayjs';
import { GLUCOSE_SHOW_TYPES, GLUCOSE_TYPES } from '../../core/glucoseConstants';
import { readTime } from '../../core/http/readTime';
import type { StoredGlucoseSetting } from './storedRecords';

type Time = string | number | null | undefined;

/**
 * Whether settings of the service replace the stored ones: when none are stored, when the stored ones carry no time or one
 * that is still to come, since a clock once ran ahead, or when they are older than the hour of the service's date. An
 * unreadable date wins nothing.
 */
export function isServiceNewer(stored: { modifyTime?: Time } | null, serviceDate: Time, now: number): boolean {
  if (!stored?.modifyTime) return true;
  const storedTime = dayjs(readTime(stored.modifyTime));
  const date = dayjs(serviceDate ? readTime(serviceDate) : now);
  return storedTime.isAfter(now) || (date.isValid() && storedTime.isBefore(date.startOf('hour')));
}

/** Stored glucose settings in the form in which the service takes them. */
export const glucoseSettingDefines = ({ settingData, showItemIds }: StoredGlucoseSetting): Record<string, unknown> => ({
  ...settingData,
  ...Object.fromEntries(
    GLUCOSE_SHOW_TYPES.map((name, index) => [name, showItemIds.includes(GLUCOSE_TYPES[index] ?? '') ? 'Y' : 'N']),
  ),
});
