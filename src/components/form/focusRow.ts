import type { View } from 'react-native';

/** On phones a keyboard that rises by itself would hide half of the form. */
export const focusRow = (_row: View) => undefined;
