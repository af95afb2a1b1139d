import { type ComponentProps, useState } from 'react';
import { Image, StyleSheet } from 'react-native';
import { I18n } from '../../i18n/I18n';
import { images } from '../../images/images';
import { DatePicker } from '../pickers/DatePicker';
import { fieldStyles } from './FieldFrame';
import { type PickerOption, SelectSheet } from '../pickers/SelectSheet';
import { Text } from '../text/Text';
import { TextInput } from '../text/TextInput';
import { Opener } from '../touch/Opener';
import { color, ringRoom } from '../theme';

const KEYBOARDS = { text: 'default', email: 'email-address', number: 'numeric' } as const;
const LINE = 22;
const MARGIN = 11;
// Phones do this on their own.
const GROWS_IN_BROWSERS = { fieldSizing: 'content' };

interface TextLineProps extends ComponentProps<typeof TextInput> {
  type: keyof typeof KEYBOARDS;
  /** How many lines a multi-line text may take before it scrolls. */
  lines: number;
  /** How many it takes at least. */
  leastLines?: number;
  /** Enter adds a line. Elsewhere it ends the typing, and a text has no line breaks, however long it is. */
  hasBreaks?: boolean;
}

const heightOf = (lines: number) => lines * LINE + 2 * MARGIN;

export const TextLine = ({
  type,
  lines,
  leastLines = 1,
  hasBreaks = false,
  onChangeText,
  // Browsers add a line at Enter unless somebody hears of it.
  onSubmitEditing = () => undefined,
  ...input
}: TextLineProps) => (
  <TextInput
    placeholderTextColor={color.inkMuted}
    {...input}
    // They can still be pasted.
    onChangeText={(text) => onChangeText?.(hasBreaks ? text : text.replace(/\s*[\r\n]\s*/g, ' '))}
    onSubmitEditing={onSubmitEditing}
    keyboardType={KEYBOARDS[type]}
    returnKeyType={hasBreaks ? 'default' : 'done'}
    blurOnSubmit={!hasBreaks}
    clearButtonMode="while-editing"
    autoCapitalize={type === 'email' ? 'none' : undefined}
    underlineColorAndroid="transparent"
    style={[
      fieldStyles.value,
      input.multiline && [styles.textArea, { minHeight: heightOf(leastLines), maxHeight: heightOf(lines) }],
    ]}
  />
);

export const DateLine = (props: ComponentProps<typeof DatePicker>) => (
  <DatePicker
    {...props}
    placeholder={I18n.t('common.pleaseSelect')}
    style={styles.date}
    customStyles={{
      dateInput: styles.dateInput,
      dateText: fieldStyles.value,
      placeholderText: [fieldStyles.value, fieldStyles.readOnly],
    }}
  />
);

export interface FieldOption extends PickerOption {
  key: string;
  label: string;
}

interface SelectLineProps {
  name: string;
  options: readonly FieldOption[];
  chosen?: FieldOption;
  onSelect: (option: FieldOption) => void;
}

/** Unlike a `SelectPicker` it keeps no choice of its own, so that an owner can clear the field. */
export function SelectLine({ name, options, chosen, onSelect }: SelectLineProps) {
  const [isOpen, setOpen] = useState(false);
  const shown = chosen?.label ?? I18n.t('common.pleaseSelect');
  return (
    <>
      <Opener
        accessibilityRole="button"
        accessibilityLabel={[name, shown].filter(Boolean).join(' ')}
        onPress={() => setOpen(true)}
        style={styles.select}
      >
        <Text style={[fieldStyles.value, styles.selectText, !chosen && fieldStyles.readOnly]}>{shown}</Text>
        <Image source={images.ic_tablecell_arrow_blue_open} style={styles.arrow} />
      </Opener>
      {isOpen && (
        <SelectSheet
          name={name || undefined}
          data={options}
          selectedKey={chosen?.key}
          onSelect={(option) => {
            onSelect(option);
            setOpen(false);
          }}
          onCancel={() => setOpen(false)}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  // Lines that don't fit would show in a padding, but not in a border.
  textArea: {
    ...GROWS_IN_BROWSERS,
    paddingVertical: 0,
    borderWidth: 0,
    borderTopWidth: MARGIN,
    borderBottomWidth: MARGIN,
    borderColor: 'transparent',
    // Android would centre a short text.
    textAlignVertical: 'top',
  },
  date: { ...ringRoom, width: 'auto', alignSelf: 'stretch' },
  dateInput: { alignItems: 'flex-start', borderWidth: 0 },
  select: { ...ringRoom, flexDirection: 'row', alignItems: 'center' },
  selectText: { flex: 1 },
  arrow: { width: 13, height: 9, marginHorizontal: 8 },
});
