import type { ActionType } from '../../core/store/actionTypes';
import type { ActionsOf } from '../../core/store/Action';
import type { AnswerOf } from '../../core/store/requestEpic';
import type { ActivityReservation } from '../reservations/activityReservation';
import type { HealthReservation } from '../reservations/healthReservation';
import type { VisitReservation } from '../reservations/visitReservation';
import { type BookCalendarItem, parseCalendarItems } from './calendarItems';
import type * as actions from './homeActions';
import type { getUnReadMessageCountEpic } from './homeEpics';

export interface HomeState {
  /** Glucose is being written. */
  isLoading: boolean;
  isLoadingCalendar: boolean;
  calendarItems: readonly BookCalendarItem[];
  /** Why a part of the list is missing. */
  errorCalendar: string;
  unReadMessageCount: number;
  /** The last step of a glucose write. */
  state: ActionType | null;
}

declare module '../../core/store/RootState' {
  interface RootState {
    readonly home: HomeState;
  }
}

type GlucoseWrite = 'UPDATE_GLUCOSE_SETTING' | 'UPDATE_GLUCOSE_RECORD' | 'DELETE_GLUCOSE_RECORD';

type HomeAction =
  | ActionsOf<typeof actions>
  | AnswerOf<typeof getUnReadMessageCountEpic>
  | {
      type: 'GET_BOOK_ACTIVITY_SUCCESS';
      healthList?: readonly HealthReservation[];
      serviceList?: readonly VisitReservation[];
      activityList?: readonly ActivityReservation[];
    }
  | { type: 'GET_BOOK_HEALTH_FAILURE' | 'GET_BOOK_SERVICE_FAILURE' | 'GET_BOOK_ACTIVITY_FAILURE'; payload: unknown }
  | { type: `${GlucoseWrite}_${'REQUEST' | 'SUCCESS' | 'FAILURE'}` };

const initial: HomeState = {
  isLoading: false,
  isLoadingCalendar: false,
  calendarItems: [],
  errorCalendar: '',
  unReadMessageCount: 0,
  state: null,
};

/** A count is a whole number, or none. */
export const countOf = (answer: unknown) => Number.parseInt(String(answer), 10) || 0;

export function homeReducer(home: HomeState = initial, action: HomeAction): HomeState {
  switch (action.type) {
    case 'GET_BOOK_HEALTH_REQUEST':
      return { ...home, isLoadingCalendar: true };
    case 'GET_BOOK_ACTIVITY_SUCCESS': {
      const { healthList = [], serviceList = [], activityList = [] } = action;
      const calendarItems = parseCalendarItems(healthList, serviceList, activityList);
      return { ...home, isLoadingCalendar: false, errorCalendar: '', calendarItems };
    }
    case 'GET_BOOK_HEALTH_FAILURE':
    case 'GET_BOOK_SERVICE_FAILURE':
    case 'GET_BOOK_ACTIVITY_FAILURE':
      return { ...home, isLoadingCalendar: false, errorCalendar: String(action.payload) };
    case 'GET_UNREAD_PUSH_MESSAGES_COUNT_SUCCESS':
      return { ...home, unReadMessageCount: countOf(action.payload) };
    case 'GET_UNREAD_PUSH_MESSAGES_COUNT_FAILURE':
      return { ...home, unReadMessageCount: 0 };
    case 'UPDATE_GLUCOSE_SETTING_REQUEST':
    case 'UPDATE_GLUCOSE_RECORD_REQUEST':
    case 'DELETE_GLUCOSE_RECORD_REQUEST':
      return { ...home, state: action.type, isLoading: true };
    case 'UPDATE_GLUCOSE_SETTING_SUCCESS':
    case 'UPDATE_GLUCOSE_SETTING_FAILURE':
    case 'UPDATE_GLUCOSE_RECORD_SUCCESS':
    case 'UPDATE_GLUCOSE_RECORD_FAILURE':
    case 'DELETE_GLUCOSE_RECORD_SUCCESS':
    case 'DELETE_GLUCOSE_RECORD_FAILURE':
      return { ...home, state: action.type, isLoading: false };
    default:
      return home;
  }
}
