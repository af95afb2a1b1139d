import type { Sent } from '../../core/store/Action';
import { requestEpic } from '../../core/store/requestEpic';
import type * as actions from './contactUsActions';
import { addQuestionService, questionListService, questionTypeListService } from './contactUsService';

export const questionTypeListEpic = requestEpic('GET_QUESTION_TYPE_LIST__CONTACT_US', questionTypeListService);
export const questionListEpic = requestEpic('GET_QUESTION_LIST__CONTACT_US', questionListService);
/** The service takes the action as it is, its type included. */
export const addQuestionEpic = requestEpic(
  'POST_QUESTION_ADD__CONTACT_US',
  (question: Sent<typeof actions.addQuestionAction>) => addQuestionService(question),
);
