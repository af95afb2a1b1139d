/*
 * Draws one diary entry as a row: a pressable head with mood and date, then the memo, the habits
 * and the symptoms, each left out when empty. The entry's items are sorted into these kinds with
 * the help of the settings in the store. Whether the symptoms are expanded is decided by the
 * parent, which hears of presses through the two callbacks. The memo is the one part that opens
 * its full content by itself, in an alert.
 */
import { memo } from 'react';
import { Image, StyleSheet, TouchableOpacity, View } from 'react-native';
import { showAlert } from '../../../components/dialogs/showAlert';
import { Text } from '../../../components/text/Text';
import { color, text } from '../../../components/theme';
import { Opener } from '../../../components/touch/Opener';
import { TolvyTouchableOpacity } from '../../../components/touch/TolvyTouchableOpacity';
import { weekdayText } from '../../../components/weekday';
import { useAppSelector } from '../../../core/store/hooks';
import { I18n } from '../../../i18n/I18n';
import { images } from '../../../images/images';
import { parseUTCTimeToLocalDateTxt, startOfDay } from '../dayStamp';
import { iconOf } from '../diaryIcons';
import type { DiaryEntry } from '../diaryService';
import { entryItems } from '../entryItems';
import { cutMemo } from '../memoText';
import { ImageBadge } from './itemBadges';
import { COLUMNS, ItemGrid } from './ItemGrid';

/**
 * The row is memoized, so it skips redrawing only while the parent passes the same entry and the
 * same functions. An inline arrow function for either callback would redraw the row with each
 * render of the list.
 */
interface Props {
  entry: DiaryEntry;
  /** Shows every symptom, not only the first row of them. */
  isExpanded: boolean;
  /**
   * Both callbacks receive the entry, so one function can serve all rows instead of a new one for
   * each.
   */
  onOpen: (entry: DiaryEntry) => void;
  /**
   * Called only from the button for showing all symptoms, which is there while the row is
   * collapsed and has more symptoms than fit in one row. With five columns, five symptoms show no
   * button; seven show the first five and the button.
   */
  onExpand: (entry: DiaryEntry) => void;
}

/** A day in the list of all entries. */
export const EntryRow = memo(function EntryRow({ entry, isExpanded, onOpen, onExpand }: Props) {
  // Supplies the section headings by code; while it is missing the headings are empty but the
  // items still appear.
  const diaryGroup = useAppSelector(({ diary }) => diary.diaryGroup);
  // Selected separately from the titles, so that each selector returns a stored value. Building a
  // new object in one selector would look like a change at each store update.
  const settingList = useAppSelector(({ diary }) => diary.settingList);
  const { moods, habits, symptoms } = entryItems(entry, settingList);
  // Only the first mood is shown. Without one the head falls back to the picture for no mood and
  // has no label for it.
  const [mood] = moods;
  // The stored UTC time becomes a local day text first, and the weekday is worked out from that
  // text, so that date and weekday name the same day.
  const day = parseUTCTimeToLocalDateTxt(entry.diaryDate);
  return (
    <View style={styles.entry}>
      <TolvyTouchableOpacity
        accessibilityRole="link"
        activeOpacity={0.6}
        onPress={() => onOpen(entry)}
        style={styles.head}
      >
        <Image
          source={mood ? iconOf(mood) : images.ic_mood_nomood}
          accessibilityLabel={mood?.itemName}
          style={styles.mood}
        />
        <View style={styles.date}>
          <Text style={styles.day}>{day}</Text>
          <Text style={styles.weekday}>{weekdayText(startOfDay(day))}</Text>
        </View>
        <Image source={images.ic_tablecell_arrow_right_blue} style={styles.arrow} />
      </TolvyTouchableOpacity>
      {entry.diaryMemo && <Memo memo={entry.diaryMemo} isAlone={habits.length + symptoms.length === 0} />}
      {habits.length > 0 && (
        <>
          <Text accessibilityRole="header" style={styles.title}>
            {diaryGroup?.['DiaryC-Habit']}
          </Text>
          <ItemGrid>
            {habits.map((habit) => (
              <ImageBadge key={habit.id} source={iconOf(habit)} content={habit.itemName} />
            ))}
          </ItemGrid>
        </>
      )}
      {symptoms.length > 0 && (
        <>
          <View style={styles.titleRow}>
            <Text accessibilityRole="header" style={styles.title}>
              {diaryGroup?.['DiaryC-Symptom']}
            </Text>
            {!isExpanded && symptoms.length > COLUMNS && (
              <TouchableOpacity accessibilityRole="button" onPress={() => onExpand(entry)} style={styles.showAll}>
                <Text style={styles.link}>{I18n.t('diaryAllData.showAll')}</Text>
              </TouchableOpacity>
            )}
          </View>
          <ItemGrid>
            {(isExpanded ? symptoms : symptoms.slice(0, COLUMNS)).map((symptom) => (
              <ImageBadge
                key={symptom.id}
                source={iconOf(symptom)}
                content={symptom.itemName}
                severity={symptom.severity}
              />
            ))}
          </ItemGrid>
        </>
      )}
    </View>
  );
});

