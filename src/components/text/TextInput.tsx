import type { ComponentPropsWithRef } from 'react';
import { Platform, StyleSheet, TextInput as SystemTextInput } from 'react-native';

/** Browsers set Chinese text too low in a single line, unless that is as high as its field. */
const lineOf = ({ style, multiline }: ComponentPropsWithRef<typeof SystemTextInput>) => {
  const { height } = StyleSheet.flatten(style) ?? {};
  return Platform.OS === 'web' && !multiline && typeof height === 'number' && { lineHeight: height };
};

/** An input at the size the app gives it, whatever font scale the phone is set to. */
export const TextInput = (props: ComponentPropsWithRef<typeof SystemTextInput>) => (
  <SystemTextInput allowFontScaling={false} {...props} style={[props.style, lineOf(props)]} />
);
