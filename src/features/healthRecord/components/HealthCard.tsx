import { Image, StyleSheet, View } from 'react-native';
import { Text } from '../../../components/text/Text';
import { color, lift, radius, text } from '../../../components/theme';
import { TolvyTouchableOpacity } from '../../../components/touch/TolvyTouchableOpacity';
import { ChartH, ChartW } from '../../../core/appConstants';
import { IS_SMALLER_DEVICE } from '../../../core/deviceConstants';
import { I18n } from '../../../i18n/I18n';
import { images } from '../../../images/images';
import { CardChart } from '../../charts/CardChart';
import { getHeaderDate } from '../../charts/cardDate';
import type { CompleteSummary } from '../../charts/completeSummary';
import type { OnChangeRange } from '../../charts/rangeSummary';
import { BACKGROUND_COLOR, TYPE_INDEX } from '../../charts/vitalSigns';
import type { CardItem } from '../cardItems';
import { cardValues } from '../cardValues';

interface Props {
  item: CardItem;
  figures: CompleteSummary;
  onChangeRange: OnChangeRange;
  onPress: () => void;
}

/** The newest data of a vital sign: its value, its range and a small chart. All of it is one button. */
export function HealthCard({ item: { typeIndex, title, unitTxt }, figures, onChangeRange, onPress }: Props) {
  const panel = BACKGROUND_COLOR[typeIndex];
  const values = cardValues(typeIndex, figures);
  const isPressure = typeIndex === TYPE_INDEX.bloodPressure;
  const date = getHeaderDate(typeIndex, figures);
  const age = figures.isOverYear
    ? I18n.t(IS_SMALLER_DEVICE ? 'healthRecord.isOverYearShort' : 'healthRecord.isOverYearSmall')
    : '';

  return (
    <TolvyTouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={[title, values.join(' / '), unitTxt, age, date].filter(Boolean).join(' ')}
      activeOpacity={1}
      onPress={onPress}
      style={styles.card}
    >
      <View style={styles.head}>
        <View style={styles.line}>
          <Text numberOfLines={age ? 1 : 2} style={styles.title}>
            {title}
          </Text>
          {values.map((value, index) => (
            <View key={index} style={styles.value}>
              {values.length > 1 && (
                <Image source={index ? images.ic_diastolic : images.ic_systolic} style={styles.marker} />
              )}
              <Text style={[styles.figure, isPressure && styles.pressure, { color: panel }]}>{value}</Text>
            </View>
          ))}
          <Text style={styles.unit}>{unitTxt}</Text>
        </View>
        <View style={[styles.line, styles.lower]}>
          <Text numberOfLines={1} style={styles.age}>
            {age}
          </Text>
          <Text style={styles.date}>{date}</Text>
        </View>
      </View>
      <View style={[styles.panel, { backgroundColor: panel }]}>
        <View style={styles.legend}>
          {isPressure && figures.dataSize > 0 && (
            <>
              <Image source={images.ic_systolic_white} style={styles.marker} />
              <Text style={styles.sign}>{I18n.t('healthRecord.bloodPressure.systolicType')}</Text>
              <Image source={images.ic_diastolic_white} style={styles.marker} />
              <Text style={styles.sign}>{I18n.t('healthRecord.bloodPressure.diastolicType')}</Text>
            </>
          )}
        </View>
        <View style={styles.chart}>
          <CardChart typeIndex={typeIndex} onChangeRange={onChangeRange} />
        </View>
      </View>
    </TolvyTouchableOpacity>
  );
}

const styles = StyleSheet.create({
  card: { ...lift, height: 240, borderRadius: radius.card, backgroundColor: color.white },
  head: { height: 71, paddingHorizontal: 16, paddingTop: 14 },
  line: { flexDirection: 'row', alignItems: 'baseline' },
  // Beside the second line of a long title.
  lower: { position: 'absolute', top: 42, left: 16, right: 16 },
  title: { ...text.title, ...(IS_SMALLER_DEVICE && { fontSize: 15, lineHeight: 18 }), flex: 1, color: color.ink },
  value: { flexDirection: 'row', alignItems: 'center', marginLeft: 8 },
  marker: { width: 16, height: 10, marginRight: 4 },
  figure: { fontSize: 25, lineHeight: 28, fontWeight: 'bold', fontVariant: ['tabular-nums'] },
  pressure: { fontSize: IS_SMALLER_DEVICE ? 15 : 18, lineHeight: 28 },
  unit: { ...text.small, marginLeft: 6, color: color.note },
  age: { ...text.small, flex: 1, fontSize: IS_SMALLER_DEVICE ? 10 : 12, color: color.alert },
  date: { ...text.small, color: color.inkMuted },
  panel: {
    flex: 1,
    borderBottomLeftRadius: radius.card,
    borderBottomRightRadius: radius.card,
    overflow: 'hidden',
  },
  legend: {
    height: 21,
    marginTop: 6,
    paddingRight: 12,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
  },
  sign: { ...text.small, color: color.white, marginRight: 13 },
  chart: { width: ChartW, height: ChartH, alignSelf: 'center' },
});
