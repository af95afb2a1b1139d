import type { RangeType } from '../../core/appConstants';
import type { BloodPressureRange, GlucoseRecord } from '../../core/database/healthDataQueries';
import type { GlucoseRangeClass } from '../../core/glucose/glucoseSettingHelpers';
import type { parseGlucoseData, parseSleepCompareData } from './chartSeriesHelpers';
import type { ChartPoint, DateRange, GlucoseData, NightBand } from './chartTypes';
import type { TypeIndex } from './vitalSigns';

/** Whether a vital sign has any data at all, in this range or another. */
type DataSize = 0 | 1;

/** What is on show of heart rate, blood pressure, activity or sleep. */
export interface RangeView {
  rangeType: RangeType;
  dateRange: DateRange;
  dataSize: DataSize;
  records: readonly ChartPoint[];
}

/** Extremes are 0 without data, as with blood pressure. */
export interface HeartRateFigures {
  hrMax: number;
  hrMin: number;
}

export interface BloodPressureFigures {
  /** The diastolic series. */
  records2: readonly ChartPoint[];
  sysMax: number;
  sysMin: number;
  diasMax: number;
  diasMin: number;
  /** The rows within the range, oldest first. */
  bpData: readonly BloodPressureRange[];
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

/** One night, and how it differs from the night before. */
export interface SleepNight extends ReturnType<typeof parseSleepCompareData> {
  bedRecords: readonly NightBand[];
  sleepRecords: readonly NightBand[];
  wakeRecords: readonly NightBand[];
}

/** What is on show of blood glucose. */
export interface GlucoseView {
  dateRange2: DateRange;
  /** 0, 3, 7, 14 or 30 days up to today, or a search of one's own. */
  glucoseSearchKey: GlucoseRangeClass | -1;
  glucoseSearchType: GlucoseRangeClass;
  dataSize: DataSize;
}

export type GlucoseResult = ReturnType<typeof parseGlucoseData<GlucoseRecord>>;

export interface GlucoseFigures {
  glucoseData: GlucoseData;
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

/** Whether the newest data are older than a year. A card holds one vital sign, and needs no name for it. */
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
  records3: GlucoseData;
  maxYGlucose: number;
  glucoseHigh: number;
  glucoseLow: number;
  toggleChartRefresh: boolean;
  /** The 24 hours around a night. */
  lastDate: Date;
  thisDate: Date;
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
