import { useEffect, useState } from 'react';

const SECOND = 1000;

/** Counts the seconds of a wait down to 0, and begins anew with `start`. Time goes on while the app is in the background. */
export function useCountdown(seconds: number) {
  const [end, setEnd] = useState(0);
  const [left, setLeft] = useState(0);
  const isRunning = left > 0;
  useEffect(() => {
    if (!isRunning) return undefined;
    const timer = setInterval(() => setLeft(Math.max(0, Math.round((end - Date.now()) / SECOND))), SECOND);
    return () => clearInterval(timer);
  }, [end, isRunning]);
  const start = () => {
    setEnd(Date.now() + seconds * SECOND);
    setLeft(seconds);
  };
  return { left, start };
}
