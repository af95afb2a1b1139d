import type { GlucoseRecord } from '../../core/database/healthDataQueries';
import { type GlucoseDay, glucoseDayOf } from '../../core/glucose/glucoseDays';

/** The values of a day, newest first. */
export type DaySection = GlucoseDay & { data: readonly GlucoseRecord[] };

/** Takes the values newest first. */
export function getGlucoseAllDataHandler(records: readonly GlucoseRecord[]): DaySection[] {
  const sections: (GlucoseDay & { data: GlucoseRecord[] })[] = [];
  for (const record of records) {
    const day = glucoseDayOf(record.checkTime);
    const last = sections.at(-1);
    if (last?.id === day.id) last.data.push(record);
    else sections.push({ ...day, data: [record] });
  }
  return sections;
}
