import type { CheckupReport } from './healthReportService';

export { HealthReport } from './screens/HealthReport';
export { HealthReportSelector } from './screens/HealthReportSelector';
export { Hra } from './screens/Hra';
export { OrganSelector } from './screens/OrganSelector';

declare module '../../navigation/params' {
  interface RouteParams {
    /** The report from which people came: the screen below begins with another one after a visit elsewhere. */
    OrganSelector: { report: CheckupReport };
    Hra: { report: CheckupReport };
  }
}
