import type { StoredQuestionnaire } from '../../surveyPage/surveyService';
import type { CheckupProgram } from '../packages/bookingProposalService';

export { BookingSurvey } from './screens/BookingSurvey';

type Id = string | number;

declare module '../../../navigation/params' {
  interface RouteParams {
    BookingSurvey: {
      model:
        | {
            /** Before a program is chosen. */
            step: 2;
            ruleId: Id;
            companyDnoteId?: Id;
            specialDNotes: readonly Id[];
            isTour: boolean;
            /** Of a rule that leaves no choice: where the calendar can follow at once. */
            programs?: readonly CheckupProgram[];
            progSubId?: Id;
            hospitalId?: Id;
          }
        | {
            /** The hospital asks about a checkup that was applied for. */
            step: 5;
            ruleId: Id;
            hospitalDnoteId: Id;
            resvDate: string;
            resvId: Id;
          };
      /** What the service has stored so far. With it a questionnaire goes, so that nobody can hand it in twice. */
      replies?: readonly StoredQuestionnaire[];
    };
  }
}
