import { showDate } from '../../components/dateFormat';
import { AppGlobal } from '../../core/AppGlobal';
import type { ContactQuestion } from './contactUsService';

/** A question with its reply, ready to be read. Without a time the text beside it stays away. */
export const historyRow = (question: ContactQuestion) => ({
  type: question.questionTypeName,
  email: question.contactEmail,
  phone: question.contactPhone,
  dateTime: showDate(question.questionTime, AppGlobal.formatDateTime, ''),
  content: question.question,
  response: question.answer,
  responseDateTime: showDate(question.answerTime, AppGlobal.formatDateTime, ''),
});
export type ContactHistoryRow = ReturnType<typeof historyRow>;
