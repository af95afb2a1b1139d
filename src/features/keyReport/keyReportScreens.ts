import type { LatestKeyReport, PreHraReport } from './keyReportRecords';

export { KeyReport } from './screens/KeyReport';
export { KeyReportIntro } from './screens/KeyReportIntro';
export { KeyReportRiskAssessment } from './screens/KeyReportRiskAssessment';
export { KeyReportSurvey } from './screens/KeyReportSurvey';
export { KeyReportSymptomDescription } from './screens/KeyReportSymptomDescription';
export { KeyReportViewDetail } from './screens/KeyReportViewDetail';

declare module '../../navigation/params' {
  interface RouteParams {
    KeyReportSymptomDescription: LatestKeyReport;
    KeyReportViewDetail: { keyCode: string };
    KeyReportSurvey: { model: { keyCode: string } };
    KeyReportRiskAssessment: PreHraReport;
  }
}
