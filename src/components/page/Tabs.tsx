import { useEffect, useEffectEvent, useRef } from 'react';
import { ScrollView, type StyleProp, StyleSheet, TouchableOpacity, View, type ViewStyle } from 'react-native';
import { DEVICE_W } from '../../core/deviceConstants';
import { isMotionWanted } from '../overlay/useEntrance';
import { Text } from '../text/Text';
import { color, hairline, size, text } from '../theme';
import { TAB_ROLE } from '../touch/tabRole';
import { TolvyTouchableOpacity } from '../touch/TolvyTouchableOpacity';

interface Props {
  tabs: readonly string[];
  index: number;
  /** Hears of the chosen tab, too, when it is pressed again. */
  onChange: (index: number) => void;
  /** Each tab is at least so wide, and the row scrolls where it doesn't fit. Without it the tabs share the width. */
  tabWidth?: number;
  /** The free space at both ends of a row that scrolls. */
  edge?: number;
  chosenColor?: string;
  barColor?: string;
  barWidth?: number;
  style?: StyleProp<ViewStyle>;
}

/** Tabs on white; the chosen one has a bar below it. */
export function Tabs({
  tabs,
  index,
  onChange,
  tabWidth,
  edge = 4,
  chosenColor = color.ink,
  barColor = color.accent,
  barWidth = 40,
  style,
}: Props) {
  const scroll = useRef<ScrollView>(null);
  const widths = useRef<number[]>([]);
  const startOf = (at: number) => widths.current.slice(0, Math.max(0, at)).reduce((sum, width) => sum + width, 0);
  /** The tab before the chosen one comes first, so that people see what lies on either side; or a part of it. */
  const showChosen = () => {
    const fitting = startOf(index + 1) + 2 * edge - DEVICE_W;
    const x = Math.max(startOf(index - 1), Math.min(startOf(index), fitting));
    scroll.current?.scrollTo({ x, animated: isMotionWanted() });
  };
  const follow = useEffectEvent(showChosen);
  useEffect(() => follow(), [index]);

  const scrolls = tabWidth !== undefined;
  // What shares the width stands there already; what scrolls is loaded at a press.
  const Touchable = scrolls ? TolvyTouchableOpacity : TouchableOpacity;
  const row = tabs.map((tab, at) => (
    <Touchable
      key={at}
      accessibilityRole={TAB_ROLE}
      aria-selected={at === index}
      activeOpacity={scrolls ? 0.6 : 1}
      onPress={() => onChange(at)}
      onLayout={({ nativeEvent }) => {
        widths.current[at] = nativeEvent.layout.width;
        if (at <= index) showChosen();
      }}
      style={[styles.tab, scrolls ? { minWidth: tabWidth, paddingHorizontal: 12 } : styles.equal]}
    >
      <Text numberOfLines={1} style={[styles.name, at === index && [styles.chosen, { color: chosenColor }]]}>
        {tab}
      </Text>
      {at === index && (
        <View style={[styles.bar, { width: barWidth, height: scrolls ? 3 : 2, backgroundColor: barColor }]} />
      )}
    </Touchable>
  ));
  return (
    <View style={[styles.tabs, style]}>
      {scrolls ? (
        <ScrollView
          ref={scroll}
          horizontal
          showsHorizontalScrollIndicator={false}
          accessibilityRole="tablist"
          contentContainerStyle={{ paddingHorizontal: edge }}
        >
          {row}
        </ScrollView>
      ) : (
        <View accessibilityRole="tablist" style={styles.row}>
          {row}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  tabs: {
    height: size.tab,
    borderBottomWidth: hairline,
    borderBottomColor: color.line,
    backgroundColor: color.white,
  },
  row: { flex: 1, flexDirection: 'row' },
  tab: { alignItems: 'center', justifyContent: 'center' },
  equal: { flex: 1, paddingHorizontal: 4 },
  name: { ...text.body, color: color.ink },
  chosen: { fontWeight: 'bold' },
  bar: { position: 'absolute', bottom: 0 },
});
