import type { ActionsOf } from '../../core/store/Action';
import type { ActionType } from '../../core/store/actionTypes';
import type { AnswersOf } from '../../core/store/requestEpic';
import type { PersonalProfile, QuestionnaireTemplate } from '../surveyPage/surveyService';
import type { readPushMessage } from '../notification/notificationActions';
import type { readPushMessageEpic } from '../notification/notificationEpics';
import type { ActivityContent, ActivityReservation } from '../reservations/activityReservation';
import type * as actions from './activityActions';
import type * as epics from './activityEpics';
import type { AvailableActivity, ColleagueCandidate, FamilyMember, Id, RelationshipCodes } from './activityService';
import { failureText } from './failureText';
import { isChange } from './sentChanges';

/** What is under way. */
interface Flags {
  /** A list of reservations or open activities. */
  actIsLoading: boolean;
  /** An activity, or a change of who takes part. */
  contentIsLoading: boolean;
  /** An activity. */
  partnerIsLoading: boolean;
  familyIsLoading: boolean;
  inviteIsLoading: boolean;
  surveyIsLoading: boolean;
  /** A push message is being marked as read. */
  notificationLoading: boolean;
}

export interface BookingActivityState extends Flags {
  /** The last action that was handled. */
  state: ActionType | null;
  errorMsg: string;
  /** The reservations of a year, and what each activity says of itself. */
  resvData: readonly ActivityReservation[];
  detailData: readonly (ActivityContent | null)[];
  /** The year of these rows, and the one that was asked for last. */
  resvYear: number;
  actYear: number;
  /** The same for the activities that are open. */
  resvList: readonly AvailableActivity[];
  listData: readonly (ActivityContent | null)[];
  isFromDetail: boolean;
  /** The changes of who takes part that have ended. */
  changes: number;
  /** How many changes there had been when the year and the open activities were asked for last. */
  yearChanges: number;
  listChanges: number;
  /** The activity that was loaded last, and its id. */
  resvContent: ActivityContent | null;
  contentId: Id | null;
  relationData: RelationshipCodes | null;
  familyData: readonly FamilyMember[];
  findColleaguesData: readonly ColleagueCandidate[];
  personalProfile: PersonalProfile | null;
  dnoteData: QuestionnaireTemplate | Record<string, never>;
}

declare module '../../core/store/RootState' {
  interface RootState {
    readonly bookingActivity: BookingActivityState;
  }
}

type BookingActivityAction =
  | ActionsOf<typeof actions>
  | AnswersOf<typeof epics>
  | ReturnType<typeof readPushMessage>
  | AnswersOf<{ readPushMessageEpic: typeof readPushMessageEpic }>;

const initial: BookingActivityState = {
  state: null,
  errorMsg: '',
  resvData: [],
  detailData: [],
  resvYear: 0,
  actYear: 0,
  actIsLoading: false,
  resvList: [],
  listData: [],
  isFromDetail: false,
  yearChanges: 0,
  listChanges: 0,
  resvContent: null,
  contentId: null,
  contentIsLoading: false,
  partnerIsLoading: false,
  relationData: null,
  familyData: [],
  familyIsLoading: false,
  findColleaguesData: [],
  inviteIsLoading: false,
  surveyIsLoading: false,
  personalProfile: {},
  dnoteData: {},
  notificationLoading: false,
  changes: 0,
};

const LOADS = {
  list: ['actIsLoading'],
  content: ['contentIsLoading', 'partnerIsLoading'],
  change: ['contentIsLoading'],
  answers: ['contentIsLoading', 'surveyIsLoading'],
  family: ['familyIsLoading'],
  invite: ['inviteIsLoading'],
  survey: ['surveyIsLoading'],
  message: ['notificationLoading'],
} as const satisfies Record<string, readonly (keyof Flags)[]>;

const set = (load: keyof typeof LOADS, isLoading: boolean): Partial<Flags> =>
  Object.fromEntries(LOADS[load].map((flag) => [flag, isLoading]));

