import { showDate } from '../../../components/dateFormat';
import { AppGlobal } from '../../../core/AppGlobal';

type Time = number | null | undefined;

/** From when to when an activity lasts. A time the service doesn't give is left out. */
export const spanOf = ({ startDate, endDate }: { startDate: Time; endDate: Time }, separator: string) =>
  [startDate, endDate]
    .map((time) => showDate(time, AppGlobal.formatDateTime, ''))
    .filter(Boolean)
    .join(separator);
