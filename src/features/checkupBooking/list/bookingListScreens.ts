export { BookingList } from './screens/BookingList';
export { BookingSatisfaction } from './screens/BookingSatisfaction';

declare module '../../../navigation/params' {
  interface RouteParams {
    BookingList: { model: { ruleId: string | number } };
    BookingSatisfaction: { model: { questionURL: string } };
  }
}
