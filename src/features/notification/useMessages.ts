import { useCallback, useEffect, useRef, useState } from 'react';
import { AppGlobal } from '../../core/AppGlobal';
import { isOffline, useAppDispatch, useAppSelector, useAppStore } from '../../core/store/hooks';
import type { AnswerOf } from '../../core/store/requestEpic';
import { useAnswers } from '../../core/store/useRequest';
import { useIsUnderWay } from '../../core/store/underWay';
import { dayBounds, type FilterTexts } from './filterTexts';
import type { Origin } from './messageOrigins';
import { MESSAGE_CHANGES } from './notificationActions';
import type { deletePushMessageMessageEpic, getPushMessagesEpic, readPushMessageEpic } from './notificationEpics';
import { useFailureLog } from './useFailureLog';
import { useMessageChange } from './useMessageChange';

type Heard = AnswerOf<typeof getPushMessagesEpic | typeof readPushMessageEpic | typeof deletePushMessageMessageEpic>;
const HEARD = ['GET_PUSH_MESSAGES_SUCCESS', 'GET_PUSH_MESSAGES_FAILURE', ...MESSAGE_CHANGES] as const;

/**
 * The rows of a list. They are asked for as it opens, and again after each read and deletion, also by the screens above.
 * `onGone` runs when those on show have gone, since they were changed or there are none any more.
 */
export function useMessages({ ask, askOnLeaving }: Origin, onGone: () => void) {
  const dispatch = useAppDispatch();
  const store = useAppStore();
  const messages = useAppSelector(({ notification }) => notification.messages);
  /** Outdated rows stay away until new ones come. */
  const [state, setState] = useState<'opening' | 'shown' | 'outdated'>('opening');
  const [hasFailed, setFailed] = useState(false);
  const isChanging = useIsUnderWay('READ_PUSH_MESSAGES_REQUEST', 'DELETE_PUSH_MESSAGES_REQUEST');
  /** One of the rows on show was deleted: they go when newer ones can't be had. */
  const isObsolete = useRef(false);

  /** Without another filter the last one stays in force. */
  const load = useCallback(
    (filter: FilterTexts = store.getState().notification) => {
      const { startTime, endTime } = dayBounds(filter);
      dispatch(ask(filter.pushTitle, filter.startDate, filter.endDate, startTime, endTime));
    },
    [dispatch, store, ask],
  );
  useEffect(() => {
    load();
    return () => {
      if (askOnLeaving && AppGlobal.isLoggedIn && !isOffline(store.getState())) dispatch(askOnLeaving());
    };
  }, [load, dispatch, store, askOnLeaving]);

  const hideRows = () => {
    setState('outdated');
    setFailed(false);
    onGone();
  };
  useAnswers<Heard>(HEARD, (answer) => {
    switch (answer.type) {
      case 'READ_PUSH_MESSAGES_SUCCESS':
      case 'DELETE_PUSH_MESSAGES_SUCCESS':
        isObsolete.current ||= answer.type === 'DELETE_PUSH_MESSAGES_SUCCESS';
        return load();
      case 'GET_PUSH_MESSAGES_SUCCESS':
        isObsolete.current = false;
        setState('shown');
        setFailed(false);
        if (answer.payload.length === 0) onGone();
        return;
      case 'GET_PUSH_MESSAGES_FAILURE':
        if (isObsolete.current) hideRows();
        else if (state === 'opening') setState('shown');
        setFailed(true);
    }
  });
  useFailureLog('Notification', ['GET_PUSH_MESSAGES_FAILURE', 'READ_PUSH_MESSAGES_FAILURE']);

  const change = useMessageChange((isDone) => {
    if (isDone) hideRows();
  });
  const filterBy = (filter: FilterTexts) => {
    hideRows();
    load(filter);
  };
  const isShown = state === 'shown';
  return {
    messages: isShown ? messages : [],
    isEmpty: isShown && messages.length === 0,
    hasFailed,
    isChanging,
    reload: () => load(),
    filterBy,
    change,
  };
}
