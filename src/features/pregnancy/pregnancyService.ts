import * as v from 'valibot';
import { anything, listOf, number, text, time, value } from '../../core/http/fields';
import { get, path, post } from '../../core/http/service';
import { getDNoteTemplate } from '../surveyPage/surveyService';

export type SeqNo = string | number;

const maternalRegulation = v.object({
  /** The forms that the company asks for. */
  questionnaireList: listOf(v.object({ questionnaireId: text, questionnaireName: text })),
  matInfTypeList: listOf(v.object({ groupCode: text, groupName: text })),
  /** How many reports the person has filed. */
  pregnancyNum: v.pipe(
    number,
    v.transform((count) => count ?? 0),
  ),
  /** Without the name of a file the company has no regulation. */
  matRegulation: v.nullish(v.looseObject({ filename: text }), { filename: '' }),
});
export type MaternalRegulation = v.InferOutput<typeof maternalRegulation>;

const listedReport = v.object({
  seqNo: value,
  informDate: v.pipe(
    time,
    v.transform((date) => date ?? 0),
  ),
  informType: text,
  deliveryExpDate: time,
  deliveryDate: time,
  shift: text,
  age: text,
  officeTel: text,
  supervisor: text,
  supervisorOffTel: text,
  supervisorEmail: text,
  email: text,
});
export type ListedReport = v.InferOutput<typeof listedReport>;

const filledForm = v.object({
  id: value,
  questionnaireId: text,
  /** The title of the form. */
  recordL1Desc: text,
  evalDate: time,
  answer: anything,
  workPlace: text,
});
export type FilledForm = v.InferOutput<typeof filledForm>;

/** A new report. Dates are texts, "YYYY/MM/DD". */
export interface MaternalNotice {
  informDate: string;
  informType: string;
  deliveryExpDate?: string;
  deliveryDate?: string;
  shift: string;
  age?: number;
  officeTel: string;
  supervisor: string;
  supervisorOffTel: string;
  supervisorEmail: string;
  email: string;
}

/** A filled form. What comes from its page goes on as it is. */
export interface MaternalQuestionnaireAnswer {
  dnoteId: string | number;
  dnoteTitle: unknown;
  version: string | number;
  evalDate: string;
  workPlace: string;
  answer: unknown;
  answerHTML: unknown;
  property: unknown;
  /** The report that it belongs to. */
  pregnancyId: SeqNo;
  evalForm: 'TOLVY-APP';
}

export const getMaternalRegulation = () => get(path`client/pregnancy/getMatRegulation`, maternalRegulation);

export const getPregnancyList = () => get(path`client/pregnancy/getPregnancyList`, listOf(listedReport));

export const getPregnancyQuestionnaireList = (seqNo: SeqNo) =>
  get(path`client/pregnancy/getQuestionnaireList/${seqNo}`, listOf(filledForm));

/** Answers with the number of the new report; an empty one means that there is such a report already. */
export const addMaternalPregnancy = (notice: MaternalNotice) =>
  post(path`client/pregnancy/insertMaternalPregnancy`, notice, value);

export async function getPregnancyQuestionnaire(questionnaireId: string) {
  const template = await getDNoteTemplate(questionnaireId);
  // Its answers would belong to no form.
  if (template.id === '') throw new Error('The questionnaire has no id');
  return template;
}

export const addPregnancyQuestionnaire = (answer: MaternalQuestionnaireAnswer) =>
  post(path`client/pregnancy/createQuestionnaire`, answer);
