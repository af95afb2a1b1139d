import type { QuestionnaireRecord } from '../surveyPage/surveyService';
import type { FilterType } from './keyReportService';

export const findAllLatestKeyReportAction = (filterType: FilterType) =>
  ({ type: 'FIND_ALL_LATEST_KEY_REPORT__KEY_REPORT_REQUEST', filterType }) as const;

export const getLastRunPreHRAReportAction = (filterType: FilterType, keyCode: string, extendPRE = false) =>
  ({ type: 'GET_LAST_RUN_PRE_HRA_REPORT__KEY_REPORT_REQUEST', filterType, keyCode, extendPRE }) as const;

export const getLastRunPreHRAReportPreAction = (filterType: FilterType, keyCode: string) =>
  ({ type: 'GET_LAST_RUN_PRE_HRA_REPORT__KEY_REPORT_PRE_REQUEST', filterType, keyCode }) as const;

/** Opens the questionnaire of an organ, and drops what an earlier one has begun. */
export const goToKeyReportSurveyAction = (params: { model: { keyCode: string } }) =>
  ({ type: 'KEY_REPORT_SURVEY', params }) as const;

export const initSurveyPageAction = (keyCode: string) =>
  ({ type: 'GET_KEY_REPORT_DNOTE_ID_REQUEST', keyCode }) as const;

export const createQuestionnaireAction = (form: QuestionnaireRecord) =>
  ({ type: 'CREATE_KEY_REPORT_QUESTIONNAIRE_REQUEST', form }) as const;

export const startHraEngineForAPPOverviewAction = (keyCode: string) =>
  ({ type: 'START_HRA_ENGINE_FOR_APP_OVERVIEW__KEY_REPORT_REQUEST', keyCode }) as const;
