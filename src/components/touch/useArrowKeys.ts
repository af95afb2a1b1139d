/** Phones have no arrow keys; their screen readers have actions of their own. */
export const useArrowKeys = (_keys: Partial<Record<string, () => void>>): object => ({});
