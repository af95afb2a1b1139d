import type { Dayjs } from 'dayjs';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { I18n } from '../../i18n/I18n';
import { spoken } from '../../i18n/spokenNames';
import { type Bounds, type DateKind, dateWheels, keepWithin, type Unit } from './dateWheels';
import { Sheet } from './Sheet';
import { Wheel } from './Wheel';

interface Props {
  kind: DateKind;
  isMonthFirst: boolean;
  start: Dayjs;
  bounds: Bounds;
  minuteInterval?: number;
  title?: string;
  confirmText?: string;
  cancelText?: string;
  onConfirm: (value: Dayjs) => void;
  onCancel: () => void;
}

const twoDigits = (value: number) => String(value).padStart(2, '0');
const label = (unit: Unit, value: number) => {
  if (unit === 'year') return String(value);
  return unit === 'month' ? twoDigits(value + 1) : twoDigits(value);
};

/** Wheels for the parts of a date. */
export function DateSheet({
  kind,
  isMonthFirst,
  start,
  bounds,
  minuteInterval = 1,
  title,
  onConfirm,
  ...sheet
}: Props) {
  const [value, setValue] = useState(() =>
    keepWithin(start.subtract(start.minute() % minuteInterval, 'minute'), bounds),
  );
  const wheels = dateWheels(kind, value, bounds, minuteInterval);
  const [year, ...others] = wheels;
  const ordered = isMonthFirst && year ? [...others.slice(0, 2), year, ...others.slice(2)] : wheels;

  return (
    <Sheet {...sheet} title={title ?? I18n.t('common.pleaseSelect')} onConfirm={() => onConfirm(value)}>
      <View style={styles.wheels}>
        {ordered.map(({ unit, values }) => (
          <Wheel
            key={unit}
            name={spoken(unit)}
            items={values.map((entry) => label(unit, entry))}
            selected={Math.max(0, values.indexOf(value.get(unit)))}
            onSelect={(index) =>
              setValue((former) => keepWithin(former.set(unit, values[index] ?? former.get(unit)), bounds))
            }
          />
        ))}
      </View>
    </Sheet>
  );
}

const styles = StyleSheet.create({ wheels: { flexDirection: 'row', paddingHorizontal: 16 } });
