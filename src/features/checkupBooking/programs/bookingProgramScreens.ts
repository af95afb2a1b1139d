import type { CheckupProgram } from '../packages/bookingProposalService';
import type { GivenSurveys } from '../../surveyPage/surveyService';

export { BookingProgram } from './screens/BookingProgram';

declare module '../../../navigation/params' {
  interface RouteParams {
    BookingProgram: {
      model: GivenSurveys & { ruleId: string | number; program: CheckupProgram; isTour: boolean; fromStep: 3 };
    };
  }
}
