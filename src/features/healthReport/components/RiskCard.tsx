import { Image, StyleSheet, View } from 'react-native';
import { showAlert } from '../../../components/dialogs/showAlert';
import { cutValue, isTooWide } from '../../../components/text/countChar';
import { Text } from '../../../components/text/Text';
import { color, hairline, lift, radius, text } from '../../../components/theme';
import { TolvyTouchableOpacity } from '../../../components/touch/TolvyTouchableOpacity';
import { images } from '../../../images/images';
import type { HraResult, ReportItem } from '../healthReportService';

type HraSeverity = 'FATAL' | 'ERROR' | 'WARN' | 'INFO';

const SEVERITY_COLORS: Record<HraSeverity, string> & Partial<Record<string, string>> = {
  FATAL: '#E34951',
  ERROR: '#E34951',
  WARN: '#FF9500',
  INFO: '#339FAF',
};

interface Props {
  finding: HraResult;
  /** The rows of the report on which it rests. */
  items: readonly ReportItem[];
}

/** One finding of the risk engine with its advice. */
export function RiskCard({ finding, items }: Props) {
  const severity = SEVERITY_COLORS[finding.severity];
  return (
    <View style={styles.card}>
      {/* White words on the full colour could hardly be read. */}
      <View style={[styles.head, severity !== undefined && { backgroundColor: `${severity}1F` }]}>
        <View style={[styles.sign, { backgroundColor: severity ?? color.note }]}>
          <Image source={images.ic_info_white} style={styles.signIcon} />
        </View>
        <View style={styles.texts}>
          <Text accessibilityRole="header" style={styles.title}>
            {finding.description}
          </Text>
          {finding.sugMsg !== '' && <Text style={styles.advice}>{finding.sugMsg}</Text>}
        </View>
      </View>
      {items.map((item, index) => (
        <View key={index}>
          {index > 0 && <View style={styles.line} />}
          <ItemRow {...item} />
        </View>
      ))}
    </View>
  );
}

function ItemRow({ itemName, item_value_txt: value, unit }: ReportItem) {
  const row = (
    <View style={styles.row}>
      <Text style={styles.name}>{itemName}</Text>
      <Text style={styles.value}>
        {cutValue(value)}
        {unit !== '' && <Text style={styles.unit}> {unit}</Text>}
      </Text>
    </View>
  );
  if (!isTooWide(value)) return row;
  return (
    <TolvyTouchableOpacity
      accessibilityRole="button"
      activeOpacity={0.6}
      onPress={() => showAlert({ title: itemName, content: value })}
    >
      {row}
    </TolvyTouchableOpacity>
  );
}

const styles = StyleSheet.create({
  card: { ...lift, borderRadius: radius.card, backgroundColor: color.white },
  head: {
    flexDirection: 'row',
    overflow: 'hidden',
    borderTopLeftRadius: radius.card,
    borderTopRightRadius: radius.card,
  },
  sign: { width: 44, alignItems: 'center', paddingTop: 13 },
  signIcon: { width: 23, height: 23 },
  texts: { flex: 1, padding: 12 },
  title: { ...text.title, color: color.ink },
  advice: { ...text.sub, color: color.inkSoft },
  row: {
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: 16,
    paddingVertical: 11,
    paddingHorizontal: 16,
  },
  name: { ...text.body, flex: 1, color: color.ink },
  value: { ...text.body, maxWidth: '76%', color: color.ink, textAlign: 'right', fontVariant: ['tabular-nums'] },
  unit: { fontSize: 13, color: color.inkMuted },
  line: { marginLeft: 16, borderBottomWidth: hairline, borderBottomColor: color.line },
});
