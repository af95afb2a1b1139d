import { useEffect, useMemo, useRef, useState } from 'react';
import { FlatList, Image, type NativeScrollEvent, type NativeSyntheticEvent, StyleSheet, View } from 'react-native';
import { Text } from '../../../components/text/Text';
import { color, text } from '../../../components/theme';
import { TolvyTouchableOpacity } from '../../../components/touch/TolvyTouchableOpacity';
import { DEVICE_H } from '../../../core/deviceConstants';
import { I18n } from '../../../i18n/I18n';
import { images } from '../../../images/images';
import type { CalendarItem } from '../healthScheduleService';
import { type Day, type TimelineRow, timelineRows } from '../timelineRows';
import { TimelineLine } from './TimelineLine';

/** Browsers never tell that a fling has ended, and send the last event of a scroll about 100 ms late. */
const REST = 150;
const TOLERANCE = 20;

const isCloseToBottom = ({ layoutMeasurement, contentOffset, contentSize }: NativeScrollEvent) =>
  contentOffset.y !== 0 &&
  contentSize.height !== 0 &&
  layoutMeasurement.height + contentOffset.y >= contentSize.height - TOLERANCE;

interface Props {
  days: readonly Day[];
  /** The year has further dates. They are offered to those who have come to rest at the end. */
  hasMore: boolean;
  isLoading: boolean;
  onMore: () => void;
  onOpen: (entry: CalendarItem, date: string) => void;
}

/** The records of a year under their dates. */
export function Timeline({ days, hasMore, isLoading, onMore, onOpen }: Props) {
  const rows = useMemo(() => timelineRows(days), [days]);
  /** The dates at whose end somebody has arrived; with further ones there is another end. */
  const [finished, setFinished] = useState<Props['days']>();
  const reached = useRef<Props['days']>(undefined);
  const list = useRef<FlatList<TimelineRow>>(null);
  const rest = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(rest.current), []);

  const follow = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    if (isCloseToBottom(nativeEvent)) reached.current = days;
    clearTimeout(rest.current);
    rest.current = setTimeout(() => setFinished(reached.current), REST);
  };

  const more = () => {
    // The button goes now, and would leave the keyboard at the top of the page. Phones have nothing to focus here.
    (list.current?.getScrollableNode() as { focus?: () => void } | null)?.focus?.();
    onMore();
  };

  return (
    <View style={styles.page}>
      <FlatList
        ref={list}
        data={rows}
        keyExtractor={(_row, index) => String(index)}
        getItemLayout={(_rows, index) => {
          const { top = 0, height = 0 } = rows[index] ?? {};
          return { length: height, offset: PADDING + top, index };
        }}
        renderItem={({ item }) => <TimelineLine date={item.date} entry={item.entry} onOpen={onOpen} />}
        initialNumToRender={16}
        maxToRenderPerBatch={10}
        windowSize={5}
        scrollEventThrottle={16}
        onScroll={follow}
        tabIndex={0}
        contentContainerStyle={[styles.content, hasMore && styles.continued]}
      />
      {hasMore && !isLoading && finished === days && (
        <TolvyTouchableOpacity accessibilityRole="button" activeOpacity={0.8} onPress={more} style={styles.more}>
          <Image source={images.btn_more} style={styles.moreGround} />
          <Text numberOfLines={1} style={styles.moreText}>
            {I18n.t('healthSchedule.viewMore')}
          </Text>
        </TolvyTouchableOpacity>
      )}
    </View>
  );
}

const PADDING = 16;

const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { paddingTop: PADDING },
  // Room for the button, and in the highest window something to scroll: only the end offers more.
  continued: { minHeight: DEVICE_H, paddingBottom: 88 },
  more: {
    position: 'absolute',
    right: 9,
    bottom: 7,
    width: 73,
    height: 73,
    alignItems: 'center',
    justifyContent: 'center',
  },
  moreGround: { ...StyleSheet.absoluteFill, width: 73, height: 73 },
  moreText: { ...text.sub, color: color.white },
});
