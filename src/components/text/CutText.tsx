import { type StyleProp, StyleSheet, type TextProps, type TextStyle } from 'react-native';
import { spoken } from '../../i18n/spokenNames';
import { showAlert } from '../dialogs/showAlert';
import { TolvyTouchableOpacity } from '../touch/TolvyTouchableOpacity';
import { cutValue, isTooWide } from './countChar';
import { saidAs } from './saidAs';
import { Text } from './Text';
import { ringRoom } from '../theme';

interface Props extends Omit<TextProps, 'children'> {
  value: string;
  /** Stands behind the value, cut or not. */
  unit?: string | null;
  unitStyle?: StyleProp<TextStyle>;
  /** Title of the dialog that shows a cut value whole. */
  title: string;
  /** Screen readers say so; others see it by the style. */
  isAbnormal?: boolean;
}

/** A value in a narrow column. A wide one is cut, and a press shows it whole. */
export function CutText({ value, unit, unitStyle, title, isAbnormal = false, ...props }: Props) {
  const line = (
    <Text numberOfLines={2} {...props} {...(isAbnormal && saidAs(spoken('abnormal'), cutValue(value), unit))}>
      {cutValue(value)}
      {unit ? <Text style={unitStyle}> {unit}</Text> : null}
    </Text>
  );
  if (!isTooWide(value)) return line;
  return (
    <TolvyTouchableOpacity
      accessibilityRole="button"
      activeOpacity={0.6}
      onPress={() => showAlert({ title, content: value })}
      style={styles.target}
    >
      {line}
    </TolvyTouchableOpacity>
  );
}

// As high as a finger needs, and no higher than the line in the layout.
const styles = StyleSheet.create({ target: { ...ringRoom, paddingVertical: 11, marginVertical: -11 } });
