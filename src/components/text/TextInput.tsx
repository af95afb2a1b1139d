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

/** An input at the size the app gives it, whatever font scale the phone is set to. */
export const TextInput = (props: ComponentPropsWithRef<typeof SystemTextInput>) => (
  <SystemTextInput allowFontScaling={false} {...props} style={[props.style, lineOf(props)]} />
);
