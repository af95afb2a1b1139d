import type { Sent } from '../../core/store/Action';
import { requestEpic, stepEpic } from '../../core/store/requestEpic';
import type { updatePushMsgNotifyItem } from './messageNotifyActions';
import { getPushMsgNotify, updatePushMsgNotify } from './messageNotifyService';
import { reminderItems } from './reminderItems';

/** Reads the list, and after each good update reads it again. */
export const getPushMsgNotifyEpic = stepEpic(
  ['GET_PUSH_NOTIFY_REQUEST', 'UPDATE_PUSH_NOTIFY_SUCCESS'],
  async () => ({ type: 'GET_PUSH_NOTIFY_SUCCESS', payload: reminderItems(await getPushMsgNotify()) }),
  (payload) => ({ type: 'GET_PUSH_NOTIFY_FAILURE', payload }),
  // A list that was read before the last change says less than the next one.
  { abandonedBy: ['GET_PUSH_NOTIFY_REQUEST', 'UPDATE_PUSH_NOTIFY_SUCCESS'] },
);

/** Answers the first reminder as it is stored; an answer without any is a failure. */
export const updatePushMsgNotifyEpic = requestEpic(
  'UPDATE_PUSH_NOTIFY',
  async ({ params }: Sent<typeof updatePushMsgNotifyItem>) => (await updatePushMsgNotify(params))[0],
);
