import type { TextProps, TextStyle } from 'react-native';
import { Text } from './Text';

// Phones take the first two, browsers the style.
const BALANCED = { textBreakStrategy: 'balanced', lineBreakStrategyIOS: 'push-out' } as const;
export const BALANCED_IN_BROWSERS = { textWrap: 'balance' } as TextStyle;

/** A centred sentence that leaves no single word or character on a line of its own. */
export const BalancedText = ({ style, ...props }: TextProps) => (
  <Text {...BALANCED} {...props} style={[BALANCED_IN_BROWSERS, style]} />
);
