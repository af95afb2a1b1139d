/*
 * Draws one field of a form and ties it to the form's state. The row subscribes to its own field
 * by `id`, lets `faultOf` judge it and picks a control: a text box in a block, or an input, date,
 * choice or link inside a `SettingRow`. A change goes up through `page.onChange`, which stores it
 * in the form, and comes back through the subscription.
 */
import { useSyncExternalStore } from 'react';
import { StyleSheet, View } from 'react-native';
import { I18n } from '../../i18n/I18n';
import { FieldMessage } from '../fields/FieldMessage';
import { InputField } from '../fields/InputField';
import { RequiredStar } from '../fields/RequiredStar';
import { RowChoice, RowDate, rowFieldStyles, SettingRow } from '../fields/SettingRow';
import { TextBox } from '../fields/TextBox';
import { Text } from '../text/Text';
import { color, text } from '../theme';
import { ChoiceField } from './ChoiceField';
import { faultOf } from './faultOf';
import type { FieldRow } from './formRows';
import type { RowLines } from './linesOf';
import { Block, type FormPage, NAME_WIDTH } from './rowParts';

interface Props {
  row: FieldRow;
  lines: RowLines;
  page: FormPage;
}

/** A value that people type or choose. */
export function EditableRow({ row, lines, page }: Props) {
  const { id, label, isRequired = false } = row;
  const { form, onChange } = page;
  // React compares these snapshots by identity, so `form.field` must return the same object until
  // this field changes. A new object at each call would make the row render without end.
  const field = useSyncExternalStore(form.subscribe, () => form.field(id));
  const fault = faultOf(row, field);
  const star = isRequired && <RequiredStar tint={page.starColor} />;
  // The fault may exist from the start, but its text waits until the field is judged.
  const message = field.isJudged && fault ? row.message : undefined;
  const value = field.value ?? '';
  // Binds the id for controls that report a value alone. `InputField` gets the `id` itself and
  // takes the page's `onChange` as it is.
  const change = (next: string) => onChange(id, next);

  // A number in `lines`, even 1, leads to the `TextBox`. This branch returns early, so `isMissing`
  // below plays no part in it, and an empty box looks faulty only once judged.
  if (row.kind === 'input' && row.lines !== undefined) {
    // A label brings its own margin. Without one the box needs room above, unless the row is
    // joined.
    const isBelowBand = row.hidesLabel && !lines.isJoined;
    return (
      <Block lines={lines}>
        {!row.hidesLabel && (
          <Text style={styles.label}>
            {label}
            {star}
          </Text>
        )}
        <View style={[styles.box, isBelowBand && styles.belowBand]}>
          <TextBox
            accessibilityLabel={label}
            value={value}
            lines={row.lines}
            isFaulty={field.isJudged && fault !== undefined}
            placeholder={row.placeholder}
            placeholderTextColor={color.primary}
            maxLength={row.maxLength}
            onChangeText={change}
          />
          {message && <FieldMessage of={label} text={message} style={styles.message} />}
        </View>
      </Block>
    );
  }

  // Null and an empty text count as missing here, `undefined` doesn't. Unlike the message, this
  // mark doesn't wait for `isJudged`.
  const isMissing = isRequired && !value && field.value !== undefined;
  // A date format that starts with "MM", such as "MM/DD/YYYY", selects the mode "dateUSCU", and
  // others select "date". For a link, `text` wins over the value even when it is empty, since `??`
  // passes over null and undefined only.
  return (
    <SettingRow name={label} nameWidth={NAME_WIDTH} star={star} message={message} {...lines}>
      {row.kind === 'input' && (
        <InputField
          id={id}
          name={label}
          value={field.value}
          isNeedClear
          isRequired={isRequired}
          isWrong={fault === 'wrong'}
          placeholder={row.placeholder}
          requiredHint={row.requiredHint}
          maxLength={row.maxLength}
          keyboardType={row.keyboardType}
          autoComplete={row.autoComplete}
          onSubmitEditing={onChange}
          style={[styles.input, isMissing && rowFieldStyles.missing]}
        />
      )}
      {row.kind === 'date' && (
        <RowDate
          name={label}
          format={row.format}
          mode={row.format.startsWith('MM') ? 'dateUSCU' : 'date'}
          date={value}
          minDate={row.minDate}
          maxDate={row.maxDate}
          isBirthday={row.isBirthday}
          placeholder={row.placeholder ?? I18n.t('common.pleaseSelect')}
          hintColor={color.primary}
          isMissing={isMissing}
          onDateChange={change}
        />
      )}
      {row.kind === 'picker' && <ChoiceField row={row} value={value} isMissing={isMissing} onChange={change} />}
      {row.kind === 'link' && (
        <RowChoice
          name={label}
          value={row.text ?? value}
          placeholder={row.placeholder}
          hintColor={color.primary}
          isMissing={isMissing}
          opensScreen
          onPress={row.onPress}
        />
      )}
    </SettingRow>
  );
}

const styles = StyleSheet.create({
  label: { ...text.body, marginVertical: 11, color: color.ink },
  input: { ...text.body, flex: 1, height: 44, padding: 0, color: color.ink, textAlign: 'right' },
  box: { marginBottom: 12 },
  belowBand: { marginTop: 12 },
  message: { marginTop: 6 },
});
