import dayjs, { type Dayjs } from 'dayjs';
import { useState } from 'react';
import {
  Image,
  type ImageSourcePropType,
  type ImageStyle,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { images } from '../../images/images';
import { parseDate } from '../dateFormat';
import { useRowTarget } from '../fields/rowTarget';
import { DateSheet } from './DateSheet';
import { type DateKind, keepWithin } from './dateWheels';
import { Text } from '../text/Text';
import { Opener } from '../touch/Opener';
import { color } from '../theme';

const MODES = {
  date: { kind: 'date', format: 'YYYY/MM/DD' },
  datetime: { kind: 'datetime', format: 'YYYY/MM/DD HH:mm' },
  time: { kind: 'time', format: 'HH:mm' },
  dateUSCU: { kind: 'date', format: 'MM/DD/YYYY' },
  datetimeUSCU: { kind: 'datetime', format: 'MM/DD/YYYY HH:mm' },
} as const satisfies Record<string, { kind: DateKind; format: string }>;

type DateValue = string | Date | Dayjs;

interface Props {
  mode?: keyof typeof MODES;
  /** The value that the face shows; "" for none. The field keeps none of its own. */
  date?: DateValue;
  /** How dates are written and read, whatever the mode. */
  format?: string;
  minDate?: DateValue;
  maxDate?: DateValue;
  /** Nobody is born today: the wheels of an empty field begin in 1980. */
  isBirthday?: boolean;
  placeholder?: string;
  /** What a screen reader calls the field. */
  name?: string;
  showIcon?: boolean;
  iconSource?: ImageSourcePropType;
  disabled?: boolean;
  minuteInterval?: number;
  confirmBtnText?: string;
  cancelBtnText?: string;
  style?: StyleProp<ViewStyle>;
  customStyles?: {
    dateInput?: StyleProp<ViewStyle>;
    dateText?: StyleProp<TextStyle>;
    placeholderText?: StyleProp<TextStyle>;
    dateIcon?: StyleProp<ImageStyle>;
  };
  onDateChange?: (text: string, value: Date) => void;
}

/** A field for a date, a time of day or both. A press opens the wheels. */
export function DatePicker({
  mode = 'date',
  date = '',
  format = MODES[mode].format,
  minDate,
  maxDate,
  isBirthday = false,
  placeholder = '',
  name,
  showIcon = true,
  iconSource = images.date_icon,
  disabled = false,
  minuteInterval,
  confirmBtnText,
  cancelBtnText,
  style,
  customStyles = {},
  onDateChange,
}: Props) {
  const [isOpen, setModalVisible] = useState(false);
  useRowTarget(() => setModalVisible(!disabled));

  const getDate = (value?: DateValue): Dayjs | null =>
    typeof value === 'string' ? parseDate(value, format) : value ? dayjs(value) : null;
  const value = getDate(date);
  const bounds = { min: getDate(minDate), max: getDate(maxDate) };
  // An empty field starts from now, or from the nearest time that may be chosen.
  const start = value ?? keepWithin(isBirthday ? dayjs('1980-01-01') : dayjs(), bounds);
  const isPlaceholder = !value && placeholder !== '';
  const shown = isPlaceholder ? placeholder : start.format(format);

  const onPressConfirm = (chosen: Dayjs) => {
    onDateChange?.(chosen.format(format), chosen.toDate());
    setModalVisible(false);
  };

  return (
    <>
      <Opener
        accessibilityRole="button"
        accessibilityLabel={[name, shown].filter(Boolean).join(' ')}
        disabled={disabled}
        onPress={() => setModalVisible(true)}
        style={[styles.face, style]}
      >
        <View style={[styles.dateInput, disabled && styles.disabled, customStyles.dateInput]}>
          <Text
            style={
              isPlaceholder
                ? [styles.text, styles.placeholderText, customStyles.placeholderText]
                : [styles.text, customStyles.dateText]
            }
          >
            {shown}
          </Text>
        </View>
        {showIcon && <Image source={iconSource} style={[styles.dateIcon, customStyles.dateIcon]} />}
      </Opener>
      {isOpen && (
        <DateSheet
          kind={MODES[mode].kind}
          isMonthFirst={mode.endsWith('USCU')}
          start={start}
          bounds={bounds}
          minuteInterval={minuteInterval}
          title={name}
          confirmText={confirmBtnText}
          cancelText={cancelBtnText}
          onCancel={() => setModalVisible(false)}
          onConfirm={onPressConfirm}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  face: { width: 142, minHeight: 44, flexDirection: 'row', alignItems: 'center' },
  dateInput: {
    flex: 1,
    minHeight: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: '#aaa',
  },
  disabled: { backgroundColor: '#eee' },
  text: { fontSize: 15, lineHeight: 22, color: color.ink },
  placeholderText: { color: '#c9c9c9' },
  dateIcon: { width: 32, height: 32, marginHorizontal: 5 },
});
