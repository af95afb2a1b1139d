import type { RangeType } from './appConstants';
import type { BloodPressureRange, GlucoseRecord } from './database/healthDataQueries';
import type { GlucoseDay } from './glucose/glucoseDays';
import type { GlucoseRangeClass } from './glucose/glucoseSettingHelpers';
import type { GlucoseType } from './glucoseConstants';

// What a chart has read of one range. It travels in route params too, which hold no dates: all times are Unix
// milliseconds, unless a field says otherwise.

/** The vital signs by their number: heart rate, blood pressure, activity, sleep, blood glucose. */
export type TypeIndex = 0 | 1 | 2 | 3 | 4;

/** First and last instant. */
export type DateRange = readonly [from: number, to: number];

export interface ChartPoint {
  x: number;
  y: number;
  /** The other end of a bar. */
  y0?: number;
}

/** Whether a vital sign has any data at all, in this range or another. */
type DataSize = 0 | 1;

/** What is on show of heart rate, blood pressure, activity or sleep. */
export interface RangeView {
  rangeType: RangeType;
  dateRange: DateRange;
  dataSize: DataSize;
  records: readonly ChartPoint[];
}

export interface HeartRateFigures {
  /** 0 without data, like the extremes of blood pressure. */
  hrMax: number;
  hrMin: number;
}

/** An hour, a day or a month of blood pressure; `x` is its begin. */
export type BloodPressureBucket = BloodPressureRange & { x: number };

export interface BloodPressureFigures {
  /** The diastolic series. */
  records2: readonly ChartPoint[];
  sysMax: number;
  sysMin: number;
  diasMax: number;
  diasMin: number;
  bpData: readonly BloodPressureBucket[];
}

export interface ActivityFigures {
  stepCount: number;
  calories: number;
  averageStep: number;
  averageCalories: number;
  activityTargetNumber: number;
}

export interface SleepAverages {
  averageSleepQuality: number;
  /** Minutes. */
  averageSleepTime: number;
}

/** A stage of a night. It lies along x in a card and along y at full size. */
export interface SleepBand {
  x: number;
  x0: number;
  y: number;
  y0: number;
}

/** One night, and how it differs from the night before. Durations are minutes. */
export interface SleepNight {
  bedRecords: readonly SleepBand[];
  sleepRecords: readonly SleepBand[];
  wakeRecords: readonly SleepBand[];
  sleepQuality: number;
  sleepTime: number;
  bedtime: number;
  interruptionSleepTime: number;
  /** Unix seconds; 0 without a night. */
  bedStartTime: number;
  bedEndTime: number;
  diffSleepText: string;
  diffGetUpText: string;
  diffBedTotalText: string;
  /** 0 without a night before, null without a night. */
  diffSleepTime: number | null;
  diffGetUpTime: number | null;
  diffBedTotalTime: number | null;
  sleepPreDate: number | null;
}

/** 0, 3, 7, 14 or 30 days up to today, or a search of one's own. */
export type GlucoseSearchKey = GlucoseRangeClass | -1;

export type GlucoseSeries = Readonly<Record<GlucoseType, readonly ChartPoint[]>>;

/** A day, and after it its readings in the colour of their series. */
export type GlucoseRow = GlucoseDay | (GlucoseRecord & { color: string });

/** The figures over the readings of a range. */
export interface GlucoseResult {
  glucoseHigh: number;
  glucoseLow: number;
  averageNum: number;
  /** Per cent of the readings that are low, high, and neither. */
  lowest: number;
  highest: number;
  average: number;
  /** The same shares in the same order, made to add up to 100. */
  pieData: readonly { x: string; y: number }[];
  glucoseData: GlucoseSeries;
  glucoseRecords: readonly GlucoseRow[];
  colors: readonly string[];
  maxYGlucose: number;
}

/** What is on show of blood glucose. */
export interface GlucoseView {
  dateRange2: DateRange;
  glucoseSearchKey: GlucoseSearchKey;
  glucoseSearchType: GlucoseRangeClass;
  dataSize: DataSize;
}

export interface GlucoseFigures {
  glucoseData: Partial<GlucoseSeries>;
  /** After a failed query only the extremes, which are 0. */
  glucoseResult: Pick<GlucoseResult, 'glucoseHigh' | 'glucoseLow'> & Partial<GlucoseResult>;
}

/** The same values under names of their own, for whoever holds several vital signs at once. */
interface Slots {
  hrData: readonly ChartPoint[];
  hrDateRange: DateRange;
  hrRangeType: RangeType;
  hrSize: DataSize;
  sysData: readonly ChartPoint[];
  diasData: readonly ChartPoint[];
  bpDateRange: DateRange;
  bpRangeType: RangeType;
  bpSize: DataSize;
  activityData: readonly ChartPoint[];
  activityDateRange: DateRange;
  activityRangeType: RangeType;
  activitySize: DataSize;
  sleepData: readonly ChartPoint[];
  sleepDateRange: DateRange;
  sleepRangeType: RangeType;
  /** How many nights were found: that of the range and the one before it. */
  sleepSize: 0 | 1 | 2;
  glucoseDateRange: DateRange;
  glucoseSize: DataSize;
}

/** Whether the newest data are older than a year. A small chart knows one vital sign, and needs no name for it. */
interface Ages {
  hrIsOverYear: boolean;
  bpIsOverYear: boolean;
  activityIsOverYear: boolean;
  sleepIsOverYear: boolean;
  glucoseIsOverYear: boolean;
  isOverYear: boolean;
}

interface Extras {
  typeIndex: TypeIndex;
  records3: Partial<GlucoseSeries>;
  maxYGlucose: number;
  glucoseHigh: number;
  glucoseLow: number;
  toggleChartRefresh: boolean;
  /** The 24 hours around a night. */
  lastDate: number;
  thisDate: number;
}

/**
 * What a chart reports after each range that it has read. The fields of the vital sign on show are there, and for those
 * read in the background only the ones with a name of their own.
 */
export type RangeSummary = Partial<
  RangeView &
    HeartRateFigures &
    BloodPressureFigures &
    ActivityFigures &
    SleepAverages &
    SleepNight &
    GlucoseView &
    GlucoseFigures &
    Slots &
    Ages &
    Extras
>;

/** Null when there is nothing of the vital sign. `keptDefault` marks a range that was shown again without reading it. */
export type OnChangeRange = (summary: RangeSummary | null, typeIndex: TypeIndex, keptDefault?: boolean) => void;

// What the detail screens are opened with: the card's range and figures.
export type HeartRateParams = RangeView & HeartRateFigures;
export type BloodPressureParams = RangeView & BloodPressureFigures;
export type ActivityParams = RangeView & ActivityFigures;
export type SleepParams = RangeView & SleepAverages & SleepNight;
export type GlucoseManagerParams = GlucoseView & GlucoseFigures;
