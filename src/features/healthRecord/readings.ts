import type { RangeType } from '../../core/appConstants';
import * as queries from '../../core/database/healthDataQueries';
import type { TextKey } from '../../i18n/zh-TW';
import type { Span } from './dayRecords';
import { type PressureClass, pressureClassOf } from './pressureClasses';

interface Reading {
  uuid: string;
  startDate: number;
  sourceName: string | null;
  values: readonly (number | null)[];
  /** Of blood pressure. */
  level?: PressureClass;
}

/** The single readings of a day or month, and the extremes to mark: one span a value, none where nothing stands out. */
export interface Readings {
  rows: readonly Reading[];
  extremes: readonly Span[];
}

/** What differs between the vital signs whose single readings are listed. */
export interface ReadingKind {
  title: TextKey;
  columns: readonly TextKey[];
  load: (date: Date, rangeType: RangeType) => Promise<Readings>;
}

/** A single reading, or readings that are all the same, have no extremes. */
const standOut = (spans: readonly Span[]) =>
  spans.map(([low, high]): Span => (low === high ? [null, null] : [low, high]));

export const HEART_RATE: ReadingKind = {
  title: 'healthRecord.heartRhythm.records',
  columns: [],
  load: async (date, rangeType) => {
    const [readings, [extremes]] = await Promise.all([
      queries.fetchHeartRateRowData(date, rangeType),
      queries.fetchHeartRateMaxMinRowData(date, rangeType),
    ]);
    return {
      rows: readings.map(({ value, ...reading }) => ({ ...reading, values: [value] })),
      extremes: standOut([[extremes?.min ?? null, extremes?.max ?? null]]),
    };
  },
};

export const BLOOD_PRESSURE: ReadingKind = {
  title: 'healthRecord.bloodPressure.records',
  columns: ['healthRecord.bloodPressure.systolic', 'healthRecord.bloodPressure.diastolic'],
  load: async (date, rangeType) => {
    const [readings, [extremes]] = await Promise.all([
      queries.fetchBloodPressureRowData(date, rangeType),
      queries.fetchBloodPressureMaxMinRowData(date, rangeType),
    ]);
    const rows = readings.map(({ sys, dia, result, ...reading }) => ({
      ...reading,
      values: [sys, dia],
      level: pressureClassOf(result),
    }));
    return {
      // A reading of an unknown class isn't shown.
      rows: rows.filter(({ level }) => level),
      extremes: standOut([
        [extremes?.systolicMin ?? null, extremes?.systolicMax ?? null],
        [extremes?.diastolicMin ?? null, extremes?.diastolicMax ?? null],
      ]),
    };
  },
};
