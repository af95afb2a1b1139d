import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { color } from '../theme';
import { Wheel } from './Wheel';

type Value = string | number;

interface Field {
  /** Under this name the column's value is reported. */
  fieldName: string;
  options: readonly { value: Value; label: string }[];
}

interface Props {
  isVisible: boolean;
  fieldOptions: readonly Field[];
  /** What each column starts on. */
  initValue?: readonly Value[];
  onChange?: (fieldName: string, value: Value, index: number) => void;
  /** Takes what was turned to, by field; a column that nobody turned has no value. */
  onClose?: (values: Record<string, Value | undefined>) => void;
}

/** One column of choices per field, side by side. Its owner opens and closes it. */
export function MultipleSelectPicker({ isVisible, fieldOptions, initValue = [], onChange, onClose }: Props) {
  const [turned, setTurned] = useState<Record<string, Value>>({});
  const wasVisible = useRef(isVisible);
  useEffect(() => {
    if (wasVisible.current && !isVisible) {
      onClose?.(Object.fromEntries(fieldOptions.map(({ fieldName }) => [fieldName, turned[fieldName]])));
    }
    wasVisible.current = isVisible;
  });

  if (!isVisible) return null;
  return (
    <View style={styles.panel}>
      {fieldOptions.map(({ fieldName, options }, column) => {
        const value = turned[fieldName] ?? initValue[column];
        return (
          <Wheel
            key={fieldName}
            name={fieldName}
            items={options.map(({ label }) => label)}
            selected={Math.max(
              0,
              options.findIndex((option) => option.value === value),
            )}
            onSelect={(index) => {
              const option = options[index];
              if (!option) return;
              setTurned((others) => ({ ...others, [fieldName]: option.value }));
              onChange?.(fieldName, option.value, index);
            }}
          />
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  panel: { flexDirection: 'row', paddingHorizontal: 16, backgroundColor: color.white },
});
