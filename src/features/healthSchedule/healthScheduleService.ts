import { z } from 'zod';
import { listOf, text, value } from '../../core/http/fields';
import { get, path, post } from '../../core/http/service';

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

const calendarItem = z.object({
  /** Of several vaccinations on one day their ids, joined by commas. */
  id: text,
  name: text,
  /** "healthReport", "healthBook", "bookingHealth", "bookingService" or "bookingActivity". */
  dataType: text,
  /** Only of passbook records. */
  mhbType: text,
});
export type CalendarItem = z.infer<typeof calendarItem>;

/** Years and their dates, "YYYY-MM-DD". */
const dataYears = z.record(z.string(), listOf(text));
export type DataYears = z.infer<typeof dataYears>;

/** Dates and what lies on them. */
const dataList = z.record(z.string(), listOf(calendarItem));
export type DataList = z.infer<typeof dataList>;

const activityContent = z.object({
  actDefine: z.preprocess(
    (given) => given ?? {},
    z.object({
      name: text,
      place: text,
      /** Milliseconds, or a date and time in words. */
      startDate: value,
      endDate: value,
      agreement: text,
      /** HTML. */
      desc: text,
    }),
  ),
  reservations: listOf(
    z.object({
      /** "self", "colleague" for whom somebody at work has invited, or a member of the family. */
      rType: text,
      name: text,
      status: text,
    }),
  ),
});
export type ActivityContent = z.infer<typeof activityContent>;

const visitReservation = z.object({
  /** "YYYY-MM-DD" */
  visitDate: text,
  /** Morning, afternoon, evening. */
  period: text,
  /** "HH:mm" */
  startTime: text,
  endTime: text,
  groupName: text,
  typeName: text,
  doctorName: text,
});
export type VisitReservation = z.infer<typeof visitReservation>;

const healthReservation = z.object({
  progName: text,
  status: text,
  subSeq: text,
  subName: text,
  hospitalName: text,
});
export type HealthReservation = z.infer<typeof healthReservation>;

export const getDataYearsService = (query: CalendarQuery) => post(path`calendar/dataYears`, query, dataYears);
export const getDataListService = (query: CalendarQuery) => post(path`calendar/dataList`, query, dataList);
export const getActivityService = (id: string) => get(path`client/activity/activeContent/${id}`, activityContent);
export const getServiceService = (id: string) => get(path`calendar/visitData/${id}`, visitReservation);
export const getHealthService = (id: string) => get(path`calendar/chkReservation/${id}`, healthReservation);
