import type { ActionsOf } from '../../../core/store/Action';
import type { ActionType } from '../../../core/store/actionTypes';
import type { AnswersOf } from '../../../core/store/requestEpic';
import type { HealthReservation } from '../../reservations/healthReservation';
import type * as actions from './bookingListActions';
import type * as epics from './bookingListEpics';

export interface BookingListState {
  isLoading: boolean;
  error: unknown;
  /** No list has come yet; one without rows counts as well. */
  isEmpty: boolean;
  dataSource: readonly HealthReservation[];
  state: ActionType | null;
}

declare module '../../../core/store/RootState' {
  interface RootState {
    readonly bookingList: BookingListState;
  }
}

type BookingListAction = ActionsOf<typeof actions> | AnswersOf<typeof epics>;

const initial: BookingListState = { isLoading: false, error: null, isEmpty: true, dataSource: [], state: null };

export function bookingListReducer(state: BookingListState = initial, action: BookingListAction): BookingListState {
  const { type } = action;
  switch (type) {
    case 'GET_BL_USER_RESV_LIST_REQUEST':
      return { ...state, state: type, isLoading: true };
    case 'GET_BL_USER_RESV_LIST_SUCCESS':
      return { ...state, state: type, dataSource: action.payload, isEmpty: false, isLoading: false };
    case 'GET_BL_USER_RESV_LIST_FAILURE':
      return { ...state, state: type, error: action.payload, isLoading: false };
    default:
      return state;
  }
}
