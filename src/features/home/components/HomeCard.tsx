import { Image, StyleSheet, TouchableOpacity, View } from 'react-native';
import { SAID_BESIDE } from '../../../components/text/saidBeside';
import { Text } from '../../../components/text/Text';
import { color, lift, radius, text } from '../../../components/theme';
import { TolvyTouchableOpacity } from '../../../components/touch/TolvyTouchableOpacity';
import { I18n } from '../../../i18n/I18n';
import { spoken } from '../../../i18n/spokenNames';
import { images } from '../../../images/images';
import type { CompleteSummary } from '../../charts/completeSummary';
import { BACKGROUND_COLOR, TYPE_INDEX, type TypeIndex } from '../../charts/vitalSigns';
import { CARD_ITEMS, cardRows, getCardSubHeader } from '../homeCards';

/** A card, and the room to the next one. */
export const cardW = 280;
export const CARD_STEP = cardW + 24;

interface Props {
  typeIndex: TypeIndex;
  figures: CompleteSummary;
  onPress: () => void;
  onInfo: () => void;
}

/** One vital sign in figures. All of it but the information opens the sign's own screen. */
export function HomeCard({ typeIndex, figures, onPress, onInfo }: Props) {
  const { title: key, icon, size } = CARD_ITEMS[typeIndex];
  const [title, rows] = [I18n.t(key), cardRows(typeIndex, figures)];
  const isGlucose = typeIndex === TYPE_INDEX.glucose;
  const date = getCardSubHeader(typeIndex, figures);
  const age = figures.isOverYear ? I18n.t('healthRecord.isOverYear') : '';
  const name = [title, date, age, ...rows.map(({ label, value, unit }) => `${label} ${value} ${unit}`)];

  return (
    <View style={styles.card}>
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityLabel={name.filter(Boolean).join(' ')}
        activeOpacity={1}
        onPress={onPress}
        style={styles.touch}
      />
      <View {...SAID_BESIDE} pointerEvents="none" style={styles.content}>
        <Text style={styles.title}>{title}</Text>
        <Text style={styles.date}>{date}</Text>
        <Text style={styles.age}>{age}</Text>
        <View style={styles.body}>
          <View style={styles.rows}>
            {typeIndex === TYPE_INDEX.bloodPressure && (
              <View style={styles.legend}>
                <Image source={images.ic_systolic} style={styles.sign} />
                <Text style={styles.legendText}>{I18n.t('healthRecord.bloodPressure.systolicType')}</Text>
                <Image source={images.ic_diastolic} style={styles.sign} />
                <Text style={styles.legendText}>{I18n.t('healthRecord.bloodPressure.diastolicType')}</Text>
              </View>
            )}
            {rows.map(({ label, icon: sign, value, unit }) => (
              <View key={label} style={styles.row}>
                {sign ? <Image source={sign} style={styles.marker} /> : <Text style={styles.label}>{label}</Text>}
                <Text style={[styles.value, { color: BACKGROUND_COLOR[typeIndex] }]}>{value}</Text>
                <Text style={styles.unit}>{unit}</Text>
              </View>
            ))}
          </View>
          <Image source={icon} style={{ width: size[0], height: size[1] }} />
        </View>
      </View>
      {!isGlucose && (
        <TolvyTouchableOpacity
          accessibilityRole="button"
          accessibilityLabel={`${title} ${spoken('explained')}`}
          onPress={onInfo}
          style={styles.info}
        >
          <Image source={images.ic_info_gray} style={styles.infoIcon} />
        </TolvyTouchableOpacity>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    ...lift,
    width: cardW,
    height: 154,
    marginTop: 10,
    marginLeft: 16,
    borderRadius: radius.card,
    backgroundColor: color.white,
  },
  touch: { ...StyleSheet.absoluteFill, borderRadius: radius.card },
  content: { flex: 1, paddingHorizontal: 16 },
  title: { ...text.title, marginTop: 10, color: color.ink },
  date: { ...text.small, marginTop: 2, color: color.note },
  age: { ...text.small, minHeight: 16, color: color.alert },
  body: { height: 72, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  // The last lines of all cards stand equally high, below a legend or none.
  rows: { flex: 1, alignSelf: 'stretch', justifyContent: 'flex-end', paddingBottom: 3 },
  legend: { height: 16, marginTop: 2, marginBottom: 4, flexDirection: 'row', alignItems: 'center' },
  legendText: { ...text.small, fontSize: 11, marginLeft: 4, marginRight: 13, color: color.inkMuted },
  sign: { width: 13, height: 8 },
  row: { minHeight: 22, flexDirection: 'row', alignItems: 'baseline' },
  marker: { width: 16, height: 10, marginRight: 6 },
  label: { ...text.caption, marginRight: 8, color: color.inkSoft },
  value: { ...text.figure, fontVariant: ['tabular-nums'] },
  unit: { ...text.small, marginLeft: 6, color: color.note },
  info: {
    position: 'absolute',
    top: 0,
    right: 0,
    width: 56,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
  },
  infoIcon: { width: 23, height: 23 },
});
