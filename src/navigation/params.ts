import type { ScreenName } from './routes';

/** What a screen is opened with. Each feature declares it beside its screens; one that isn't listed takes nothing. */
// eslint-disable-next-line @typescript-eslint/no-empty-object-type -- the features fill it
export interface RouteParams {}

export type ParamsOf<Name> = Name extends keyof RouteParams ? RouteParams[Name] : undefined;

/** Any screen may keep the drawer closed while it shows. */
export type AnyParams = Partial<Record<string, unknown>> & { drawerLockMode?: 'locked-closed' };

export type ScreenParamList = { [Name in ScreenName]: ParamsOf<Name> & AnyParams };
