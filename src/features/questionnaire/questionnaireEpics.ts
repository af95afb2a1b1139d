import type { Sent } from '../../core/store/Action';
import { requestEpic } from '../../core/store/requestEpic';
import type { getQuestionnaireDataAction } from './questionnaireActions';
import { getQuestionnaireCategory, getQuestionnaireData } from './questionnaireService';

export const getQuestionnaireDataEpic = requestEpic(
  'GET_QUESTIONNAIRE_DATA',
  ({ params }: Sent<typeof getQuestionnaireDataAction>) => getQuestionnaireData(params),
  { abandonedBy: ['GET_QUESTIONNAIRE_DATA_REQUEST'] },
);

export const getQuestionnaireCategoryDataEpic = requestEpic('GET_QUESTIONNAIRE_CATEGORY', getQuestionnaireCategory);
