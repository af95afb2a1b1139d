/*
 * Shows how blood pressure readings divide into six classes: a ring with the number of readings in
 * its middle, and a legend row for each class below. Shares and count are kept together as one
 * record, and the ring, the legend and the spoken text all read from that record instead of the
 * props. Classes, colours and shares are matched by position.
 */
import { StyleSheet, View } from 'react-native';
import { Text } from '../../../components/text/Text';
import { color, hairline, space, text } from '../../../components/theme';
import { I18n } from '../../../i18n/I18n';
import type { BloodPressurePieProps } from '../chartTypes';
import { describeChart } from '../describeChart';
import { useKept } from '../kit/useKept';
import { TYPE_INDEX } from '../vitalSigns';
import { LegendRow } from './LegendRow';
import { Ring } from './Ring';

const RADIUS = 112.5;
/** From low to the third stage of high blood pressure. */
const CLASSES = (['0', '1', '2', '3', '4', '5'] as const).map(
  (index) => `healthRecord.bloodPressure.info.${index}` as const,
);
/**
 * One colour for each class, in the same order; the ring and the legend dots both use this list.
 */
const COLORS = ['#5599FF', '#00DDAA', '#888888', '#FFE153', '#FFAA33', '#FF5511'] as const;

/** How the readings of a range divide into the classes of blood pressure. */
export function BloodPressurePieChart({ pie1, count = 0 }: BloodPressurePieProps) {
  // The number belongs to the shares that it came with.
  const kept = useKept([pie1], () => ({ shares: CLASSES.map((_name, index) => pie1?.[index]?.y ?? 0), count }));
  // A class without readings keeps its row, showing "0%" and marked as muted, so the legend has
  // six rows whatever the data.
  const rows = CLASSES.map((key, index) => ({
    name: I18n.t(key),
    dot: COLORS[index] ?? '',
    share: `${kept.shares[index]}%`,
    isMuted: !kept.shares[index],
  }));
  // Only spoken: on screen the same three parts stand as separate lines inside the ring.
  const title = `${I18n.t('healthRecord.bloodPressure.count')} ${kept.count} ${I18n.t('healthRecord.bloodPressure.times')}`;
  // Classes at 0 are left out here, so a screen reader does not have to go through empty ones.
  const figures = rows.filter(({ isMuted }) => !isMuted).map(({ name, share }) => `${name} ${share}`);
  // A count of 0 passes no figures and a null ring, even if shares were given.
  return (
    <View
      accessible
      accessibilityRole="image"
      aria-label={describeChart(TYPE_INDEX.bloodPressure, null, kept.count ? [title, ...figures] : [])}
      pointerEvents="none"
      style={styles.chart}
    >
      <View style={styles.ring}>
        <Ring shares={kept.count ? kept.shares : null} colors={COLORS} radius={RADIUS} hole={90} start={-30} />
        <View style={styles.middle}>
          <Text style={styles.word}>{I18n.t('healthRecord.bloodPressure.count')}</Text>
          <Text style={styles.count}>{kept.count}</Text>
          <Text style={styles.word}>{I18n.t('healthRecord.bloodPressure.times')}</Text>
        </View>
      </View>
      {rows.map((row) => (
        <View key={row.name} style={styles.row}>
          <LegendRow {...row} />
        </View>
      ))}
    </View>
  );
}

/**
 * The middle block is laid over the whole ring and centres its lines, so it needs no measurements
 * of the hole.
 */
const styles = StyleSheet.create({
  chart: { alignSelf: 'stretch' },
  ring: { alignItems: 'center', marginBottom: space.s },
  middle: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  word: { ...text.sub, color: color.inkSoft },
  count: { fontSize: 35, lineHeight: 46, fontWeight: 'bold', color: color.ink },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 32,
    marginHorizontal: space.l,
    borderBottomWidth: hairline,
    borderBottomColor: color.bandLine,
  },
});
