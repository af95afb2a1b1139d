import type { LatestKeyReport, PreHraReport } from './keyReportRecords';

export { KeyReport } from './screens/KeyReport';
export { KeyReportIntro } from './screens/KeyReportIntro';
export { KeyReportRiskAssessment } from './screens/KeyReportRiskAssessment';
export { KeyReportSurvey } from './screens/KeyReportSurvey';
export { KeyReportSymptomDescription } from './screens/KeyReportSymptomDescription';
export { KeyReportViewDetail } from './screens/KeyReportViewDetail';

export interface KeyReportParams {
  KeyReportSymptomDescription: LatestKeyReport;
  KeyReportViewDetail: { keyCode: string };
  KeyReportSurvey: { model: { keyCode: string } };
  KeyReportRiskAssessment: PreHraReport;
}
