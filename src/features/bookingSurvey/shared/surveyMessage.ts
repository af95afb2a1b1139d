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

/** What the questionnaire page has posted; null for anything but a JSON object. */
export function readSurveyMessage(posted: string): SurveyMessage | null {
  try {
    const message: unknown = JSON.parse(posted);
    return typeof message === 'object' && !Array.isArray(message) ? message : null;
  } catch {
    return null;
  }
}
