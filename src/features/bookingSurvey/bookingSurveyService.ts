import { z } from 'zod';
import { value } from '../../core/http/fields';
import { get, path, post } from '../../core/http/service';

/** Handed to the questionnaire page as it comes. */
const personalProfile = z.record(z.string(), z.unknown());
export type PersonalProfile = z.infer<typeof personalProfile>;

/** A questionnaire. The page draws it; the app reads only what is named here. */
export const questionnaireTemplate = z.looseObject({ id: value, version: value });
export type QuestionnaireTemplate = z.infer<typeof questionnaireTemplate>;

/** The answers to a questionnaire, as they are kept. */
export interface QuestionnaireRecord {
  dnoteId: string | number;
  version: string | number;
  finished: '1';
  recordFrom: string;
  answer: unknown;
  property: unknown;
}

/** Who answers; a service that knows nothing of them gives an empty answer. */
export const getProfilesService = () => get(path`client/booking/getProfiles`, personalProfile.nullable());

export const createQuestionnaireService = (record: QuestionnaireRecord) =>
  post(path`client/questionnaire/createQuestionnaire`, record);
