import type { ActionsOf } from '../../../core/store/Action';
import type { AnswersOf } from '../../../core/store/requestEpic';
import type * as actions from './bookingProgramActions';
import type * as epics from './bookingProgramEpics';
import type { SubProgram } from './bookingProgramService';

export interface BookingProgramState {
  isLoading: boolean;
  error: unknown;
  programSubList: readonly SubProgram[] | null;
}

declare module '../../../core/store/RootState' {
  interface RootState {
    readonly bookingProgram: BookingProgramState;
  }
}

type BookingProgramAction = ActionsOf<typeof actions> | AnswersOf<typeof epics>;

const initial: BookingProgramState = { isLoading: false, error: null, programSubList: null };

export function bookingProgramReducer(
  state: BookingProgramState = initial,
  action: BookingProgramAction,
): BookingProgramState {
  switch (action.type) {
    case 'GET_BG_PROGRAM_SUB_LIST_REQUEST':
      return { ...state, isLoading: true };
    case 'GET_BG_PROGRAM_SUB_LIST_SUCCESS':
      return { ...state, programSubList: action.payload, isLoading: false };
    case 'GET_BG_PROGRAM_SUB_LIST_FAILURE':
      return { ...state, error: action.payload, isLoading: false };
    default:
      return state;
  }
}
