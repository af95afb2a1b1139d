import { useEffect, useRef, useSyncExternalStore } from 'react';
import { takeBackButton } from './backButton';

/** Who is asked first: what lies on top. */
const LEVELS = { navigator: 0, screen: 1, overlay: 2 };
type Level = keyof typeof LEVELS;

interface BackHandler {
  level: Level;
  run: () => void;
}

let handlers: readonly BackHandler[] = [];
const listeners = new Set<() => void>();
const setHandlers = (next: typeof handlers) => {
  handlers = next;
  listeners.forEach((tell) => tell());
};

const goBack = () => {
  const top = handlers.at(-1);
  top?.run();
  return top !== undefined;
};

function listenToBack(handler: BackHandler) {
  setHandlers([...handlers, handler].sort((one, other) => LEVELS[one.level] - LEVELS[other.level]));
  takeBackButton(goBack);
  return () => setHandlers(handlers.filter((entry) => entry !== handler));
}

/**
 * Runs `handler` in place of the phone's or the browser's back. Of several active ones in a level the latest gets the
 * press. A screen that others are pushed upon passes `isActive` only while it is on top.
 */
export function useSystemBack(handler: () => void, isActive = true, level: Level = 'screen') {
  const latest = useRef(handler);
  useEffect(() => {
    latest.current = handler;
  });
  useEffect(() => (isActive ? listenToBack({ level, run: () => latest.current() }) : undefined), [isActive, level]);
}

const listen = (tell: () => void) => {
  listeners.add(tell);
  return () => void listeners.delete(tell);
};
const isWanted = () => handlers.some(({ level }) => level === 'screen');

/** Whether a screen does something else at back than to go there. */
export const useIsBackTaken = () => useSyncExternalStore(listen, isWanted);
