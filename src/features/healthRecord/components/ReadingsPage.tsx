import dayjs from 'dayjs';
import advancedFormat from 'dayjs/plugin/advancedFormat';
import { useCallback } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { Loading } from '../../../components/dialogs/Loading';
import { EmptyState } from '../../../components/page/EmptyState';
import { FailedLoad } from '../../../components/page/FailedLoad';
import { FullPage } from '../../../components/page/FullPage';
import { ListEnd } from '../../../components/page/ListEnd';
import { Text } from '../../../components/text/Text';
import { color, hairline, text } from '../../../components/theme';
import { AppGlobal } from '../../../core/AppGlobal';
import type { RangeType } from '../../../core/appConstants';
import { IS_SMALLER_DEVICE } from '../../../core/deviceConstants';
import { I18n } from '../../../i18n/I18n';
import { IS_EN, transferSourceName } from '../../../i18n/localeUtils';
import { NO_VALUE, type Span } from '../dayRecords';
import { type ReadingKind, type Readings } from '../readings';
import { useRead } from '../shared/useRead';

// "1st" is no format of the bare library.
dayjs.extend(advancedFormat);

const ROW_HEIGHT = 60;
const NOTHING: Readings = { rows: [], extremes: [] };

interface Props {
  kind: ReadingKind;
  /** The day or, in a year, the month; null closes the page. */
  date: Date | null;
  rangeType: RangeType;
  closeModal: () => void;
}

/** Every single reading of a day or month. */
export const ReadingsPage = ({ kind, date, rangeType, closeModal }: Props) => (
  <FullPage isVisible={date !== null} title={I18n.t(kind.title)} onClose={closeModal}>
    {date && <ReadingList kind={kind} date={date} rangeType={rangeType} />}
  </FullPage>
);

function ReadingList({ kind, date, rangeType }: Omit<Props, 'date' | 'closeModal'> & { date: Date }) {
  const read = useCallback(() => kind.load(date, rangeType), [kind, date, rangeType]);
  const { value: { rows, extremes } = NOTHING, hasFailed, isLoading, retry } = useRead(read);
  const isYear = rangeType === 'year';
  const dayAndTime = IS_EN ? 'Do HH:mm' : `DD[${I18n.t('healthRecord.date.day')}] HH:mm`;
  const timeFormat = isYear ? dayAndTime : AppGlobal.formatTime;

  const none = hasFailed ? <FailedLoad onRetry={retry} /> : <EmptyState text={I18n.t('healthRecord.noData')} />;

  return (
    <View style={styles.page}>
      <View style={styles.head}>
        <Text style={[styles.headText, styles.time]}>
          {dayjs(date).format(isYear ? AppGlobal.formatMonth : AppGlobal.formatDate)}
        </Text>
        <Text style={styles.headText}>{kind.columns.map((column) => I18n.t(column)).join(' / ')}</Text>
      </View>
      <FlatList
        ListFooterComponent={ListEnd}
        tabIndex={0}
        data={rows}
        contentContainerStyle={rows.length === 0 && styles.page}
        ListEmptyComponent={isLoading ? null : none}
        keyExtractor={({ uuid }) => uuid}
        getItemLayout={(_rows, index) => ({ length: ROW_HEIGHT, offset: ROW_HEIGHT * index, index })}
        renderItem={({ item: { startDate, sourceName, values, level } }) => (
          <View style={styles.row}>
            <View style={styles.time}>
              <Text numberOfLines={1} style={styles.note}>
                {transferSourceName(sourceName ?? '')}
              </Text>
              <Text style={styles.value}>{dayjs(startDate * 1000).format(timeFormat)}</Text>
            </View>
            {!level ? (
              <Single value={values[0] ?? null} extremes={extremes[0]} />
            ) : (
              <>
                <Value value={values[0] ?? null} extremes={extremes[0]} isRight />
                <Text style={styles.stroke}>/</Text>
                <Value value={values[1] ?? null} extremes={extremes[1]} />
                <View style={styles.level}>
                  <View style={[styles.dot, { backgroundColor: level.dot }]} />
                  <Text numberOfLines={2} style={styles.levelText}>
                    {level.label}
                  </Text>
                </View>
              </>
            )}
          </View>
        )}
      />
      <Loading show={isLoading} />
    </View>
  );
}

interface ValueProps {
  value: number | null;
  extremes?: Span;
}

/** What stands above a value that no other one passes. */
const markOf = ({ value, extremes: [low, high] = [null, null] }: ValueProps) => {
  if (value === null) return null;
  if (value === high) return { text: I18n.t('healthRecord.heartRhythm.higher'), dot: '#FF5656' };
  return value === low ? { text: I18n.t('healthRecord.heartRhythm.lower'), dot: '#569DFF' } : null;
};

const Value = ({ isRight = false, ...props }: ValueProps & { isRight?: boolean }) => (
  <View style={[styles.cell, isRight && styles.right]}>
    <Text numberOfLines={1} style={styles.note}>
      {markOf(props)?.text}
    </Text>
    <Text style={styles.value}>{props.value ?? NO_VALUE}</Text>
  </View>
);

/** The only value of a reading has room for a dot. */
function Single(props: ValueProps) {
  const mark = markOf(props);
  return (
    <View style={styles.single}>
      <View style={styles.mark}>
        {mark && <View style={[styles.dot, { backgroundColor: mark.dot }]} />}
        <Text style={styles.note}>{mark?.text}</Text>
      </View>
      <Text style={styles.value}>{props.value ?? NO_VALUE}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  head: {
    minHeight: 44,
    paddingHorizontal: 16,
    flexDirection: 'row',
    alignItems: 'center',
    borderBottomWidth: hairline,
    borderBottomColor: color.bandLine,
    backgroundColor: color.band,
  },
  headText: { ...text.sub, color: color.inkMuted },
  row: {
    height: ROW_HEIGHT,
    paddingHorizontal: 16,
    flexDirection: 'row',
    alignItems: 'center',
    borderBottomWidth: hairline,
    borderBottomColor: color.bandLine,
  },
  // The classes of blood pressure have long names in English.
  time: { width: IS_SMALLER_DEVICE ? 86 : 112 },
  note: { ...text.small, minHeight: 16, color: color.inkMuted },
  value: { ...text.body, fontVariant: ['tabular-nums'], color: color.inkSoft },
  cell: { width: 44 },
  right: { alignItems: 'flex-end' },
  stroke: {
    ...text.body,
    width: IS_SMALLER_DEVICE ? 18 : 26,
    paddingTop: 16,
    color: color.inkMuted,
    textAlign: 'center',
  },
  level: { flex: 1, paddingTop: 16, flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end' },
  levelText: { ...text.caption, flexShrink: 1, color: color.inkSoft },
  single: { flex: 1, alignItems: 'flex-end' },
  mark: { flexDirection: 'row', alignItems: 'center' },
  dot: { width: 10, height: 10, marginRight: 6, borderRadius: 5 },
});
