/*
 * Turns the pregnancy requests into service calls and their outcomes into actions for the reducer.
 * Loading the reports is a chain: the list epic picks the report to show, and its success makes
 * the next epic load that report's forms. Both steps are abandoned by the same two requests.
 */
import type { Sent } from '../../core/store/Action';
import { requestEpic, stepEpic } from '../../core/store/requestEpic';
import type * as actions from './pregnancyActions';
import * as service from './pregnancyService';
import { getPregnancyListHandler, getPregnancyQuestionnaireListHandler } from './reports';

export const getMaternalRegulationEpic = requestEpic('GET_MATERNAL_REGULATION', service.getMaternalRegulation);

// Forms must never stand under another report than their own, so only the report that was asked for last counts.
const LATER_CHOICE = {
  abandonedBy: ['GET_PREGNANCY_LIST_REQUEST', 'GET_PREGNANCY_QUESTIONNAIRE_LIST_REQUEST'],
} as const;

/**
 * The handler builds the whole action, with seqNo beside the payload, where the forms epic reads
 * it. When no report can be chosen the action has the EMPTY type, which starts no search for
 * forms.
 */
export const getPregnancyListEpic = stepEpic(
  'GET_PREGNANCY_LIST_REQUEST',
  async ({ matInfTypeList }: Sent<typeof actions.getPregnancyList>) =>
    getPregnancyListHandler(await service.getPregnancyList(), matInfTypeList),
  (error) => ({ type: 'GET_PREGNANCY_LIST_FAILURE' as const, payload: error }),
  LATER_CHOICE,
);

/** Goes on from the list of reports, or answers the search for another one. */
export const getPregnancyQuestionnaireListEpic = stepEpic(
  ['GET_PREGNANCY_LIST_SUCCESS', 'GET_PREGNANCY_QUESTIONNAIRE_LIST_REQUEST'],
  async ({ seqNo }: { type: 'GET_PREGNANCY_QUESTIONNAIRE_LIST_REQUEST'; seqNo: service.SeqNo }) => ({
    type: 'GET_PREGNANCY_QUESTIONNAIRE_LIST_SUCCESS' as const,
    payload: getPregnancyQuestionnaireListHandler(await service.getPregnancyQuestionnaireList(seqNo)),
  }),
  (error) => ({ type: 'GET_PREGNANCY_QUESTIONNAIRE_LIST_FAILURE' as const, payload: error }),
  LATER_CHOICE,
);

export const addMaternalPregnancyEpic = requestEpic(
  'ADD_MATERNAL_PREGNANCY',
  ({ params }: Sent<typeof actions.addMaternalPregnancy>) => service.addMaternalPregnancy(params),
);

/**
 * The service throws for a template with an empty id.
 */
export const getPregnancyQuestionnaireEpic = requestEpic(
  'GET_PREGNANCY_QUESTIONNAIRE',
  ({ dNoteId }: Sent<typeof actions.getPregnancyQuestionnaire>) => service.getPregnancyQuestionnaire(dNoteId),
);

/**
 * The service passes no schema for this answer, and the option lets an empty one count as success.
 */
export const addPregnancyQuestionnaireEpic = requestEpic(
  'ADD_PREGNANCY_QUESTIONNAIRE',
  ({ params }: Sent<typeof actions.addPregnancyQuestionnaire>) => service.addPregnancyQuestionnaire(params),
  { empty: 'success' },
);
