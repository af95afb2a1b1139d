import { type ComponentProps, type ComponentRef, type ReactNode, useCallback, useRef, useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { I18n } from '../../i18n/I18n';
import { images } from '../../images/images';
import { DatePicker } from '../pickers/DatePicker';
import { SAID_BESIDE } from '../text/saidBeside';
import { Text } from '../text/Text';
import { TextInput } from '../text/TextInput';
import { color, hairline, ringRoom, text } from '../theme';
import { Opener } from '../touch/Opener';
import { TolvyTouchableOpacity } from '../touch/TolvyTouchableOpacity';
import { FieldMessage } from './FieldMessage';
import { hintSize } from './hintSize';
import { RowTarget, useRowTarget } from './rowTarget';

interface RowProps {
  name: string;
  /** Follows the name. */
  star?: ReactNode;
  /** How wide the name may get beside its value. */
  nameWidth?: number;
  /** What stands behind the value. */
  unit?: string;
  /** As wide in each row, so that the values end in one column, also those without a unit. */
  unitWidth?: number;
  /** Says below the value what is wrong with it. */
  message?: string;
  /** First and last row of a group, which have whole lines around them. */
  isTop?: boolean;
  isBottom?: boolean;
  /** False where the next row belongs to this one. */
  hasLine?: boolean;
  /** For what can't be taken back. */
  isRed?: boolean;
  /** A value, a field, a switch or a sign at the right. */
  children?: ReactNode;
}

/**
 * The white row of all lists of settings. A press on its name opens the first field in it; to press it as a whole, put it
 * into a touchable.
 */
export function SettingRow({
  name,
  star,
  nameWidth,
  unit = '',
  unitWidth,
  message,
  isTop = false,
  isBottom = false,
  hasLine = !isBottom,
  isRed = false,
  children,
}: RowProps) {
  const [openField, setOpenField] = useState<() => void>();
  const takeTarget = useCallback((press: () => void) => setOpenField((first) => first ?? press), []);
  return (
    <View style={[styles.row, isTop && styles.top, isBottom && styles.bottom]}>
      <View style={[styles.inner, hasLine && styles.separator]}>
        <View style={styles.line}>
          <Text
            onPress={openField}
            {...(openField && SAID_BESIDE)}
            style={[styles.name, isRed && styles.red, { maxWidth: nameWidth }]}
          >
            {name}
            {star}
          </Text>
          <RowTarget value={takeTarget}>{children}</RowTarget>
          {(unit !== '' || unitWidth !== undefined) && <Text style={[styles.unit, { width: unitWidth }]}>{unit}</Text>}
        </View>
        {message && <FieldMessage of={name} text={message} style={styles.message} />}
      </View>
    </View>
  );
}

export function RowInput({
  style,
  placeholder = I18n.t('common.pleaseInput'),
  ...input
}: ComponentProps<typeof TextInput>) {
  const field = useRef<ComponentRef<typeof TextInput>>(null);
  useRowTarget(() => field.current?.focus());
  return (
    <TextInput
      ref={field}
      autoCapitalize="none"
      autoCorrect={false}
      placeholder={placeholder}
      placeholderTextColor={color.inkMuted}
      {...input}
      style={[styles.input, style, hintSize(placeholder, input.value)]}
    />
  );
}

interface DigitProps extends Omit<ComponentProps<typeof TextInput>, 'onBlur'> {
  value: string;
  onChangeText: (value: string) => void;
  /** How many figures can be typed. A longer value from elsewhere shows whole. */
  maxLength?: number;
}

/** A comma before three digits parts thousands. What follows another one, or a point, falls away. */
const wholeOf = (figures: string) => figures.replace(/[,，](?=\d{3}(?!\d))/g, '').replace(/\D.*/, '');

const countFigures = (text: string) => text.replace(/\D/g, '').length;

/** Takes whole numbers, and leaves out whatever else is typed. */
export function DigitInput({ value, onChangeText, maxLength = Infinity, ...input }: DigitProps) {
  // Commas and points stay while people type, or the digits after them would join those before.
  const [typed, setTyped] = useState('');
  const shown = typed && wholeOf(typed) === value ? typed : value;
  return (
    <RowInput
      keyboardType="number-pad"
      {...input}
      value={shown}
      onChangeText={(text) => {
        // One more figure in the midst of a full field would push out the last.
        if (countFigures(shown) >= maxLength && countFigures(text) > countFigures(shown)) return;
        let room = maxLength;
        const figures = text
          // Chinese keyboards have marks of their own.
          .replace(/[^\d.,．，。]/g, '')
          .replace(/([.．。]).*/, '$1')
          .replace(/\d/g, (figure) => (room-- > 0 ? figure : ''));
        setTyped(figures);
        onChangeText(wholeOf(figures));
      }}
      onBlur={() => setTyped('')}
    />
  );
}

interface FieldState {
  /** For a required field that was left empty. */
  isMissing?: boolean;
  hintColor?: string;
}

const hintStyle = ({ isMissing, hintColor = color.inkMuted }: FieldState) => ({
  color: isMissing ? color.formRed : hintColor,
});

interface ChoiceProps extends FieldState {
  /** What a screen reader says before the value. */
  name: string;
  value: string;
  placeholder?: string;
  /** Shows an arrow, and drops the second press of a double tap. */
  opensScreen?: boolean;
  isDisabled?: boolean;
  onPress: () => void;
}

/** A value that is chosen in a sheet or on another screen. */
export function RowChoice({
  name,
  value,
  placeholder = I18n.t('common.pleaseSelect'),
  opensScreen = false,
  isDisabled = false,
  onPress,
  ...state
}: ChoiceProps) {
  useRowTarget(() => {
    if (!isDisabled) onPress();
  });
  const Touchable = opensScreen ? TolvyTouchableOpacity : Opener;
  return (
    <Touchable
      accessibilityRole="button"
      accessibilityLabel={`${name} ${value || placeholder}`}
      disabled={isDisabled}
      onPress={onPress}
      style={[styles.choice, state.isMissing && rowFieldStyles.missing]}
    >
      <Text style={[styles.chosen, styles.grows, !value && hintStyle(state), isDisabled && styles.disabled]}>
        {value || placeholder}
      </Text>
      {opensScreen && <Image source={images.ic_tablecell_arrow_right_blue} style={styles.arrow} />}
    </Touchable>
  );
}

/** A date or time that is chosen with wheels. */
export const RowDate = ({
  isMissing,
  hintColor,
  ...picker
}: Omit<ComponentProps<typeof DatePicker>, 'showIcon' | 'style' | 'customStyles'> & FieldState) => (
  <DatePicker
    {...picker}
    showIcon={false}
    style={[styles.choice, isMissing && rowFieldStyles.missing]}
    customStyles={{
      dateInput: styles.date,
      dateText: styles.chosen,
      placeholderText: [styles.chosen, hintStyle({ isMissing, hintColor })],
    }}
  />
);

/** The box of a missing value reaches to 8 before the edge; its text keeps the column of the others. */
export const rowFieldStyles = StyleSheet.create({
  missing: {
    height: 36,
    minHeight: 36,
    marginLeft: 4,
    marginRight: -8,
    paddingRight: 7,
    borderWidth: 1,
    borderColor: color.badFieldLine,
    backgroundColor: color.badField,
  },
});

const styles = StyleSheet.create({
  row: { paddingLeft: 16, backgroundColor: color.white, borderColor: color.line },
  top: { borderTopWidth: hairline },
  bottom: { borderBottomWidth: hairline },
  inner: { minHeight: 44, paddingRight: 16, justifyContent: 'center' },
  line: {
    minHeight: 44 - hairline,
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
  message: { alignSelf: 'flex-end', marginTop: -2, paddingBottom: 8 },
  choice: { ...ringRoom, flex: 1, minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: 8 },
  date: { borderWidth: 0, minHeight: 0, alignItems: 'flex-end' },
  grows: { flex: 1 },
  chosen: { ...text.body, color: color.primary, textAlign: 'right' },
  disabled: { color: color.off },
  arrow: { width: 8, height: 13 },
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
