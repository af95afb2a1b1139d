interface Steps {
  up: () => void;
  down: () => void;
}

/** Phones have no arrow keys; their screen readers turn a wheel by its own actions. */
export const useArrowKeys = (_steps: Steps): object => ({});
