import type { ComponentType } from 'react';
import type * as props from './chartTypes';
import { BloodGlucosePieChart } from './donuts/BloodGlucosePieChart';
import { BloodPressurePieChart } from './donuts/BloodPressurePieChart';
import * as glucose from './glucose/GlucoseRangeChart';
import { SleepDayBarChart } from './night/SleepDayBarChart';
import { SleepDayHorizontalChart } from './night/SleepDayHorizontalChart';
import * as activity from './range/activity';
import * as bloodPressure from './range/bloodPressure';
import * as heartRate from './range/heartRate';
import * as sleep from './range/sleep';

/** What each chart takes. */
interface ChartProps {
  ActivityDayBarChart: props.ActivityChartProps;
  ActivityMonthBarChart: props.ActivityChartProps;
  ActivityWeekBarChart: props.ActivityChartProps;
  ActivityYearBarChart: props.ActivityChartProps;
  BloodGlucoseDayChart: props.GlucoseChartProps;
  BloodGlucoseMonthChart: props.GlucoseChartProps & { thirtyFormatChart?: boolean };
  BloodGlucosePieChart: props.BloodGlucosePieProps;
  BloodGlucoseWeekChart: props.GlucoseChartProps & { sevenFormatChart?: boolean };
  BloodPressureDayBarChart: props.BloodPressureChartProps;
  BloodPressureMonthBarChart: props.BloodPressureChartProps;
  BloodPressurePieChart: props.BloodPressurePieProps;
  BloodPressureStepChart: props.StepChartProps;
  BloodPressureWeekBarChart: props.BloodPressureChartProps;
  BloodPressureYearBarChart: props.BloodPressureChartProps;
  CaloriesStepChart: props.StepChartProps;
  DayCompareChart: props.StepChartProps;
  DiaryStaticChart: props.DiaryChartProps;
  HeartRateDayBarChart: props.HeartRateChartProps;
  HeartRateMonthBarChart: props.HeartRateChartProps;
  HeartRateWeekBarChart: props.HeartRateChartProps;
  HeartRateYearBarChart: props.HeartRateChartProps;
  HeartStepChart: props.StepChartProps;
  SleepBedTimeChart: props.BedTimeChartProps;
  SleepDayBarChart: props.SleepDayProps;
  SleepDayHorizontalChart: props.NightProps;
  SleepMonthBarChart: props.SleepChartProps;
  SleepMoonChart: object;
  SleepStepChart: props.StepChartProps;
  SleepTimeChart: props.SleepTimeChartProps;
  SleepWeekBarChart: props.SleepChartProps;
  SleepYearBarChart: props.SleepChartProps;
}

const Pending = () => null;

/** Every chart of the vital signs by its name. Nothing shows one yet; they are being drawn. */
export const chartRegistry: { readonly [Name in keyof ChartProps]: ComponentType<ChartProps[Name]> } = {
  ActivityDayBarChart: activity.ActivityDayBarChart,
  ActivityMonthBarChart: activity.ActivityMonthBarChart,
  ActivityWeekBarChart: activity.ActivityWeekBarChart,
  ActivityYearBarChart: activity.ActivityYearBarChart,
  BloodGlucoseDayChart: glucose.BloodGlucoseDayChart,
  BloodGlucoseMonthChart: glucose.BloodGlucoseMonthChart,
  BloodGlucosePieChart,
  BloodGlucoseWeekChart: glucose.BloodGlucoseWeekChart,
  BloodPressureDayBarChart: bloodPressure.BloodPressureDayBarChart,
  BloodPressureMonthBarChart: bloodPressure.BloodPressureMonthBarChart,
  BloodPressurePieChart,
  BloodPressureStepChart: Pending,
  BloodPressureWeekBarChart: bloodPressure.BloodPressureWeekBarChart,
  BloodPressureYearBarChart: bloodPressure.BloodPressureYearBarChart,
  CaloriesStepChart: Pending,
  DayCompareChart: Pending,
  DiaryStaticChart: Pending,
  HeartRateDayBarChart: heartRate.HeartRateDayBarChart,
  HeartRateMonthBarChart: heartRate.HeartRateMonthBarChart,
  HeartRateWeekBarChart: heartRate.HeartRateWeekBarChart,
  HeartRateYearBarChart: heartRate.HeartRateYearBarChart,
  HeartStepChart: Pending,
  SleepBedTimeChart: Pending,
  SleepDayBarChart,
  SleepDayHorizontalChart,
  SleepMonthBarChart: sleep.SleepMonthBarChart,
  SleepMoonChart: Pending,
  SleepStepChart: Pending,
  SleepTimeChart: Pending,
  SleepWeekBarChart: sleep.SleepWeekBarChart,
  SleepYearBarChart: sleep.SleepYearBarChart,
};
