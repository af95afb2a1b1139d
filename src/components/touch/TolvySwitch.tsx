import { StyleSheet, Switch } from 'react-native';
import { color } from '../theme';
import type { SwitchProps } from './switchProps';

export const TolvySwitch = ({ name, ...props }: SwitchProps) => (
  <Switch
    {...props}
    accessibilityLabel={name}
    trackColor={{ true: color.accent, false: color.switchOff }}
    thumbColor={color.white}
    // On iPhones it would stand at the top of its row.
    style={styles.inRow}
  />
);

const styles = StyleSheet.create({ inRow: { alignSelf: 'auto' } });
