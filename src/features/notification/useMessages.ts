import { useCallback, useEffect, useRef, useState } from 'react';
import { AppGlobal } from '../../core/AppGlobal';
import type { Action } from '../../core/store/Action';
import { isOffline, useAppDispatch, useAppSelector, useAppStore } from '../../core/store/hooks';
import type { AnswerOf } from '../../core/store/requestEpic';
import { useAnswers } from '../../core/store/useRequest';
import { dayBounds, type FilterTexts } from './filterTexts';
import type { Origin } from './messageOrigins';
import { MESSAGE_CHANGES } from './notificationActions';
import type { deletePushMessageMessageEpic, getPushMessagesEpic, readPushMessageEpic } from './notificationEpics';
import { useFailureLog } from './useFailureLog';

type Heard = AnswerOf<typeof getPushMessagesEpic | typeof readPushMessageEpic | typeof deletePushMessageMessageEpic>;
const HEARD = ['GET_PUSH_MESSAGES_SUCCESS', 'GET_PUSH_MESSAGES_FAILURE', ...MESSAGE_CHANGES] as const;

/**
 * The rows of a list. They are asked for as it opens, and again after each read and deletion, also by the screens above.
 * `onChanged` runs when what `change` was given has been done, and when no row is left to change.
 */
export function useMessages({ ask, askOnLeaving }: Origin, onChanged: () => void) {
  const dispatch = useAppDispatch();
  const store = useAppStore();
  const messages = useAppSelector(({ notification }) => notification.messages);
  /** Outdated rows stay away until new ones come. */
  const [state, setState] = useState<'opening' | 'shown' | 'outdated'>('opening');
  const [hasFailed, setFailed] = useState(false);
  const changed = useRef<Action>(undefined);
  /** The rows on show belong to another filter, or one of them was deleted: they go when newer ones can't be had. */
  const isObsolete = useRef(false);

  /** Without another filter the last one stays in force. */
  const load = useCallback(
    (changedFilter?: FilterTexts) => {
      const filter = changedFilter ?? store.getState().notification;
      isObsolete.current ||= changedFilter !== undefined;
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

  useAnswers<Heard>(HEARD, (answer) => {
    switch (answer.type) {
      case 'READ_PUSH_MESSAGES_SUCCESS':
      case 'DELETE_PUSH_MESSAGES_SUCCESS':
        if (answer.request === changed.current) {
          setState('outdated');
          setFailed(false);
          onChanged();
        }
        isObsolete.current ||= answer.type === 'DELETE_PUSH_MESSAGES_SUCCESS';
        return load();
      case 'GET_PUSH_MESSAGES_SUCCESS':
        isObsolete.current = false;
        setState('shown');
        setFailed(false);
        if (answer.payload.length === 0) onChanged();
        return;
      case 'GET_PUSH_MESSAGES_FAILURE':
        setState((before) => (before === 'outdated' || isObsolete.current ? 'outdated' : 'shown'));
        setFailed(true);
    }
  });
  useFailureLog('Notification', [
    'GET_PUSH_MESSAGES_FAILURE',
    'READ_PUSH_MESSAGES_FAILURE',
    'DELETE_PUSH_MESSAGES_FAILURE',
  ]);

  const change = (request: Action) => {
    changed.current = request;
    dispatch(request);
  };
  const isShown = state === 'shown';
  return { messages: isShown ? messages : [], isEmpty: isShown && messages.length === 0, hasFailed, load, change };
}
