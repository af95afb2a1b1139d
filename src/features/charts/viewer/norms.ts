import { AppGlobal } from '../../../core/AppGlobal';

const whole = (value: unknown) => Number.parseInt(String(value), 10);

const GOAL = 10_000;
/** The steps of a day that the person aims at. */
export function stepGoal() {
  const goal = whole(AppGlobal.userStandard?.dailyStep);
  return Number.isNaN(goal) ? GOAL : goal;
}

type Norm = [low: number, high: number];
/** A norm without one of its ends is none. */
const norm = (low: unknown, high: unknown): Norm => {
  const ends: Norm = [whole(low), whole(high)];
  return ends.some(Number.isNaN) ? [0, 0] : ends;
};

/** The person's norms as the charts take them. */
export function normAreas() {
  const standard = AppGlobal.userStandard;
  const [averageAreaLow, averageAreaHigh] = norm(standard?.heartRateLow, standard?.heartRateHigh);
  const [averageAreaSystolicLow, averageAreaSystolicHigh] = norm(standard?.systolicLow, standard?.systolicHigh);
  const [averageAreaDiastolicLow, averageAreaDiastolicHigh] = norm(standard?.diastolicLow, standard?.diastolicHigh);
  return {
    heartRate: { averageAreaLow, averageAreaHigh },
    bloodPressure: {
      averageAreaSystolicLow,
      averageAreaSystolicHigh,
      averageAreaDiastolicLow,
      averageAreaDiastolicHigh,
    },
  };
}
