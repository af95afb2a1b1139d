import type { Sent } from '../../../core/store/Action';
import { requestEpic } from '../../../core/store/requestEpic';
import type * as actions from './bookingSurveyActions';
import * as service from '../../surveyPage/surveyService';

export const getProfilesEpic = requestEpic('GET_BS_PROFILES', service.getProfilesService);
export const getDNoteTemplateEpic = requestEpic(
  'GET_BS_D_NOTE_TEMPLATE',
  ({ dnoteId }: Sent<typeof actions.getDNoteTemplateAction>) => service.getDNoteTemplate(dnoteId),
);
export const getDNoteAnswerEpic = requestEpic(
  'GET_DNOTE_ANSWER',
  ({ dnoteId, dnoteVersion, recordFrom }: Sent<typeof actions.getDNoteAnswerAction>) =>
    service.getDNoteAnswerService(dnoteId, dnoteVersion, recordFrom),
);
export const createQuestionnaireEpic = requestEpic(
  'CREATE_BS_QUESTIONNAIRE',
  ({ payload }: Sent<typeof actions.createQuestionnaireAction>) => service.createQuestionnaireService(payload),
);
