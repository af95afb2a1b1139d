import { useEffect, useRef, useState } from 'react';
import { Image, StyleSheet, TouchableOpacity, View } from 'react-native';
import { Spinner } from '../../../components/dialogs/Spinner';
import { sharedStyles } from '../../../components/sharedStyles';
import { Text } from '../../../components/text/Text';
import { color, hairline, text } from '../../../components/theme';
import { AppGlobal } from '../../../core/AppGlobal';
import { isOffline, useAppDispatch, useAppSelector } from '../../../core/store/hooks';
import { useIsSlow } from '../../../core/useIsSlow';
import { I18n } from '../../../i18n/I18n';
import type { TextKey } from '../../../i18n/zh-TW';
import { images } from '../../../images/images';
import { useAppNavigation } from '../../../navigation/useAppNavigation';
import { type BookCalendarItem, dayOf, TYPES } from '../calendarItems';
import { fetchBookCalendarList } from '../homeActions';
import { spanOf } from '../shared/spanOf';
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

/** The coming reservations, each of which opens a page of its own. */
export function BookCalendar() {
  const dispatch = useAppDispatch();
  const { navigate } = useAppNavigation();
  const { calendarItems, errorCalendar, isLoadingCalendar } = useAppSelector(({ home }) => home);
  const isAway = useAppSelector(isOffline);
  const [content, setContent] = useState<BookCalendarItem | null>(null);

  // Once: now, or as soon as there is a network.
  const hasAsked = useRef(false);
  useEffect(() => {
    if (isAway || hasAsked.current) return;
    hasAsked.current = true;
    dispatch(fetchBookCalendarList());
  }, [dispatch, isAway]);

  const isSlow = useIsSlow(isLoadingCalendar);
  const isEmpty = calendarItems.length === 0;
  return (
    <View style={styles.list}>
      <Text accessibilityRole="header" style={styles.title}>
        {I18n.t('home.bookCalendar.title')}
      </Text>
      {isEmpty && (
        <View style={styles.empty}>
          {isSlow && <Spinner size="small" style={styles.waiting} />}
          {!isLoadingCalendar && (
            <Text numberOfLines={1} style={styles.line}>
              {I18n.t(errorCalendar || isAway ? 'common.error_getData' : 'home.bookCalendar.noData')}
            </Text>
          )}
        </View>
      )}
      {calendarItems.map((item) => (
        <CalendarItem
          key={`${item._dateTime}_${item._type}_${item._id}`}
          item={item}
          onOpen={() => setContent(item)}
          onShowCode={(activityId) => navigate('ActivityQRCode', { activityId })}
        />
      ))}
      <BookContentModal content={content} doClose={() => setContent(null)} />
    </View>
  );
}

interface ItemProps {
  item: BookCalendarItem;
  onOpen: () => void;
  onShowCode: (activityId: string) => void;
}

function CalendarItem({ item, onOpen, onShowCode }: ItemProps) {
  const [what, ...details] = getContentValueByType(item);
  const day = dayOf(item);
  const weekday = I18n.t(`common.days.${day.day() || 7}` as TextKey);
  return (
    <View>
      <View style={[sharedStyles.th, styles.head]}>
        <Text style={sharedStyles.thTxt}>{`${day.format(AppGlobal.formatDate)} ${weekday}`}</Text>
        {item._type === TYPES.ACTIVITY && item.defineId !== '' && (
          <TouchableOpacity
            accessibilityRole="button"
            accessibilityLabel={`${I18n.t('menu.label.QRCode')} ${what}`}
            onPress={() => onShowCode(item.defineId)}
            style={styles.code}
          >
            <Image source={images.btn_content_qrcode} style={sharedStyles.iconArror} />
          </TouchableOpacity>
        )}
      </View>
      <TouchableOpacity accessibilityRole="button" activeOpacity={0.6} onPress={onOpen} style={styles.row}>
        <View style={styles.texts}>
          <Text numberOfLines={1} style={styles.what}>
            {what}
          </Text>
          {details.filter(Boolean).map((detail) => (
            <Text key={detail} numberOfLines={1} style={styles.detail}>
              {detail}
            </Text>
          ))}
        </View>
        <Image source={images.ic_tablecell_arrow_right} style={styles.arrow} />
      </TouchableOpacity>
    </View>
  );
}

const styles = StyleSheet.create({
  list: { marginBottom: 40, borderBottomWidth: hairline, borderBottomColor: '#BCBCC1', backgroundColor: color.white },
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
  head: { justifyContent: 'space-between' },
  code: { width: 48, height: 40, alignItems: 'center', justifyContent: 'center' },
  row: { minHeight: 110, flexDirection: 'row', alignItems: 'center', paddingHorizontal: 16, gap: 12 },
  texts: { flex: 1 },
  what: { ...text.body, color: color.ink },
  detail: { ...text.caption, lineHeight: 22, color: color.inkSoft },
  arrow: { width: 8, height: 13 },
});
