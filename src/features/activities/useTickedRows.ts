import { useCallback, useState } from 'react';

const NONE: ReadonlySet<number> = new Set();

/** Which rows of a list are ticked, by their places. */
export function useTickedRows() {
  const [ticked, setTicked] = useState(NONE);
  const toggle = useCallback(
    (index: number) =>
      setTicked((before) => {
        const after = new Set(before);
        if (!after.delete(index)) after.add(index);
        return after;
      }),
    [],
  );
  const clear = useCallback(() => setTicked(NONE), []);
  return { ticked, toggle, clear };
}
