import type { ReactNode } from 'react';
import { Pressable, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import type { SwitchProps } from './switchProps';

interface Props extends Pick<SwitchProps, 'value' | 'onValueChange'> {
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** The words beside a switch, which turn it, too. Screen readers find the switch alone, under its name. */
export const SwitchWords = ({ value, onValueChange, style, children }: Props) => (
  <Pressable
    accessible={false}
    aria-hidden
    tabIndex={-1}
    onPress={() => onValueChange(!value)}
    style={[styles.words, style]}
  >
    {children}
  </Pressable>
);

const styles = StyleSheet.create({ words: { alignSelf: 'stretch', justifyContent: 'center' } });
