import { useState } from 'react';
import { type KeyboardTypeOptions, type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import { I18n } from '../../i18n/I18n';
import { TextInput } from '../text/TextInput';
import { color } from '../theme';

interface Props {
  /** Handed back with every report. */
  id?: string;
  /** What a screen reader calls the field; by default its hint. */
  name?: string;
  /** The text to begin with. */
  value?: string | null;
  placeholder?: string;
  placeholderTextColor?: string;
  style?: StyleProp<TextStyle>;
  keyboardType?: KeyboardTypeOptions;
  multiline?: boolean;
  maxLength?: number;
  /** Draws an empty field red. */
  isRequired?: boolean;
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
  isNeedEnter = false,
  isNeedClear = false,
  onSubmitEditing,
  onFocus,
  ...box
}: Props) {
  const [typed, setTyped] = useState(value);
  const held = isNeedClear ? value : typed;
  const isMissing = isRequired && (held === '' || held === null);

  // A change always brings another text than the one held, and Done brings the same.
  const report = (next: string) => {
    setTyped(next);
    if (!isNeedEnter || next === held) onSubmitEditing?.(id, next);
  };

  return (
    <TextInput
      {...box}
      {...{ 'aria-required': isRequired, 'aria-invalid': isMissing }}
      accessibilityLabel={name ?? placeholder}
      value={held ?? ''}
      placeholder={isMissing ? I18n.t('personalFile.placeholder.text') : placeholder}
      placeholderTextColor={isMissing ? color.formRed : placeholderTextColor}
      onChangeText={report}
      onSubmitEditing={({ nativeEvent }) => report(nativeEvent.text)}
      onFocus={onFocus && (() => onFocus())}
      returnKeyType="done"
      blurOnSubmit
      clearButtonMode="while-editing"
      autoCapitalize="none"
      autoCorrect={false}
      underlineColorAndroid="transparent"
      style={[style, isMissing && styles.missing]}
    />
  );
}

const styles = StyleSheet.create({
  missing: { borderWidth: 1, borderColor: color.badFieldLine, backgroundColor: color.badField },
});
