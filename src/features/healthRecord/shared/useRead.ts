import { useEffect, useState } from 'react';

interface Answer<Value> {
  read?: () => Promise<Value>;
  value?: Value;
  hasFailed?: boolean;
}

/**
 * Runs a query whenever it is another one. The former answer stays until the new one is there; one that comes late, or
 * after the screen has gone, changes nothing.
 */
export function useRead<Value>(read: () => Promise<Value>, { keepsFormer = false } = {}) {
  const [answer, setAnswer] = useState<Answer<Value>>({});
  const [attempt, setAttempt] = useState(0);
  useEffect(() => {
    let isWanted = true;
    const take = ({ value, hasFailed = false }: Answer<Value>) => {
      if (!isWanted) return;
      setAnswer((former) => ({ read, hasFailed, value: value ?? (keepsFormer ? former.value : undefined) }));
    };
    read().then(
      (value) => take({ value }),
      (error: unknown) => {
        console.error('[useRead] error:', error);
        take({ hasFailed: true });
      },
    );
    return () => {
      isWanted = false;
    };
  }, [read, keepsFormer, attempt]);
  const retry = () => setAttempt((former) => former + 1);
  return { value: answer.value, hasFailed: answer.hasFailed ?? false, isLoading: answer.read !== read, retry };
}
