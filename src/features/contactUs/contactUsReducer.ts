import type { ActionsOf } from '../../core/store/Action';
import type { AnswersOf } from '../../core/store/requestEpic';
import type * as actions from './contactUsActions';
import type * as epics from './contactUsEpics';
import type { ContactQuestion, ContactQuestionType } from './contactUsService';

export interface ContactUsState {
  isLoading: boolean;
  questionTypeList: readonly ContactQuestionType[];
  questionList: readonly ContactQuestion[];
  /** How the last question was sent. */
  addQuestionStatus: 'POST_QUESTION_ADD__CONTACT_US_SUCCESS' | 'POST_QUESTION_ADD__CONTACT_US_FAILURE' | null;
}

declare module '../../core/store/RootState' {
  interface RootState {
    readonly contactUs: ContactUsState;
  }
}

type ContactUsAction = ActionsOf<typeof actions> | AnswersOf<typeof epics>;

const initial: ContactUsState = {
  isLoading: false,
  questionTypeList: [],
  questionList: [],
  addQuestionStatus: null,
};

export function contactUsReducer(state: ContactUsState = initial, action: ContactUsAction): ContactUsState {
  switch (action.type) {
    case 'GET_QUESTION_TYPE_LIST__CONTACT_US_REQUEST':
    case 'GET_QUESTION_LIST__CONTACT_US_REQUEST':
    case 'POST_QUESTION_ADD__CONTACT_US_REQUEST':
      return { ...state, isLoading: true, addQuestionStatus: null };
    case 'GET_QUESTION_TYPE_LIST__CONTACT_US_FAILURE':
    case 'GET_QUESTION_LIST__CONTACT_US_FAILURE':
      return { ...state, isLoading: false, addQuestionStatus: null };
    case 'GET_QUESTION_TYPE_LIST__CONTACT_US_SUCCESS':
      return { ...state, isLoading: false, questionTypeList: action.payload };
    case 'GET_QUESTION_LIST__CONTACT_US_SUCCESS':
      return { ...state, isLoading: false, questionList: action.payload };
    case 'POST_QUESTION_ADD__CONTACT_US_SUCCESS':
    case 'POST_QUESTION_ADD__CONTACT_US_FAILURE':
      return { ...state, isLoading: false, addQuestionStatus: action.type };
    default:
      return state;
  }
}
