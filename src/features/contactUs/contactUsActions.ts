export interface Question {
  /** The code of its type. */
  questionType: string;
  contactEmail: string;
  contactPhone: string;
  question: string;
}

export const questionTypeListAction = () => ({ type: 'GET_QUESTION_TYPE_LIST__CONTACT_US_REQUEST' }) as const;
export const questionListAction = () => ({ type: 'GET_QUESTION_LIST__CONTACT_US_REQUEST' }) as const;
export const addQuestionAction = (question: Question) =>
  ({ type: 'POST_QUESTION_ADD__CONTACT_US_REQUEST', ...question }) as const;
