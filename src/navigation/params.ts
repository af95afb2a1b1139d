import type { ScreenName } from './routes';

/**
 * What a screen is opened with. Each feature declares it beside its screens; what stands here belongs to features that
 * have none yet. A screen that isn't listed takes nothing.
 */
export interface RouteParams {
  /** From the questionnaire of the key report, back leads to the body map. */
  ContactUs: { fromKeyReportSurvey?: boolean } | undefined;
}

export type ParamsOf<Name> = Name extends keyof RouteParams ? RouteParams[Name] : undefined;

/** Any screen may keep the drawer closed while it shows. */
export type AnyParams = Partial<Record<string, unknown>> & { drawerLockMode?: 'locked-closed' };

export type ScreenParamList = { [Name in ScreenName]: ParamsOf<Name> & AnyParams };
