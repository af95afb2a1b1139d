import type { CheckupProgram } from '../bookingProposal/bookingProposalService';
import type { GivenSurveys } from '../bookingSurvey/bookingSurveyService';

export { BookingProgram } from './screens/BookingProgram';

declare module '../../navigation/params' {
  interface RouteParams {
    BookingProgram: {
      model: GivenSurveys & { ruleId: string | number; program: CheckupProgram; isTour: boolean; fromStep: 3 };
    };
  }
}
