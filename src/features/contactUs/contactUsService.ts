import * as v from 'valibot';
import { givenList, text, time } from '../../core/http/fields';
import { get, path, post } from '../../core/http/service';

const contactQuestionType = v.object({ groupCode: text, groupName: text });
export type ContactQuestionType = v.InferOutput<typeof contactQuestionType>;

const contactQuestion = v.object({
  questionTypeName: text,
  contactEmail: text,
  contactPhone: text,
  questionTime: time,
  question: text,
  /** Empty until somebody has replied. */
  answer: text,
  answerTime: time,
});
export type ContactQuestion = v.InferOutput<typeof contactQuestion>;

export const questionTypeListService = () =>
  get(path`client/contactUs/questionTypeList`, givenList(contactQuestionType));
export const questionListService = () => get(path`client/contactUs/list`, givenList(contactQuestion));
export const addQuestionService = (question: object): Promise<unknown> => post(path`client/contactUs`, question);
