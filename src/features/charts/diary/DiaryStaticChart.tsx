/*
 * Draws the severity of a symptom as one bar per data point, with a grid line for each named
 * severity and day labels below. The window's two dates become a time domain with spare room at
 * both ends, and the plot made from it places the grid, bars and labels alike. Tick dates and
 * their texts are worked out separately and joined by index. The whole drawing is announced as a
 * single image that takes no touches.
 */
import dayjs from 'dayjs';
import { StyleSheet, View } from 'react-native';
import { Path } from 'react-native-svg';
import { color, hairline } from '../../../components/theme';
import { DEVICE_W } from '../../../core/deviceConstants';
import { I18n } from '../../../i18n/I18n';
import { IS_EN } from '../../../i18n/localeUtils';
import type { ChartPoint, DateRange, DiaryChartProps } from '../chartTypes';
import { describeChart } from '../describeChart';
import { Drawing } from '../kit/Drawing';
import { XLabels, YLabels } from '../kit/Labels';
import { gridPath, valueBars } from '../kit/paths';
import { plotOf } from '../kit/plot';

const SIZE = {
  width: DEVICE_W - 32,
  height: 170,
  margin: { top: 20, right: IS_EN ? 61 : 35, bottom: 52, left: 0 },
};
/**
 * The scale starts at 0, but that severity gets no label and is left out of the spoken counts.
 */
const SEVERITIES = [1, 2, 3] as const;

/** The days with a day of room before them. */
const getEntireDomainX = (first: Date, last: Date): DateRange => [
  dayjs(first).startOf('day').subtract(1, 'day').toDate(),
  dayjs(last).endOf('day').add(1, 'hour').toDate(),
];

/** Every day, every second or every third one, from the first. */
export function getXTickValue(first: Date, days: number) {
  // Up to 9 days give a step of 1, 10 to 19 a step of 2, and from 20 on it stays at 3, so 30 days
  // get ten labels.
  const step = Math.min(3, Math.floor(days / 10) + 1);
  // Rounding up keeps a last, shorter step: 11 days in steps of 2 give six ticks, the last on day
  // 11. With 0 days the first date still gets its tick.
  return Array.from({ length: Math.max(1, Math.ceil(days / step)) }, (_, index) =>
    dayjs(first)
      .add(index * step, 'day')
      .toDate(),
  );
}

/** The day of the month. Where a month begins its name stands below, a little to the right. */
export const formatXLabel = (dates: readonly Date[]) =>
  dates.map((date, index) => {
    const month = IS_EN ? dayjs(date).format('MMM') : `${date.getMonth() + 1}${I18n.t('common.month')}`;
    // The first date has no predecessor, so its month is named too. Later ones are compared with
    // the previous tick, not the previous day: in steps of 3 from 28 January, the ticks run 28,
    // 31, 3, and February is named at the 3rd.
    return `${date.getDate()}${dates[index - 1]?.getMonth() === date.getMonth() ? '' : `\r\n\r\n   ${month}`}`;
  });

const formatYLabel = (severity: (typeof SEVERITIES)[number]) => I18n.t(`common.serious.${severity}`);

const countOf = (data: readonly ChartPoint[], severity: number) => data.filter(({ y }) => y === severity).length;

/** How severe a symptom was, day by day. */
export function DiaryStaticChart({ data = [], currentDomain = [], day = 0 }: DiaryChartProps) {
  const [first, last] = currentDomain;
  // Without both dates a domain of one millisecond stands in, so that the plot can still be built.
  const plot = plotOf(SIZE, first && last ? getEntireDomainX(first, last) : [new Date(0), new Date(1)], [0, 3]);
  const dates = first ? getXTickValue(first, day) : [];
  const labels = formatXLabel(dates);
  const severities = SEVERITIES.map((severity) => ({ at: plot.y(severity), label: formatYLabel(severity) }));
  // Severities that no day has are dropped; when none is left, the empty list makes the
  // description say that there is no data.
  const figures = SEVERITIES.filter((severity) => countOf(data, severity)).map(
    (severity) => `${formatYLabel(severity)} ${countOf(data, severity)}`,
  );
  return (
    <View
      accessible
      accessibilityRole="image"
      aria-label={describeChart(null, first && last ? [first, last] : null, figures)}
      pointerEvents="none"
      style={styles.chart}
    >
      <Drawing width={SIZE.width} height={SIZE.height} style={styles.drawing}>
        <Path
          d={gridPath(plot, [], [plot.bottom, ...severities.map(({ at }) => at)], hairline)}
          stroke={color.line}
          strokeWidth={hairline}
        />
        <Path d={valueBars(plot, data, 3)} fill={color.primary} />
        <XLabels
          plot={plot}
          ticks={dates.map((date, index) => ({ at: plot.x(date), label: labels[index] ?? '' }))}
          color={color.inkMuted}
        />
        <YLabels plot={plot} ticks={severities} color={color.inkMuted} />
      </Drawing>
    </View>
  );
}

const styles = StyleSheet.create({
  chart: { width: SIZE.width, height: SIZE.height, userSelect: 'none' },
  // Some English words are wider than their margin.
  drawing: { overflow: 'visible' },
});
