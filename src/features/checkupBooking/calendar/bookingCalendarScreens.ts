import type { CheckupProgram } from '../packages/bookingProposalService';
import type { GivenSurveys } from '../../surveyPage/surveyService';

export { BookingCalendar } from './screens/BookingCalendar';

type Id = string | number;

declare module '../../../navigation/params' {
  interface RouteParams {
    BookingCalendar: {
      model: GivenSurveys & {
        ruleId: Id;
        program: CheckupProgram;
        hospitalId: Id;
        progSubId: Id;
        isTour: boolean;
        /** Who opened the calendar; cancel leads back there. */
        fromStep?: 1 | 2 | 3;
        /** A reservation is moved: the form below the calendar takes the new day. */
        currentPage?: 'Content';
        /** Where that reservation stands. */
        resvDate?: string;
        resvCntId?: Id;
      };
    };
  }
}
