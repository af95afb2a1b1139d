import type { GlucoseRecord } from '../../core/database/healthDataQueries';
import type { GlucoseItem } from './glucoseDetailItems';

export type EditorAction = 'add' | 'edit';

/** What the editor is opened with. A new one has no id, type or meal yet. */
export type GlucoseDetail = Omit<GlucoseRecord, 'id' | 'itemId'> & { id: string | null; itemId: string | null };

/** What the editor has saved, as it shows it. */
export type SavedGlucose = Pick<GlucoseDetail, 'id' | 'checkTime' | 'ifromAPID' | 'sourceName'> & {
  item: GlucoseItem;
  valueNum: string;
  /** Empty for none. */
  valueMemo: string;
};

/** The ends of what changes a value, or which ones are shown and how they count. */
export const GLUCOSE_WRITES = [
  'UPDATE_GLUCOSE_RECORD_SUCCESS',
  'DELETE_GLUCOSE_RECORD_SUCCESS',
  'UPDATE_GLUCOSE_SETTING_SUCCESS',
] as const;
