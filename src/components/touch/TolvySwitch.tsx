import { StyleSheet, Switch } from 'react-native';
import { useRowTarget } from '../fields/rowTarget';
import { color } from '../theme';
import type { SwitchProps } from './switchProps';

export function TolvySwitch({ name, ...props }: SwitchProps) {
  const { value, disabled = false, onValueChange } = props;
  useRowTarget(() => {
    if (!disabled) onValueChange(!value);
  });
  return (
    <Switch
      {...props}
      accessibilityLabel={name}
      trackColor={{ true: color.accent, false: color.switchOff }}
      thumbColor={color.white}
      // On iPhones it would stand at the top of its row.
      style={styles.inRow}
    />
  );
}

const styles = StyleSheet.create({ inRow: { alignSelf: 'auto' } });
