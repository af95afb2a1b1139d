import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect, useRef } from 'react';
import { AccessibilityInfo } from 'react-native';
import { LED } from '../overlay/readerFocus';

let isFaultTold = false;

/** Of several faults that a press has shown, people hear of the first: there they begin. */
function isFirstFault() {
  if (isFaultTold) return false;
  isFaultTold = true;
  setTimeout(() => {
    isFaultTold = false;
  });
  return true;
}

/**
 * Phones say nothing of what appears by itself. This has their screen readers tell it, each time the text changes. What
 * lies in a screen below another one is no news, nor is the first text of a "change": readers come past it anyway.
 */
export function useAnnouncement(text: string | undefined, kind: 'news' | 'fault' | 'change' = 'news') {
  const screen = useContext(NavigationContext);
  const isKnown = useRef(kind === 'change');
  useEffect(() => {
    const isOld = isKnown.current;
    isKnown.current = false;
    if (!text || isOld || screen?.isFocused() === false || (kind === 'fault' && !isFirstFault())) return undefined;
    const tell = () => AccessibilityInfo.announceForAccessibilityWithOptions(text, { queue: true });
    const timer = setTimeout(tell, LED);
    return () => clearTimeout(timer);
  }, [text, kind, screen]);
}
