import * as v from 'valibot';
import { day, listOf, text, time } from '../../core/http/fields';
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

/** Years and their dates, "YYYY-MM-DD". */
const dataYears = v.record(v.string(), listOf(text));
export type DataYears = v.InferOutput<typeof dataYears>;

/** Dates and what lies on them. */
const dataList = v.record(v.string(), listOf(calendarItem));
export type DataList = v.InferOutput<typeof dataList>;

const activityContent = v.object({
  actDefine: v.nullish(
    v.object({
      name: text,
      place: text,
      startDate: time,
      endDate: time,
      agreement: text,
      /** HTML. */
      desc: text,
    }),
    {},
  ),
  reservations: listOf(
    v.object({
      /** "self", "colleague" for whom somebody at work has invited, or a member of the family. */
      rType: text,
      name: text,
      status: text,
    }),
  ),
});
export type ActivityContent = v.InferOutput<typeof activityContent>;

const visitReservation = v.object({
  /** "YYYY-MM-DD" */
  visitDate: day,
  /** Morning, afternoon, evening. */
  period: text,
  /** "HH:mm" */
  startTime: text,
  endTime: text,
  groupName: text,
  typeName: text,
  doctorName: text,
});
export type VisitReservation = v.InferOutput<typeof visitReservation>;

const healthReservation = v.object({
  progName: text,
  status: text,
  subSeq: text,
  subName: text,
  hospitalName: text,
});
export type HealthReservation = v.InferOutput<typeof healthReservation>;

export const getDataYearsService = (query: CalendarQuery) => post(path`calendar/dataYears`, query, dataYears);
export const getDataListService = (query: CalendarQuery) => post(path`calendar/dataList`, query, dataList);
export const getActivityService = (id: string) => get(path`client/activity/activeContent/${id}`, activityContent);
export const getServiceService = (id: string) => get(path`calendar/visitData/${id}`, visitReservation);
export const getHealthService = (id: string) => get(path`calendar/chkReservation/${id}`, healthReservation);
