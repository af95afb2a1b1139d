import type { RangeType } from '../../../core/appConstants';
import type { ChartPoint, DateRange } from '../chartTypes';
import type { RangeSummary } from '../rangeSummary';
import type { TypeIndex } from '../vitalSigns';

/** The charts that set a vital sign beside the steps read the database themselves. */
export interface StepChartProps {
  typeIndex?: TypeIndex;
  rangeType?: RangeType;
  dateRange?: DateRange;
  /** Hears of each answer of the database. */
  onChangeRange?: (report: StepReport, typeIndex: TypeIndex) => void;
}

/** An answer of the database, and whether the chart has ever had one with data. */
export interface StepReport extends RangeSummary {
  hrExistData?: boolean;
  bpExistData?: boolean;
  activityExistData?: boolean;
  /** The steps, where `records` are another series. */
  stepRecords?: readonly ChartPoint[];
}
