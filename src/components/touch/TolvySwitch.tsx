import { Switch } from 'react-native';
import { color } from '../theme';
import type { SwitchProps } from './switchProps';

export const TolvySwitch = ({ name, ...props }: SwitchProps) => (
  <Switch
    {...props}
    accessibilityLabel={name}
    trackColor={{ true: color.accent, false: color.switchOff }}
    thumbColor={color.white}
  />
);
