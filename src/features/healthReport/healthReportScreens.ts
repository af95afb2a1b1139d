export { HealthReport } from './screens/HealthReport';
export { HealthReportSelector } from './screens/HealthReportSelector';
export { Hra } from './screens/Hra';
export { OrganSelector } from './screens/OrganSelector';
