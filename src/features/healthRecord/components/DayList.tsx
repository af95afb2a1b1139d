import dayjs from 'dayjs';
import { Image, StyleSheet, View } from 'react-native';
import { Text } from '../../../components/text/Text';
import { color, hairline, text } from '../../../components/theme';
import { TolvyTouchableOpacity } from '../../../components/touch/TolvyTouchableOpacity';
import { useMissingText } from '../../../core/AppContext';
import { AppGlobal } from '../../../core/AppGlobal';
import { images } from '../../../images/images';
import { type DayRecord, textOf } from '../dayRecords';

interface Props {
  title: string;
  records: readonly DayRecord[];
  /** The records are months. */
  isYear: boolean;
  /** The names of the spans, where there are several. */
  labels?: readonly string[];
  onPress: (record: DayRecord) => void;
}

/** The days of a range with their lowest and highest values, or its months. Each opens its readings. */
export function DayList({ title, records, isYear, labels, onPress }: Props) {
  const missing = useMissingText('healthRecord.noData');
  const dateOf = ({ x }: DayRecord) => dayjs(x).format(isYear ? AppGlobal.formatMonth : AppGlobal.formatDate);
  /** Each value beside its name, which on the screen stands in another column. */
  const spokenName = (record: DayRecord) =>
    [dateOf(record), ...record.spans.flatMap((span, index) => [labels?.[index], textOf(span)])]
      .filter(Boolean)
      .join(' ');
  return (
    <>
      <Text accessibilityRole="header" style={styles.title}>
        {title}
      </Text>
      <View style={styles.rows}>
        {records.length === 0 && <Text style={styles.empty}>{missing}</Text>}
        {records.map((record) => (
          <TolvyTouchableOpacity
            key={record.x.getTime()}
            accessibilityRole="button"
            accessibilityLabel={spokenName(record)}
            activeOpacity={0.6}
            onPress={() => onPress(record)}
            style={[styles.row, labels && styles.highRow]}
          >
            <Text style={styles.date}>{dateOf(record)}</Text>
            {labels && (
              <View style={styles.labels}>
                {labels.map((label) => (
                  <Text key={label} numberOfLines={1} style={styles.label}>
                    {label}
                  </Text>
                ))}
              </View>
            )}
            <View style={styles.values}>
              {record.spans.map((span, index) => (
                <Text key={index} style={[styles.value, !labels && styles.right]}>
                  {textOf(span)}
                </Text>
              ))}
            </View>
            <Image source={images.ic_tablecell_arrow_right} style={styles.arrow} />
          </TolvyTouchableOpacity>
        ))}
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  title: { ...text.title, marginHorizontal: 16, marginBottom: 8, color: color.ink },
  rows: { borderTopWidth: hairline, borderTopColor: color.bandLine },
  empty: {
    ...text.sub,
    minHeight: 44,
    paddingVertical: 11,
    color: color.inkSoft,
    textAlign: 'center',
    backgroundColor: color.white,
  },
  row: {
    minHeight: 44,
    paddingHorizontal: 16,
    flexDirection: 'row',
    alignItems: 'center',
    borderBottomWidth: hairline,
    borderBottomColor: color.bandLine,
    backgroundColor: color.white,
  },
  highRow: { minHeight: 88 },
  date: { ...text.body, width: 116, color: color.ink },
  labels: { paddingLeft: 16, width: 90, borderLeftWidth: 2, borderLeftColor: color.accent },
  label: { ...text.sub, lineHeight: 24, color: color.inkSoft },
  values: { flex: 1 },
  value: { ...text.body, lineHeight: 24, fontVariant: ['tabular-nums'], color: color.ink },
  right: { textAlign: 'right' },
  arrow: { width: 8, height: 13, marginLeft: 10 },
});
