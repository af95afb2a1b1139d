import type { Reminder } from './messageNotifyService';

export const getPushMsgNotifyItems = () => ({ type: 'GET_PUSH_NOTIFY_REQUEST' }) as const;
export const updatePushMsgNotifyItem = (params: readonly Reminder[]) =>
  ({ type: 'UPDATE_PUSH_NOTIFY_REQUEST', params }) as const;
