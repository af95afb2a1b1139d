import type { PushMessage } from './notificationService';

// An id of 0 or an empty one leads somewhere, too: the service writes null for nothing.
export const hasArticle = ({ pushArticleId }: PushMessage) => pushArticleId !== null;
/** Other modes than "UI" belong to activities that are booked elsewhere. */
export const hasActivity = ({ pushActivityId, pushMode }: PushMessage) => pushActivityId !== null && pushMode === 'UI';
