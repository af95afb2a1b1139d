import * as v from 'valibot';
import { anything, orNothing, value } from '../../core/http/fields';
import { get, path, post } from '../../core/http/service';
import type { ProgramType } from '../checkupBooking/packages/bookingProposalService';
import type { SurveyAnswers } from './shared/surveyMessage';

/** Handed to the questionnaire page as it comes. */
const personalProfile = v.record(v.string(), v.unknown());
export type PersonalProfile = v.InferOutput<typeof personalProfile>;

/** A questionnaire. The page draws it; the app reads only what is named here. */
export const questionnaireTemplate = v.looseObject({ id: value, version: value, title: anything });
export type QuestionnaireTemplate = v.InferOutput<typeof questionnaireTemplate>;

/** The answers to a questionnaire, as they are sent. */
export interface QuestionnaireRecord extends SurveyAnswers {
  dnoteId: string | number;
  version: string | number;
  dnoteTitle?: unknown;
  /** "0" before there is a reservation for it. */
  finished: '0' | '1';
  recordFrom: string;
  resvId?: string | number;
  type?: ProgramType;
}

/** A questionnaire, by default in the version that is in force. */
export const getDNoteTemplate = (dnoteId: string | number, version: string | number = 'active') =>
  get(path`repo/dnoteversion/${dnoteId}/${version}`, questionnaireTemplate);

/** The same as the service keeps them. */
export const storedQuestionnaire = v.looseObject({ dnoteId: value });
export type StoredQuestionnaire = v.InferOutput<typeof storedQuestionnaire>;

/** The answers given before the booking, which it hands on until there is a reservation that they belong to. */
export interface GivenSurveys {
  /** Without a company questionnaire it is missing, or has no `dnoteId`. */
  companySurvey?: Partial<StoredQuestionnaire>;
  specialSurvey?: readonly StoredQuestionnaire[];
}

/** Who answers; a service that knows nothing of them gives an empty answer. */
export const getProfilesService = () => get(path`client/booking/getProfiles`, orNothing(v.nullable(personalProfile)));

/** What the person answered before. */
export const getDNoteAnswerService = (dnoteId: string | number, version: string | number, recordFrom: string) =>
  get(path`client/booking/getDNoteAnswer/${dnoteId}/${version}/${recordFrom}`);

export const createQuestionnaireService = (record: QuestionnaireRecord) =>
  post(path`client/questionnaire/createQuestionnaire`, record, storedQuestionnaire);
