import type { View } from 'react-native';

/** Puts the cursor into the field of a row, without a jump of the page. */
export const focusRow = (row: View) =>
  (row as unknown as HTMLElement).querySelector<HTMLElement>('input, textarea, button')?.focus({ preventScroll: true });
