export { BookingHealth } from './screens/BookingHealth';

declare module '../../../navigation/params' {
  interface RouteParams {
    /** Whoever comes from a list without a valid reservation may book, whatever their number is. */
    BookingHealth: { model: { isBookingAnew: true } } | undefined;
  }
}
