import type { ActionsOf } from '../../core/store/Action';
import type { ActionType } from '../../core/store/actionTypes';
import type { AnswersOf } from '../../core/store/requestEpic';
import type * as actions from './messageNotifyActions';
import type * as epics from './messageNotifyEpics';
import type { Reminder } from './messageNotifyService';
import type { PushMsgNotifyItem } from './reminderItems';

export interface MessageNotifyState {
  /** The last action that was handled. */
  state: ActionType | null;
  /** The list is read, or an update is under way and the list will be read after it. */
  isLoading: boolean;
  /** An update is under way. */
  isLoadingDetail: boolean;
  error: unknown;
  errorMsg: string;
  pushMsgNotifyItems: readonly PushMsgNotifyItem[];
  /** What the last update has stored. */
  updateItem: Partial<Reminder>;
}

declare module '../../core/store/RootState' {
  interface RootState {
    readonly messageNotify: MessageNotifyState;
  }
}

type MessageNotifyAction = ActionsOf<typeof actions> | AnswersOf<typeof epics>;

const initial: MessageNotifyState = {
  state: null,
  isLoading: false,
  isLoadingDetail: false,
  error: null,
  errorMsg: '',
  pushMsgNotifyItems: [],
  updateItem: {},
};

export function messageNotifyReducer(
  messageNotify: MessageNotifyState = initial,
  action: MessageNotifyAction,
): MessageNotifyState {
  const state = action.type;
  const { pushMsgNotifyItems } = messageNotify;
  const withChanges = (changes: readonly Reminder[]) =>
    pushMsgNotifyItems.map((item) => ({ ...item, ...changes.find(({ defType }) => defType === item.defType) }));
  switch (action.type) {
    case 'GET_PUSH_NOTIFY_REQUEST':
      return {
        ...messageNotify,
        state,
        isLoading: true,
        error: null,
        // After a failure nobody knows whether the service holds the same.
        pushMsgNotifyItems: messageNotify.state?.endsWith('_FAILURE') ? [] : pushMsgNotifyItems,
      };
    case 'UPDATE_PUSH_NOTIFY_REQUEST':
      return {
        ...messageNotify,
        state,
        isLoading: true,
        isLoadingDetail: true,
        error: null,
        // What people have set stands in its row at once, and stays there when it can't be saved.
        pushMsgNotifyItems: withChanges(action.params),
      };
    case 'GET_PUSH_NOTIFY_SUCCESS':
      return { ...messageNotify, state, isLoading: false, pushMsgNotifyItems: action.payload };
    case 'UPDATE_PUSH_NOTIFY_SUCCESS':
      return {
        ...messageNotify,
        state,
        // The list is read again now.
        isLoading: true,
        isLoadingDetail: false,
        updateItem: action.payload,
        pushMsgNotifyItems: withChanges([action.payload]),
      };
    case 'GET_PUSH_NOTIFY_FAILURE':
    case 'UPDATE_PUSH_NOTIFY_FAILURE':
      return { ...messageNotify, state, isLoading: false, isLoadingDetail: false, error: action.payload };
    default:
      return messageNotify;
  }
}
