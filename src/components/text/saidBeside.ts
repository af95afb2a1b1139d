import { Platform } from 'react-native';

/** For words that the control beside them says, too: screen readers of phones would stop at both. */
export const SAID_BESIDE = Platform.OS === 'web' ? {} : ({ 'aria-hidden': true } as const);
