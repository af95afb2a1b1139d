import { useCallback, useEffect } from 'react';
import { useStore } from 'react-redux';
import { useForeground } from '../../../core/container/useForeground';
import { useAppDispatch, useAppSelector } from '../../../core/store/hooks';
import type { RootState } from '../../../core/store/rootReducer';

/**
 * Looks a company up again after the service has failed: when the app comes back to the front, when the network returns,
 * and when the operation is called that this gives, at a touch of the form.
 */
export function useLookupRetry() {
  const dispatch = useAppDispatch();
  const { getState } = useStore<RootState>();
  const isConnected = useAppSelector((state) => state.network.isConnected);
  const retry = useCallback(() => {
    const { failedLookup } = getState().auth;
    if (failedLookup) dispatch(failedLookup);
  }, [dispatch, getState]);
  useForeground(retry);
  useEffect(() => {
    if (isConnected) retry();
  }, [isConnected, retry]);
  return retry;
}
