import { type ComponentProps, type ComponentRef, type ReactNode, useCallback, useRef, useState } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { I18n } from '../../i18n/I18n';
import { DatePicker } from '../pickers/DatePicker';
import { Text } from '../text/Text';
import { TextInput } from '../text/TextInput';
import { color, hairline, text } from '../theme';
import { RowTarget, useRowTarget } from './rowTarget';

interface RowProps {
  name: string;
  /** What stands behind the value. */
  unit?: string;
  /** First and last row of a group, which have whole lines around them. */
  isTop?: boolean;
  isBottom?: boolean;
  /** For what can't be taken back. */
  isRed?: boolean;
  /** A value, a field, a switch or a sign at the right. */
  children?: ReactNode;
}

/**
 * The white row of all lists of settings. A press on its name opens the first field in it; to press it as a whole, put it
 * into a touchable.
 */
export function SettingRow({ name, unit, isTop = false, isBottom = false, isRed = false, children }: RowProps) {
  const [openField, setOpenField] = useState<() => void>();
  const takeTarget = useCallback((press: () => void) => setOpenField((first) => first ?? press), []);
  return (
    <View style={[styles.row, isTop && styles.top, isBottom && styles.bottom]}>
      <View style={[styles.inner, !isBottom && styles.separator]}>
        <Text onPress={openField} style={[styles.name, isRed && styles.red]}>
          {name}
        </Text>
        <RowTarget value={takeTarget}>{children}</RowTarget>
        {unit && <Text style={styles.unit}>{unit}</Text>}
      </View>
    </View>
  );
}

export function RowInput({ style, ...input }: ComponentProps<typeof TextInput>) {
  const field = useRef<ComponentRef<typeof TextInput>>(null);
  useRowTarget(() => field.current?.focus());
  return (
    <TextInput
      ref={field}
      autoCapitalize="none"
      autoCorrect={false}
      placeholder={I18n.t('common.pleaseInput')}
      placeholderTextColor={color.inkMuted}
      {...input}
      style={[styles.input, style]}
    />
  );
}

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
export function RowChoice({ name, value, placeholder = I18n.t('common.pleaseSelect'), onPress }: ChoiceProps) {
  useRowTarget(onPress);
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={`${name} ${value || placeholder}`}
      onPress={onPress}
      style={styles.choice}
    >
      <Text style={[styles.chosen, !value && styles.hint]}>{value || placeholder}</Text>
    </TouchableOpacity>
  );
}

/** A date or time that is chosen with wheels. */
export const RowDate = (picker: Omit<ComponentProps<typeof DatePicker>, 'showIcon' | 'style' | 'customStyles'>) => (
  <DatePicker
    {...picker}
    showIcon={false}
    style={styles.choice}
    customStyles={{ dateInput: styles.date, dateText: styles.chosen, placeholderText: [styles.chosen, styles.hint] }}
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
  red: { color: color.redText },
  // Its foot stands on that of the value.
  unit: { ...text.caption, paddingTop: 3, color: color.inkSoft },
  choice: { flex: 1, minHeight: 44, justifyContent: 'center' },
  date: { borderWidth: 0, alignItems: 'flex-end' },
  chosen: { ...text.body, color: color.primary, textAlign: 'right' },
  hint: { color: color.inkMuted },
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
