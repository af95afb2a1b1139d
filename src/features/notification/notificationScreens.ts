import type { MessageRow } from './notificationReducer';
import type { PushMessage } from './notificationService';

export { Notification } from './screens/Notification';
export { NotificationArticle, NotificationArticle as NotificationArticleByUser } from './screens/NotificationArticle';
export { NotificationDetail, NotificationDetailByUser } from './screens/NotificationDetail';

interface ArticleParams {
  /** The message that leads to the article. */
  detailInfo: PushMessage;
}

declare module '../../navigation/params' {
  interface RouteParams {
    /** From where it lists the messages. */
    Notification: { isFromHome?: true; isFromGlucose?: true } | undefined;
    NotificationDetail: { detailInfo: MessageRow };
    /** From a banner. */
    NotificationDetailByUser: { pushId: number | string };
    NotificationArticle: ArticleParams;
    NotificationArticleByUser: ArticleParams;
  }
}
