import { type StyleProp, StyleSheet, TouchableOpacity, View, type ViewStyle } from 'react-native';
import { DEVICE_W } from '../../core/deviceConstants';
import { BalancedText } from '../text/BalancedText';
import { color, radius, size, text } from '../theme';

interface Pill<Key> {
  key: Key;
  label: string;
  isChosen: boolean;
}

interface Props<Key> {
  pills: readonly Pill<Key>[];
  onPress: (key: Key) => void;
  /** How many of them stand in a row. */
  columns?: number;
  /** Gives a long name more room, up to a whole row. Else it takes two lines. */
  isGrowing?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** Choices of a filter, white on the gradient. */
export function Pills<Key extends string | number>({
  pills,
  onPress,
  columns = 2,
  isGrowing = false,
  style,
}: Props<Key>) {
  // Narrow ones need their room for the names.
  const [gap, paddingHorizontal] = columns > 2 ? [8, 4] : [12, 12];
  const share = `${100 / columns}%` as const;
  return (
    <View style={[styles.row, { margin: -gap / 2 }, style]}>
      {pills.map(({ key, label, isChosen }) => (
        <View key={key} style={[{ padding: gap / 2 }, isGrowing ? { minWidth: share } : { width: share }]}>
          <TouchableOpacity
            accessibilityRole="checkbox"
            aria-checked={isChosen}
            activeOpacity={0.6}
            onPress={() => onPress(key)}
            style={[styles.pill, { paddingHorizontal }, isChosen && styles.chosen]}
          >
            <BalancedText numberOfLines={2} style={[styles.name, isChosen && styles.chosenName]}>
              {label}
            </BalancedText>
          </TouchableOpacity>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap' },
  pill: {
    height: size.button,
    maxWidth: DEVICE_W - 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: color.white,
    borderRadius: radius.button,
  },
  chosen: { backgroundColor: color.white },
  name: { ...text.sub, lineHeight: 19, color: color.white, textAlign: 'center' },
  chosenName: { color: color.primary, fontWeight: 'bold' },
});
