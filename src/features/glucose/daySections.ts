import type { GlucoseRecord } from '../../core/database/healthDataQueries';
import { type GlucoseDay, glucoseDayOf } from '../../core/glucose/glucoseDays';

/** The values of a day, newest first. */
export type DaySection = GlucoseDay & { data: readonly GlucoseRecord[] };

/** Takes the values newest first. */
export function getGlucoseAllDataHandler(records: readonly GlucoseRecord[]): DaySection[] {
  const sections: (GlucoseDay & { data: GlucoseRecord[] })[] = [];
  // Thousands of values lie on few days: only what is older than the last day needs a date of its own.
  let dayStart = Infinity;
  for (const record of records) {
    if (record.checkTime < dayStart) {
      dayStart = new Date(record.checkTime).setHours(0, 0, 0, 0);
      sections.push({ ...glucoseDayOf(record.checkTime), data: [] });
    }
    sections.at(-1)?.data.push(record);
  }
  return sections;
}
