import { useEffect, useState } from 'react';

interface Answer<Value> {
  read?: () => Promise<Value>;
  value?: Value;
}

/**
 * Runs a query whenever it is another one. The former answer stays until the new one is there; one that comes late, or
 * after the screen has gone, changes nothing.
 */
export function useRead<Value>(read: () => Promise<Value>, { keepsFormer = false } = {}) {
  const [answer, setAnswer] = useState<Answer<Value>>({});
  useEffect(() => {
    let isWanted = true;
    const take = (value?: Value) => {
      if (isWanted) setAnswer((former) => ({ read, value: value ?? (keepsFormer ? former.value : undefined) }));
    };
    read().then(take, (error: unknown) => {
      console.error('[useRead] error:', error);
      take();
    });
    return () => {
      isWanted = false;
    };
  }, [read, keepsFormer]);
  return { value: answer.value, isLoading: answer.read !== read };
}
