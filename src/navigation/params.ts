import type {
  ActivityFigures,
  BloodPressureFigures,
  GlucoseFigures,
  GlucoseView,
  HeartRateFigures,
  RangeView,
  SleepAverages,
  SleepNight,
} from '../features/charts/rangeSummary';
import type { Sent } from '../features/charts/sentTimes';
import type { LoginParams } from '../features/login/loginScreens';
import type { SetupParams } from '../features/login/setup/setupScreens';
import type { ScreenName } from './routes';

/**
 * What a screen is opened with, as its feature says; what stands here belongs to features that have no screens yet.
 * A screen that isn't listed takes nothing.
 */
export interface RouteParams extends LoginParams, SetupParams {
  NotificationDetailByUser: { pushId: number | string };
  // The vital signs open with the range and the figures of their card.
  HeartRate: Sent<RangeView & HeartRateFigures>;
  BloodPressure: Sent<RangeView & BloodPressureFigures>;
  Activity: Sent<RangeView & ActivityFigures>;
  Sleep: Sent<RangeView & SleepAverages & SleepNight>;
  /** Nothing when the menu opens it. */
  GlucoseManager: Sent<GlucoseView & GlucoseFigures> | undefined;
  GlucoseDetail: { action: 'add' | 'edit'; isFromList?: boolean };
}

export type ParamsOf<Name> = Name extends keyof RouteParams ? RouteParams[Name] : undefined;

/** Any screen may keep the drawer closed while it shows. */
export type AnyParams = Partial<Record<string, unknown>> & { drawerLockMode?: 'locked-closed' };

export type ScreenParamList = { [Name in ScreenName]: ParamsOf<Name> & AnyParams };
