import type { KeyboardEvent } from 'react';

interface ChartKeys {
  onStep: (step: 1 | -1) => void;
  onClose: () => void;
}

/** Lets the arrow keys lead from bar to bar. */
export const chartKeys = ({ onStep, onClose }: ChartKeys): object => ({
  tabIndex: 0,
  onKeyDown: (event: KeyboardEvent) => {
    if (event.key === 'Escape') return onClose();
    if (event.key !== 'ArrowLeft' && event.key !== 'ArrowRight') return undefined;
    event.preventDefault();
    return onStep(event.key === 'ArrowLeft' ? -1 : 1);
  },
});
