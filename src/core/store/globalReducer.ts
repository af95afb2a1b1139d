export interface GlobalState {
  isLoggedIn: boolean;
  isShowErrorModal: boolean;
  errorMsg: string;
  /** "uploading" while a passbook file is on its way, any other text while it is being made. */
  uploadingInProgress: string;
}

type GlobalAction =
  | { type: 'LOGIN_SUCCESS' | 'LOGOUT_SUCCESS' | 'LOGOUT_FAILURE' }
  | { type: 'ALERT_ERROR_SESSION_TIME_OUT' | 'CLOSE_ALERT_ERROR' }
  | { type: 'ALERT_ERROR'; errorMsg: string }
  | { type: 'UPLOADING_IN_PROGRESS'; payload: string };

const initial: GlobalState = { isLoggedIn: false, isShowErrorModal: false, errorMsg: '', uploadingInProgress: '' };

export function globalReducer(state: GlobalState = initial, action: GlobalAction): GlobalState {
  switch (action.type) {
    case 'LOGIN_SUCCESS':
      return { ...state, isLoggedIn: true };
    case 'LOGOUT_SUCCESS':
    case 'LOGOUT_FAILURE':
      return { ...state, isLoggedIn: false };
    case 'ALERT_ERROR_SESSION_TIME_OUT':
      return { ...state, isShowErrorModal: true };
    case 'ALERT_ERROR':
      return { ...state, isShowErrorModal: true, errorMsg: action.errorMsg };
    case 'CLOSE_ALERT_ERROR':
      return { ...state, isShowErrorModal: false };
    case 'UPLOADING_IN_PROGRESS':
      return { ...state, uploadingInProgress: action.payload };
    default:
      return state;
  }
}
