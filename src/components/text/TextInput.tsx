import type { ComponentPropsWithRef } from 'react';
import { Platform, StyleSheet, TextInput as SystemTextInput, type TextStyle } from 'react-native';
import { spoken } from '../../i18n/spokenNames';

/**
 * Browsers set Chinese text too low in a single line, unless that is as high as its field, and cut a long text without
 * a sign.
 */
const lineOf = ({ style, multiline }: ComponentPropsWithRef<typeof SystemTextInput>) => {
  if (Platform.OS !== 'web' || multiline) return undefined;
  const { height } = StyleSheet.flatten(style) ?? {};
  return { textOverflow: 'ellipsis', ...(typeof height === 'number' && { lineHeight: height }) } as TextStyle;
};

type Props = ComponentPropsWithRef<typeof SystemTextInput> & { 'aria-required'?: boolean };

/**
 * What screen readers of phones say after the field. Android says what stands in it, its hint included, in place of the
 * name: that follows then.
 */
function explain({ accessibilityLabel, value, placeholder, 'aria-required': isRequired }: Props) {
  if (Platform.OS === 'web') return undefined;
  const shown = value || placeholder;
  const isNameLost = Platform.OS === 'android' && shown && shown !== accessibilityLabel;
  const words = [isNameLost && accessibilityLabel, isRequired && spoken('required')];
  return words.filter(Boolean).join(', ') || undefined;
}

/** An input at the size the app gives it, whatever font scale the phone is set to. */
export const TextInput = (props: Props) => (
  <SystemTextInput
    allowFontScaling={false}
    accessibilityHint={explain(props)}
    {...props}
    style={[props.style, lineOf(props)]}
  />
);
