import { useIsFocused } from '@react-navigation/native';
import { useCallback, useEffect, useRef } from 'react';
import type { Action } from '../../core/store/Action';
import type { ActionType } from '../../core/store/actionTypes';
import { useAppDispatch, useAppSelector } from '../../core/store/hooks';
import { useAnswers } from '../../core/store/useRequest';
import { useIsSlow } from '../../core/useIsSlow';
import { getBKActivityContentAction } from './activityActions';
import type { Id } from './activityService';
import { useOutcome } from './useOutcome';

/** After these somebody may take part who didn't before, or no longer. */
const CHANGES: readonly ActionType[] = [
  'MAKE_REGISTERSELF_SUCCESS',
  'MAKE_REGISTERSELF_FAILURE',
  'ACCEPT_COLLEAGUES_SUCCESS',
  'ACCEPT_COLLEAGUES_FAILURE',
  'REJECT_COLLEAGUES_SUCCESS',
  'REJECT_COLLEAGUES_FAILURE',
  'CANCEL_ACTIVITY_REGISTER_SUCCESS',
  'CANCEL_ACTIVITY_REGISTER_FAILURE',
  'CANCEL_ACTIVITY_INVITE_SUCCESS',
  'CANCEL_ACTIVITY_INVITE_FAILURE',
  'MAKE_REGISTERFAMILY_SUCCESS',
  'MAKE_REGISTERFAMILY_FAILURE',
  'MAKE_REGISTERCOLLEAGUES_SUCCESS',
  'MAKE_REGISTERCOLLEAGUES_FAILURE',
];

/** After a time-out the service may still be at it, and the banner wants to be read. */
const PATIENCE = 3000;

/**
 * The activity that a screen is about. It's loaded as the screen opens, when people come back to it, and after each
 * change. The screens above each other share it.
 */
export function useActivity(id: Id) {
  const dispatch = useAppDispatch();
  const isOnTop = useIsFocused();
  const content = useAppSelector(({ bookingActivity: { contentId, resvContent } }) =>
    contentId === id ? resvContent : null,
  );
  const isReading = useAppSelector(({ bookingActivity }) => bookingActivity.partnerIsLoading);
  const isChanging = useAppSelector(({ bookingActivity }) => bookingActivity.contentIsLoading) && !isReading;
  const isSlow = useIsSlow(isReading);
  const outcome = useOutcome(['GET_BKACTIVITY_CONTENT_SUCCESS', 'GET_BKACTIVITY_CONTENT_FAILURE'], content !== null);

  const load = useCallback(() => void dispatch(getBKActivityContentAction(id)), [dispatch, id]);
  useEffect(() => {
    if (isOnTop) load();
  }, [isOnTop, load]);

  const later = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(later.current), []);
  useAnswers<Action>(CHANGES, ({ isTimeout }) => {
    if (isOnTop) later.current = setTimeout(load, isTimeout ? PATIENCE : 0);
  });

  return {
    content,
    isLoading: isChanging || isSlow,
    hasFailed: content === null && outcome === 'failed' && !isReading,
    load,
  };
}
