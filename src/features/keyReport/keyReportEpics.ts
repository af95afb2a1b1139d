import type { Action, Sent } from '../../core/store/Action';
import type { ActionType } from '../../core/store/actionTypes';
import { failedAs, requestEpic, stepEpic } from '../../core/store/requestEpic';
import { createQuestionnaireService, getDNoteTemplate, getProfilesService } from '../surveyPage/surveyService';
import { searchKeyReportByCode } from '../healthKnowledge/knowledgeService';
import type * as actions from './keyReportActions';
import * as service from './keyReportService';

export const findAllLatestKeyReportEpic = requestEpic(
  'FIND_ALL_LATEST_KEY_REPORT__KEY_REPORT',
  ({ filterType }: Sent<typeof actions.findAllLatestKeyReportAction>) =>
    service.findAllLatestKeyReportService(filterType),
);

/**
 * The report of an organ with its articles, which are null when the search has failed: the findings count without them.
 * Only the organ asked for last is of interest.
 */
export const getLastRunPreHRAReportEpic = requestEpic(
  'GET_LAST_RUN_PRE_HRA_REPORT__KEY_REPORT',
  async ({ filterType, keyCode, extendPRE }: Sent<typeof actions.getLastRunPreHRAReportAction>) => {
    const [preHRAReport, articles] = await Promise.all([
      service.getLastRunPreHRAReportService(filterType, keyCode, extendPRE),
      searchKeyReportByCode(keyCode).catch((error: unknown) => {
        console.warn('[getLastRunPreHRAReportEpic] No articles:', error);
        return null;
      }),
    ]);
    return { preHRAReport, articles };
  },
  { abandonedBy: ['GET_LAST_RUN_PRE_HRA_REPORT__KEY_REPORT_REQUEST'] },
);

export const getLastRunPreHRAReportPreEpic = requestEpic(
  'GET_LAST_RUN_PRE_HRA_REPORT__KEY_REPORT_PRE',
  ({ filterType, keyCode }: Sent<typeof actions.getLastRunPreHRAReportPreAction>) =>
    service.getLastRunPreHRAReportService(filterType, keyCode),
  { abandonedBy: ['GET_LAST_RUN_PRE_HRA_REPORT__KEY_REPORT_PRE_REQUEST'] },
);

/** Which questionnaire an organ has, and who will answer it. */
export const getDNoteIdByKeyCodeEpic = stepEpic(
  'GET_KEY_REPORT_DNOTE_ID_REQUEST',
  async ({ keyCode }: Sent<typeof actions.initSurveyPageAction>) => {
    const [dnoteId, personalProfile] = await Promise.all([service.getDNoteIdByKeyCode(keyCode), getProfilesService()]);
    return { type: 'GET_KEY_REPORT_DNOTE_ID_SUCCESS' as const, payload: { dnoteId, personalProfile }, dnoteId };
  },
  failedAs('GET_KEY_REPORT_DNOTE_ID_FAILURE'),
  { abandonedBy: ['GET_KEY_REPORT_DNOTE_ID_REQUEST'] },
);

export const getDNotDataEpic = stepEpic(
  'GET_KEY_REPORT_DNOTE_ID_SUCCESS',
  async ({ dnoteId }: { type: 'GET_KEY_REPORT_DNOTE_ID_SUCCESS'; dnoteId: string | number }) => ({
    type: 'GET_KEY_REPORT_DNOTE_DATA_SUCCESS' as const,
    payload: await getDNoteTemplate(dnoteId),
  }),
  failedAs('GET_KEY_REPORT_DNOTE_DATA_FAILURE'),
  { abandonedBy: ['GET_KEY_REPORT_DNOTE_ID_REQUEST'] },
);

/** Nothing abandons it: answers that were stored want to be assessed, wherever people are by then. */
export const createQuestionnaireEpic = requestEpic(
  'CREATE_KEY_REPORT_QUESTIONNAIRE',
  ({ form }: Sent<typeof actions.createQuestionnaireAction>) => createQuestionnaireService(form),
);

// The run of the risk engine over the answers: each step begins the next one. Another questionnaire that is opened ends it
// in its first three steps. Another run doesn't: it may be over answers that were stored late, while people wait here.

interface Step<Type extends ActionType> extends Action {
  type: Type;
  payload: { runId: string | number };
  keyCode: string;
}

export const startHraEngineForAPPOverviewEpic = stepEpic(
  'START_HRA_ENGINE_FOR_APP_OVERVIEW__KEY_REPORT_REQUEST',
  async ({ keyCode }: Sent<typeof actions.startHraEngineForAPPOverviewAction>) => ({
    type: 'OVERVIEW_RUN_ID__KEY_REPORT_REQUEST' as const,
    payload: await service.startHraEngineForAPPOverviewService(keyCode),
    keyCode,
  }),
  failedAs('START_HRA_ENGINE_FOR_APP_OVERVIEW__KEY_REPORT_FAILURE'),
  { abandonedBy: ['KEY_REPORT_SURVEY'] },
);

export const overviewRunIdEpic = stepEpic(
  'OVERVIEW_RUN_ID__KEY_REPORT_REQUEST',
  async ({ keyCode }: { type: 'OVERVIEW_RUN_ID__KEY_REPORT_REQUEST'; keyCode: string }) => ({
    type: 'GET_ENGINE_STATUS__KEY_REPORT_REQUEST' as const,
    payload: await service.overviewRunIdService(),
    keyCode,
  }),
  failedAs('OVERVIEW_RUN_ID__KEY_REPORT_FAILURE'),
  { abandonedBy: ['KEY_REPORT_SURVEY'] },
);

/** Asks again as soon as the engine has answered, until it says that it has finished. */
export const getEngineStatusEpic = stepEpic(
  'GET_ENGINE_STATUS__KEY_REPORT_REQUEST',
  async ({ payload, keyCode }: Step<'GET_ENGINE_STATUS__KEY_REPORT_REQUEST'>) => {
    const status = await service.getEngineStatusService(payload.runId);
    return {
      type:
        status.running === false
          ? ('GET_PRE_HRA_REPORT__KEY_REPORT_REQUEST' as const)
          : ('GET_ENGINE_STATUS__KEY_REPORT_REQUEST' as const),
      payload: { ...status, runId: status.runId ?? payload.runId },
      keyCode,
    };
  },
  failedAs('GET_ENGINE_STATUS__KEY_REPORT_FAILURE'),
  { abandonedBy: ['KEY_REPORT_SURVEY'] },
);

export const getPreHRAReportEpic = stepEpic(
  'GET_PRE_HRA_REPORT__KEY_REPORT_REQUEST',
  async ({ payload, keyCode }: Step<'GET_PRE_HRA_REPORT__KEY_REPORT_REQUEST'>) => ({
    type: 'GET_PRE_HRA_REPORT__KEY_REPORT_SUCCESS' as const,
    payload: await service.getPreHRAReportService(payload.runId, keyCode),
  }),
  failedAs('GET_PRE_HRA_REPORT__KEY_REPORT_FAILURE'),
);
