import * as v from 'valibot';
import { flag, listOf, nothing, text, time, value } from '../../core/http/fields';
import { get, path } from '../../core/http/service';

const questionnaireRecord = v.object({
  index: value,
  questionnaireName: text,
  /** When it was answered. */
  recordTime: time,
  relationMemo: text,
  /** What kind of questionnaire it is. */
  title: text,
  modifiedTime: time,
  answer: flag,
  link: text,
});
/** A questionnaire that waits for the person, or was answered. */
export type QuestionnaireRecord = v.InferOutput<typeof questionnaireRecord>;

/** The names of the categories by their codes. */
const categories = v.nullish(v.union([nothing, v.record(v.string(), text)]), () => ({}));
export type Categories = v.InferOutput<typeof categories>;

export interface ListParams {
  /** A category, or null for all. */
  id: string | null;
  startDate: number;
  endDate: number;
  /** 0 for all, 1 for those that are done, 2 for the others. */
  status: 0 | 1 | 2;
}

export const getQuestionnaireData = ({ id, startDate, endDate, status }: ListParams) =>
  get(
    path`client/questionnaire/findByModifiedTimeAndDCategory/${startDate}/${endDate}/${id ?? 'null'}/${status}`,
    listOf(questionnaireRecord),
  );

export const getQuestionnaireCategory = () => get(path`client/questionnaire/getDNoteCategoryList`, categories);
