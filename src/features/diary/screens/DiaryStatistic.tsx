import { useState } from 'react';
import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { CalendarHeader } from '../../../components/calendar/CalendarHeader';
import { ScreenPage } from '../../../components/page/ScreenPage';
import { Tabs } from '../../../components/page/Tabs';
import { sharedStyles } from '../../../components/sharedStyles';
import { color, hairline, size, text } from '../../../components/theme';
import { TolvyTouchableOpacity } from '../../../components/touch/TolvyTouchableOpacity';
import { useAppSelector } from '../../../core/store/hooks';
import { I18n } from '../../../i18n/I18n';
import { images } from '../../../images/images';
import { useAppNavigation } from '../../../navigation/useAppNavigation';
import { Statistics } from '../components/Statistics';
import { dayOf } from '../dayStamp';
import { isDisabled, lastDays, OWN_RANGE, type DaySpan, turnRange } from '../statisticRange';

/** What was recorded in some days, and how often. */
export function DiaryStatistic() {
  const { navigate } = useAppNavigation();
  // Each choice of days asks anew, also for the same ones.
  const [{ range, turn }, setShown] = useState(() => ({ range: lastDays(1), turn: 0 }));
  const setDateRange = (next: DaySpan) => setShown({ range: next, turn: turn + 1 });

  const dateRangeData = useAppSelector(({ diary }) => diary.dateRangeData);
  const [taken, setTaken] = useState(dateRangeData);
  if (dateRangeData !== taken) {
    const [preDay = 0, curDay = 0, rangeIndex = 0, rangeValue = 0] = dateRangeData;
    setTaken(dateRangeData);
    setDateRange({ preDay, curDay, rangeIndex, rangeValue });
  }

  return (
    <ScreenPage style={styles.page}>
      <View style={styles.tabs}>
        <Tabs
          tabs={[I18n.t('diaryStatistic.week'), I18n.t('diaryStatistic.twoWeek'), I18n.t('diaryStatistic.thirtyDay')]}
          index={range.rangeIndex}
          barColor={color.ink}
          onChange={(index) => setDateRange(lastDays(index))}
          style={styles.ranges}
        />
        <TolvyTouchableOpacity
          accessibilityRole="button"
          accessibilityLabel={I18n.t('diarySearch.title')}
          onPress={() => navigate('DiarySearch', { model: range })}
          style={styles.search}
        >
          <Image source={images.btn_nv_search} style={sharedStyles.nav_icon} />
          {range.rangeIndex === OWN_RANGE && <View style={styles.bar} />}
        </TolvyTouchableOpacity>
      </View>
      <CalendarHeader
        title={`${dayOf(range.preDay)} ~ ${dayOf(range.curDay)}`}
        isDisabledNextBtn={isDisabled(range)}
        onPrevious={() => setDateRange(turnRange(range, -1))}
        onNext={() => setDateRange(turnRange(range, 1))}
        arrowWidth={60}
        titleStyle={styles.days}
        style={styles.dateRow}
      />
      <ScrollView contentContainerStyle={styles.content}>
        <Statistics key={turn} span={range} />
      </ScrollView>
    </ScreenPage>
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: color.white },
  tabs: { flexDirection: 'row' },
  ranges: { flex: 3 },
  search: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    borderBottomWidth: hairline,
    borderBottomColor: color.line,
  },
  bar: { position: 'absolute', bottom: 0, width: 40, height: 2, backgroundColor: color.ink },
  dateRow: { height: size.row },
  days: { ...text.body, fontWeight: 'normal' },
  content: { flexGrow: 1, paddingBottom: 32 },
});
