import type { DicomStudy } from './healthReportService';

export { HealthReport } from './screens/HealthReport';
export { HealthReportSelector } from './screens/HealthReportSelector';
export { OrganSelector } from './screens/OrganSelector';

export interface HealthReportParams {
  HealthReportGene: { model: { id: string } };
  DicomView: { model: DicomStudy };
}
