import * as v from 'valibot';
import { text, value } from '../../core/http/fields';
import { get, path, post } from '../../core/http/service';

/** Handed to the questionnaire page as it comes. */
const personalProfile = v.record(v.string(), v.unknown());
export type PersonalProfile = v.InferOutput<typeof personalProfile>;

/** A questionnaire. The page draws it; the app reads only what is named here. */
export const questionnaireTemplate = v.looseObject({ id: value, version: value, title: text });
export type QuestionnaireTemplate = v.InferOutput<typeof questionnaireTemplate>;

/** The answers to a questionnaire, as they are kept. */
export interface QuestionnaireRecord {
  dnoteId: string | number;
  version: string | number;
  finished: '1';
  recordFrom: string;
  answer: unknown;
  property: unknown;
}

/** A questionnaire, by default in the version that is in force. */
export const getDNoteTemplate = (dnoteId: string | number, version: string | number = 'active') =>
  get(path`repo/dnoteversion/${dnoteId}/${version}`, questionnaireTemplate);

/** Who answers; a service that knows nothing of them gives an empty answer. */
export const getProfilesService = () => get(path`client/booking/getProfiles`, v.nullable(personalProfile));

export const createQuestionnaireService = (record: QuestionnaireRecord) =>
  post(path`client/questionnaire/createQuestionnaire`, record);
