import { useEffect, useRef } from 'react';
import {
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  Platform,
  ScrollView,
  StyleSheet,
  TouchableOpacity,
  View,
} from 'react-native';
import { Text } from '../text/Text';
import { color, text } from '../theme';
import { adjustable } from '../touch/adjustable';
import { useArrowKeys } from '../touch/useArrowKeys';
import { reportAtRest } from './turning';

const ROW = 44;
const ROWS = 5;
/** Rows above the middle one. */
const MARGIN = Math.floor(ROWS / 2);

const IS_WEB = Platform.OS === 'web';
// Phones say no value of what scrolls: there the view around it is the control, and Android would go on to its rows.
const HIDDEN = { importantForAccessibility: 'no-hide-descendants' } as const;

// The wheel itself is the one stop of the keyboard.
const OUT_OF_TAB_ORDER = { tabIndex: -1 };

// Browsers know no `snapToInterval`; without this a wheel would come to rest between two rows.
const SNAPS_IN_BROWSERS = { scrollSnapType: 'y mandatory' };
const SNAP_STOP = { scrollSnapAlign: 'center' };

interface Props {
  /** What a screen reader calls the wheel. */
  name: string;
  items: readonly string[];
  selected: number;
  onSelect: (index: number) => void;
}

/** A column of choices that people turn, tap or step through with the arrow keys. */
export function Wheel({ name, items, selected, onSelect }: Props) {
  const scroll = useRef<ScrollView>(null);
  const callOff = useRef<() => void>(undefined);
  const shown = useRef(-1);
  /** On its way to what was chosen otherwise. */
  const isLed = useRef(false);

  // Follows the owner, but not what the wheel has reported itself: that would fight the finger.
  useEffect(() => {
    if (shown.current === selected) return;
    isLed.current = shown.current >= 0;
    // It tells of a place that counts no more.
    callOff.current?.();
    scroll.current?.scrollTo({ y: selected * ROW, animated: isLed.current });
    shown.current = selected;
  }, [selected]);
  useEffect(() => () => callOff.current?.(), []);

  const settle = (offset: number) => {
    isLed.current = false;
    const index = Math.min(items.length - 1, Math.max(0, Math.round(offset / ROW)));
    if (index === shown.current) return;
    shown.current = index;
    onSelect(index);
  };
  const follow = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const { y } = nativeEvent.contentOffset;
    callOff.current?.();
    callOff.current = reportAtRest(() => settle(y), !isLed.current);
  };

  const step = (distance: number) => onSelect(Math.min(items.length - 1, Math.max(0, selected + distance)));
  const keys = useArrowKeys({ ArrowUp: () => step(-1), ArrowDown: () => step(1) });
  const control = adjustable({
    name,
    value: selected,
    min: 0,
    max: items.length - 1,
    text: items[selected] ?? '',
    onStep: step,
  });
  return (
    <View {...(!IS_WEB && control)} style={styles.wheel}>
      <ScrollView
        {...(IS_WEB ? { ...control, ...keys } : HIDDEN)}
        ref={scroll}
        nestedScrollEnabled
        snapToInterval={ROW}
        decelerationRate="fast"
        showsVerticalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={follow}
        onLayout={() => scroll.current?.scrollTo({ y: selected * ROW, animated: false })}
        style={styles.scroll}
        contentContainerStyle={styles.content}
      >
        {items.map((item, index) => (
          <TouchableOpacity
            key={`${index}-${item}`}
            {...OUT_OF_TAB_ORDER}
            activeOpacity={0.6}
            onPress={() => onSelect(index)}
            style={styles.row}
          >
            <Text numberOfLines={1} style={[styles.item, index === selected && styles.selected]}>
              {item}
            </Text>
          </TouchableOpacity>
        ))}
      </ScrollView>
      <View pointerEvents="none" style={styles.frame} />
    </View>
  );
}

const styles = StyleSheet.create({
  wheel: { flex: 1 },
  scroll: { ...SNAPS_IN_BROWSERS, height: ROW * ROWS },
  content: { paddingVertical: ROW * MARGIN },
  row: { ...SNAP_STOP, height: ROW, alignItems: 'center', justifyContent: 'center', paddingHorizontal: 4 },
  item: { ...text.body, color: color.inkMuted, textAlign: 'center' },
  selected: { color: color.ink },
  frame: {
    position: 'absolute',
    top: ROW * MARGIN,
    left: 0,
    right: 0,
    height: ROW,
    borderTopWidth: 1,
    borderBottomWidth: 1,
    borderColor: color.line,
  },
});
