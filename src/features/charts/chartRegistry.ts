import { DiaryStaticChart } from './diary/DiaryStaticChart';
import { BloodGlucosePieChart } from './donuts/BloodGlucosePieChart';
import { BloodPressurePieChart } from './donuts/BloodPressurePieChart';
import { BloodGlucoseDayChart, BloodGlucoseMonthChart, BloodGlucoseWeekChart } from './glucose/GlucoseRangeChart';
import {
  ActivityDayBarChart,
  ActivityMonthBarChart,
  ActivityWeekBarChart,
  ActivityYearBarChart,
} from './range/activity';
import {
  BloodPressureDayBarChart,
  BloodPressureMonthBarChart,
  BloodPressureWeekBarChart,
  BloodPressureYearBarChart,
} from './range/bloodPressure';
import {
  HeartRateDayBarChart,
  HeartRateMonthBarChart,
  HeartRateWeekBarChart,
  HeartRateYearBarChart,
} from './range/heartRate';
import { SleepMonthBarChart, SleepWeekBarChart, SleepYearBarChart } from './range/sleep';
import { SleepBedTimeChart } from './sleep/SleepBedTimeChart';
import { SleepDayBarChart } from './sleep/SleepDayBarChart';
import { SleepDayHorizontalChart } from './sleep/SleepDayHorizontalChart';
import { SleepMoonChart } from './sleep/SleepMoonChart';
import { SleepTimeChart } from './sleep/SleepTimeChart';
import { BloodPressureStepChart } from './steps/BloodPressureStepChart';
import { CaloriesStepChart } from './steps/CaloriesStepChart';
import { DayCompareChart } from './steps/DayCompareChart';
import { HeartStepChart } from './steps/HeartStepChart';
import { SleepStepChart } from './steps/SleepStepChart';

/** Every chart of the vital signs, by its name. */
export const chartRegistry = {
  ActivityDayBarChart,
  ActivityMonthBarChart,
  ActivityWeekBarChart,
  ActivityYearBarChart,
  BloodGlucoseDayChart,
  BloodGlucoseMonthChart,
  BloodGlucosePieChart,
  BloodGlucoseWeekChart,
  BloodPressureDayBarChart,
  BloodPressureMonthBarChart,
  BloodPressurePieChart,
  BloodPressureStepChart,
  BloodPressureWeekBarChart,
  BloodPressureYearBarChart,
  CaloriesStepChart,
  DayCompareChart,
  DiaryStaticChart,
  HeartRateDayBarChart,
  HeartRateMonthBarChart,
  HeartRateWeekBarChart,
  HeartRateYearBarChart,
  HeartStepChart,
  SleepBedTimeChart,
  SleepDayBarChart,
  SleepDayHorizontalChart,
  SleepMonthBarChart,
  SleepMoonChart,
  SleepStepChart,
  SleepTimeChart,
  SleepWeekBarChart,
  SleepYearBarChart,
} as const;
