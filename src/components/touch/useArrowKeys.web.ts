import type { KeyboardEvent } from 'react';

/** Makes a view that can be stepped through with the keys named, such as `ArrowUp`. */
export const useArrowKeys = (keys: Partial<Record<string, () => void>>): object => ({
  tabIndex: 0,
  onKeyDown: (event: KeyboardEvent<HTMLElement>) => {
    const act = keys[event.key];
    const { target, currentTarget } = event;
    // Fields and buttons inside have the focus for themselves.
    if (!act || (target !== currentTarget && target instanceof HTMLElement && target.tabIndex >= 0)) return;
    event.preventDefault();
    act();
  },
});
