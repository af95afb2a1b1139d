import * as v from 'valibot';
import { anything, day, listOf, text, time } from '../../core/http/fields';
import { get, path } from '../../core/http/service';

const healthReservation = v.looseObject({
  id: text,
  /** "CR-APPLY" waits to be confirmed, "CR-APPROVE" is. */
  status: text,
  statusDesc: text,
  /** "YYYY/MM/DD" */
  resvDate: day,
  progName: text,
  subName: text,
  subSeq: text,
  hospitalName: text,
});
export type HealthReservation = v.InferOutput<typeof healthReservation>;

const visitReservation = v.looseObject({
  id: text,
  /** "YYYY-MM-DD" */
  visitDate: day,
  /** Morning, afternoon, evening. */
  period: text,
  /** "HH:mm" */
  startTime: text,
  endTime: text,
  typeName: text,
  groupName: text,
  doctorName: text,
});
export type VisitReservation = v.InferOutput<typeof visitReservation>;

/** One person's place in an activity. */
const activityReservation = v.looseObject({
  defineId: text,
  name: text,
  place: text,
  startDate: time,
  endDate: time,
  status: text,
  statusName: text,
  /** "self", "colleague" for whom somebody at work has invited, or a member of the family. */
  relationship_type: text,
  relationship: text,
  agreement: text,
  /** HTML. */
  desc: text,
});
export type ActivityReservation = v.InferOutput<typeof activityReservation>;

export const getBookingHealthList = () => get(path`client/booking/userResvList`, listOf(healthReservation));
export const getBookingServiceList = () => get(path`client/visit/resvInfoThisYear`, listOf(visitReservation));
export const getBookingActivityList = () =>
  get(path`client/activity/getReservationBySysDate`, listOf(activityReservation));

/** The number of unread push messages. */
export const getUnReadMessageCount = () => get(path`api/Notification/getAllUnreadCount`, anything);
