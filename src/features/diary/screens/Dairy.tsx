import { type ReactNode, useState } from 'react';
import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { CalendarHeader } from '../../../components/calendar/CalendarHeader';
import { CalendarPicker } from '../../../components/calendar/CalendarPicker';
import { EmptyState } from '../../../components/page/EmptyState';
import { FailedLoad } from '../../../components/page/FailedLoad';
import { HeaderButton } from '../../../components/page/HeaderButton';
import { PageFooter, WideButton } from '../../../components/page/PageFooter';
import { ScreenPage } from '../../../components/page/ScreenPage';
import { sharedStyles } from '../../../components/sharedStyles';
import { Text } from '../../../components/text/Text';
import { color, hairline, lift, radius, size, text } from '../../../components/theme';
import { TolvyTouchableOpacity } from '../../../components/touch/TolvyTouchableOpacity';
import { useAppSelector } from '../../../core/store/hooks';
import { useIsSlow } from '../../../core/useIsSlow';
import { I18n } from '../../../i18n/I18n';
import { images } from '../../../images/images';
import { useAppNavigation } from '../../../navigation/useAppNavigation';
import { useHeader } from '../../../navigation/useHeader';
import { FooterLink } from '../components/FooterLink';
import { ImageBadge } from '../components/itemBadges';
import { ItemGrid } from '../components/ItemGrid';
import { dayOf, shiftDay, startOfDay } from '../dayStamp';
import { iconOf } from '../diaryIcons';
import type { DiaryEntry } from '../diaryService';
import { entryItems, type RecordedItem } from '../entryItems';
import { useDiaryDay } from '../useDiaryDay';
import { useToday } from '../../../core/useToday';

/** The health diary, day by day. */
export function Dairy() {
  const { navigate } = useAppNavigation();
  const { day, showDay, hasEntries, entry, isEmpty, isLoading, hasFailed, retry, openList } = useDiaryDay();
  const isSlow = useIsSlow(isLoading);
  const [isCalendarOpen, setCalendarOpen] = useState(false);
  const today = useToday();
  const start = startOfDay(day);

  useHeader({
    right: (
      <View style={sharedStyles.nav_multi_icons_container}>
        {hasEntries && (
          <HeaderButton
            side="right"
            isPaired
            name={I18n.t('diaryStatistic.title')}
            icon={images.btn_nv_statistic}
            onPress={() => navigate('DiaryStatistic')}
          />
        )}
        <HeaderButton
          side="right"
          isPaired
          name={I18n.t('diarySetting.title')}
          icon={images.btn_nv_glucose_setting}
          onPress={() => navigate('DiarySetting')}
        />
      </View>
    ),
  });

  return (
    <ScreenPage isLoading={isSlow}>
      <CalendarHeader
        title={day}
        isDisabledNextBtn={day >= today}
        onPrevious={() => showDay(shiftDay(day, -1))}
        onNext={() => showDay(shiftDay(day, 1))}
        onPressTitle={() => setCalendarOpen(true)}
        arrowWidth={60}
        titleStyle={styles.date}
        style={styles.dateBar}
      />
      <ScrollView style={styles.page} contentContainerStyle={styles.content}>
        {hasFailed && <FailedLoad onRetry={retry} />}
        {entry && <Entry entry={entry} />}
        {isEmpty && <NoEntry text={I18n.t('diary.allNoData')} />}
        {entry === null && <NoEntry text={I18n.t('diary.todayNoData')} />}
      </ScrollView>
      <PageFooter>
        {hasEntries && <FooterLink role="link" label={I18n.t('diary.showMore')} onPress={openList} />}
        <View style={styles.add}>
          <WideButton
            label={I18n.t('diary.add')}
            onPress={() => navigate('DiaryAdd', { model: { date: start.getTime() } })}
          />
        </View>
      </PageFooter>
      <CalendarPicker
        isVisible={isCalendarOpen}
        dateRange={[start, start]}
        onSelectDate={([date]) => showDay(dayOf(date))}
        onClose={() => setCalendarOpen(false)}
      />
    </ScreenPage>
  );
}