export function bookingActivityReducer(
  before: BookingActivityState = initial,
  action: BookingActivityAction,
): BookingActivityState {
  const handled = {
    ...before,
    changes: before.changes + Number(isChange(action)),
    state: action.type,
  };
  const begin = (load: keyof typeof LOADS) => ({ ...handled, ...set(load, true), errorMsg: '' });
  const end = (load: keyof typeof LOADS) => ({ ...handled, ...set(load, false) });
  /** The end of a request without data of its own. The banner of the network tells of a time-out. */
  const finish = (load: keyof typeof LOADS) => {
    const hasText = action.type.endsWith('_FAILURE') && !('isTimeout' in action && action.isTimeout);
    return hasText ? { ...end(load), errorMsg: failureText(action) } : end(load);
  };
  switch (action.type) {
    case 'GET_BKACTIVITY_DATA_REQUEST':
    case 'BACK_TO_BOOKING_ACTIVITY':
      return { ...begin('list'), actYear: action.year, yearChanges: before.changes };
    case 'GET_BKACTIVITY_DETAIL_DATA_SUCCESS':
      return { ...end('list'), ...action.payload, resvYear: before.actYear };
    case 'GET_BKACTIVITY_LIST_REQUEST':
      return { ...begin('list'), isFromDetail: action.fromWhere, listChanges: before.changes };
    case 'GET_BKACTIVITY_LIST_DATA_SUCCESS':
      return { ...end('list'), ...action.payload };
    case 'GET_BKACTIVITY_DETAIL_DATA_REQUEST':
    case 'GET_BKACTIVITY_LIST_DATA_REQUEST':
      return { ...handled, actIsLoading: true };
    case 'GET_BKACTIVITY_DATA_FAILURE':
    case 'GET_BKACTIVITY_DETAIL_DATA_FAILURE':
    case 'GET_BKACTIVITY_LIST_FAILURE':
    case 'GET_BKACTIVITY_LIST_DATA_FAILURE':
      return finish('list');

    case 'GET_BKACTIVITY_CONTENT_REQUEST':
      return begin('content');
    case 'GET_BKACTIVITY_CONTENT_SUCCESS':
      return { ...end('content'), resvContent: action.payload, contentId: action.request.id };
    case 'GET_BKACTIVITY_CONTENT_FAILURE':
      return finish('content');

    case 'MAKE_REGISTERSELF_REQUEST':
    case 'ACCEPT_COLLEAGUES_REQUEST':
      return begin('answers');
    case 'MAKE_REGISTERSELF_SUCCESS':
    case 'MAKE_REGISTERSELF_FAILURE':
    case 'ACCEPT_COLLEAGUES_SUCCESS':
    case 'ACCEPT_COLLEAGUES_FAILURE':
      return finish('answers');

    case 'CANCEL_ACTIVITY_REGISTER_REQUEST':
    case 'CANCEL_ACTIVITY_INVITE_REQUEST':
    case 'REJECT_COLLEAGUES_REQUEST':
      return begin('change');
    case 'CANCEL_ACTIVITY_REGISTER_SUCCESS':
    case 'CANCEL_ACTIVITY_REGISTER_FAILURE':
    case 'CANCEL_ACTIVITY_INVITE_SUCCESS':
    case 'CANCEL_ACTIVITY_INVITE_FAILURE':
    case 'REJECT_COLLEAGUES_SUCCESS':
    case 'REJECT_COLLEAGUES_FAILURE':
      return finish('change');

    case 'GET_BKACTIVITY_RELATION_REQUEST':
    case 'GET_RELATIONSHIP_REQUEST':
    case 'SET_RELATIONSHIP_REQUEST':
    case 'DEL_RELATIONSHIP_REQUEST':
    case 'CHECK_FAMILY_REQUEST':
    case 'MAKE_REGISTERFAMILY_REQUEST':
      return begin('family');
    case 'GET_BKACTIVITY_RELATION_SUCCESS':
      return { ...end('family'), relationData: action.payload };
    case 'GET_RELATIONSHIP_SUCCESS':
      return { ...end('family'), familyData: action.payload };
    case 'SET_RELATIONSHIP_SUCCESS': {
      // A form that opens before the family is read again begins with what was saved.
      const { params: saved } = action.request;
      const familyData = before.familyData.map((member) => (member.id === saved.id ? { ...member, ...saved } : member));
      return { ...end('family'), familyData };
    }
    case 'GET_BKACTIVITY_RELATION_FAILURE':
    case 'GET_RELATIONSHIP_FAILURE':
    case 'SET_RELATIONSHIP_FAILURE':
    case 'DEL_RELATIONSHIP_SUCCESS':
    case 'DEL_RELATIONSHIP_FAILURE':
    case 'CHECK_FAMILY_SUCCESS':
    case 'CHECK_FAMILY_FAILURE':
    case 'MAKE_REGISTERFAMILY_SUCCESS':
    case 'MAKE_REGISTERFAMILY_FAILURE':
      return finish('family');

    case 'FIND_COLLEAGUES_REQUEST':
    case 'CHECK_COLLEAGUES_REQUEST':
    case 'MAKE_REGISTERCOLLEAGUES_REQUEST':
      return begin('invite');
    case 'FIND_COLLEAGUES_SUCCESS':
      return { ...end('invite'), findColleaguesData: action.payload };
    case 'FIND_COLLEAGUES_FAILURE':
    case 'CHECK_COLLEAGUES_SUCCESS':
    case 'CHECK_COLLEAGUES_FAILURE':
    case 'MAKE_REGISTERCOLLEAGUES_SUCCESS':
    case 'MAKE_REGISTERCOLLEAGUES_FAILURE':
      return finish('invite');

    case 'GET_BOOKING_ACTIVITY_DNOTE_DATA_REQUEST':
      return begin('survey');
    case 'GET_BOOKING_ACTIVITY_DNOTE_DATA_SUCCESS':
      return { ...end('survey'), ...action.payload };
    case 'GET_BOOKING_ACTIVITY_DNOTE_DATA_FAILURE':
      return finish('survey');

    case 'READ_PUSH_MESSAGES_REQUEST':
      return begin('message');
    case 'READ_PUSH_MESSAGES_SUCCESS':
    case 'READ_PUSH_MESSAGES_FAILURE':
      return finish('message');
    default:
      return before;
  }
}
