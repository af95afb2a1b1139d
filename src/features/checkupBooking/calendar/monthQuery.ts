import dayjs from 'dayjs';
import { AppGlobal } from '../../../core/AppGlobal';
import type { ParamsOf } from '../../../navigation/params';
import type { MonthQuery } from './bookingCalendarService';

type Model = ParamsOf<'BookingCalendar'>['model'];

/** Asks for the days of a month, "YYYY-MM". The service wants the span to end within the next one. */
export function monthQuery({ ruleId, hospitalId, progSubId, program }: Model, month: string): MonthQuery {
  return {
    ruleId,
    hospitalId,
    progSubId,
    start: dayjs(month).startOf('month').valueOf(),
    end: dayjs(month).endOf('month').valueOf() + 1000,
    locationCode: AppGlobal.location,
    checkupYear: program.progYear,
  };
}
