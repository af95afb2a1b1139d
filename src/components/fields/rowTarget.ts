import { createContext, useContext, useEffect } from 'react';
import { useLatest } from '../../core/useLatest';

/** Tells the row around a field what a press on its label does. */
export const RowTarget = createContext((_press: () => void): void => undefined);

export function useRowTarget(press: () => void) {
  const tellRow = useContext(RowTarget);
  const latest = useLatest(press);
  useEffect(() => tellRow(() => latest.current()), [tellRow, latest]);
}
