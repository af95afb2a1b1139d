import type { GivenSurveys } from '../../surveyPage/surveyService';

export { BookingProposal } from './screens/BookingProposal';

declare module '../../../navigation/params' {
  interface RouteParams {
    BookingProposal: {
      model: GivenSurveys & { ruleId: string | number; isTour: boolean; fromStep?: 1 | 2 };
    };
  }
}
