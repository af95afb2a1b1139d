import { StyleSheet, type TextProps } from 'react-native';
import { showAlert } from '../dialogs/showAlert';
import { TolvyTouchableOpacity } from '../touch/TolvyTouchableOpacity';
import { countChar } from './countChar';
import { Text } from './Text';

const WIDEST = 18;

interface Props extends Omit<TextProps, 'children'> {
  value: string;
  /** Stands behind the value, cut or not. */
  unit?: string | null;
  /** Title of the dialog that shows a cut value whole. */
  title: string;
}

/** A value in a narrow column. A wide one is cut, and a press shows it whole. */
export function CutText({ value, unit, title, ...props }: Props) {
  const [width, kept] = countChar(value);
  const isCut = width > WIDEST;
  const shown = isCut ? `${value.slice(0, kept).replace(/\s/g, '')}...` : value;
  const line = (
    <Text numberOfLines={2} {...props}>
      {unit ? `${shown} ${unit}` : shown}
    </Text>
  );
  if (!isCut) return line;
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
const styles = StyleSheet.create({ target: { paddingVertical: 11, marginVertical: -11 } });
