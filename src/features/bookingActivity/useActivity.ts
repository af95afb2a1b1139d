import { useCallback, useEffect } from 'react';
import { useAppDispatch, useAppSelector } from '../../core/store/hooks';
import { getBKActivityContentAction } from './activityActions';
import type { Id } from './activityService';
import { useOutcome } from './useOutcome';

/** The activity that a screen is about. The screens above each other share it, so that a change on one shows on all. */
export function useActivity(id: Id) {
  const dispatch = useAppDispatch();
  const content = useAppSelector(({ bookingActivity: { contentId, resvContent } }) =>
    contentId === id ? resvContent : null,
  );
  const isLoading = useAppSelector(({ bookingActivity }) => bookingActivity.contentIsLoading);
  const outcome = useOutcome(['GET_BKACTIVITY_CONTENT_SUCCESS', 'GET_BKACTIVITY_CONTENT_FAILURE'], content !== null);
  const load = useCallback(() => void dispatch(getBKActivityContentAction(id)), [dispatch, id]);
  useEffect(load, [load]);
  return { content, isLoading, hasFailed: content === null && outcome === 'failed' && !isLoading, load };
}
