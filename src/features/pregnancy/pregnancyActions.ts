/*
 * Builds the request actions that the epics answer and the reducer follows. An epic sends just
 * part of an action to the service. The rest, such as the chosen report and its day, is there for
 * the reducer to store. The `as const` keeps each type a literal, by which both tell the actions
 * apart.
 */
import type { FieldOption } from '../../components/fields/fieldLines';
import type { MaternalNotice, MaternalQuestionnaireAnswer, SeqNo } from './pregnancyService';
import type { InformType, MaternalRecord } from './reports';

export const getMaternalRegulation = () => ({ type: 'GET_MATERNAL_REGULATION_REQUEST' }) as const;

/** The reports and, of the latest one, the filled forms. */
export const getPregnancyList = (matInfTypeList: readonly FieldOption[]) =>
  ({ type: 'GET_PREGNANCY_LIST_REQUEST', matInfTypeList }) as const;

/** Another report, which comes on show together with its forms. */
export const getPregnancyQuestionnaireList = (
  seqNo: SeqNo,
  informDate: number | null,
  selectData: MaternalRecord,
  informTypeList: readonly InformType[],
) => ({ type: 'GET_PREGNANCY_QUESTIONNAIRE_LIST_REQUEST', seqNo, informDate, selectData, informTypeList }) as const;

/**
 * Only params is sent to the service; searchInformDate goes straight into the state.
 */
export const addMaternalPregnancy = (params: MaternalNotice, searchInformDate: number) =>
  ({ type: 'ADD_MATERNAL_PREGNANCY_REQUEST', params, searchInformDate }) as const;

export const getPregnancyQuestionnaire = (dNoteId: string) =>
  ({ type: 'GET_PREGNANCY_QUESTIONNAIRE_REQUEST', dNoteId }) as const;

export const addPregnancyQuestionnaire = (params: MaternalQuestionnaireAnswer) =>
  ({ type: 'ADD_PREGNANCY_QUESTIONNAIRE_REQUEST', params }) as const;
