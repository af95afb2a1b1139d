import * as v from 'valibot';
import { day, listOf, orNothing, text } from '../../core/http/fields';
import { get, path, post } from '../../core/http/service';
import { parse } from '../../core/parse';
import { healthReservation } from '../reservations/healthReservation';
import { visitReservation } from '../reservations/visitReservation';

/** Which records are asked for. The dates belong to the list of records alone. */
export interface CalendarQuery {
  startDate?: string;
  endDate?: string;
  bookingHealth: boolean;
  bookingService: boolean;
  bookingActivity: boolean;
  healthReport: boolean;
  /** Types of passbook records. */
  healthBook: readonly string[];
}

const calendarItem = v.object({
  /** Of several vaccinations on one day their ids, joined by commas. */
  id: text,
  name: text,
  /** "healthReport", "healthBook", "bookingHealth", "bookingService" or "bookingActivity". */
  dataType: text,
  /** Only of passbook records. */
  mhbType: text,
});
export type CalendarItem = v.InferOutput<typeof calendarItem>;

/** Years and their dates. */
const dataYears = orNothing(v.record(v.string(), listOf(day)));
export type DataYears = v.InferOutput<typeof dataYears>;

const date = v.pipe(
  v.string(),
  v.transform((written) => parse(day, written)),
);
/** Dates and what lies on them. */
const dataList = orNothing(v.record(date, listOf(calendarItem)));
export type DataList = v.InferOutput<typeof dataList>;

export const getDataYearsService = (query: CalendarQuery) => post(path`calendar/dataYears`, query, dataYears);
export const getDataListService = (query: CalendarQuery) => post(path`calendar/dataList`, query, dataList);
export const getServiceService = (id: string) => get(path`calendar/visitData/${id}`, visitReservation);
export const getHealthService = (id: string) => get(path`calendar/chkReservation/${id}`, healthReservation);