const NoEntry = ({
  text: words,
  picture = images.bg_image_diary_nodata,
}: {
  text: string;
  picture?: number | object;
}) => <EmptyState text={words} picture={picture} pictureStyle={styles.picture} />;

function Entry({ entry }: { entry: DiaryEntry }) {
  const { navigate } = useAppNavigation();
  const settingList = useAppSelector(({ diary }) => diary.settingList);
  const { moods, habits, symptoms } = entryItems(entry, settingList);
  const isNeedEdit = habits.length + symptoms.length === 0;
  return (
    <>
      <View style={styles.moodRow}>
        <View style={styles.moods}>
          {moods.map((mood) => (
            <View key={mood.id} style={styles.mood}>
              <Image source={iconOf(mood)} style={styles.moodIcon} />
              <Text style={styles.moodName}>{mood.itemName}</Text>
            </View>
          ))}
        </View>
        <TolvyTouchableOpacity
          accessibilityRole="button"
          accessibilityLabel={I18n.t('diaryEdit.title')}
          onPress={() => navigate('DiaryEdit', { model: { detail: entry } })}
          style={styles.edit}
        >
          <Image source={images.btn_content_edit} style={styles.editIcon} />
        </TolvyTouchableOpacity>
      </View>
      <ItemCard title="DiaryC-Habit" items={habits} />
      <ItemCard title="DiaryC-Symptom" items={symptoms} hasSeverity />
      {entry.diaryMemo ? (
        <Card title="DiaryC-Diary">
          <Text style={styles.memo}>{entry.diaryMemo}</Text>
        </Card>
      ) : (
        isNeedEdit && <NoEntry text={I18n.t('diary.onlyMood')} picture={images.bg_image_diary_onlymood} />
      )}
    </>
  );
}

interface CardProps {
  /** The code of the title. */
  title: string;
  children: ReactNode;
}

function Card({ title, children }: CardProps) {
  const diaryGroup = useAppSelector(({ diary }) => diary.diaryGroup);
  return (
    <View style={styles.card}>
      <Text accessibilityRole="header" style={styles.title}>
        {diaryGroup?.[title]}
      </Text>
      {children}
    </View>
  );
}

interface ItemCardProps {
  title: string;
  items: readonly RecordedItem[];
  hasSeverity?: boolean;
}

const ItemCard = ({ title, items, hasSeverity }: ItemCardProps) =>
  items.length > 0 && (
    <Card title={title}>
      <ItemGrid>
        {items.map((item) => (
          <ImageBadge
            key={item.id}
            source={iconOf(item)}
            content={item.itemName}
            severity={hasSeverity ? item.severity : undefined}
          />
        ))}
      </ItemGrid>
    </Card>
  );

const styles = StyleSheet.create({
  dateBar: {
    height: size.tab,
    borderBottomWidth: hairline,
    borderBottomColor: color.line,
    backgroundColor: color.white,
  },
  date: { ...text.body, color: color.primary, fontWeight: 'normal' },
  page: { flex: 1 },
  content: { flexGrow: 1, paddingBottom: 16 },
  picture: { width: 187, height: 187, marginTop: 96 },
  moodRow: { minHeight: 76, paddingHorizontal: 16, flexDirection: 'row', alignItems: 'center' },
  moods: { flex: 1 },
  mood: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  moodIcon: { width: 44, height: 44 },
  moodName: { ...text.heading, flex: 1, color: color.ink },
  edit: {
    ...lift,
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 22,
    backgroundColor: color.white,
  },
  editIcon: { width: 24, height: 24 },
  card: {
    ...lift,
    marginHorizontal: 16,
    marginBottom: 12,
    paddingVertical: 16,
    borderRadius: radius.card,
    backgroundColor: color.white,
  },
  title: { ...text.title, marginBottom: 12, marginHorizontal: 16, color: color.ink },
  memo: { ...text.reading, marginHorizontal: 16, color: color.ink },
  add: { width: 85, marginLeft: 'auto', flexDirection: 'row' },
});
