import { readMessage } from '../../../components/web/readMessage';
import { I18n } from '../../../i18n/I18n';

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

/** What a questionnaire is called, in so far as it isn't for its page alone to tell. */
export const titleOf = (title: unknown) =>
  typeof title === 'string' && title !== '' ? title : I18n.t('bookingSurvey.title');

export const readSurveyMessage = (posted: string): SurveyMessage | null => readMessage(posted);
