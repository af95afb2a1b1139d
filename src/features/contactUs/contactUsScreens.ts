import type { ContactHistoryRow } from './historyRow';

export { ContactUs } from './screens/ContactUs';
export { ContactUsDetail } from './screens/ContactUsDetail';
export { ContactUsHistory } from './screens/ContactUsHistory';

declare module '../../navigation/params' {
  interface RouteParams {
    /** From the questionnaire of the key report, back leads to the body map. */
    ContactUs: { fromKeyReportSurvey?: boolean } | undefined;
    ContactUsDetail: ContactHistoryRow;
  }
}
