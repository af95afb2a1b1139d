import { readMessage } from '../../../components/web/readMessage';

/** Complete answers, with what else the page wants to be kept. */
export interface SurveyAnswers {
  answer?: unknown;
  property?: unknown;
  answerHTML?: unknown;
}

interface SurveyMessage extends SurveyAnswers {
  /** "load" asks for the questionnaire. */
  action?: unknown;
  /** Something is missing. */
  error?: unknown;
}

export const readSurveyMessage = (posted: string): SurveyMessage | null => readMessage(posted);
