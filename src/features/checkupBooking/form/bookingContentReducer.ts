import type { ActionsOf } from '../../../core/store/Action';
import type { ActionType } from '../../../core/store/actionTypes';
import type { AnswersOf } from '../../../core/store/requestEpic';
import type * as actions from './bookingContentActions';
import type * as epics from './bookingContentEpics';

/** Which answer `payload` holds; empty while a decisive request runs. It is not how far the reservation is. */
type Status =
  | 'ReservContent'
  | 'TempSaveResult'
  | 'DoApplyResult'
  | 'DoRollbackResult'
  | 'RollbackSuccess'
  | 'DoDeleteResult'
  | 'GetHospitalSurveyResult'
  | '';

export interface BookingContentState {
  isLoading: boolean;
  status: Status | null;
  /** Of the questionnaires, after a reservation was taken back. */
  isFinished: string | null;
  payload: unknown;
  error: unknown;
  doRollbackFlag: boolean;
  doApplyFlag: boolean;
  state: ActionType | null;
  /** The day, and on tour the slot, to which the reservation is being moved. */
  changed: Omit<ReturnType<typeof actions.doChangeResvDate>, 'type'> | null;
  /** What was typed when the form was left for another section. */
  draft: Omit<ReturnType<typeof actions.keepDraftAction>, 'type'> | null;
}

declare module '../../../core/store/RootState' {
  interface RootState {
    readonly bookingContent: BookingContentState;
  }
}

type BookingContentAction = ActionsOf<typeof actions> | AnswersOf<typeof epics>;

const initial: BookingContentState = {
  isLoading: false,
  status: null,
  isFinished: null,
  payload: false,
  error: null,
  doRollbackFlag: false,
  doApplyFlag: false,
  state: null,
  changed: null,
  draft: null,
};

export function bookingContentReducer(
  state: BookingContentState = initial,
  action: BookingContentAction,
): BookingContentState {
  const { type } = action;
  const asked = { ...state, state: type, isLoading: true };
  const decides = { ...asked, status: '', doApplyFlag: false, doRollbackFlag: false } as const;
  const answered = { ...state, state: type, isLoading: false };
  switch (type) {
    case 'GET_BC_RESERV_CONTENT_REQUEST':
    case 'BC_DO_TEMP_SAVE_REQUEST':
    case 'BC_UPDATE_STATUS_BY_RESV_ID_REQUEST':
    case 'BC_GET_HOSPITAL_SURVEY_REQUEST':
      return asked;
    case 'BC_DO_APPLY_REQUEST':
      return { ...decides, doApplyFlag: true };
    case 'BC_DO_ROLLBACK_REQUEST':
      return { ...decides, doRollbackFlag: true };
    case 'BC_DO_DELETE_REQUEST':
      return decides;

    case 'GET_BC_RESERV_CONTENT_SUCCESS':
      return { ...answered, payload: action.payload, status: 'ReservContent' };
    case 'BC_DO_TEMP_SAVE_SUCCESS':
      return { ...answered, payload: action.payload, status: 'TempSaveResult' };
    case 'BC_DO_APPLY_SUCCESS':
      return { ...answered, payload: action.payload, status: 'DoApplyResult' };
    case 'BC_DO_ROLLBACK_SUCCESS':
      return { ...answered, payload: action.payload, status: 'DoRollbackResult' };
    case 'BC_UPDATE_STATUS_BY_RESV_ID_SUCCESS':
      return { ...answered, isFinished: action.request.parameters.isFinished, status: 'RollbackSuccess' };
    case 'BC_DO_DELETE_SUCCESS':
      return { ...answered, status: 'DoDeleteResult' };
    case 'BC_GET_HOSPITAL_SURVEY_SUCCESS':
      return { ...answered, payload: action.payload, status: 'GetHospitalSurveyResult' };

    case 'GET_BC_RESERV_CONTENT_FAILURE':
    case 'BC_DO_TEMP_SAVE_FAILURE':
    case 'BC_DO_APPLY_FAILURE':
    case 'BC_DO_ROLLBACK_FAILURE':
    case 'BC_UPDATE_STATUS_BY_RESV_ID_FAILURE':
    case 'BC_DO_DELETE_FAILURE':
      return answered;
    case 'BC_GET_HOSPITAL_SURVEY_FAILURE':
      return { ...answered, error: action.payload };

    case 'RESV_RESET_STATUS':
      return { ...state, state: type, status: '' };
    case 'BC_CHANGE_RESV_DATE':
      return { ...state, changed: { selectedDay: action.selectedDay, slot: action.slot } };
    case 'BC_KEEP_DRAFT':
      return { ...state, draft: { resvId: action.resvId, values: action.values } };
    default:
      return state;
  }
}
