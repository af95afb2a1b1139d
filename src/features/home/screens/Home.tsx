import { useIsFocused } from '@react-navigation/native';
import { useCallback, useEffect, useRef, useState } from 'react';
import { type FlatList, Image, StyleSheet, View } from 'react-native';
import { HeaderButton } from '../../../components/page/HeaderButton';
import { Pager } from '../../../components/page/Pager';
import { ScreenPage } from '../../../components/page/ScreenPage';
import { SyncSign } from '../../../components/page/SyncSign';
import { sharedStyles } from '../../../components/sharedStyles';
import { TolvyTouchableOpacity } from '../../../components/touch/TolvyTouchableOpacity';
import { useAppContext } from '../../../core/AppContext';
import { AppGlobal } from '../../../core/AppGlobal';
import { DEVICE_W } from '../../../core/deviceConstants';
import { isOffline, useAppDispatch, useAppSelector } from '../../../core/store/hooks';
import { useAnswers } from '../../../core/store/useRequest';
import { useForeground } from '../../../core/useForeground';
import { I18n } from '../../../i18n/I18n';
import { spoken } from '../../../i18n/spokenNames';
import { images } from '../../../images/images';
import { useAppNavigation } from '../../../navigation/useAppNavigation';
import { useHeader } from '../../../navigation/useHeader';
import { ChartViewer } from '../../charts/ChartViewer';
import { completeSummary } from '../../charts/completeSummary';
import { handOver } from '../../charts/handedSummary';
import type { RangeSummary } from '../../charts/rangeSummary';
import { firstRanges } from '../../charts/viewer/firstRanges';
import { TYPE_INDEX, type TypeIndex } from '../../charts/vitalSigns';
import { GLUCOSE_WRITES } from '../../glucose/glucoseTypes';
import { shownNames } from '../../healthRecord/cardOrder';
import { MESSAGE_CHANGES } from '../../notification/notificationActions';
import { BookCalendar } from '../components/BookCalendar';
import { CARD_STEP, HomeCard } from '../components/HomeCard';
import { InfoPages } from '../components/InfoPages';
import { CARD_ITEMS, ownRange } from '../homeCards';
import { fetchUnReadMessageCount } from '../homeActions';

const SIGNS = {
  Heartrate: TYPE_INDEX.heartRate,
  BloodPressure: TYPE_INDEX.bloodPressure,
  Exercise: TYPE_INDEX.activity,
  Sleep: TYPE_INDEX.sleep,
  Glucose: TYPE_INDEX.glucose,
} as const;

/** The other vital signs are read, and have no cards. */
const isDrawn = (typeIndex: TypeIndex) => typeIndex === TYPE_INDEX.bloodPressure || typeIndex === TYPE_INDEX.glucose;

/** The order of the cards counts from when the screen is made. */
function readCards() {
  const signs = shownNames(AppGlobal.healthRecordSeqSetting, Boolean(AppGlobal.glucose)).map((name) => SIGNS[name]);
  const cards = signs.filter(isDrawn);
  return { cards, first: cards[0] ?? signs[0] ?? TYPE_INDEX.heartRate };
}

/** Where the list of reservations begins. */
const LIST_TOP = 630;

