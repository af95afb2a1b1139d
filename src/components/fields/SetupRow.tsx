import type { ComponentProps, ReactNode } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { Text } from '../text/Text';
import { TextInput } from '../text/TextInput';
import { color, text } from '../theme';

interface RowProps {
  label: string;
  /** What stands behind the value. */
  unit?: string;
  children: ReactNode;
}

/** A white row: what is asked for at the left, the value at the right. */
export const SetupRow = ({ label, unit, children }: RowProps) => (
  <View style={styles.row}>
    <Text style={styles.label}>{label}</Text>
    {children}
    {unit && <Text style={styles.unit}>{unit}</Text>}
  </View>
);

export const SetupInput = ({ style, ...input }: ComponentProps<typeof TextInput>) => (
  <TextInput autoCapitalize="none" autoCorrect={false} {...input} style={[styles.input, style]} />
);

/** Takes whole numbers; whatever else is typed falls away. */
export const DigitInput = ({ onChangeText, ...input }: ComponentProps<typeof TextInput>) => (
  <SetupInput keyboardType="number-pad" {...input} onChangeText={(value) => onChangeText?.(value.replace(/\D/g, ''))} />
);

interface ChoiceProps {
  /** What a screen reader says before the value. */
  name: string;
  value: string;
  placeholder?: string;
  onPress: () => void;
}

/** A value that is chosen in a sheet. */
export const SetupChoice = ({ name, value, placeholder, onPress }: ChoiceProps) => (
  <TouchableOpacity
    accessibilityRole="button"
    accessibilityLabel={`${name} ${value}`}
    onPress={onPress}
    style={styles.choice}
  >
    <Text style={styles.chosen}>{value || placeholder}</Text>
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  row: {
    minHeight: 44,
    paddingHorizontal: 16,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    backgroundColor: color.white,
    borderBottomWidth: 1,
    borderBottomColor: color.line,
  },
  label: { ...text.body, color: color.ink, flexShrink: 1 },
  unit: { ...text.body, color: color.inkSoft },
  choice: { flex: 1, minHeight: 44, justifyContent: 'center' },
  chosen: { ...text.body, color: color.primary, textAlign: 'right' },
  input: {
    ...text.body,
    flex: 1,
    minWidth: 0,
    height: 44,
    padding: 0,
    color: color.primary,
    textAlign: 'right',
  },
});
