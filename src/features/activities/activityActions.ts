import type { Answers, ColleagueQuery, Id, RegistrationList } from './activityService';
import type { setFamilyData } from './familyMembers';

/** The reservations of a year. */
export const getBKActivityDataAction = (year: number) => ({ type: 'GET_BKACTIVITY_DATA_REQUEST', year }) as const;
/** The same, after going back to the list. */
export const backToBookingActivityAction = (year: number) => ({ type: 'BACK_TO_BOOKING_ACTIVITY', year }) as const;
/** What people can sign up for. True when they come back from one of the activities. */
export const getBKActivityListAction = (fromWhere: boolean) =>
  ({ type: 'GET_BKACTIVITY_LIST_REQUEST', fromWhere }) as const;
export const getBKActivityContentAction = (id: Id) => ({ type: 'GET_BKACTIVITY_CONTENT_REQUEST', id }) as const;

/** Without a questionnaire the service gets null for each of its answers. */
const answersOf = (answer: unknown = null, answerHtml: unknown = null, propertyJson: unknown = null): Answers => ({
  answer,
  answerHtml,
  propertyJson,
});
type AnswersOfPage = Parameters<typeof answersOf>;

export const makeRegisterSelfAction = (id: Id, ...answers: AnswersOfPage) =>
  ({ type: 'MAKE_REGISTERSELF_REQUEST', id, ...answersOf(...answers) }) as const;
export const cancelActivityRegisterAction = (id: Id) => ({ type: 'CANCEL_ACTIVITY_REGISTER_REQUEST', id }) as const;
export const cancelActivityInviteAction = (id: Id) => ({ type: 'CANCEL_ACTIVITY_INVITE_REQUEST', id }) as const;
export const doAcceptColleaguesAction = (id: Id, ...answers: AnswersOfPage) =>
  ({ type: 'ACCEPT_COLLEAGUES_REQUEST', id, ...answersOf(...answers) }) as const;
export const doRejectColleaguesAction = (id: Id) => ({ type: 'REJECT_COLLEAGUES_REQUEST', id }) as const;

export const getBKActivityRelationAction = () => ({ type: 'GET_BKACTIVITY_RELATION_REQUEST' }) as const;
export const getRelationshipAction = () => ({ type: 'GET_RELATIONSHIP_REQUEST' }) as const;
export const setRelationshipAction = (params: ReturnType<typeof setFamilyData>) =>
  ({ type: 'SET_RELATIONSHIP_REQUEST', params }) as const;
export const delRelationshipAction = (id: Id) => ({ type: 'DEL_RELATIONSHIP_REQUEST', id }) as const;
export const checkFamilyAction = (parameters: RegistrationList) =>
  ({ type: 'CHECK_FAMILY_REQUEST', parameters }) as const;
export const makeRegisterFamilyAction = (parameters: RegistrationList) =>
  ({ type: 'MAKE_REGISTERFAMILY_REQUEST', parameters }) as const;

export const findColleaguesAction = (parameters: ColleagueQuery) =>
  ({ type: 'FIND_COLLEAGUES_REQUEST', parameters }) as const;
export const checkColleaguesAction = (parameters: RegistrationList) =>
  ({ type: 'CHECK_COLLEAGUES_REQUEST', parameters }) as const;
export const makeRegisterColleaguesAction = (parameters: RegistrationList) =>
  ({ type: 'MAKE_REGISTERCOLLEAGUES_REQUEST', parameters }) as const;

/** The questionnaire before an activity, and who answers it. */
export const getDNoteData = (dNoteId: Id, version: number) =>
  ({ type: 'GET_BOOKING_ACTIVITY_DNOTE_DATA_REQUEST', dNoteId, version }) as const;
