import { useEffect } from 'react';
import { AppState, type AppStateStatus } from 'react-native';
import { useLatest } from './useLatest';

const isAway = (state: AppStateStatus) => state === 'inactive' || state === 'background';

/** Calls back at each return of the app to the front. */
export function useForeground(onReturn: () => void) {
  const latest = useLatest(onReturn);
  useEffect(() => {
    let previous = AppState.currentState;
    const subscription = AppState.addEventListener('change', (state) => {
      if (isAway(previous) && state === 'active') latest.current();
      previous = state;
    });
    return () => subscription.remove();
  }, [latest]);
}
