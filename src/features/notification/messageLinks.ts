import type { PushMessage } from './notificationService';

// An id of 0 leads somewhere, too.
export const hasArticle = ({ pushArticleId }: PushMessage) => pushArticleId !== '';
/** Other modes than "UI" belong to activities that are booked elsewhere. */
export const hasActivity = ({ pushActivityId, pushMode }: PushMessage) => pushActivityId !== '' && pushMode === 'UI';