/** How the person is doing, and what is coming up. */
export function Home() {
  const dispatch = useAppDispatch();
  const { navigate } = useAppNavigation();
  const isSyncing = useAppContext().getSyncStatus();
  const isAway = useAppSelector(isOffline);
  const unread = useAppSelector(({ home }) => home.unReadMessageCount);
  const [{ cards, first }] = useState(readCards);
  const [cardIndex, setCardIndex] = useState<TypeIndex>(first);
  const [summaries, setSummaries] = useState<Partial<Record<TypeIndex, RangeSummary>>>(() => {
    const { glucose } = firstRanges({ typeIndex: TYPE_INDEX.glucose });
    return { [TYPE_INDEX.glucose]: glucose };
  });
  const [toggleChartRefresh, setToggle] = useState(false);
  const [explained, setExplained] = useState<TypeIndex | null>(null);
  const list = useRef<FlatList>(null);

  const isOnTop = useIsFocused();
  const countMessages = useCallback(() => {
    if (!isAway && isOnTop) dispatch(fetchUnReadMessageCount());
  }, [dispatch, isAway, isOnTop]);
  useEffect(countMessages, [countMessages]);
  // Messages come while the app is away, and people read them elsewhere.
  useForeground(countMessages);
  // A list that was left before its last change was done has asked too early.
  useAnswers(MESSAGE_CHANGES, countMessages);
  useAnswers(GLUCOSE_WRITES, () => setToggle((isToggled) => !isToggled));

  const onChangeRange = (summary: RangeSummary, typeIndex: TypeIndex) =>
    setSummaries((former) => ({ ...former, [typeIndex]: { ...former[typeIndex], ...ownRange(summary) } }));
  const figuresOf = (typeIndex: TypeIndex) => completeSummary(summaries[typeIndex]);
  const goToDetail = (typeIndex: TypeIndex) => {
    if (typeIndex !== cardIndex) return;
    navigate(CARD_ITEMS[typeIndex].screenName, { summary: handOver(figuresOf(typeIndex)) });
  };

  useHeader({
    right: (
      <View style={sharedStyles.nav_multi_icons_container}>
        {isSyncing && <SyncSign />}
        <HeaderButton
          side="right"
          isPaired
          name={I18n.t('menu.label.PushNotificationNavigator') + (unread ? `, ${spoken('unread')}` : '')}
          icon={unread ? images.btn_nv_msg_2 : images.btn_nv_msg_1}
          onPress={() => navigate('Notification', { isFromHome: true })}
        />
        {!isSyncing && (
          <HeaderButton
            side="right"
            isPaired
            name={I18n.t('menu.label.IotApplicationNavigator')}
            icon={images.btn_nv_tutorial}
            onPress={() => navigate('IotApplication')}
          />
        )}
      </View>
    ),
  });

  return (
    <ScreenPage>
      <BookCalendar ref={list} top={LIST_TOP}>
        <ChartViewer isHome typeIndex={cardIndex} toggleChartRefresh={toggleChartRefresh} onChange={onChangeRange} />
        <View pointerEvents="box-none" style={styles.cards}>
          <Pager
            name={I18n.t('healthRecord.title')}
            pages={cards}
            pageWidth={CARD_STEP}
            dots="none"
            style={styles.pager}
            onIndexChanged={(index) => setCardIndex(cards[index] ?? first)}
            renderPage={(typeIndex) => (
              <HomeCard
                typeIndex={typeIndex}
                figures={figuresOf(typeIndex)}
                onPress={() => goToDetail(typeIndex)}
                onInfo={() => setExplained(typeIndex)}
              />
            )}
          />
        </View>
        <View style={styles.below}>
          <TolvyTouchableOpacity
            accessibilityRole="button"
            accessibilityLabel={I18n.t('home.bookCalendar.title')}
            onPress={() => list.current?.scrollToOffset({ offset: LIST_TOP })}
            style={styles.down}
          >
            <Image source={images.btn_scroll_down} style={styles.arrow} />
          </TolvyTouchableOpacity>
        </View>
      </BookCalendar>
      <InfoPages typeIndex={explained} doClose={() => setExplained(null)} />
    </ScreenPage>
  );
}

const styles = StyleSheet.create({
  below: { height: 155 },
  down: { marginTop: 103, height: 44, alignItems: 'center', paddingTop: 3 },
  arrow: { width: 32, height: 11 },
  // Higher than the cards by their shadow.
  cards: { position: 'absolute', zIndex: 1, top: 402, width: DEVICE_W },
  pager: { height: 176 },
});
