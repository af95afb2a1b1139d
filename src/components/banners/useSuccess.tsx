import { useNavigation } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { showAlert } from '../dialogs/showAlert';
import { SuccessToast } from './SuccessToast';

/**
 * Tells for a moment that something went well, and by an alert whoever looks at something else by then, or at the same
 * screen begun anew. What is drawn while it shows comes along as `toast`.
 */
export function useSuccess(text: string, time = 2000) {
  const { isFocused } = useNavigation();
  const [isShown, setShown] = useState(false);
  useEffect(() => {
    if (!isShown) return undefined;
    const timer = setTimeout(() => setShown(false), time);
    return () => clearTimeout(timer);
  }, [isShown, time]);
  const isThere = useRef(false);
  useEffect(() => {
    isThere.current = true;
    return () => {
      isThere.current = false;
    };
  }, []);
  const show = () => (isThere.current && isFocused() ? setShown(true) : showAlert({ content: text }));
  return { isShown, show, toast: <SuccessToast isShown={isShown} text={text} /> };
}
