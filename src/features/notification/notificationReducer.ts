import type { ActionsOf } from '../../core/store/Action';
import type { ActionType } from '../../core/store/actionTypes';
import type { AnswersOf } from '../../core/store/requestEpic';
import { I18n } from '../../i18n/I18n';
import type { TextKey } from '../../i18n/zh-TW';
import { type MessageTimes, messageTimes } from './messageTimes';
import type * as actions from './notificationActions';
import type * as epics from './notificationEpics';
import type { PushArticle, PushMessage } from './notificationService';

/** A message as the list shows it. */
export type MessageRow = PushMessage & MessageTimes;

export interface NotificationState {
  /** The last action that was handled. */
  state: ActionType | null;
  /** The filter of the last list, as people typed it: a part of the title, and two days or nothing. */
  pushTitle: string;
  startDate: string;
  endDate: string;
  /** Every row of the last list by its `detailId`, none of them ticked. */
  detailIds: Readonly<Record<string, boolean>>;
  ids: readonly string[];
  /** The rows of the last list. */
  messages: readonly MessageRow[];
  /** What asked for it: the general messages or those about glucose. */
  listedBy: ActionType | null;
  error: unknown;
  /** Of the last failure, also when the network banner has told it. */
  errorMsg: string | null;
  /** True from the start until the first answer. */
  isLoading: boolean;
  article: PushArticle | null;
  /** Whether the last change of a favourite added it. */
  addFlag: boolean;
  /** The message that was last asked for by its `pushId`. */
  detailInfo: Partial<MessageRow>;
}

declare module '../../core/store/RootState' {
  interface RootState {
    readonly notification: NotificationState;
  }
}

type NotificationAction = ActionsOf<typeof actions> | AnswersOf<typeof epics>;

const initial: NotificationState = {
  state: null,
  pushTitle: '',
  startDate: '',
  endDate: '',
  detailIds: {},
  ids: [],
  messages: [],
  listedBy: null,
  error: null,
  errorMsg: null,
  isLoading: true,
  article: null,
  addFlag: false,
  detailInfo: {},
};

export const ERRORS = {
  GET_PUSH_MESSAGES_FAILURE: 'glucose.notification.error.fetchList',
  GET_PUSH_MESSAGE_FROM_PUSH_ID_FAILURE: 'glucose.notification.error.fetchList',
  READ_PUSH_MESSAGES_FAILURE: 'glucose.notification.error.readMessages',
  DELETE_PUSH_MESSAGES_FAILURE: 'glucose.notification.error.deleteMessages',
  GET_ARTICLE_FAILURE: 'glucose.notification.error.favoriteArticle',
  ADD_OR_DELETE_FAVORITE_ARTICLE_FAILURE: 'glucose.notification.error.favoriteArticle',
} as const satisfies Partial<Record<ActionType, TextKey>>;

export function notificationReducer(
  notification: NotificationState = initial,
  action: NotificationAction,
): NotificationState {
  const state = action.type;
  const begun = { ...notification, state, isLoading: true, error: null, errorMsg: null };
  const ended = { ...notification, state, isLoading: false };
  switch (action.type) {
    case 'GET_PUSH_MESSAGES_REQUEST':
    case 'GET_GLUCOSE_PUSH_MESSAGES_REQUEST': {
      const { pushTitle, startDate, endDate } = action;
      const isSameList =
        notification.listedBy === state &&
        notification.pushTitle === pushTitle &&
        notification.startDate === startDate &&
        notification.endDate === endDate;
      return {
        ...begun,
        pushTitle,
        startDate,
        endDate,
        listedBy: state,
        ...(!isSameList && { messages: [], detailIds: {} }),
      };
    }
    case 'READ_PUSH_MESSAGES_REQUEST':
    case 'DELETE_PUSH_MESSAGES_REQUEST':
    case 'GET_PUSH_MESSAGE_FROM_PUSH_ID_REQUEST':
    case 'GET_ARTICLE_REQUEST':
    case 'ADD_OR_DELETE_FAVORITE_ARTICLE_REQUEST':
      return begun;

    case 'GET_PUSH_MESSAGES_SUCCESS': {
      const messages = action.payload.map((message) => ({ ...message, ...messageTimes(message.pushTime) }));
      const detailIds = Object.fromEntries(messages.map(({ detailId }) => [detailId, false]));
      return { ...ended, messages, detailIds, ids: [] };
    }
    case 'READ_PUSH_MESSAGES_SUCCESS':
    case 'DELETE_PUSH_MESSAGES_SUCCESS':
      return { ...ended, ids: [] };
    case 'GET_PUSH_MESSAGE_FROM_PUSH_ID_SUCCESS':
      return { ...ended, detailInfo: { ...action.payload, ...messageTimes(action.payload.pushTime) } };
    case 'GET_ARTICLE_SUCCESS':
      return { ...ended, article: action.payload };
    case 'ADD_OR_DELETE_FAVORITE_ARTICLE_SUCCESS': {
      const { addFlag } = action.request;
      const { article } = notification;
      return { ...ended, addFlag, article: article && { ...article, favorite: addFlag } };
    }

    case 'GET_PUSH_MESSAGES_FAILURE':
    case 'READ_PUSH_MESSAGES_FAILURE':
    case 'DELETE_PUSH_MESSAGES_FAILURE':
    case 'GET_PUSH_MESSAGE_FROM_PUSH_ID_FAILURE':
    case 'GET_ARTICLE_FAILURE':
    case 'ADD_OR_DELETE_FAVORITE_ARTICLE_FAILURE':
      return { ...ended, error: action.payload, errorMsg: I18n.t(ERRORS[action.type]) };
    default:
      return notification;
  }
}
