import * as v from 'valibot';
import { flag, flagOrNull, listOf, number, text, time, value } from '../../core/http/fields';
import { get, path } from '../../core/http/service';

/** What every answer says of an activity itself. */
const activity = {
  name: text,
  place: text,
  /** "YYYY/MM/DD HH:mm" */
  startDateString: text,
  endDateString: text,
  startDate: time,
  endDate: time,
  agreement: text,
  /** HTML. */
  desc: text,
};

/** A place in an activity. Home gets one for each person, the list of a year one for each activity. */
export const activityReservation = v.object({
  ...activity,
  /** The activity, which is sent back as it came. */
  defineId: value,
  statusDesc: text,
  status: text,
  statusName: text,
  /** "self", "colleague" for whom somebody at work has invited, or a member of the family. */
  relationship_type: text,
  relationship: text,
});
export type ActivityReservation = v.InferOutput<typeof activityReservation>;

const activityParticipant = v.object({
  id: value,
  name: text,
  /** Who has invited. */
  rName: text,
  /** "self", "colleague" for an invitation between colleagues, or "dependents" for the family. */
  rType: text,
  /** Who it is in the family. */
  rDesc: text,
  status: text,
  statusDesc: text,
  /** The row is the person's own; the others stand on the page of partners. */
  selfFlag: flag,
  /** The invitation can be accepted or refused. */
  invitable: flag,
  /** The invitation can be withdrawn. */
  resvInviteFlag: flag,
  survey: v.nullish(
    v.object({
      showPreSurvey: flag,
      preSurveyUrl: text,
      preSurveyEdited: flag,
      showSurvey: flag,
      surveyUrl: text,
      surveyEdited: flag,
    }),
  ),
});
export type ActivityParticipant = v.InferOutput<typeof activityParticipant>;

const activityContent = v.object({
  /** After a no only the notice counts. */
  valid: flagOrNull,
  warnMsg: text,
  /** How many places are left; null when the service doesn't say. */
  remainNum: number,
  availableFlag: flag,
  restrictionFlag: flag,
  selfGroupFlag: flag,
  selfFlag: flag,
  actDefine: v.nullish(
    v.object({
      ...activity,
      perLimitNum: number,
      /** People register themselves before they bring others. */
      selfFlag: flag,
      employeeFlag: flag,
      preSurveyId: value,
      preSurveyVersion: number,
      /** Who may be invited: codes, joined by commas. */
      deptCodes: text,
      locationCodes: text,
      roleCodes: text,
    }),
    {},
  ),
  fileList: listOf(v.object({ id: value, fileName: text })),
  reservations: listOf(activityParticipant),
});
export type ActivityContent = v.InferOutput<typeof activityContent>;

/** An activity, and who takes part in it through this person. */
export const getActivityContent = (defineId: string | number) =>
  get(path`client/activity/activeContent/${defineId}`, activityContent);
