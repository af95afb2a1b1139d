import { useIsFocused } from '@react-navigation/native';
import { useCallback, useEffect } from 'react';
import { useAppDispatch, useAppSelector } from '../../core/store/hooks';
import { useIsSlow } from '../../core/useIsSlow';
import { getBKActivityContentAction } from './activityActions';
import type { Id } from './activityService';
import { useOutcome } from './useOutcome';
import { isSending } from './sentChanges';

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
  const isChanging = useAppSelector(isSending);
  const changes = useAppSelector(({ bookingActivity }) => bookingActivity.changes);
  const isSlow = useIsSlow(isReading);
  const outcome = useOutcome(['GET_BKACTIVITY_CONTENT_SUCCESS', 'GET_BKACTIVITY_CONTENT_FAILURE'], content !== null);

  const load = useCallback(() => void dispatch(getBKActivityContentAction(id)), [dispatch, id]);
  useEffect(() => {
    if (isOnTop) load();
  }, [isOnTop, changes, load]);

  return {
    content,
    isLoading: isChanging || isSlow,
    hasFailed: content === null && outcome === 'failed' && !isReading,
    load,
  };
}
