import { useEffect, useState } from 'react';
import { SuccessToast } from './SuccessToast';

/** Tells for a moment that something went well. What is drawn while it shows comes along as `toast`. */
export function useSuccess(text: string, time = 2000) {
  const [isShown, setShown] = useState(false);
  useEffect(() => {
    if (!isShown) return undefined;
    const timer = setTimeout(() => setShown(false), time);
    return () => clearTimeout(timer);
  }, [isShown, time]);
  return { isShown, show: () => setShown(true), toast: <SuccessToast isShown={isShown} text={text} /> };
}
