/*
 * Loads the records of a span of days and shows them as sections for moods, habits, symptoms and
 * memos. The loaded data is turned into four sections, and those without items are left out; if
 * all are empty, one picture with a text takes their place. Headings and item faces are looked up
 * by the code of the section. Only the memos keep state of their own, for being folded or open.
 */
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Loading } from '../../../components/dialogs/Loading';
import { EmptyState } from '../../../components/page/EmptyState';
import { FailedLoad } from '../../../components/page/FailedLoad';
import { useLoaded } from '../../../components/page/useLoaded';
import { Text } from '../../../components/text/Text';
import { color, text } from '../../../components/theme';
import { weekdayText } from '../../../components/weekday';
import { useAppSelector } from '../../../core/store/hooks';
import { useIsSlow } from '../../../core/useIsSlow';
import { I18n } from '../../../i18n/I18n';
import { images } from '../../../images/images';
import { parseUTCTimeToLocalDateTxt, startOfDay } from '../dayStamp';
import { getStatisticAction } from '../diaryActions';
import type { getStatisticEpic } from '../diaryEpics';
import { type DayMemo, type ItemCount, makeStatisticData } from '../diaryStatistics';
import { type DaySpan, spanOf } from '../statisticRange';
import { useItemFace } from '../useItemFace';
import { FoldingGroup } from './FoldingGroup';
import { ImageBadge } from './itemBadges';
import { ItemGrid } from './ItemGrid';
import { SymptomCourse } from './SymptomCourse';

/** What was recorded in a span: how often each item, the course of a symptom, and the memos. */
export function Statistics({ span }: { span: DaySpan }) {
  // The span is turned into the request here, while the symptom course below receives the span
  // itself.
  const { data, isLoading, hasFailed, reload } = useLoaded<typeof getStatisticEpic>(getStatisticAction(spanOf(span)));
  // The loading sign depends on this instead of on loading itself, so that a short wait need not
  // make it flash.
  const isSlow = useIsSlow(isLoading);
  // Checked before the data, so a failure leads to the retry view whether or not there is data.
  if (hasFailed) return <FailedLoad onRetry={reload} />;
  if (!data) return <Loading show={isSlow} />;

  const sections = makeStatisticData(data);
  // Taken by position, so the order in which makeStatisticData returns the sections matters.
  const [mood, habit, symptom, memo] = sections;
  if (sections.every(({ items }) => items.length === 0)) {
    return (
      <EmptyState
        picture={images.bg_image_diary_nodata}
        pictureStyle={styles.picture}
        text={I18n.t('diary.allNoData')}
      />
    );
  }
  return (
    <>
      {mood.items.length > 0 && (
        <Section title={mood.title}>
          <Counts {...mood} />
        </Section>
      )}
      {habit.items.length > 0 && (
        <Section title={habit.title}>
          <Counts {...habit} />
        </Section>
      )}
      {symptom.items.length > 0 && (
        <Section title={symptom.title}>
          <SymptomCourse span={span} symptoms={symptom.items} />
        </Section>
      )}
      {memo.items.length > 0 && (
        <Section title="DiaryC-Diary">
          {memo.items.map((item) => (
            <Memo key={item.diaryDate} memo={item} />
          ))}
        </Section>
      )}
    </>
  );
}

/**
 * The title is a code such as "DiaryC-Diary", not text to show; Section looks up the wording in
 * the store.
 */
interface SectionProps {
  /** The code of the title. */
  title: string;
  children: ReactNode;
}

function Section({ title, children }: SectionProps) {
  const diaryGroup = useAppSelector(({ diary }) => diary.diaryGroup);
  return (
    <View>
      <Text accessibilityRole="header" style={styles.title}>
        {diaryGroup?.[title]}
      </Text>
      {children}
    </View>
  );
}

/**
 * Takes a whole section by spreading it. The item names serve as keys, so they have to be unique
 * within a section.
 */
function Counts({ title, items }: { title: string; items: readonly ItemCount[] }) {
  // The hook is called once for the section and returns a function, which can then be used inside
  // the loop, where a hook could not be called.
  const faceOf = useItemFace(title);
  return (
    <ItemGrid>
      {items.map(({ name, num }) => (
        <ImageBadge key={name} {...faceOf(name)} num={num} />
      ))}
    </ItemGrid>
  );
}

/**
 * One foldable memo. The date is the key in the list, so each memo needs its own date, and its
 * folding state stays with that date.
 */
function Memo({ memo }: { memo: DayMemo }) {
  // The data only sets the starting state; later presses change this copy and leave the loaded
  // data as it was.
  const [isOpen, setOpen] = useState(memo.show);
  // The heading drops the year: "2024/03/05" cut at position 5 leaves "03/05", followed by the
  // weekday, which still needs the full text.
  const day = parseUTCTimeToLocalDateTxt(memo.diaryDate);
  return (
    <FoldingGroup
      title={`${day.slice(5)} ${weekdayText(startOfDay(day))}`}
      isOpen={isOpen}
      onToggle={() => setOpen(!isOpen)}
    >
      <Text style={styles.memo}>{memo.diaryMemo}</Text>
    </FoldingGroup>
  );
}

const styles = StyleSheet.create({
  picture: { width: 187, height: 187 },
  title: { ...text.title, marginTop: 20, marginBottom: 8, marginHorizontal: 16, color: color.ink },
  memo: { ...text.sub, marginBottom: 12, marginHorizontal: 16, color: color.inkSoft },
});
