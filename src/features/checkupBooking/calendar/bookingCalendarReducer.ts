import type { ActionsOf } from '../../../core/store/Action';
import type { ActionType } from '../../../core/store/actionTypes';
import type { AnswersOf } from '../../../core/store/requestEpic';
import type { StoredQuestionnaire } from '../../surveyPage/surveyService';
import type * as actions from './bookingCalendarActions';
import type * as epics from './bookingCalendarEpics';
import type { LocationSlots, RegisterReservationResult, ReserveEvents } from './bookingCalendarService';

export interface BookingCalendarState {
  isLoading: boolean;
  isBlocking: boolean;
  /** Of the last request. */
  error: unknown;
  reserveEvents: ReserveEvents | null;
  registerReservationResult: RegisterReservationResult | null;
  /** The questionnaire that was tied to the reservation last. */
  questionnaireResult: StoredQuestionnaire | null;
  state: ActionType | null;
  /** The whole answer, whose own `locList` holds the slots. */
  locList: LocationSlots | readonly never[];
  runRule: boolean | null;
}

declare module '../../../core/store/RootState' {
  interface RootState {
    readonly bookingCalendar: BookingCalendarState;
  }
}

type BookingCalendarAction = ActionsOf<typeof actions> | AnswersOf<typeof epics>;

const initial: BookingCalendarState = {
  isLoading: false,
  isBlocking: false,
  error: null,
  reserveEvents: null,
  registerReservationResult: null,
  questionnaireResult: null,
  state: null,
  locList: [],
  runRule: null,
};

export function bookingCalendarReducer(
  state: BookingCalendarState = initial,
  action: BookingCalendarAction,
): BookingCalendarState {
  const { type } = action;
  const asked = { ...state, state: type, error: null, isLoading: true };
  const answered = { ...state, state: type, isLoading: false };
  switch (type) {
    case 'GET_BC_RESERVE_EVENTS_REQUEST':
    case 'GET_TOUR_RESERVE_EVENTS_REQUEST':
    case 'GET_BC_REGISTER_RESERVATION_REQUEST':
    case 'GET_LOCATION_RESERVE_LIST_REQUEST':
    case 'CHECK_RUNRULE_REQUEST':
      return asked;
    case 'GET_BC_SAVE_OR_UPDATE_QUESTIONNAIRE_REQUEST':
      return { ...asked, reserveEvents: null };
    case 'GET_BC_RESERVE_EVENTS_SUCCESS':
    case 'GET_TOUR_RESERVE_EVENTS_SUCCESS':
      return {
        ...answered,
        reserveEvents: action.payload,
        questionnaireResult: null,
        registerReservationResult: null,
      };
    case 'GET_LOCATION_RESERVE_LIST_SUCCESS':
      return { ...answered, locList: action.payload };
    case 'GET_BC_REGISTER_RESERVATION_SUCCESS':
      return { ...answered, registerReservationResult: action.payload };
    case 'GET_BC_SAVE_OR_UPDATE_QUESTIONNAIRE_SUCCESS':
      return { ...answered, questionnaireResult: action.payload };
    case 'CHECK_RUNRULE_SUCCESS':
      return { ...answered, runRule: action.payload };
    case 'GET_BC_RESERVE_EVENTS_FAILURE':
    case 'GET_TOUR_RESERVE_EVENTS_FAILURE':
    case 'GET_BC_REGISTER_RESERVATION_FAILURE':
    case 'GET_LOCATION_RESERVE_LIST_FAILURE':
    case 'CHECK_RUNRULE_FAILURE':
      return { ...answered, error: action.payload };
    case 'GET_BC_SAVE_OR_UPDATE_QUESTIONNAIRE_FAILURE':
      return { ...answered, error: action.payload, reserveEvents: null };
    default:
      return state;
  }
}
