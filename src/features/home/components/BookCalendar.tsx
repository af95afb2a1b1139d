import { useIsFocused } from '@react-navigation/native';
import { memo, type ReactNode, type Ref, useEffect, useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { Spinner } from '../../../components/dialogs/Spinner';
import { FailedLoad } from '../../../components/page/FailedLoad';
import { Text } from '../../../components/text/Text';
import { color, hairline, text } from '../../../components/theme';
import { isOffline, useAppDispatch, useAppSelector } from '../../../core/store/hooks';
import { useIsSlow } from '../../../core/useIsSlow';
import { useToday } from '../../../core/useToday';
import { I18n } from '../../../i18n/I18n';
import { images } from '../../../images/images';
import { useAppNavigation } from '../../../navigation/useAppNavigation';
import { DatedRow, datedRowHeight } from '../../reservations/shared/DatedRow';
import { HeadSign } from '../../reservations/shared/DateHead';
import { spanOf } from '../../reservations/shared/spanOf';
import { type BookCalendarItem, dayOf, TYPES } from '../calendarItems';
import { fetchBookCalendarList } from '../homeActions';
import { BookContentModal } from './BookContentModal';

/** What an item is, where, and when. */
function getContentValueByType(item: BookCalendarItem): [what: string, where: string, when: string] {
  switch (item._type) {
    case TYPES.HEALTH:
      return [item.subName || item.progName, item.hospitalName, ''];
    case TYPES.SERVICE:
      return [item.typeName, item.groupName, `${item.startTime} ~ ${item.endTime}`];
    case TYPES.ACTIVITY:
      return [item.name, item.place, spanOf(item, ' ~ ')];
  }
}

const HEAD_HEIGHT = 56;
const ROW_HEIGHT = datedRowHeight();

interface Props {
  ref?: Ref<FlatList<BookCalendarItem>>;
  /** How high is what scrolls with the list. */
  top: number;
  /** What scrolls with the list, above it. */
  children: ReactNode;
}

/** The coming reservations, each of which opens a page of its own. */
export function BookCalendar({ ref, top, children }: Props) {
  const dispatch = useAppDispatch();
  const calendarItems = useAppSelector(({ home }) => home.calendarItems);
  const isAway = useAppSelector(isOffline);
  const [content, setContent] = useState<BookCalendarItem | null>(null);

  // Now or as soon as there is a network; again on another day, and after a change of who takes part in an activity.
  const isOnTop = useIsFocused();
  const changes = useAppSelector(({ bookingActivity }) => bookingActivity.changes);
  const occasion = `${useToday()} ${changes}`;
  const [askedOn, setAskedOn] = useState('');
  const hasAsked = askedOn !== '';
  useEffect(() => {
    if (isAway || !isOnTop || askedOn === occasion) return;
    setAskedOn(occasion);
    dispatch(fetchBookCalendarList());
  }, [dispatch, isAway, isOnTop, askedOn, occasion]);

  return (
    <>
      <FlatList
        ref={ref}
        data={calendarItems}
        keyExtractor={({ _dateTime, _type, _id }) => `${_dateTime}_${_type}_${_id}`}
        getItemLayout={(_items, index) => ({
          length: ROW_HEIGHT,
          offset: top + HEAD_HEIGHT + ROW_HEIGHT * index,
          index,
        })}
        renderItem={({ item }) => <CalendarRow item={item} onOpen={setContent} />}
        windowSize={5}
        ListHeaderComponent={
          <>
            {children}
            <View style={styles.head}>
              <Text accessibilityRole="header" style={styles.title}>
                {I18n.t('home.bookCalendar.title')}
              </Text>
              {(hasAsked || isAway) && <ListState isEmpty={calendarItems.length === 0} hasAsked={hasAsked} />}
            </View>
          </>
        }
        ListFooterComponent={<View style={styles.foot} />}
      />
      <BookContentModal content={content} doClose={() => setContent(null)} />
    </>
  );
}

interface RowProps {
  item: BookCalendarItem;
  onOpen: (item: BookCalendarItem) => void;
}

const CalendarRow = memo(function CalendarRow({ item, onOpen }: RowProps) {
  const { navigate } = useAppNavigation();
  const [what, ...details] = getContentValueByType(item);
  const activityId = item._type === TYPES.ACTIVITY ? item.defineId : '';
  return (
    <DatedRow
      date={dayOf(item).valueOf()}
      signs={
        activityId !== '' && (
          <HeadSign
            name={`${I18n.t('menu.label.QRCode')} ${what}`}
            icon={images.btn_content_qrcode}
            onPress={() => navigate('ActivityQRCode', { activityId })}
          />
        )
      }
      title={what}
      lines={details.filter(Boolean)}
      onPress={() => onOpen(item)}
    />
  );
});

interface StateProps {
  isEmpty: boolean;
  /** Without a network nobody could ask yet. */
  hasAsked: boolean;
}

/** What there is to say besides the rows: that they are on their way, that some are missing, or that there are none. */
function ListState({ isEmpty, hasAsked }: StateProps) {
  const dispatch = useAppDispatch();
  const isLoading = useAppSelector(({ home }) => home.isLoadingCalendar);
  const hasFailed = useAppSelector(({ home }) => home.errorCalendar !== '');
  const isSlow = useIsSlow(isLoading);
  if (hasFailed && !isLoading) return <FailedLoad onRetry={() => dispatch(fetchBookCalendarList())} />;
  if (!isEmpty) return null;
  return (
    <View style={styles.empty}>
      {isSlow && <Spinner size="small" style={styles.waiting} />}
      {!isLoading && (
        <Text numberOfLines={1} style={styles.line}>
          {I18n.t(hasAsked ? 'home.bookCalendar.noData' : 'common.error_getData')}
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  head: { backgroundColor: color.white },
  title: { ...text.heading, marginHorizontal: 16, marginVertical: 14, color: color.ink },
  empty: {
    height: 44,
    justifyContent: 'center',
    paddingHorizontal: 16,
    borderTopWidth: hairline,
    borderTopColor: color.line,
  },
  waiting: { alignSelf: 'flex-start' },
  line: { ...text.sub, color: color.inkSoft },
  foot: { height: 40, borderTopWidth: hairline, borderTopColor: '#BCBCC1' },
});
