import { type ComponentProps, type ReactNode, useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { AppGlobal } from '../../core/AppGlobal';
import { I18n } from '../../i18n/I18n';
import { images } from '../../images/images';
import { DatePicker } from '../pickers/DatePicker';
import { type PickerOption, SelectSheet } from '../pickers/SelectSheet';
import { SAID_BESIDE } from '../text/saidBeside';
import { Text } from '../text/Text';
import { TextInput } from '../text/TextInput';
import { Opener } from '../touch/Opener';
import { color, radius, size, text } from '../theme';

interface FieldProps {
  /** Stands over the field, and is what a screen reader calls it. */
  name: string;
  /** False where the page shows the name elsewhere. */
  hasLabel?: boolean;
}

/** The fields of a filter, white on the gradient. */
const Labelled = ({ name, hasLabel = true, children }: FieldProps & { children: ReactNode }) => (
  <View style={hasLabel && styles.field}>
    {hasLabel && (
      <Text {...SAID_BESIDE} style={styles.label}>
        {name}
      </Text>
    )}
    {children}
  </View>
);

interface ButtonProps extends FieldProps {
  /** What is chosen. */
  text: string;
  /** Opens the choices. */
  onPress: () => void;
}

export const OutlinedButton = ({ text: chosen, onPress, ...field }: ButtonProps) => (
  <Labelled {...field}>
    <Opener
      accessibilityRole="button"
      accessibilityLabel={[field.name, chosen].filter(Boolean).join(' ')}
      activeOpacity={0.6}
      onPress={onPress}
      style={[outline, styles.face]}
    >
      <Text numberOfLines={1} style={styles.text}>
        {chosen}
      </Text>
      <Image source={images.ic_arrow_down_gray} tintColor={color.white} style={styles.arrow} />
    </Opener>
  </Labelled>
);

interface SelectProps<Option> extends FieldProps {
  options: readonly Option[];
  selectedKey: PickerOption['key'] | null;
  onChange: (option: Option) => void;
}

export function OutlinedSelect<Option extends PickerOption & { label: string }>({
  options,
  selectedKey,
  onChange,
  ...field
}: SelectProps<Option>) {
  const [isOpen, setOpen] = useState(false);
  const close = () => setOpen(false);
  const choose = (option: Option) => {
    onChange(option);
    close();
  };
  const chosen = options.find(({ key }) => key === selectedKey)?.label ?? '';
  return (
    <>
      <OutlinedButton {...field} text={chosen} onPress={() => setOpen(true)} />
      {isOpen && (
        <SelectSheet name={field.name} data={options} selectedKey={selectedKey} onSelect={choose} onCancel={close} />
      )}
    </>
  );
}

interface DateProps extends FieldProps {
  /** "" for none. */
  date: string;
  /** Of the texts; without it the app's own. */
  format?: string;
  /** The last one to choose. */
  maxDate?: string;
  onChange: (date: string) => void;
}

export const OutlinedDate = ({ date, format = AppGlobal.formatDate, maxDate, onChange, ...field }: DateProps) => (
  <Labelled {...field}>
    <DatePicker
      mode={AppGlobal.isUSCU ? 'dateUSCU' : 'date'}
      format={format}
      name={field.name}
      // Without one an empty field would show today.
      placeholder=" "
      date={date}
      maxDate={maxDate}
      iconSource={images.btn_calendar_wh}
      confirmBtnText={I18n.t('common.confirm')}
      style={[outline, styles.face]}
      customStyles={{ dateInput: styles.date, dateText: styles.text, dateIcon: styles.calendar }}
      onDateChange={onChange}
    />
  </Labelled>
);

type InputProps = Pick<
  ComponentProps<typeof TextInput>,
  'value' | 'placeholder' | 'maxLength' | 'onChangeText' | 'onSubmitEditing'
>;

const WhiteInput = ({ name, ...input }: InputProps & { name: string }) => (
  <TextInput
    {...input}
    accessibilityLabel={name}
    placeholderTextColor="rgba(255,255,255,0.75)"
    autoCapitalize="none"
    autoCorrect={false}
    returnKeyType="done"
    style={styles.input}
  />
);

export const OutlinedInput = ({ name, hasLabel, ...input }: FieldProps & InputProps) => (
  <Labelled name={name} hasLabel={hasLabel}>
    <View style={[outline, styles.face]}>
      <WhiteInput {...input} name={name} />
    </View>
  </Labelled>
);

/** Takes the place of the title in the bar of a gradient page. */
export const SearchField = ({ name, ...input }: Omit<InputProps, 'placeholder'> & { name: string }) => (
  <View style={[outline, styles.search]}>
    <Image source={images.ic_search_small_wh} style={styles.magnifier} />
    <WhiteInput {...input} name={name} placeholder={name} />
  </View>
);

/** For a face of another make. */
export const outline = {
  minHeight: size.button,
  paddingHorizontal: 20,
  borderWidth: 1,
  borderColor: color.white,
  borderRadius: radius.button,
} as const;

const styles = StyleSheet.create({
  field: { marginBottom: 20 },
  label: { ...text.sub, marginBottom: 8, color: color.white },
  face: { width: '100%', flexDirection: 'row', alignItems: 'center', gap: 12, paddingRight: 16 },
  text: { ...text.body, flex: 1, color: color.white },
  arrow: { width: 13, height: 9, marginRight: 5 },
  date: { minHeight: 0, alignItems: 'stretch', borderWidth: 0 },
  calendar: { width: 24, height: 24, marginHorizontal: 0 },
  input: { flex: 1, minWidth: 0, height: 34, padding: 0, fontSize: 16, color: color.white },
  search: { flex: 1, minHeight: 36, flexDirection: 'row', alignItems: 'center', gap: 8, paddingHorizontal: 12 },
  magnifier: { width: 16, height: 16 },
});
