import type { ListParams } from './questionnaireService';

export const getQuestionnaireDataAction = (params: ListParams) =>
  ({ type: 'GET_QUESTIONNAIRE_DATA_REQUEST', params }) as const;

export const getQuestionnaireCategoryAction = () => ({ type: 'GET_QUESTIONNAIRE_CATEGORY_REQUEST' }) as const;
