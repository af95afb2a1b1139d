import type { ActionsOf } from '../../../core/store/Action';
import type { AnswersOf } from '../../../core/store/requestEpic';
import type * as actions from './bookingProposalActions';
import type * as epics from './bookingProposalEpics';
import type { CheckupProgram } from './bookingProposalService';

export interface BookingProposalState {
  /** The screen waits from its first moment. */
  isLoading: boolean;
  dataSource: readonly CheckupProgram[];
  isConnected: boolean;
  error: unknown;
}

declare module '../../../core/store/RootState' {
  interface RootState {
    readonly bookingProposal: BookingProposalState;
  }
}

type BookingProposalAction = ActionsOf<typeof actions> | AnswersOf<typeof epics>;

const initial: BookingProposalState = { isLoading: true, dataSource: [], isConnected: false, error: null };

export function bookingProposalReducer(
  state: BookingProposalState = initial,
  action: BookingProposalAction,
): BookingProposalState {
  switch (action.type) {
    case 'GET_BOOKING_PROPOSAL_LIST_REQUEST':
      return { ...state, isLoading: true };
    case 'GET_BOOKING_PROPOSAL_LIST_SUCCESS':
      return { ...state, dataSource: action.payload, isLoading: false };
    case 'GET_BOOKING_PROPOSAL_LIST_FAILURE':
      return { ...state, error: action.payload, isLoading: false };
    default:
      return state;
  }
}
