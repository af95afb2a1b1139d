import dayjs from 'dayjs';
import { memo, type ReactElement, useMemo } from 'react';
import { FlatList, Image, StyleSheet, View } from 'react-native';
import { sharedStyles } from '../../../components/sharedStyles';
import { Text } from '../../../components/text/Text';
import { color, hairline, size, text } from '../../../components/theme';
import { TolvyTouchableOpacity } from '../../../components/touch/TolvyTouchableOpacity';
import { AppGlobal } from '../../../core/AppGlobal';
import type { GlucoseRecord } from '../../../core/database/healthDataQueries';
import type { GlucoseDay } from '../../../core/glucose/glucoseDays';
import { GLUCOSE_TYPE_IMAGES } from '../../../core/glucose/glucoseScreenConstants';
import { GLUCOSE_SHOW_TYPES, GLUCOSE_TYPES } from '../../../core/glucoseConstants';
import { I18n } from '../../../i18n/I18n';
import { BLANK } from '../../../i18n/localeUtils';
import { images } from '../../../images/images';
import { type Level, levelOf } from '../glucoseLevel';

const DAY_HEIGHT = 40;

type Row = GlucoseDay | GlucoseRecord;
const isDay = (row: Row): row is GlucoseDay => 'dateKey' in row;

interface Props {
  /** Each day, and after it its values. */
  rows: readonly Row[];
  onPress: (record: GlucoseRecord) => void;
  /** What scrolls above and below the rows, and how high the former is. */
  header?: ReactElement;
  headerHeight?: number;
  footer?: ReactElement;
  empty?: ReactElement;
}

/** Glucose values by day. Thousands of them scroll, since the height of each is known. */
export function GlucoseRows({ rows, onPress, header, headerHeight = 0, footer, empty }: Props) {
  const places = useMemo(() => {
    let offset = headerHeight;
    return rows.map((row, index) => {
      const length = isDay(row) ? DAY_HEIGHT : size.row;
      offset += length;
      return { length, offset: offset - length, index };
    });
  }, [rows, headerHeight]);
  const { lowGlucose, heighGlucose } = AppGlobal;

  return (
    <FlatList
      data={rows}
      keyExtractor={({ id }) => id}
      getItemLayout={(_rows, index) => places[index] ?? { length: 0, offset: 0, index }}
      renderItem={({ item, index }) => {
        if (isDay(item)) return <DayBand day={item} />;
        const before = rows[index - 1];
        return (
          <RecordRow
            record={item}
            level={levelOf(item.valueNum, lowGlucose, heighGlucose)}
            isFirst={!before || isDay(before)}
            onPress={onPress}
          />
        );
      }}
      ListHeaderComponent={header}
      ListFooterComponent={footer}
      ListEmptyComponent={empty}
      windowSize={7}
    />
  );
}

const DayBand = ({ day: { dateKey, dateOfWeek } }: { day: GlucoseDay }) => (
  <View style={[sharedStyles.th2, styles.day]}>
    <Text accessibilityRole="header" style={sharedStyles.thTxt2}>
      {dateKey + BLANK + dateOfWeek}
    </Text>
  </View>
);

interface RecordRowProps {
  record: GlucoseRecord;
  level: Level;
  isFirst: boolean;
  onPress: (record: GlucoseRecord) => void;
}

const RecordRow = memo(function RecordRow({ record, level, isFirst, onPress }: RecordRowProps) {
  const { checkTime, itemId, valueMemo, valueNum } = record;
  const index = GLUCOSE_TYPES.findIndex((type) => type === itemId);
  if (index < 0) console.warn('error -item.itemId:', itemId);
  const type = GLUCOSE_SHOW_TYPES.at(index) ?? 'ShowSchedule_Other';
  const time = dayjs(checkTime).format(AppGlobal.formatTime);
  const meal = valueMemo && `(${I18n.find(`glucose.detail.memos.${valueMemo}`, valueMemo)})`;
  const unit = I18n.t('glucose.list.unit');
  // The icon and the colour of the value, for those who don't see them.
  const spokenName =
    I18n.t(`glucose.setting.${type}`) + (level === 'normal' ? '' : ` ${I18n.t(`glucose.manager.${level}`)}`);
  return (
    <TolvyTouchableOpacity
      accessibilityRole="button"
      activeOpacity={0.6}
      onPress={() => onPress(record)}
      style={styles.row}
    >
      {/* Of an unknown type it is the last one, like the name. */}
      <Image source={GLUCOSE_TYPE_IMAGES.at(index)} accessibilityLabel={spokenName} style={styles.icon} />
      <View style={[styles.content, !isFirst && styles.separator]}>
        <Text numberOfLines={1} style={styles.time}>
          {time}
          {meal && <Text style={styles.small}> {meal}</Text>}
        </Text>
        <Text style={[styles.value, styles[level]]}>
          {valueNum}
          <Text style={styles.small}> {unit}</Text>
        </Text>
        <Image source={images.ic_tablecell_arrow_right} style={styles.arrow} />
      </View>
    </TolvyTouchableOpacity>
  );
});

const styles = StyleSheet.create({
  day: { height: DAY_HEIGHT },
  row: { height: size.row, paddingLeft: 15, flexDirection: 'row', alignItems: 'center', backgroundColor: color.white },
  icon: { width: 29, height: 29, marginRight: 12 },
  content: { flex: 1, height: size.row, paddingRight: 15, flexDirection: 'row', alignItems: 'center' },
  separator: { borderTopWidth: hairline, borderTopColor: color.line },
  time: { ...text.body, flex: 1, color: color.ink },
  value: { ...text.body, fontVariant: ['tabular-nums'] },
  small: { ...text.caption, color: color.inkSoft },
  arrow: { width: 8, height: 13, marginLeft: 10 },
  low: { color: '#569DFF' },
  high: { color: color.alert },
  normal: { color: color.ink },
});
