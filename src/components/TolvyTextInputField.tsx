import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { I18n } from '../i18n/I18n';
import { fieldMessage, type FieldResult, isFieldValid } from './checkField';
import { FieldFrame } from './FieldFrame';
import { Text } from './Text';
import { TextInput } from './TextInput';
import { color, text } from './theme';

interface Props {
  id?: string;
  /** The label. */
  name?: string;
  value?: string | number | null;
  type?: 'text' | 'email' | 'number';
  isRequired?: boolean;
  readOnly?: boolean;
  placeholder?: string;
  maxLength?: number;
  multiline?: boolean;
  /** How many lines a multi-line field has while nobody types in it. */
  numberOfLines?: number;
  /** Always shows the owner's `value`, which has to follow the reports. Otherwise that is only the value to begin with. */
  updateFromProps?: boolean;
  onSubmitEditing?: (result: FieldResult) => void;
}

const KEYBOARDS = { text: 'default', email: 'email-address', number: 'numeric' } as const;
const LINE = 22;
const MOST_LINES = 5;
// Phones do this on their own.
const GROWS_IN_BROWSERS = { fieldSizing: 'content' };

/** A labelled form field. It stores and reports every text, and marks the wrong ones. */
export function TolvyTextInputField({
  id = '',
  name = '',
  value = '',
  type = 'text',
  isRequired = false,
  readOnly = false,
  placeholder = I18n.t('common.pleaseInput'),
  maxLength = 100,
  multiline = false,
  numberOfLines = 1,
  updateFromProps = false,
  onSubmitEditing,
}: Props) {
  const [typed, setTyped] = useState(value);
  const [isValid, setValid] = useState(true);
  const [isFocused, setFocused] = useState(false);
  const shown = String((updateFromProps ? value : typed) ?? '');

  if (readOnly) {
    return (
      <FieldFrame name={name} isRequired={isRequired} isReadOnly>
        <Text style={[styles.value, styles.readOnly]}>{shown}</Text>
      </FieldFrame>
    );
  }

  const report = (input: string, isSubmit: boolean) => {
    const isInputValid = isFieldValid(type, isRequired, input);
    setTyped(input);
    setValid(isInputValid);
    onSubmitEditing?.({ id, input, isSubmit, isValid: isInputValid, optionName: '' });
  };
  const lines = isFocused ? MOST_LINES : numberOfLines;
  return (
    <FieldFrame
      name={name}
      isRequired={isRequired}
      isFocused={isFocused}
      message={isValid ? undefined : fieldMessage(type)}
    >
      <TextInput
        {...{ 'aria-required': isRequired, 'aria-invalid': !isValid }}
        accessibilityLabel={name || placeholder}
        value={shown}
        placeholder={placeholder}
        placeholderTextColor={color.inkMuted}
        keyboardType={KEYBOARDS[type]}
        maxLength={maxLength}
        multiline={multiline}
        onChangeText={(input) => report(input, false)}
        onSubmitEditing={({ nativeEvent }) => report(nativeEvent.text, true)}
        onFocus={() => setFocused(true)}
        onBlur={() => setFocused(false)}
        returnKeyType="done"
        blurOnSubmit
        clearButtonMode="while-editing"
        autoCapitalize={type === 'email' ? 'none' : undefined}
        underlineColorAndroid="transparent"
        style={[styles.value, multiline && { ...GROWS_IN_BROWSERS, maxHeight: lines * LINE + 22 }]}
      />
    </FieldFrame>
  );
}

const styles = StyleSheet.create({
  value: { ...text.body, minHeight: 44, paddingVertical: 11, paddingHorizontal: 0, color: color.ink },
  readOnly: { color: color.inkMuted },
});
