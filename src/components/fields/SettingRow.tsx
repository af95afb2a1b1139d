import type { ComponentProps, ReactNode } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { DatePicker } from '../pickers/DatePicker';
import { Text } from '../text/Text';
import { TextInput } from '../text/TextInput';
import { color, hairline, text } from '../theme';

interface RowProps {
  name: string;
  /** What stands behind the value. */
  unit?: string;
  /** First and last row of a group, which have whole lines around them. */
  isTop?: boolean;
  isBottom?: boolean;
  /** A value, a field, a switch or a sign at the right. */
  children?: ReactNode;
}

/** The white row of all lists of settings. To press it as a whole, put it into a touchable. */
export const SettingRow = ({ name, unit, isTop = false, isBottom = false, children }: RowProps) => (
  <View style={[styles.row, isTop && styles.top, isBottom && styles.bottom]}>
    <View style={[styles.inner, !isBottom && styles.separator]}>
      <Text style={styles.name}>{name}</Text>
      {children}
      {unit && <Text style={styles.unit}>{unit}</Text>}
    </View>
  </View>
);

export const RowInput = ({ style, ...input }: ComponentProps<typeof TextInput>) => (
  <TextInput autoCapitalize="none" autoCorrect={false} {...input} style={[styles.input, style]} />
);

/** Takes whole numbers; whatever else is typed falls away. */
export const DigitInput = ({ onChangeText, ...input }: ComponentProps<typeof TextInput>) => (
  <RowInput keyboardType="number-pad" {...input} onChangeText={(value) => onChangeText?.(value.replace(/\D/g, ''))} />
);

interface ChoiceProps {
  /** What a screen reader says before the value. */
  name: string;
  value: string;
  placeholder?: string;
  onPress: () => void;
}

/** A value that is chosen in a sheet. */
export const RowChoice = ({ name, value, placeholder, onPress }: ChoiceProps) => (
  <TouchableOpacity
    accessibilityRole="button"
    accessibilityLabel={`${name} ${value}`}
    onPress={onPress}
    style={styles.choice}
  >
    <Text style={styles.chosen}>{value || placeholder}</Text>
  </TouchableOpacity>
);

/** A date or time that is chosen with wheels. */
export const RowDate = (picker: Omit<ComponentProps<typeof DatePicker>, 'showIcon' | 'style' | 'customStyles'>) => (
  <DatePicker
    {...picker}
    showIcon={false}
    style={styles.choice}
    customStyles={{ dateInput: styles.date, dateText: styles.chosen, placeholderText: styles.chosen }}
  />
);

const styles = StyleSheet.create({
  row: { paddingLeft: 16, backgroundColor: color.white, borderColor: color.line },
  top: { borderTopWidth: hairline },
  bottom: { borderBottomWidth: hairline },
  inner: {
    minHeight: 44,
    paddingRight: 16,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 8,
  },
  separator: { borderBottomWidth: hairline, borderBottomColor: color.line },
  name: { ...text.body, flexShrink: 1, paddingVertical: 4, color: color.ink },
  // Its foot stands on that of the value.
  unit: { ...text.caption, paddingTop: 3, color: color.inkSoft },
  choice: { flex: 1, minHeight: 44, justifyContent: 'center' },
  date: { borderWidth: 0, alignItems: 'flex-end' },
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
