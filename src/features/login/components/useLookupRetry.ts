import { useCallback, useEffect } from 'react';
import { useForeground } from '../../../core/useForeground';
import { isOffline, useAppDispatch, useAppSelector, useAppStore } from '../../../core/store/hooks';

/**
 * Looks a company up again after the service has failed: when the app comes back to the front, when the network returns,
 * and when the operation is called that this gives, at a touch of the form.
 */
export function useLookupRetry() {
  const dispatch = useAppDispatch();
  const { getState } = useAppStore();
  const isAway = useAppSelector(isOffline);
  const retry = useCallback(() => {
    const { failedLookup } = getState().auth;
    if (failedLookup) dispatch(failedLookup);
  }, [dispatch, getState]);
  useForeground(retry);
  useEffect(() => {
    if (!isAway) retry();
  }, [isAway, retry]);
  return retry;
}
