import { useEffect, useRef, useState } from 'react';
import { ListEnd } from './ListEnd';
import {
  FlatList,
  type FlatListProps,
  Image,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  StyleSheet,
  View,
} from 'react-native';
import { DEVICE_H } from '../../core/deviceConstants';
import { I18n } from '../../i18n/I18n';
import { images } from '../../images/images';
import { Text } from '../text/Text';
import { color, text } from '../theme';
import { TolvyTouchableOpacity } from '../touch/TolvyTouchableOpacity';

/** Browsers never tell that a fling has ended, and send the last event of a scroll about 100 ms late. */
const REST = 150;
const TOLERANCE = 20;

const isCloseToBottom = ({ layoutMeasurement, contentOffset, contentSize }: NativeScrollEvent) =>
  contentOffset.y !== 0 &&
  contentSize.height !== 0 &&
  layoutMeasurement.height + contentOffset.y >= contentSize.height - TOLERANCE;

export interface Paging {
  /** There is a further page. It is offered to those who have come to rest at the end of the rows. */
  hasMore?: boolean;
  isLoading?: boolean;
  onMore?: () => void;
  /** How far the button floats above the lower edge. */
  moreBottom?: number;
}

interface Props<Row> extends Omit<FlatListProps<Row>, 'data' | 'onScroll'>, Paging {
  /** A new array means new rows, whose end has yet to be reached. */
  data: readonly Row[];
}

/** A virtual list whose rows come page by page, each at the press of a button. */
export function PagedList<Row>({
  data,
  hasMore = false,
  isLoading = false,
  onMore,
  moreBottom = 7,
  contentContainerStyle,
  ...props
}: Props<Row>) {
  /** The rows at whose end somebody has arrived. */
  const [finished, setFinished] = useState<Props<Row>['data']>();
  const reached = useRef<Props<Row>['data']>(undefined);
  const list = useRef<FlatList<Row>>(null);
  const rest = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(rest.current), []);

  const follow = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    if (isCloseToBottom(nativeEvent)) reached.current = data;
    clearTimeout(rest.current);
    rest.current = setTimeout(() => setFinished(reached.current), REST);
  };

  const more = () => {
    // The button goes now, and would leave the keyboard at the top of the page. Phones have nothing to focus here.
    (list.current?.getScrollableNode() as { focus?: () => void } | null)?.focus?.();
    onMore?.();
  };

  return (
    <View style={styles.page}>
      <FlatList
        ListFooterComponent={ListEnd}
        {...props}
        ref={list}
        data={data}
        scrollEventThrottle={16}
        onScroll={follow}
        tabIndex={0}
        // Room for the button, and in the highest window something to scroll: only the end offers more.
        contentContainerStyle={[
          contentContainerStyle,
          hasMore && { minHeight: DEVICE_H, paddingBottom: moreBottom + 81 },
        ]}
      />
      {hasMore && !isLoading && finished === data && (
        <TolvyTouchableOpacity
          accessibilityRole="button"
          activeOpacity={0.8}
          onPress={more}
          style={[styles.more, { bottom: moreBottom }]}
        >
          <Image source={images.btn_more} style={styles.moreGround} />
          <Text numberOfLines={1} style={styles.moreText}>
            {I18n.t('healthSchedule.viewMore')}
          </Text>
        </TolvyTouchableOpacity>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  more: {
    position: 'absolute',
    right: 9,
    width: 73,
    height: 73,
    alignItems: 'center',
    justifyContent: 'center',
  },
  moreGround: { ...StyleSheet.absoluteFill, width: 73, height: 73 },
  moreText: { ...text.sub, color: color.white },
});
