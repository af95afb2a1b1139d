import { Pressable, StyleSheet, View } from 'react-native';
import { color } from '../theme';
import type { SwitchProps } from './switchProps';

/** The switch as phones draw it. The toolkit's own is narrower, and hides where the keyboard stands. */
export const TolvySwitch = ({ name, value, disabled, onValueChange }: SwitchProps) => (
  <Pressable
    role="switch"
    aria-label={name}
    aria-checked={value}
    disabled={disabled}
    onPress={() => onValueChange(!value)}
    style={[styles.track, value && styles.on, disabled && styles.disabled]}
  >
    <View style={[styles.knob, value && styles.moved]} />
  </Pressable>
);

const SLIDE = { transitionProperty: 'transform, background-color', transitionDuration: '200ms' };

const styles = StyleSheet.create({
  track: { ...SLIDE, width: 51, height: 31, padding: 2, borderRadius: 15.5, backgroundColor: color.switchOff },
  on: { backgroundColor: color.accent },
  disabled: { opacity: 0.4 },
  knob: {
    ...SLIDE,
    width: 27,
    height: 27,
    borderRadius: 13.5,
    backgroundColor: color.white,
    boxShadow: '0 2px 5px rgba(4,4,15,0.2)',
  },
  moved: { transform: [{ translateX: 20 }] },
});
