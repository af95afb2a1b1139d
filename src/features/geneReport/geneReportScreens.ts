export { GeneReport } from './screens/GeneReport';
export { HealthReportGene } from './screens/HealthReportGene';

declare module '../../navigation/params' {
  interface RouteParams {
    /** The checkup whose genes are shown. */
    HealthReportGene: { model: { id: string } };
  }
}
