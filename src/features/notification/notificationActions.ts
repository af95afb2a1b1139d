import type { PushMessage } from './notificationService';

type Id = string | number;

/** Takes the filter as people typed it, and the bounds of its days in milliseconds. */
const listRequest =
  <Type extends string>(type: Type) =>
  (pushTitle: string, startDate: string, endDate: string, startTime: number | null, endTime: number | null) => ({
    type,
    params: { pushTitle: pushTitle || null, startDate: startTime, endDate: endTime },
    pushTitle,
    startDate,
    endDate,
  });

export const getPushMessages = listRequest('GET_PUSH_MESSAGES_REQUEST');
/** Its answer comes under the names of the general list. */
export const getGlucosePushMessages = listRequest('GET_GLUCOSE_PUSH_MESSAGES_REQUEST');
export const readPushMessage = (ids: readonly Id[]) =>
  ({ type: 'READ_PUSH_MESSAGES_REQUEST', params: { ids } }) as const;
export const deletePushMessage = (ids: readonly Id[]) =>
  ({ type: 'DELETE_PUSH_MESSAGES_REQUEST', params: { ids } }) as const;
/** The ends of what changes how many messages are unread. */
export const MESSAGE_CHANGES = ['READ_PUSH_MESSAGES_SUCCESS', 'DELETE_PUSH_MESSAGES_SUCCESS'] as const;

export const getPushMessageByPushId = (pushId: Id) =>
  ({ type: 'GET_PUSH_MESSAGE_FROM_PUSH_ID_REQUEST', params: { pushId } }) as const;

type Source = PushMessage['pushArticleSrc'];
type ArticleId = PushMessage['pushArticleId'];
export const getArticle = (pushArticleSrc: Source, pushArticleId: ArticleId) =>
  ({ type: 'GET_ARTICLE_REQUEST', params: { pushArticleSrc, pushArticleId } }) as const;
/** True adds the article to the favourites, false takes it away. */
export const addOrDeleteFavorite = (addFlag: boolean, pushArticleSrc: Source, pushArticleId: ArticleId) =>
  ({
    type: 'ADD_OR_DELETE_FAVORITE_ARTICLE_REQUEST',
    params: { pushArticleSrc, pushArticleId },
    addFlag,
  }) as const;
