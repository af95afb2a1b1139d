import type { KeyboardEvent } from 'react';

interface Steps {
  up: () => void;
  down: () => void;
}

/** Makes a view that can be stepped through with the arrow keys. */
export const useArrowKeys = ({ up, down }: Steps): object => ({
  tabIndex: 0,
  onKeyDown: (event: KeyboardEvent) => {
    if (event.key !== 'ArrowUp' && event.key !== 'ArrowDown') return;
    event.preventDefault();
    if (event.key === 'ArrowUp') up();
    else down();
  },
});
