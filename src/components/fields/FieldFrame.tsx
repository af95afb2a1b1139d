import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { SAID_BESIDE } from '../text/saidBeside';
import { Text } from '../text/Text';
import { color, hairline, text } from '../theme';
import { FieldMessage } from './FieldMessage';
import { RequiredStar } from './RequiredStar';

export interface FieldLooks {
  containerStyle?: StyleProp<ViewStyle>;
  /** Look of the value line. */
  labelContainer?: StyleProp<ViewStyle>;
  /** Look of the label. */
  headerTxtStyle?: StyleProp<TextStyle>;
}

interface Props extends FieldLooks {
  name: string;
  isRequired?: boolean;
  isReadOnly?: boolean;
  isFocused?: boolean;
  /** Says what is wrong with the value, and turns the line red. */
  message?: string;
  /** The value line. */
  children: ReactNode;
}

/** The one look of labelled form fields: the label, the value over its line, and a message when it is wrong. */
export const FieldFrame = ({
  name,
  isRequired,
  isReadOnly,
  isFocused,
  message,
  containerStyle,
  labelContainer,
  headerTxtStyle,
  children,
}: Props) => (
  <View style={[styles.field, containerStyle]}>
    {name !== '' && (
      <Text
        {...(!isReadOnly && SAID_BESIDE)}
        style={[styles.label, isReadOnly && fieldStyles.readOnly, headerTxtStyle]}
      >
        {name}
        {isRequired && <RequiredStar />}
      </Text>
    )}
    <View style={[styles.line, isFocused && styles.focused, !!message && styles.wrong, labelContainer]}>
      {children}
    </View>
    {message && <FieldMessage of={name} text={message} style={styles.message} />}
  </View>
);

/** Looks of the values. */
export const fieldStyles = StyleSheet.create({
  value: { ...text.body, minHeight: 44, paddingVertical: 11, paddingHorizontal: 0, color: color.ink },
  readOnly: { color: color.inkMuted },
});

const styles = StyleSheet.create({
  field: { marginTop: 12, marginHorizontal: 15 },
  label: { ...text.caption, color: color.ink },
  // The padding makes up for the thicker lines, so that nothing below moves.
  line: { minHeight: 46, paddingBottom: 2 - hairline, borderBottomWidth: hairline, borderBottomColor: color.line },
  focused: { paddingBottom: 0, borderBottomWidth: 2, borderBottomColor: color.primary },
  wrong: { paddingBottom: 0, borderBottomWidth: 2, borderBottomColor: color.redText },
  message: { marginTop: 4 },
});
