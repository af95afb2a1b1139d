import { useEffect, useRef, useState } from 'react';
import { useAppSelector } from '../../core/store/hooks';
import { useLatest } from '../../core/useLatest';

/** Whether a checkup of this person is being changed, also by a screen that was left. */
export const useIsChanging = () => useAppSelector(({ checkupChanges }) => checkupChanges > 0);

/** True until what was sent before this screen opened has been answered. */
export function useFormerChange() {
  const isChanging = useIsChanging();
  const [isWaiting, setWaiting] = useState(isChanging);
  if (isWaiting && !isChanging) setWaiting(false);
  return isWaiting;
}

/** Calls back whenever all that was sent has been answered. */
export function useChangesDone(onDone: () => void) {
  const isChanging = useIsChanging();
  const wasChanging = useRef(isChanging);
  const latest = useLatest(onDone);
  useEffect(() => {
    if (wasChanging.current && !isChanging) latest.current();
    wasChanging.current = isChanging;
  }, [isChanging, latest]);
}
