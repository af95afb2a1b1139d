import { type ComponentRef, useRef, useState } from 'react';
import { Platform, type StyleProp, StyleSheet, type TextInputProps, type TextStyle } from 'react-native';
import { I18n } from '../../i18n/I18n';
import { TextInput } from '../text/TextInput';
import { color } from '../theme';
import { hintSize } from './hintSize';
import { useRowTarget } from './rowTarget';

interface Props extends Pick<TextInputProps, 'keyboardType' | 'autoComplete' | 'multiline' | 'maxLength'> {
  /** Handed back with every report. */
  id?: string;
  /** What a screen reader calls the field; by default its hint. */
  name?: string;
  /** The text to begin with. */
  value?: string | null;
  placeholder?: string;
  placeholderTextColor?: string;
  style?: StyleProp<TextStyle>;
  /** Draws an empty field red. */
  isRequired?: boolean;
  /** Takes the place of the hint in a red field. */
  requiredHint?: string;
  /** Draws the text red. */
  isWrong?: boolean;
  /** Reports only what the keyboard's Done key confirms. */
  isNeedEnter?: boolean;
  /** Always shows `value`, so that the owner can clear the field. It has to hand each reported text back. */
  isNeedClear?: boolean;
  onSubmitEditing?: (id: string, text: string) => void;
  onFocus?: () => void;
}

export function InputField({
  id = '',
  name,
  value,
  placeholder = I18n.t('personalFile.placeholder.text'),
  placeholderTextColor = color.primary,
  style,
  isRequired = false,
  requiredHint = I18n.t('personalFile.placeholder.text'),
  isWrong = false,
  isNeedEnter = false,
  isNeedClear = false,
  onSubmitEditing,
  onFocus,
  ...box
}: Props) {
  const [typed, setTyped] = useState(value);
  const held = isNeedClear ? value : typed;
  const field = useRef<ComponentRef<typeof TextInput>>(null);
  useRowTarget(() => field.current?.focus());
  const isMissing = isRequired && (held === '' || held === null);
  const hint = isMissing ? requiredHint : placeholder;

  // A change always brings another text than the one held, and Done brings the same.
  const report = (next: string) => {
    setTyped(next);
    if (!isNeedEnter || next === held) onSubmitEditing?.(id, next);
  };

  return (
    <TextInput
      {...box}
      ref={field}
      {...{ 'aria-required': isRequired, 'aria-invalid': isMissing || isWrong }}
      accessibilityLabel={name ?? placeholder}
      value={held ?? ''}
      placeholder={hint}
      placeholderTextColor={isMissing ? color.formRed : placeholderTextColor}
      onChangeText={report}
      onSubmitEditing={({ nativeEvent }) => report(nativeEvent.text)}
      onFocus={onFocus && (() => onFocus())}
      returnKeyType="done"
      // Browsers have no Done key: there Enter adds a line where there is room for several.
      blurOnSubmit={!(box.multiline && Platform.OS === 'web')}
      clearButtonMode="while-editing"
      autoCapitalize="none"
      autoCorrect={false}
      underlineColorAndroid="transparent"
      style={[styles.field, style, hintSize(hint, held), isWrong && styles.wrong, isMissing && styles.missing]}
    />
  );
}

// Without it browsers cut a long text in the middle of a letter.
const CUT_IN_BROWSERS = { textOverflow: 'ellipsis' };

const styles = StyleSheet.create({
  field: { ...CUT_IN_BROWSERS, minWidth: 0 },
  wrong: { color: color.redText },
  missing: { borderWidth: 1, borderColor: color.badFieldLine, backgroundColor: color.badField },
});
