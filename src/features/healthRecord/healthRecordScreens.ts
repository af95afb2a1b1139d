import type { CardParams } from '../charts/handedSummary';

export { Activity } from './screens/Activity';
export { BloodPressure } from './screens/BloodPressure';
export { HealthRecord } from './screens/HealthRecord';
export { HeartRate } from './screens/HeartRate';
export { Sleep } from './screens/Sleep';

declare module '../../navigation/params' {
  interface RouteParams {
    /** Whether the order of its cards is open. */
    HealthRecord: { isOrdering?: boolean } | undefined;
    HeartRate: CardParams;
    BloodPressure: CardParams;
    Activity: CardParams;
    Sleep: CardParams;
  }
}
