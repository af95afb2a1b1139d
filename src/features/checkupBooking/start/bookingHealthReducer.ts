import type { ActionsOf } from '../../../core/store/Action';
import type { ActionType } from '../../../core/store/actionTypes';
import type { AnswersOf } from '../../../core/store/requestEpic';
import type { CheckupProgram } from '../packages/bookingProposalService';
import type * as actions from './bookingHealthActions';
import type * as epics from './bookingHealthEpics';
import type { ReservationNum, ResvRule } from './bookingHealthService';
import { refusalOfRule } from './refusalOfRule';

export interface BookingHealthState {
  checkResvRule: Partial<ResvRule>;
  reservationNum: Partial<ReservationNum>;
  programList: readonly CheckupProgram[] | null;
  isLoading: boolean;
  /** Why the person may not book; empty when they may. */
  errorMsg: string;
  isError: boolean;
  error: unknown;
  /** The last action of the app, whichever it was. */
  state: ActionType | null;
}

declare module '../../../core/store/RootState' {
  interface RootState {
    readonly bookingHealth: BookingHealthState;
  }
}

type BookingHealthAction = ActionsOf<typeof actions> | AnswersOf<typeof epics>;

const initial: BookingHealthState = {
  checkResvRule: {},
  reservationNum: {},
  programList: null,
  isLoading: false,
  errorMsg: '',
  isError: false,
  error: null,
  state: null,
};

/** The store tries its reducers out with actions of its own. */
const isOfStore = (type: string) => type.startsWith('@@');

export function bookingHealthReducer(
  state: BookingHealthState = initial,
  action: BookingHealthAction,
): BookingHealthState {
  const { type } = action;
  switch (type) {
    case 'GET_BH_CHECK_RESV_RULE_REQUEST':
    case 'GET_BH_RESERVATION_NUM_REQUEST':
      return { ...state, state: type, isLoading: true };
    case 'GET_BH_CHECK_RESV_RULE_SUCCESS': {
      const errorMsg = refusalOfRule(action.payload);
      const isError = errorMsg !== '';
      // Whoever may book still waits for the number of reservations.
      return { ...state, state: type, checkResvRule: action.payload, errorMsg, isError, isLoading: !isError };
    }
    case 'GET_BH_RESERVATION_NUM_SUCCESS':
      return { ...state, state: type, reservationNum: action.payload, isLoading: false };
    case 'GET_BH_PROGRAM_LIST_SUCCESS':
      return { ...state, state: type, programList: action.payload, isLoading: false };
    case 'GET_BH_CHECK_RESV_RULE_FAILURE':
    case 'GET_BH_RESERVATION_NUM_FAILURE':
    case 'GET_BH_PROGRAM_LIST_FAILURE':
      return { ...state, state: type, error: action.payload, isLoading: false };
    default:
      return isOfStore(type) ? state : { ...state, state: type };
  }
}
