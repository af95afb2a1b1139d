import { PushNotification } from '../../core/ports/push';
import type { AnswerOf } from '../../core/store/requestEpic';
import type { SessionEffects } from '../../core/store/sessionEffects';
import type { getUnReadMessageCountEpic } from './homeEpics';
import { countOf } from './homeReducer';

/** The app's icon shows how many messages wait. */
export const homeEffects: SessionEffects<AnswerOf<typeof getUnReadMessageCountEpic>> = {
  GET_UNREAD_PUSH_MESSAGES_COUNT_SUCCESS: ({ payload }) => PushNotification.setBadgesCount(countOf(payload)),
};
