import type { ActionsOf } from '../../core/store/Action';
import type { ActionType } from '../../core/store/actionTypes';
import type { AnswersOf } from '../../core/store/requestEpic';
import { I18n } from '../../i18n/I18n';
import type * as actions from './questionnaireActions';
import type * as epics from './questionnaireEpics';
import type { Categories, QuestionnaireRecord } from './questionnaireService';

export interface QuestionnaireState {
  /** The last action that was handled. */
  state: ActionType | null;
  isLoading: boolean;
  /** Of a failure that the network banner has not reported. */
  errorMsg: string;
  questData: readonly QuestionnaireRecord[];
  questCategory: Categories;
}

declare module '../../core/store/RootState' {
  interface RootState {
    readonly questionnaire: QuestionnaireState;
  }
}

type QuestionnaireAction = ActionsOf<typeof actions> | AnswersOf<typeof epics>;

const initial: QuestionnaireState = { state: null, isLoading: false, errorMsg: '', questData: [], questCategory: [] };

export function questionnaireReducer(
  state: QuestionnaireState = initial,
  action: QuestionnaireAction,
): QuestionnaireState {
  const { type } = action;
  switch (type) {
    case 'GET_QUESTIONNAIRE_DATA_REQUEST':
    case 'GET_QUESTIONNAIRE_CATEGORY_REQUEST':
      return { ...state, state: type, isLoading: true, errorMsg: '' };
    case 'GET_QUESTIONNAIRE_DATA_SUCCESS':
      return { ...state, state: type, isLoading: false, questData: action.payload };
    case 'GET_QUESTIONNAIRE_CATEGORY_SUCCESS':
      return { ...state, state: type, isLoading: false, questCategory: action.payload };
    case 'GET_QUESTIONNAIRE_DATA_FAILURE':
    case 'GET_QUESTIONNAIRE_CATEGORY_FAILURE':
      return {
        ...state,
        state: type,
        isLoading: false,
        errorMsg: action.isTimeout ? '' : I18n.t('common.error_getData'),
      };
    default:
      return state;
  }
}
