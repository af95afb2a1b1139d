import { useEffect, useState } from 'react';

/** Two quick taps are this close, and people have read nothing new in between. */
const FRESH = 300;

/** Whether something has just taken the place of another thing; the first one is never fresh. */
export function useIsFresh(id: string | undefined) {
  const [known, setKnown] = useState(id);
  useEffect(() => {
    const timer = setTimeout(() => setKnown(id), FRESH);
    return () => clearTimeout(timer);
  }, [id]);
  return id !== known;
}
