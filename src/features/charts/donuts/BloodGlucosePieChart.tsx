/*
 * Shows the shares of low, high and normal glucose readings as a ring with a legend beside it.
 * Names, colours and incoming shares are matched by position alone. The legend texts also supply
 * the spoken description, so both give the same figures.
 */
import { StyleSheet, View } from 'react-native';
import { IS_SMALLER_DEVICE } from '../../../core/deviceConstants';
import { I18n } from '../../../i18n/I18n';
import type { BloodGlucosePieProps } from '../chartTypes';
import { describeChart } from '../describeChart';
import { TYPE_INDEX } from '../vitalSigns';
import { LegendRow } from './LegendRow';
import { Ring } from './Ring';

/**
 * The order has to be that of the incoming data: low, high, normal. Sorting one of these lists
 * alone would put shares under wrong names.
 */
const CLASSES = ['low', 'high', 'normal'] as const;
const COLORS = ['#569DFF', '#FF3121', '#BEBEBE'] as const;

/** How many readings are low, high and normal. */
export function BloodGlucosePieChart({ data, noGlucoseData = false }: BloodGlucosePieProps) {
  // Null stands for no readings at all, while a share missing from the data counts as 0.
  const shares = noGlucoseData ? null : CLASSES.map((_name, index) => data?.[index]?.y ?? 0);
  const rows = CLASSES.map((name, index) => ({
    name: I18n.t(`glucose.manager.${name}`),
    dot: COLORS[index] ?? '',
    share: `${shares?.[index] ?? 0} %`,
  }));
  // Without readings the legend still shows "0 %" three times, but the description gets no figures
  // and says that there is no data.
  const figures = shares ? rows.map(({ name, share }) => `${name} ${share}`) : [];
  return (
    <View
      accessible
      accessibilityRole="image"
      aria-label={describeChart(TYPE_INDEX.glucose, null, figures)}
      pointerEvents="none"
      style={styles.chart}
    >
      <Ring shares={shares} colors={COLORS} radius={66} hole={noGlucoseData ? 28 : 30} />
      <View style={styles.legend}>
        {rows.map((row) => (
          <View key={row.name} style={styles.row}>
            <LegendRow {...row} />
          </View>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  chart: {
    alignSelf: 'stretch',
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-evenly',
    height: 180,
  },
  legend: { width: IS_SMALLER_DEVICE ? 124 : 140 },
  row: { flexDirection: 'row', alignItems: 'center', height: 36 },
});
