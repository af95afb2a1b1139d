import type {
  ActivityFigures,
  BloodPressureFigures,
  HeartRateFigures,
  RangeView,
  SleepAverages,
  SleepNight,
} from '../charts/rangeSummary';
import type { Sent } from '../charts/sentTimes';

/** The vital signs open with the range and the figures of their card. */
export interface HealthRecordParams {
  HeartRate: Sent<RangeView & HeartRateFigures>;
  BloodPressure: Sent<RangeView & BloodPressureFigures>;
  Activity: Sent<RangeView & ActivityFigures>;
  Sleep: Sent<RangeView & SleepAverages & SleepNight>;
}
