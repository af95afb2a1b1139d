import { type ComponentProps, useState } from 'react';
import { I18n } from '../../i18n/I18n';
import { fieldMessage, type FieldResult, type FieldType, isFieldValid } from './checkField';
import type { DatePicker } from '../pickers/DatePicker';
import { DateLine, type FieldOption, SelectLine, TextLine } from './fieldLines';
import { FieldFrame, type FieldLooks, fieldStyles } from './FieldFrame';
import { Text } from '../text/Text';

interface Props extends FieldLooks, Pick<ComponentProps<typeof DatePicker>, 'format' | 'mode' | 'showIcon'> {
  id?: string;
  /** The label. */
  name?: string;
  /** The text, or the key of an option. */
  value?: string | number | null;
  type?: FieldType;
  /** The choices of a select field. */
  options?: readonly FieldOption[];
  isRequired?: boolean;
  readOnly?: boolean;
  placeholder?: string;
  maxLength?: number;
  multiline?: boolean;
  /** How many lines a multi-line field has while nobody types in it. */
  numberOfLines?: number;
  /** Always shows the owner's `value`, which has to follow the reports. Otherwise that is only the value to begin with. */
  updateFromProps?: boolean;
  /** Marks a wrong or missing value also where nobody has touched it. */
  isJudged?: boolean;
  onSubmitEditing?: (result: FieldResult) => void;
}

/** A labelled form field for a text, a date or a choice. It stores and reports every value, and marks the wrong ones. */
export function TolvyTextInputField({
  id = '',
  name = '',
  value = '',
  type = 'text',
  options = [],
  isRequired = false,
  readOnly = false,
  placeholder = I18n.t('common.pleaseInput'),
  maxLength = 100,
  multiline = false,
  numberOfLines = 1,
  format,
  mode,
  showIcon = false,
  updateFromProps = false,
  isJudged = false,
  onSubmitEditing,
  ...looks
}: Props) {
  const [held, setHeld] = useState(value);
  const [wasValid, setValid] = useState(true);
  const [isFocused, setFocused] = useState(false);
  const shown = String((updateFromProps ? value : held) ?? '');
  const isValid = isJudged ? isFieldValid(type, isRequired, shown) : wasValid;
  const chosen = type === 'select' ? options.find(({ key }) => key === shown) : undefined;

  if (readOnly) {
    return (
      <FieldFrame {...looks} name={name} isRequired={isRequired} isReadOnly>
        <Text style={[fieldStyles.value, fieldStyles.readOnly]}>{chosen?.label ?? shown}</Text>
      </FieldFrame>
    );
  }

  const report = (input: string, isSubmit: boolean, optionName = '') => {
    const isInputValid = isFieldValid(type, isRequired, input);
    setHeld(input);
    setValid(isInputValid);
    onSubmitEditing?.({ id, input, isSubmit, isValid: isInputValid, optionName });
  };
  return (
    <FieldFrame
      {...looks}
      name={name}
      isRequired={isRequired}
      isFocused={isFocused}
      message={isValid ? undefined : fieldMessage(type)}
    >
      {type === 'select' ? (
        <SelectLine
          name={name}
          options={options}
          chosen={chosen}
          onSelect={({ key, label }) => report(key, true, label)}
        />
      ) : type === 'date' ? (
        <DateLine
          name={name}
          date={shown}
          format={format}
          mode={mode}
          showIcon={showIcon}
          onDateChange={(date) => report(date, true)}
        />
      ) : (
        <TextLine
          {...{ 'aria-required': isRequired, 'aria-invalid': !isValid }}
          accessibilityLabel={name || placeholder}
          type={type}
          value={shown}
          placeholder={placeholder}
          maxLength={maxLength}
          multiline={multiline}
          lines={isFocused ? MOST_LINES : numberOfLines}
          onChangeText={(input) => report(input, false)}
          onSubmitEditing={({ nativeEvent }) => report(nativeEvent.text, true)}
          onFocus={() => setFocused(true)}
          onBlur={() => setFocused(false)}
        />
      )}
    </FieldFrame>
  );
}

const MOST_LINES = 5;
