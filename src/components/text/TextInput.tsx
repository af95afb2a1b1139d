import type { ComponentPropsWithRef } from 'react';
import { Platform, StyleSheet, TextInput as SystemTextInput, type TextStyle } from 'react-native';

/**
 * Browsers set Chinese text too low in a single line, unless that is as high as its field, and cut a long text without
 * a sign.
 */
const lineOf = ({ style, multiline }: ComponentPropsWithRef<typeof SystemTextInput>) => {
  if (Platform.OS !== 'web' || multiline) return undefined;
  const { height } = StyleSheet.flatten(style) ?? {};
  return { textOverflow: 'ellipsis', ...(typeof height === 'number' && { lineHeight: height }) } as TextStyle;
};

/** Android says what stands in a field, its hint included, in place of the name. That follows as an explanation then. */
const nameBehind = ({ accessibilityLabel, value, placeholder }: ComponentPropsWithRef<typeof SystemTextInput>) => {
  const shown = value || placeholder;
  return Platform.OS === 'android' && shown && shown !== accessibilityLabel ? accessibilityLabel : undefined;
};

/** An input at the size the app gives it, whatever font scale the phone is set to. */
export const TextInput = (props: ComponentPropsWithRef<typeof SystemTextInput>) => (
  <SystemTextInput
    allowFontScaling={false}
    accessibilityHint={nameBehind(props)}
    {...props}
    style={[props.style, lineOf(props)]}
  />
);
