import type { ActionsOf } from '../../core/store/Action';
import type { ActionType } from '../../core/store/actionTypes';
import type { AnswersOf } from '../../core/store/requestEpic';
import { I18n } from '../../i18n/I18n';
import type * as actions from './profileActions';
import type * as epics from './profileEpics';
import type { CompanyInfo } from './profileService';

type ProfileAction = ActionsOf<typeof actions> | AnswersOf<typeof epics>;

interface Saving {
  state: ActionType | null;
  isLoading: boolean;
  /** The last save has worked. */
  isShowHint: boolean;
  error: unknown;
}

export interface EditProfileState extends Saving {
  editedData: unknown;
}
export interface EditPasswordState extends Saving {
  /** The old password was right; null before anybody has tried. */
  check: boolean | null;
}
export interface EnterpriseState {
  state: ActionType | null;
  isLoading: boolean;
  companyInfo: Partial<CompanyInfo>;
  errorMsg: string;
}

declare module '../../core/store/RootState' {
  interface RootState {
    readonly editProfile: EditProfileState;
    readonly editPassword: EditPasswordState;
    readonly enterprise: EnterpriseState;
  }
}

const notSaved: Saving = { state: null, isLoading: false, isShowHint: false, error: null };

export function editProfileReducer(
  state: EditProfileState = { ...notSaved, editedData: null },
  action: ProfileAction,
): EditProfileState {
  const { type } = action;
  switch (type) {
    case 'EDIT_PERSONALPROFILE_REQUEST':
      return { ...state, state: type, editedData: null, isShowHint: false, isLoading: true };
    case 'EDIT_PERSONALPROFILE_SUCCESS':
      return { ...state, state: type, editedData: action.payload, isShowHint: true, isLoading: false };
    case 'EDIT_PERSONALPROFILE_FAILURE':
      return { ...state, isLoading: false, error: action.payload };
    default:
      return state;
  }
}

export function editPasswordReducer(
  state: EditPasswordState = { ...notSaved, check: null },
  action: ProfileAction,
): EditPasswordState {
  const { type } = action;
  switch (type) {
    case 'EDIT_PERSONAL_PASSWORD_REQUEST':
      return { ...state, state: type, isShowHint: false, isLoading: true };
    case 'EDIT_PERSONAL_PASSWORD_SUCCESS': {
      const { status } = action.payload;
      return { ...state, state: type, check: status, isShowHint: status, isLoading: false };
    }
    case 'EDIT_PERSONAL_PASSWORD_FAILURE':
      return { ...state, isLoading: false, error: action.payload };
    default:
      return state;
  }
}

export function enterpriseReducer(
  state: EnterpriseState = { state: null, isLoading: false, companyInfo: {}, errorMsg: '' },
  action: ProfileAction,
): EnterpriseState {
  const { type } = action;
  switch (type) {
    case 'GET_COMPANY_INFO_REQUEST':
      // The last number stays for those who need it where no newer one can be had.
      return { ...state, state: type, isLoading: true };
    case 'GET_COMPANY_INFO_SUCCESS':
      return { ...state, state: type, isLoading: false, companyInfo: action.payload };
    case 'GET_COMPANY_INFO_FAILURE':
      return { ...state, state: type, isLoading: false, errorMsg: I18n.t('common.error_getData') };
    default:
      return state;
  }
}
