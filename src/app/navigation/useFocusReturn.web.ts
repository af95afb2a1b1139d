import { useLayoutEffect, useRef } from 'react';

/** A menu that led on is gone when people return; the button that opened it is still there. */
const REMEMBERED = 5;
/** The screen comes back within this many frames. */
const PATIENCE = 60;

/** Gives the keyboard back to the row or button from which people left a screen. */
export function useFocusReturn(isOnTop: boolean) {
  const recent = useRef<HTMLElement[]>([]);
  useLayoutEffect(() => {
    if (!isOnTop) return undefined;
    const left = recent.current.findLast((element) => element.isConnected);
    let frame = 0;
    const giveBack = (frames: number) => {
      left?.focus({ preventScroll: true });
      if (left && document.activeElement !== left && frames > 0) {
        frame = requestAnimationFrame(() => giveBack(frames - 1));
      }
    };
    giveBack(PATIENCE);

    const remember = ({ target }: FocusEvent) => {
      recent.current = [...recent.current.slice(1 - REMEMBERED), target as HTMLElement];
    };
    document.addEventListener('focusin', remember);
    return () => {
      document.removeEventListener('focusin', remember);
      cancelAnimationFrame(frame);
    };
  }, [isOnTop]);
}
