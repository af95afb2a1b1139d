import { type ReactNode, useEffect, useRef, useState } from 'react';
import {
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  ScrollView,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { DEVICE_W } from '../../core/deviceConstants';
import { isMotionWanted } from '../overlay/useEntrance';
import { color } from '../theme';
import { useArrowKeys } from '../touch/useArrowKeys';
import { useMouseDrag } from './useMouseDrag';

/** Browsers tell of no end of a scroll, and send its last event about 100 ms late. */
const REST = 150;
/** Browsers report parts of a pixel. */
const TOLERANCE = 2;
/** The neighbours are drawn when the first page has had this time for itself, or at the first movement. */
const HEAD_START = 1000;
/** This part of a page has to be dragged before it turns. */
const ENOUGH = 0.2;

// Browsers know no `snapToInterval`, and would mark texts while the mouse drags.
const SNAPS_IN_BROWSERS = { scrollSnapType: 'x mandatory', userSelect: 'none' } as const;
const SNAP_STOP = { scrollSnapAlign: 'start', scrollSnapStop: 'always' };

interface Props<Page> {
  /** What a screen reader calls the pages together. */
  name: string;
  pages: readonly Page[];
  /** Runs for the page on show and its neighbours only, however many there are. */
  renderPage: (page: Page, index: number) => ReactNode;
  /** Turns to this page when it changes. Whoever sets it follows `onIndexChanged`. */
  index?: number;
  /** Hears once of each page that people turn to, when it has come to rest. */
  onIndexChanged?: (index: number) => void;
  /** For cards that leave room for a part of the next one. */
  pageWidth?: number;
  /** The dots lie over the lower edge of the pages. */
  dots?: 'blue' | 'white' | 'none';
  style?: StyleProp<ViewStyle>;
}

/** Pages side by side, turned with the finger, the mouse or the arrow keys. The last one doesn't lead to the first. */
export function Pager<Page>({
  name,
  pages,
  renderPage,
  index,
  onIndexChanged,
  pageWidth,
  dots = 'blue',
  style,
}: Props<Page>) {
  const scroll = useRef<ScrollView>(null);
  const rest = useRef<ReturnType<typeof setTimeout>>(undefined);
  const [width, setWidth] = useState(DEVICE_W);
  const [current, setCurrent] = useState(index ?? 0);
  const [hasNeighbours, setNeighbours] = useState(false);
  const settled = useRef(current);
  const length = useRef(0);
  const step = pageWidth ?? width;

  const clamp = (page: number) => Math.min(pages.length - 1, Math.max(0, page));
  const turnTo = (page: number) => scroll.current?.scrollTo({ x: clamp(page) * step, animated: isMotionWanted() });

  useEffect(() => {
    if (index === undefined || index === settled.current) return;
    settled.current = index;
    scroll.current?.scrollTo({ x: index * step, animated: isMotionWanted() });
  }, [index, step]);
  useEffect(() => () => clearTimeout(rest.current), []);
  useEffect(() => {
    const timer = setTimeout(() => setNeighbours(true), HEAD_START);
    return () => clearTimeout(timer);
  }, []);

  const follow = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const offset = nativeEvent.contentOffset.x;
    const page = clamp(Math.round(offset / step));
    setCurrent(page);
    setNeighbours(true);
    clearTimeout(rest.current);
    // A finger may rest between two pages, too.
    if (Math.abs(offset - page * step) > TOLERANCE) return;
    rest.current = setTimeout(() => {
      if (page === settled.current) return;
      settled.current = page;
      onIndexChanged?.(page);
    }, REST);
  };
  // At first, and when the window gets another width.
  const keepPlace = (newLength: number) => {
    if (newLength === length.current) return;
    length.current = newLength;
    scroll.current?.scrollTo({ x: settled.current * step, animated: false });
  };

  const keys = useArrowKeys({ ArrowLeft: () => turnTo(current - 1), ArrowRight: () => turnTo(current + 1) });
  const drag = useMouseDrag(scroll, (offset, distance) =>
    turnTo(Math.round(offset / step + Math.sign(distance) * (0.5 - ENOUGH))),
  );
  const beside = hasNeighbours ? 1 : 0;
  const last = current + Math.ceil(width / step) - 1 + beside;
  return (
    <View onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)} style={style}>
      <ScrollView
        {...(pages.length > 1 && keys)}
        {...drag}
        ref={scroll}
        role="group"
        aria-label={name}
        horizontal
        snapToInterval={step}
        disableIntervalMomentum
        decelerationRate="fast"
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={follow}
        onContentSizeChange={keepPlace}
        style={styles.scroll}
        // So that the last page reaches the left edge, too.
        contentContainerStyle={[styles.pages, { paddingRight: width - step }]}
      >
        {pages.map((page, at) => (
          <View key={at} style={[styles.page, { width: step }]}>
            {at >= current - beside && at <= last && renderPage(page, at)}
          </View>
        ))}
      </ScrollView>
      {pages.length > 1 && dots !== 'none' && (
        <View accessible role="img" aria-label={`${current + 1} / ${pages.length}`} style={styles.dots}>
          {pages.map((_, at) => (
            <View key={at} style={[styles.dot, looks[dots], at === current && styles.current]} />
          ))}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  scroll: { ...SNAPS_IN_BROWSERS, flexGrow: 1 },
  page: { ...SNAP_STOP, height: '100%' },
  pages: { height: '100%' },
  dots: { position: 'absolute', bottom: 16, alignSelf: 'center', flexDirection: 'row', gap: 9, pointerEvents: 'none' },
  dot: { width: 7, height: 7, borderRadius: 4, opacity: 0.32 },
  current: { opacity: 1 },
});

const looks = StyleSheet.create({
  blue: { backgroundColor: color.primary },
  white: { backgroundColor: color.white },
});
