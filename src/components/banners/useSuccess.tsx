import { useEffect, useState } from 'react';
import { useIsSeen } from '../../core/useIsSeen';
import { showAlert } from '../dialogs/showAlert';
import { SuccessToast } from './SuccessToast';

/**
 * Tells for a moment that something went well, and by an alert whoever looks at something else by then, or at the same
 * screen begun anew. What is drawn while it shows comes along as `toast`.
 */
export function useSuccess(text: string, time = 2000) {
  const isSeen = useIsSeen();
  const [isShown, setShown] = useState(false);
  useEffect(() => {
    if (!isShown) return undefined;
    const timer = setTimeout(() => setShown(false), time);
    return () => clearTimeout(timer);
  }, [isShown, time]);
  const show = () => (isSeen() ? setShown(true) : showAlert({ content: text }));
  return { isShown, show, toast: <SuccessToast isShown={isShown} text={text} /> };
}
