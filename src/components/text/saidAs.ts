import { Platform } from 'react-native';

/** Has screen readers say other words in place of a text, such as what its colour means. Browsers want a role for that. */
export const saidAs = (...words: readonly (string | null | undefined)[]) => {
  const name = words.filter(Boolean).join(' ');
  return Platform.OS === 'web' ? ({ role: 'img', 'aria-label': name } as const) : { accessibilityLabel: name };
};
