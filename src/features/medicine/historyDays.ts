import { showDate } from '../../components/dateFormat';
import type { MedicineRow } from './medicineRow';

export interface HistoryDay {
  title: string;
  data: MedicineRow[];
}

/** Puts what was looked up on one local day under that day. Days and rows keep their order. */
export function historyDays(rows: readonly MedicineRow[], format: string): HistoryDay[] {
  const days = new Map<string, MedicineRow[]>();
  for (const row of rows) {
    const title = showDate(row.datetime, format);
    days.set(title, [...(days.get(title) ?? []), row]);
  }
  return Array.from(days, ([title, data]) => ({ title, data }));
}
