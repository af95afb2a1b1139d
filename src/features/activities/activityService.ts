import * as v from 'valibot';
import { flag, flagOrNull, givenList, listOf, text, textOrNull, value } from '../../core/http/fields';
import { del, get, path, post } from '../../core/http/service';
import { activityReservation } from '../reservations/activityReservation';

export type Id = string | number;

const availableActivity = v.object({
  defineId: value,
  /** The series. Its activities follow each other. */
  title: text,
  /** Within the series people may sign up once; after a no as often as they like. */
  restriction: flagOrNull,
  actName: text,
  /** All times are "YYYY/MM/DD HH:mm". */
  startDateString: text,
  endDateString: text,
  regStartDateString: text,
  regEndDateString: text,
  place: text,
  /** How many places are left, or a state in words. */
  statusDesc: text,
});
export type AvailableActivity = v.InferOutput<typeof availableActivity>;

/**
 * Somebody of the family, as the service keeps them. All of it goes back when they are edited or take part; to the service an
 * empty text may be wrong where none is right.
 */
const familyMember = v.looseObject({
  id: value,
  name: text,
  /** "M" or "F" */
  gender: textOrNull,
  govId: textOrNull,
  /** "YYYY/MM/DD" */
  birthday: textOrNull,
  phone: textOrNull,
  email: textOrNull,
  /** A key of the relations. */
  relationship: text,
});
export type FamilyMember = v.InferOutput<typeof familyMember>;

const relationshipCodes = v.object({
  relationship: listOf(v.object({ key: text, name: text })),
  /** The gender that goes with a relation. */
  genderMap: v.nullish(v.record(v.string(), text), {}),
});
export type RelationshipCodes = v.InferOutput<typeof relationshipCodes>;

/** Somebody at work. All of it goes back when they are invited. */
const colleagueCandidate = v.looseObject({
  accountId: text,
  accountName: text,
  accountUID: value,
  deptName: textOrNull,
  locationName: textOrNull,
  sectionName: textOrNull,
});
export type ColleagueCandidate = v.InferOutput<typeof colleagueCandidate>;

export interface ColleagueQuery {
  /** What is looked for stands in one of the two. */
  accId: string;
  accName: string;
  defineId: Id;
  deptCodes: readonly string[];
  locationCodes: readonly string[];
  roleCodes: readonly string[];
}

/** Who is to take part in an activity. */
export interface RegistrationList {
  defineId: Id;
  list: readonly object[];
}

/** The answers to a questionnaire, as its page gives them. */
export interface Answers {
  answer: unknown;
  answerHtml: unknown;
  propertyJson: unknown;
}

/** The service says no, in its own words. */
export class Refused extends Error {
  constructor(readonly msg: string) {
    super('The service refused');
  }
}

const registrationResult = v.object({ success: flag, msg: text });
type RegistrationResult = v.InferOutput<typeof registrationResult>;
/** Who registers the family may hear anything: it is a no only if it says so. */
const familyResult = v.object({ success: flagOrNull, msg: text });

function refuse({ success, msg }: v.InferOutput<typeof familyResult>) {
  if (success === false || msg) throw new Refused(msg);
}

async function expectSuccess(answer: Promise<RegistrationResult>) {
  const result = await answer;
  refuse(result);
  return result;
}

export const getActivityList = () =>
  get(path`client/activity/availableAllActivityByGroup`, givenList(availableActivity));
export const getActivityReservation = (year: number) =>
  get(path`client/activity/getReservationByYear/${year}`, givenList(activityReservation));

export const makeRegisterSelf = (defineId: Id, answers: Answers) =>
  expectSuccess(post(path`client/activity/registerSelf`, { defineId, ...answers }, registrationResult));
export const cancelActivityRegister = (id: Id) => del(path`client/activity/doCancel/${id}`);
// The service spells it so.
export const cancelActivityInvite = (id: Id) => del(path`client/activity/doCancleInvite/${id}`);
export const doAcceptColleagues = (resvId: Id, answers: Answers) =>
  expectSuccess(post(path`client/activity/doAccept`, { resvId, ...answers }, registrationResult));
export const doRejectColleagues = (id: Id) => del(path`client/activity/doReject/${id}`);

export const getActivityRelation = () => get(path`client/activity/relationshipCodes`, relationshipCodes);
export const getFamily = () => get(path`accountRelationship/dependents`, givenList(familyMember));
export const setRelationship = (member: object) => post(path`accountRelationship/saveOrUpdate`, member);
export const delRelationship = (id: Id) => del(path`accountRelationship/accountRelationship/${id}`);
export const doValidateFamily = (list: RegistrationList) =>
  expectSuccess(post(path`client/activity/validateFamily`, list, registrationResult));
export async function makeRegisterFamily(list: RegistrationList) {
  const answer: unknown = await post(path`client/activity/registerFamily`, list);
  const result = v.safeParse(familyResult, answer);
  if (result.success) refuse(result.output);
  return answer;
}

export const findColleagues = (query: ColleagueQuery) =>
  post(path`accountRelationship/findColleagues`, query, givenList(colleagueCandidate));
export const doValidateColleagues = (list: RegistrationList) =>
  expectSuccess(post(path`client/activity/validateColleagues`, list, registrationResult));
export const makeRegisterColleagues = (list: RegistrationList) =>
  expectSuccess(post(path`client/activity/registerColleagues`, list, registrationResult));
