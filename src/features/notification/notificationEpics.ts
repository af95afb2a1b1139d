import type { Sent } from '../../core/store/Action';
import { requestEpic } from '../../core/store/requestEpic';
import { getGlucosePushMessages } from '../glucose/glucoseService';
import type * as actions from './notificationActions';
import * as service from './notificationService';

/** Both lists fill the same place, so the latest question counts. */
const LATEST = { abandonedBy: ['GET_PUSH_MESSAGES_REQUEST', 'GET_GLUCOSE_PUSH_MESSAGES_REQUEST'] } as const;
/** These may answer nothing. */
const SILENT = { empty: 'success' } as const;

export const getPushMessagesEpic = requestEpic(
  'GET_PUSH_MESSAGES',
  ({ params }: Sent<typeof actions.getPushMessages>) => service.getPushMessages(params),
  LATEST,
);
export const getGlucosePushMessagesEpic = requestEpic(
  {
    request: 'GET_GLUCOSE_PUSH_MESSAGES_REQUEST',
    success: 'GET_PUSH_MESSAGES_SUCCESS',
    failure: 'GET_PUSH_MESSAGES_FAILURE',
  },
  ({ params }: Sent<typeof actions.getGlucosePushMessages>) => getGlucosePushMessages(params),
  LATEST,
);
export const readPushMessageEpic = requestEpic(
  'READ_PUSH_MESSAGES',
  ({ params }: Sent<typeof actions.readPushMessage>) => service.readPushMessage(params),
  SILENT,
);
export const deletePushMessageMessageEpic = requestEpic(
  'DELETE_PUSH_MESSAGES',
  ({ params }: Sent<typeof actions.deletePushMessage>) => service.deletePushMessage(params),
  SILENT,
);
export const getPushMessageByPushIdEpic = requestEpic(
  'GET_PUSH_MESSAGE_FROM_PUSH_ID',
  ({ params }: Sent<typeof actions.getPushMessageByPushId>) => service.getPushMessageByPushId(params),
);
export const getArticleEpic = requestEpic('GET_ARTICLE', ({ params }: Sent<typeof actions.getArticle>) =>
  service.getArticle(params),
);
export const addOrDeleteFavoriteEpic = requestEpic(
  'ADD_OR_DELETE_FAVORITE_ARTICLE',
  ({ addFlag, params }: Sent<typeof actions.addOrDeleteFavorite>) =>
    addFlag ? service.addFavorite(params) : service.deleteFavorite(params),
  SILENT,
);
