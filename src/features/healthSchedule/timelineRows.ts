import type { CalendarItem } from './healthScheduleService';

/** A date with what lies on it. */
export interface Day {
  date: string;
  entries: readonly CalendarItem[];
}

export interface TimelineRow {
  date: string;
  /** Without one the row is the date itself. */
  entry?: CalendarItem;
  /** From the first row, since the list draws only what is near the window. */
  top: number;
  height: number;
}

export const DATE_HEIGHT = 62;
export const ENTRY_HEIGHT = 56;

/** The rows of the timeline: each date, and below it what lies on it. */
export function timelineRows(days: readonly Day[]): TimelineRow[] {
  const rows: TimelineRow[] = [];
  let top = 0;
  const add = (height: number, row: Pick<TimelineRow, 'date' | 'entry'>) => {
    rows.push({ ...row, top, height });
    top += height;
  };
  for (const { date, entries } of days) {
    add(DATE_HEIGHT, { date });
    for (const entry of entries) add(ENTRY_HEIGHT, { date, entry });
  }
  return rows;
}
