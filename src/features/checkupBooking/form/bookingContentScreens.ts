import type { CheckupProgram } from '../packages/bookingProposalService';
import type { StoredQuestionnaire } from '../../surveyPage/surveyService';

export { BookingContent } from './screens/BookingContent';

type Id = string | number;

declare module '../../../navigation/params' {
  interface RouteParams {
    BookingContent: {
      model: {
        ruleId: Id;
        /** What the opener knows of the reservation; a new one has no status yet. */
        companySurvey: { resvId: Id; resvDate?: string; status?: unknown };
        specialSurvey?: readonly StoredQuestionnaire[];
        program?: CheckupProgram;
        fromStep?: 1 | 2 | 3;
        previousPage: 'List' | 'Proposal';
        isTour: boolean;
      };
    };
  }
}
