import type { ActionsOf } from '../../../core/store/Action';
import type { ActionType } from '../../../core/store/actionTypes';
import type { AnswersOf } from '../../../core/store/requestEpic';
import type * as actions from './bookingSurveyActions';
import type * as epics from './bookingSurveyEpics';
import type { PersonalProfile, QuestionnaireTemplate, StoredQuestionnaire } from '../../surveyPage/surveyService';

export interface BookingSurveyState {
  /** The screen waits from its first moment. */
  isLoading: boolean;
  personalProfile: PersonalProfile | null;
  dnoteData: Partial<QuestionnaireTemplate>;
  /** How the last save went. */
  createQuestionnaireOk: boolean;
  createQuestionnaireResult: StoredQuestionnaire | null;
  error: unknown;
  isConnected: boolean;
  state: ActionType | null;
  /** What was answered before; an empty text when that can't be had. */
  dnoteAnswer: unknown;
}

declare module '../../../core/store/RootState' {
  interface RootState {
    readonly bookingSurvey: BookingSurveyState;
  }
}

type BookingSurveyAction = ActionsOf<typeof actions> | AnswersOf<typeof epics>;

const initial: BookingSurveyState = {
  isLoading: true,
  personalProfile: null,
  dnoteData: {},
  createQuestionnaireOk: false,
  createQuestionnaireResult: null,
  error: null,
  isConnected: false,
  state: null,
  dnoteAnswer: null,
};

export function bookingSurveyReducer(
  state: BookingSurveyState = initial,
  action: BookingSurveyAction,
): BookingSurveyState {
  const { type } = action;
  const answered = { ...state, state: type, isLoading: false };
  switch (type) {
    case 'GET_BS_PROFILES_REQUEST':
    case 'GET_BS_D_NOTE_TEMPLATE_REQUEST':
    case 'CREATE_BS_QUESTIONNAIRE_REQUEST':
    case 'GET_DNOTE_ANSWER_REQUEST':
      return { ...state, state: type, isLoading: true };
    case 'GET_BS_PROFILES_SUCCESS':
      return { ...answered, personalProfile: action.payload };
    case 'GET_BS_PROFILES_FAILURE':
      return answered;
    case 'GET_BS_D_NOTE_TEMPLATE_SUCCESS':
      return { ...answered, dnoteData: action.payload };
    case 'GET_BS_D_NOTE_TEMPLATE_FAILURE':
      return { ...answered, error: action.payload };
    case 'CREATE_BS_QUESTIONNAIRE_SUCCESS':
      return { ...answered, createQuestionnaireOk: true, createQuestionnaireResult: action.payload };
    case 'CREATE_BS_QUESTIONNAIRE_FAILURE':
      return { ...answered, createQuestionnaireOk: false, error: action.payload };
    case 'GET_DNOTE_ANSWER_SUCCESS':
      return { ...answered, dnoteAnswer: action.payload };
    case 'GET_DNOTE_ANSWER_FAILURE':
      return { ...answered, dnoteAnswer: '', error: action.payload };
    default:
      return state;
  }
}
