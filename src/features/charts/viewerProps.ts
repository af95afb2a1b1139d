import type { StyleProp, ViewStyle } from 'react-native';
import type { GlucoseData } from './chartTypes';
import type { GlucoseView, OnChangeRange, RangeSummary, RangeView, SleepAverages, SleepNight } from './rangeSummary';
import type { TypeIndex } from './vitalSigns';

/** `ChartViewer`: a full-size chart with tabs and arrows for its range. A range counts at the beginning only. */
export interface ChartViewerProps extends Partial<RangeView & GlucoseView> {
  typeIndex: TypeIndex;
  /** The diastolic series. */
  records2?: RangeView['records'];
  records3?: GlucoseData;
  maxYGlucose?: number;
  sleepData?: Partial<SleepNight & SleepAverages>;
  averageSleepLine?: number;
  /** Reads the newest data of all vital signs. */
  isHome?: boolean;
  /** Reads its glucose range itself. */
  isGlucose?: boolean;
  /** Each change has the glucose values read anew, the only ones that people change here. */
  toggleChartRefresh?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  onChange?: (summary: RangeSummary, typeIndex: TypeIndex, keptDefault?: boolean) => void;
}

/** `CardChart`: the newest data of a vital sign, small and without touches. It reads and reports once. */
export interface CardChartProps {
  typeIndex: TypeIndex;
  onChangeRange?: OnChangeRange;
}
