import type { registerReservationAction } from './bookingCalendarActions';
import type { RegisterReservationResult } from './bookingCalendarService';

interface Answer {
  payload: RegisterReservationResult;
  request: ReturnType<typeof registerReservationAction>;
}

/** What came of the wish to book a day or slot. */
export function outcomeOf({ payload: { id, duplicated, errMsg }, request }: Answer) {
  // What was booked before may be the fruit of a press whose answer never came.
  if (id !== '') return duplicated && !request.isRepeated ? 'duplicate' : 'booked';
  if (errMsg === 1) return 'notReady';
  return errMsg === 2 ? 'full' : 'unknown';
}
