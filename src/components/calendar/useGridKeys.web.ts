import type { KeyboardEvent } from 'react';

/** Lets the arrow keys move the focus among the buttons of a grid, past those that can't be pressed. */
export const useGridKeys = (columns: number): object => ({
  onKeyDown: (event: KeyboardEvent<HTMLElement>) => {
    const steps = new Map([
      ['ArrowLeft', -1],
      ['ArrowRight', 1],
      ['ArrowUp', -columns],
      ['ArrowDown', columns],
    ]);
    const step = steps.get(event.key);
    if (!step) return;
    event.preventDefault();
    const cells = [...event.currentTarget.querySelectorAll('button')];
    let at = cells.findIndex((cell) => cell === document.activeElement) + step;
    while (cells[at]?.disabled) at += step;
    cells[at]?.focus();
  },
});
