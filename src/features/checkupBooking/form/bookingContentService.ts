import * as v from 'valibot';
import {
  anything,
  clock,
  dayAsWritten,
  flag,
  listOf,
  number,
  orNothing,
  text,
  time,
  value,
} from '../../../core/http/fields';
import { del, get, path, post } from '../../../core/http/service';
import { checkupProgram, type ProgramType } from '../packages/bookingProposalService';

/** What a record lacks has no row in its form; what is empty there has an empty one. */
const shown = v.optional(text);

export const reservationContent = v.object({
  id: value,
  resvNo: shown,
  /** "CR-PENDING" isn't sent yet: only then it can be changed. */
  status: text,
  statusDesc: shown,

  /** "YYYY/MM/DD" */
  resvDate: dayAsWritten,
  /** The day that is booked, or on tour the slot. */
  resvCntId: value,
  hospitalId: value,
  hospitalName: shown,
  progTypeDesc: shown,
  /** Requests call it `progSubId`. */
  subProgId: value,
  /** Of a special day on tour. */
  specialDesc: text,
  program: v.nullish(checkupProgram, null),
  progName: shown,
  progDesc: shown,
  subName: shown,
  subSeq: text,

  // Of a checkup on tour
  startTime: clock,
  endTime: clock,
  location: shown,
  /** Each a name and a text with a point between them. */
  specialCheckName: listOf(text),
  /** Until then it can be taken back. */
  tourEndTime: time,

  // Who booked
  accountId: shown,
  accountName: shown,
  deptName: shown,
  sectionName: shown,
  availableDate: time,
  checkTypeDesc: shown,

  // How to reach them
  contactEmail: text,
  otherEmail: text,
  contactMobile: text,
  contactCmobile: text,
  officePhone: text,
  contactAddr: text,
  deptContact: text,
  deptPhone: text,
  contactName: text,
  contactPhone: text,
  resvMemo: text,

  resvNotice: text,
});
export type ReservationContent = v.InferOutput<typeof reservationContent>;

/** What of a reservation is sent back. */
export type ReservationForm = Pick<
  ReservationContent,
  | 'id'
  | 'status'
  | 'contactAddr'
  | 'contactEmail'
  | 'otherEmail'
  | 'contactMobile'
  | 'contactCmobile'
  | 'officePhone'
  | 'contactName'
  | 'contactPhone'
  | 'deptContact'
  | 'deptPhone'
  | 'resvDate'
  | 'resvMemo'
  | 'resvNotice'
  | 'resvCntId'
>;
/** What people fill in, and the date, which they choose in the calendar. */
export type FormValues = Omit<ReservationForm, 'id' | 'status' | 'resvNotice' | 'resvCntId'>;

const applyResult = v.object({
  /** Why it was refused: the end of a text's key. */
  errorMsg: text,
  isFull: flag,
  /** Within how many days the hospital answers. */
  perDays: number,
});
export type ApplyResult = v.InferOutput<typeof applyResult>;

/** A hospital without a questionnaire gives no id, or an empty answer. */
const hospitalSurvey = orNothing(v.nullable(v.object({ dnoteId: value, answer: anything })));

export const getReservContentService = (resvId: string | number) =>
  get(path`client/booking/reservContent/${resvId}`, reservationContent);

export const doTempSaveService = (form: ReservationForm) =>
  post(path`client/booking/reservation`, form, reservationContent);

export const doApplyService = (form: ReservationForm) => post(path`client/booking/apply`, form, orNothing(applyResult));

export const updateAfterApplyService = (applied: { resvId: string | number; resvDate: string; type: ProgramType }) =>
  post(path`client/questionnaire/updateAfterApply`, applied);

export const getHospitalSurveyService = (resvId: string | number, hospitalId: string | number) =>
  get(path`client/questionnaire/hospitalSurvey/${resvId}/${hospitalId}`, hospitalSurvey);

export const updateStatusByResvIdService = (status: { resvId: string | number; isFinished: '0' }) =>
  post(path`client/questionnaire/updateStatusByResvId`, status);

export const doRollbackService = (reservation: { id: string | number }) =>
  post(path`client/booking/rollback`, reservation);

export const doDeleteService = (id: string | number) => del(path`client/booking/reservation/${id}`);
