import type { RangeType } from '../../core/appConstants';
import type { GlucoseType } from '../../core/glucoseConstants';

/** Start and end. */
export type DateRange = [Date, Date];

/** What a chart shows. A new record is a new window, even with the same dates. */
export interface ChartWindow {
  x: DateRange;
}

/** A value, or with `y0` a bar from the lowest to the highest one, at the start of its hour, day or month. */
export interface ChartPoint {
  x: Date;
  y: number;
  y0?: number;
}

/** Picks the points of a window, both ends included. */
export type PointSupplier = (window: DateRange) => readonly ChartPoint[];

/** What the charts of a day, week, month or year have in common. */
export interface RangeChartProps {
  currentDomain: ChartWindow;
  /** How far the window may be moved. */
  entireDomainX: DateRange;
  getData: PointSupplier;
  /** Hears of a window that was moved by hand. */
  onChangeDomainX?: (window: ChartWindow) => void;
}

/** A card shows a small picture that takes no touches. */
interface CardProps {
  isSmall?: boolean;
}

export interface HeartRateChartProps extends RangeChartProps, CardProps {
  averageAreaHigh?: number;
  averageAreaLow?: number;
}

/** `getData` gives the systolic points, `getData2` the diastolic ones. */
export interface BloodPressureChartProps extends RangeChartProps, CardProps {
  getData2: PointSupplier;
  averageAreaSystolicHigh?: number;
  averageAreaSystolicLow?: number;
  averageAreaDiastolicHigh?: number;
  averageAreaDiastolicLow?: number;
}

export interface ActivityChartProps extends RangeChartProps, CardProps {
  /** The goal for a day; a chart of hours shows none. */
  averageLineData?: number;
}

export interface SleepChartProps extends RangeChartProps {
  /** The mean quality of the range. */
  averageLineData?: number;
}

/** Newest first. */
export type GlucoseData = Partial<Record<GlucoseType, readonly ChartPoint[]>>;

export interface GlucoseChartProps extends CardProps {
  data: GlucoseData;
  currentDomain: ChartWindow;
  entireDomainX: DateRange;
  bloodGlucoseAreaHigh?: number;
  bloodGlucoseAreaLow?: number;
  /** What the scale has to reach for the readings. */
  maxData?: number;
}

/** A part of a night. The night's charts lie along different axes, so both name its start and end. */
export interface NightBand {
  x: Date;
  x0: Date;
  y: Date;
  y0: Date;
}

export interface SleepStageBands {
  /** In bed. */
  bedTime: readonly NightBand[];
  /** Asleep. */
  sleepTime: readonly NightBand[];
  /** Awake. */
  wakeTime: readonly NightBand[];
}

/** Quality in percent, durations in minutes. */
export interface SleepNightSummary {
  sleepQuality: number;
  sleepTime: number;
  bedtime: number;
  wakeTime: number;
  bedStartTime: Date;
  bedEndTime: Date;
}

/** The 24 hours around a night. */
export interface NightProps {
  lastDate: Date;
  thisDate: Date;
  getData: () => SleepStageBands;
}

export interface SleepDayProps extends NightProps {
  getSummaryData: () => SleepNightSummary;
}

/** A class of readings with its share in percent. */
export interface Share {
  x: string;
  y: number;
}

export interface BloodPressurePieProps {
  /** The six classes, from low to the third stage. */
  pie1?: readonly Share[];
  count?: number;
}

/** Without readings there are no shares. */
export type BloodGlucosePieProps =
  | {
      /** Low, high and normal. */
      data: readonly Share[];
      noGlucoseData?: false;
    }
  | { data?: readonly Share[]; noGlucoseData: true };

export interface BedTimeChartProps {
  rangeType?: RangeType;
  dateRange: DateRange;
  /** The night's date, and the time of going to bed. */
  data?: readonly { x: Date; y: Date }[];
  /** "HH:mm" */
  definedSleepTime?: string | null;
}

export interface SleepTimeChartProps {
  rangeType?: RangeType;
  dateRange: DateRange;
  /** The night's date, and the hours asleep. */
  data?: readonly ChartPoint[];
}

export interface DiaryChartProps {
  /** The severity of each day, from 0 to 3. */
  data?: readonly ChartPoint[];
  /** The first and the last day, or nothing. */
  currentDomain?: readonly Date[];
  /** Number of days. */
  day?: number;
}
