import * as v from 'valibot';
import { AppGlobal } from '../../../core/AppGlobal';
import {
  clock,
  dayAsWritten,
  flag,
  flagOrNull,
  listOf,
  number,
  orNothing,
  text,
  value,
} from '../../../core/http/fields';
import { get, path, post } from '../../../core/http/service';
import { type StoredQuestionnaire, storedQuestionnaire } from '../../surveyPage/surveyService';

/** What a month is asked for with. */
export interface MonthQuery {
  ruleId: string | number;
  hospitalId: string | number;
  progSubId: string | number;
  /** In milliseconds. */
  start: number;
  end: number;
  locationCode: string | undefined;
  checkupYear: string | number;
}

const places = {
  /** By it a day, or on tour a slot, is booked. */
  id: value,
  /** How many places there are, and how many of them are taken. */
  resvCnt: number,
  resvNum: number,
  /** What is special about it; empty when nothing is. */
  specialDesc: text,
};

const reserveDay = v.object({ ...places, /** "YYYY/MM/DD" */ resvDate: dayAsWritten });
export type ReserveDay = v.InferOutput<typeof reserveDay>;
const reserveEvents = orNothing(
  v.object({
    /** How many days ahead a checkup can be booked. */ preDays: number,
    list: listOf(reserveDay),
  }),
);
export type ReserveEvents = v.InferOutput<typeof reserveEvents>;

const locationSlot = v.object({
  ...places,
  locationName: text,
  startTime: clock,
  endTime: clock,
  /** The code of the location. */
  chkLocation: text,
});
export type LocationSlot = v.InferOutput<typeof locationSlot>;
const locationSlots = orNothing(v.object({ locList: listOf(locationSlot) }));
export type LocationSlots = v.InferOutput<typeof locationSlots>;

/** A day or slot to be booked. */
export interface Registration {
  resvCntId: string | number;
  dataFrom: 'TOLVY-APP';
  type: 'TOUR' | '';
  progYear: string | number;
  locationCode: string;
}

const registerReservationResult = v.object({
  /** Of the reservation; empty when there is none. */
  id: value,
  resvDate: dayAsWritten,
  /** The person had booked it before. */
  duplicated: flag,
  /** 1: not open yet, 2: full. */
  errMsg: number,
});
export type RegisterReservationResult = v.InferOutput<typeof registerReservationResult>;

/** The answers to a questionnaire, tied to a reservation. */
export interface LinkedQuestionnaire extends StoredQuestionnaire {
  resvId: string | number;
  resvDate: string;
  specialSeqNo: readonly never[];
}

export const getReserveEventsService = (query: MonthQuery) =>
  post(path`client/booking/reserveEvents`, query, reserveEvents);

export const getTourReserveEventsService = (query: MonthQuery) =>
  post(path`client/booking/tourReserveEvents`, query, reserveEvents);

/** Where and when a tour can be joined on a day. */
export const getLocationReserveList = (
  selectedDate: string,
  hospitalId: string | number,
  progSubId: string | number,
  checkupYear: string | number,
) =>
  get(
    path`client/booking/locationReserveEvents/${AppGlobal.location ?? ''}/${selectedDate}/${hospitalId}/${progSubId}/${checkupYear}`,
    locationSlots,
  );

/** Whether a location can be booked by now. */
export const checkRunRule = (locationCode: string) =>
  get(path`client/booking/checkRunRule/${locationCode}`, flagOrNull);

export const registerReservationService = (registration: Registration) =>
  post(path`client/booking/registerReservation`, registration, registerReservationResult);

export const saveOrUpdateQuestionnaireService = (record: LinkedQuestionnaire) =>
  post(path`client/questionnaire/saveOrUpdateQuestionnaire`, record, storedQuestionnaire);
