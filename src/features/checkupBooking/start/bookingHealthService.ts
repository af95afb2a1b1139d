import * as v from 'valibot';
import { flag, listOf, number, orNothing, text, value } from '../../../core/http/fields';
import { get, path } from '../../../core/http/service';
import { checkupProgram } from '../packages/bookingProposalService';

const resvRule = v.object({
  /** The rule of the company; missing as long as none is published. */
  rule: v.nullish(
    v.object({
      id: value,
      /** Empty when the rule has no document. */
      fileName: text,
    }),
  ),
  progList: listOf(v.object({ ...checkupProgram.entries, /** How many packages it has. */ subCount: number })),
  /** The package that goes with a single program. */
  subId: value,
  companyDnoteId: value,
  specialDNotes: listOf(value),
  /** How many special checks the person has to take. */
  specialChk: number,
  /** Begins with "T" for a checkup on tour. */
  crLevel: text,
  questionnaireNotFinished: flag,
  questionnaireName: text,

  clLeverNotGiven: flag,
  crLevelLimit: flag,
  systemRoleLimit: flag,
  systemRole: text,
  invalidInfo: flag,
  /** In spite of its name a yes lets people pass. */
  seniorityNotMatch: flag,
  leaving: flag,
});
/** Whether the person may book a checkup this year, and which. */
export type ResvRule = v.InferOutput<typeof resvRule>;

const reservationNum = v.object({ num: number });
export type ReservationNum = v.InferOutput<typeof reservationNum>;

export const getCheckResvRuleService = () => get(path`client/booking/checkResvRule`, orNothing(resvRule));

/** How many checkups the person has booked this year. */
export const getReservationNumService = () => get(path`client/booking/reservationNum`, reservationNum);
