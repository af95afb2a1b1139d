import * as v from 'valibot';
import { clock, day, flagOrNull, givenList, number, text, value } from '../../core/http/fields';
import { get, path } from '../../core/http/service';

/** A booked visit to one of the company's health rooms. */
export const visitReservation = v.object({
  id: value,
  visitDate: day,
  /** Morning, afternoon, evening: 1 to 3. */
  period: text,
  startTime: clock,
  endTime: clock,
  /** The subject, and the room that has it. */
  typeName: text,
  groupName: text,
  doctorName: text,
  status: text,
  statusName: text,
  /** It can be cancelled until so many hours before it begins. */
  preCancelHour: number,
  /** Of the satisfaction survey; empty when there is none. */
  surveyUrl: text,
  /** Whether the survey has been answered; null where none is owed. */
  isFinished: flagOrNull,
});
export type VisitReservation = v.InferOutput<typeof visitReservation>;

/** The visits of this year and later. What an empty answer means is up to who asks. */
export const getBookingServiceData = () =>
  get(path`client/visit/resvInfoThisYear`, v.nullable(givenList(visitReservation)));
