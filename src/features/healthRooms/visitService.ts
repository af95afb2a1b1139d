import * as v from 'valibot';
import {
  clock,
  day,
  flag,
  flagOrNull,
  givenList,
  listOf,
  nothing,
  number,
  orNothing,
  text,
  value,
  wholeList,
} from '../../core/http/fields';
import { get, path, post } from '../../core/http/service';

const named = v.object({ key: value, name: text });
const visitMenu = v.object({ groupMenu: givenList(named), subMenu: v.record(v.string(), listOf(named)) });
/** The company's health rooms, and the subjects of each by its key. */
export type VisitMenu = v.InferOutput<typeof visitMenu>;

const visitDayQuota = v.object({ visitDate: day, doctor: value, remainCnt: number });
/** How many places a doctor has left on a day. */
export type VisitDayQuota = v.InferOutput<typeof visitDayQuota>;

const visitTimeSlot = v.object({
  id: value,
  visitDate: day,
  startTime: clock,
  endTime: clock,
  /** Morning, afternoon, evening: 1 to 3. */
  period: text,
  doctorName: text,
  remainCnt: number,
});
export type VisitTimeSlot = v.InferOutput<typeof visitTimeSlot>;

const roomSetting = v.object({
  /** Earlier visits may stand in the way of a new one. */
  isResvCheck: flag,
  /** A visit has taken place only once it was recorded. */
  isWriteRecord: flag,
  /** So many missed visits lock the subject, for so many days. */
  lockTimes: number,
  lockDays: text,
  /** After it nothing of the same day can be booked; empty for no such time. */
  resvFinalTime: clock,
  notice: text,
  contact: text,
});
/** What a subject asks of those who book it. */
export type RoomSetting = v.InferOutput<typeof roomSetting>;

/** A survey is owed after a no. */
const earlierVisit = v.object({ status: text, isFinished: flagOrNull });
export type EarlierVisit = v.InferOutput<typeof earlierVisit>;

const lastContactInfo = v.object({ officePhone: text, mobile: text, officeEmail: text });
export type LastContactInfo = v.InferOutput<typeof lastContactInfo>;

export interface DayQuery {
  roomTopic: string | number;
  startDate: number;
  endDate: number;
}
export interface TimeQuery {
  roomTopic: string | number;
  startDate: number;
  doctors: readonly (string | number)[];
}
export interface VisitRegistration {
  cellMobile: string;
  email: string;
  /** Of the slot. */
  id: string | number;
  phone: string;
}

export const getVisitMenu = () => get(path`client/visit/visitMenu`, visitMenu);
export const getResvQuantityForDate = (query: DayQuery) =>
  post(path`client/visit/resvQuantityForDay`, query, v.nullable(givenList(visitDayQuota)));
export const getResvQuantityForTime = (query: Omit<TimeQuery, 'doctors'> & { doctor: string | number }) =>
  post(path`client/visit/resvQuantityForTime`, query, listOf(visitTimeSlot));
/** Null as long as the service doesn't tell the rules. */
export async function getBookingRoomSetting(roomTopic: string | number) {
  const setting = await get(path`client/visit/visitSetting/${roomTopic}`, v.nullable(v.union([nothing, roomSetting])));
  return Array.isArray(setting) ? null : setting;
}
export const getBookingRoomResvInfo = (roomTopic: string | number) =>
  get(
    path`client/visit/resvInfo/${roomTopic}`,
    v.nullish(wholeList(earlierVisit), () => []),
  );
export const getLastContactInfo = () => get(path`client/visit/lastContactInfo`, orNothing(v.nullable(lastContactInfo)));
/** Answers "ok", or why not. */
export const saveBookingServiceData = (visit: VisitRegistration): Promise<unknown> =>
  post(path`client/visit/registerResv`, visit);
export const doCancelResv = (id: string | number) => get(path`client/visit/doCancel/${id}`);
