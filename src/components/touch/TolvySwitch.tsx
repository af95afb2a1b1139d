import { StyleSheet, Switch } from 'react-native';
import { useRowTarget } from '../fields/rowTarget';
import { isCovered } from '../overlay/useCover';
import { color } from '../theme';
import type { SwitchProps } from './switchProps';

export function TolvySwitch({ name, value, disabled = false, onValueChange }: SwitchProps) {
  useRowTarget(() => {
    if (!disabled) onValueChange(!value);
  });
  return (
    <Switch
      accessibilityLabel={name}
      value={value}
      disabled={disabled}
      // One that is covered turns back by itself.
      onChange={(event) => {
        if (!isCovered(event)) onValueChange(event.nativeEvent.value);
      }}
      trackColor={{ true: color.accent, false: color.switchOff }}
      thumbColor={color.white}
      // On iPhones it would stand at the top of its row.
      style={styles.inRow}
    />
  );
}

const styles = StyleSheet.create({ inRow: { alignSelf: 'auto' } });
