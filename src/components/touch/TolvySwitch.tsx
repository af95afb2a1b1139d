import { Switch } from 'react-native';
import { color } from '../theme';

interface Props {
  /** What a screen reader calls it; usually the text beside it. */
  name: string;
  value: boolean;
  disabled?: boolean;
  onValueChange: (value: boolean) => void;
}

// Browsers draw the knob in a colour of their own, and the track narrower, unless told.
const BROWSER_PROPS = { activeThumbColor: color.white };

export const TolvySwitch = ({ name, ...props }: Props) => (
  <Switch
    {...BROWSER_PROPS}
    {...props}
    accessibilityLabel={name}
    trackColor={{ true: color.accent, false: color.switchOff }}
    thumbColor={color.white}
    style={{ width: 51, height: 31 }}
  />
);
