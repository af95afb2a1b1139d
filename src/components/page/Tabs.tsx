import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { Text } from '../text/Text';
import { color, hairline, size, text } from '../theme';

interface Props {
  tabs: readonly string[];
  index: number;
  barColor?: string;
  onChange: (index: number) => void;
}

/** Equal tabs on white; the chosen one has a bar below it. */
export const Tabs = ({ tabs, index, barColor = color.accent, onChange }: Props) => (
  <View accessibilityRole="tablist" style={styles.tabs}>
    {tabs.map((tab, at) => (
      <TouchableOpacity
        key={tab}
        accessibilityRole="tab"
        aria-selected={at === index}
        activeOpacity={1}
        onPress={() => onChange(at)}
        style={styles.tab}
      >
        <Text numberOfLines={1} style={[styles.name, at === index && styles.chosen]}>
          {tab}
        </Text>
        {at === index && <View style={[styles.bar, { backgroundColor: barColor }]} />}
      </TouchableOpacity>
    ))}
  </View>
);

const styles = StyleSheet.create({
  tabs: {
    height: size.tab,
    flexDirection: 'row',
    borderBottomWidth: hairline,
    borderBottomColor: color.line,
    backgroundColor: color.white,
  },
  tab: { flex: 1, alignItems: 'center', justifyContent: 'center', paddingHorizontal: 4 },
  name: { ...text.body, color: color.ink },
  chosen: { fontWeight: 'bold' },
  bar: { position: 'absolute', bottom: 0, width: 40, height: 2 },
});
