export { GeneReport } from './screens/GeneReport';
export { HealthReportGene } from './screens/HealthReportGene';

export interface GeneReportParams {
  /** The checkup whose genes are shown. */
  HealthReportGene: { model: { id: string } };
}
