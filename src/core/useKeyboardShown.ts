import { useKeyboardHeight } from './useKeyboardHeight';

/** Whether the keyboard takes the room of what lies at the foot of a page. */
export const useKeyboardShown = () => useKeyboardHeight() > 0;
