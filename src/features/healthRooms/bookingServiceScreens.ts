import type { TimeQuery } from './visitService';

export { BookingData } from './screens/BookingData';
export { BookingNewCase } from './screens/BookingNewCase';
export { BookingService } from './screens/BookingService';
export { BookingServiceCalendar } from './screens/BookingServiceCalendar';

declare module '../../navigation/params' {
  interface RouteParams {
    /** How the calendar has asked for its slots; after a refusal they are asked for again. */
    BookingData: { reloadTimePayload: TimeQuery };
  }
}