/** They fill the second line up to the word that leads on. */
const DOTS = '.'.repeat(107);

/** A long one is cut where more stands below it. */
function Memo({ memo, isAlone }: { memo: string; isAlone: boolean }) {
  // A memo with no habits or symptoms below it is not cut at all. Otherwise cutMemo decides, and
  // null from it means that the memo is shown whole, as plain text that cannot be pressed.
  const beginning = isAlone ? null : cutMemo(memo);
  if (beginning === null) return <Text style={styles.memo}>{memo}</Text>;
  // The beginning is followed by more dots than needed; the limit of two lines clips the surplus,
  // and the word for more lies over the end of the second line. The label replaces all this for a
  // screen reader, which would otherwise meet the row of dots. A press shows the whole memo, not
  // the cut one.
  return (
    <Opener
      accessibilityRole="button"
      accessibilityLabel={`${beginning}… ${I18n.t('common.more')}`}
      activeOpacity={0.6}
      onPress={() => showAlert({ title: I18n.t('diaryAllData.diary'), content: memo })}
    >
      <Text numberOfLines={2} style={styles.memo}>
        {beginning}
        <Text style={BREAKS_ANYWHERE}>{DOTS}</Text>
      </Text>
      <Text style={styles.more}>{I18n.t('common.more')}</Text>
    </Opener>
  );
}

// Browsers would move all the dots to the next line.
const BREAKS_ANYWHERE = { lineBreak: 'anywhere' } as object;

/**
 * The word for more shares the memo's text style and sits at the bottom right, so that it lines up
 * with the second line. Its white background hides the dots beneath and has to match that of the
 * entry.
 */
const styles = StyleSheet.create({
  entry: { paddingHorizontal: 16, paddingBottom: 16, backgroundColor: color.white },
  head: { minHeight: 60, flexDirection: 'row', alignItems: 'center', gap: 12 },
  mood: { width: 32, height: 32 },
  date: { flex: 1 },
  day: { ...text.title, color: color.ink },
  weekday: { ...text.caption, color: color.inkMuted },
  arrow: { width: 8, height: 13 },
  memo: { ...text.sub, color: color.ink },
  more: {
    ...text.sub,
    position: 'absolute',
    right: 0,
    bottom: 0,
    paddingLeft: 8,
    color: color.primary,
    backgroundColor: color.white,
  },
  titleRow: { flexDirection: 'row', alignItems: 'flex-end', justifyContent: 'space-between' },
  title: { ...text.caption, marginTop: 16, marginBottom: 8, color: color.inkMuted },
  showAll: { minHeight: 44, paddingLeft: 16, paddingBottom: 8, justifyContent: 'flex-end' },
  link: { ...text.sub, color: color.primary },
});
