import type { QuestionnaireRecord } from '../../surveyPage/surveyService';

export const getProfilesAction = () => ({ type: 'GET_BS_PROFILES_REQUEST' }) as const;
export const getDNoteTemplateAction = (dnoteId: string | number) =>
  ({ type: 'GET_BS_D_NOTE_TEMPLATE_REQUEST', dnoteId }) as const;
export const getDNoteAnswerAction = (dnoteId: string | number, dnoteVersion: string | number, recordFrom: string) =>
  ({ type: 'GET_DNOTE_ANSWER_REQUEST', dnoteId, dnoteVersion, recordFrom }) as const;
export const createQuestionnaireAction = (payload: QuestionnaireRecord) =>
  ({ type: 'CREATE_BS_QUESTIONNAIRE_REQUEST', payload }) as const;
