import * as v from 'valibot';
import { dayAsWritten, givenList, listOf, text, value, wholeList } from '../../core/http/fields';
import { get, path } from '../../core/http/service';
import { bookingFile } from './bookingFile';

/** Costs no more than itself where it can't be read: nobody sees or changes a checkup without the whole list. */
const words = v.fallback(text, '');

/** A checkup that is booked. */
export const healthReservation = v.object({
  id: value,
  /** "CR-PENDING" isn't sent yet, "CR-APPLY" waits to be confirmed, "CR-APPROVE" is. */
  status: words,
  statusDesc: words,
  /** "YYYY/MM/DD" */
  resvDate: v.fallback(dayAsWritten, ''),
  progTypeDesc: words,
  progName: words,
  subName: words,
  subSeq: words,
  hospitalName: words,
  /** Begins with "T" for a checkup on tour, which is applied for in another way: that is never guessed. */
  crLevel: text,
  crLevelDesc: words,
  attachs: v.fallback(listOf(bookingFile), []),
  /** Of the satisfaction survey; empty when there is none. */
  surveyUrl: words,
});
export type HealthReservation = v.InferOutput<typeof healthReservation>;

const LIST = path`client/booking/userResvList`;
/** Null when the service says nothing. */
export const getUserResvListService = () => get(LIST, v.nullable(givenList(healthReservation)));
/** The same for whoever books anew when there is none. */
export const getWholeResvListService = () => get(LIST, v.nullable(wholeList(healthReservation)));
