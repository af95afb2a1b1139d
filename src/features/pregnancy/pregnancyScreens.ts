import type { SeqNo } from './pregnancyService';

export { Pregnancy } from './screens/Pregnancy';
export { PregnancyAdd } from './screens/PregnancyAdd';
export { PregnancyDetail } from './screens/PregnancyDetail';
export { PregnancyQuestionnaireList } from './screens/PregnancyQuestionnaireList';
export { PregnancySearch } from './screens/PregnancySearch';
export { PregnancySurvey } from './screens/PregnancySurvey';

/** The report that forms belong to stays the same, whatever is on show by the time they are sent. */
interface OfReport {
  seqNo: SeqNo;
  /** For screens that stand alone in their stack, though people are in the middle of something. */
  drawerLockMode?: 'locked-closed';
}

declare module '../../navigation/params' {
  interface RouteParams {
    PregnancyQuestionnaireList: OfReport;
    PregnancySurvey: OfReport & {
      questionnaireId: string;
      /** What was answered before can only be read, with the day and the place given for it. */
      answer?: unknown;
      evalDate?: string;
      workPlace?: string;
      /** There is no screen to go back to. */
      isBackReset?: boolean;
    };
  }
}
