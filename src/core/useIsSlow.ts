import { useEffect, useState } from 'react';

/** Most waits are short: a spinner for each of them would only flicker. */
const PATIENCE = 400;

/** Whether something has lasted so long that people should be told. */
export function useIsSlow(isBusy: boolean, patience = PATIENCE) {
  const [isSlow, setSlow] = useState(false);
  useEffect(() => {
    if (!isBusy) return undefined;
    const timer = setTimeout(() => setSlow(true), patience);
    return () => {
      clearTimeout(timer);
      setSlow(false);
    };
  }, [isBusy, patience]);
  return isSlow;
}
