import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { useAppSelector, useAppStore } from '../../core/store/hooks';
import { useLatest } from '../../core/useLatest';

/** Loads a list anew once people see it, if somebody takes part by now who didn't when it was asked for, or no longer. */
export function useRefresh(list: 'yearChanges' | 'listChanges', load: () => void) {
  const isOnTop = useIsFocused();
  const changes = useAppSelector(({ bookingActivity }) => bookingActivity.changes);
  const store = useAppStore();
  const latest = useLatest(load);
  useEffect(() => {
    if (isOnTop && store.getState().bookingActivity[list] !== changes) latest.current();
  }, [isOnTop, changes, store, list, latest]);
}
