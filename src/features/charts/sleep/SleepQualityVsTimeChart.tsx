/*
 * Draws the quality of the nights as grey bars, with the hours asleep as a line over them. The
 * hours are turned into percent of their own scale first, so one plot from 0 to 100 serves both
 * series, while the left axis still shows hours. The range is normalised before the plot and the
 * ticks are made, and both must use that same result to agree on where a date lies. The spoken
 * description is built from the unconverted values.
 */
import { StyleSheet, View } from 'react-native';
import { Path, Text } from 'react-native-svg';
import { color, space } from '../../../components/theme';
import type { RangeType } from '../../../core/appConstants';
import { DEVICE_W } from '../../../core/deviceConstants';
import { I18n } from '../../../i18n/I18n';
import type { ChartPoint, DateRange } from '../chartTypes';
import { describeChart, spanText } from '../describeChart';
import { chartFont } from '../kit/Labels';
import { valueBars } from '../kit/paths';
import { plotOf } from '../kit/plot';
import { ValueLine } from '../kit/ValueLine';
import { WhiteFrame } from '../kit/WhiteFrame';
import { BACKGROUND_COLOR, TYPE_INDEX } from '../vitalSigns';
import { nightTickValues, normalizeRange, tickFormatX } from './nightAxis';

const COLOR = BACKGROUND_COLOR[TYPE_INDEX.sleep];
const HEIGHT = 235;
const MARGIN = { top: 60, right: 53, bottom: 50, left: 48 };
/**
 * Both axes put their ticks at these heights, so the hours on the left and the percentages on the
 * right lie on the same levels.
 */
const FIFTHS = [0, 20, 40, 60, 80, 100];

/** Where the scale of hours ends: five equal whole steps reach the longest night. */
export const hourScale = (hours: readonly number[]) => 5 * Math.ceil(Math.max(10, ...hours) / 5);

interface Props {
  rangeType?: RangeType;
  dateRange: DateRange;
  /** Quality in percent. */
  barData?: readonly ChartPoint[];
  /** Hours asleep. */
  lineDate?: readonly ChartPoint[];
}

/** How long and how well somebody slept, night by night. A single day has no such chart. */
export function SleepQualityVsTimeChart({ rangeType = 'day', dateRange, barData = [], lineDate = [] }: Props) {
  // The range type falls back to 'day', so a caller that leaves it out gets no chart either.
  if (rangeType === 'day') return null;
  const title = I18n.t('healthRecord.sleeping.sleepTimeVsQuality');
  const unit = I18n.t('healthRecord.sleeping.unitH');
  const hours = lineDate.map(({ y }) => y);
  // For a longest night of 11.2 hours this is 5 * ceil(11.2 / 5) = 15, and a night of 9 hours is
  // then drawn at 60 percent. Without nights it is 10, so the division below has no zero under it.
  const top = hourScale(hours);
  // Both series share the scale of the quality.
  const points = lineDate.map(({ x, y }) => ({ x, y: (y * 100) / top }));
  const range = normalizeRange(dateRange);
  const plot = plotOf({ width: DEVICE_W, height: HEIGHT, margin: MARGIN }, range, [0, 100]);
  const times = nightTickValues(rangeType, range);
  const labels = tickFormatX(rangeType, times);
  // The position depends on the share alone, the label on the scale too: at 40 the left axis reads
  // 6 when its top is 15 hours, the right one 40.
  const ticksOf = (scale: number) =>
    FIFTHS.map((share) => ({ at: plot.y(share), label: String((share * scale) / 100) }));
  // Hours are rounded to a tenth for the description, the drawn line keeps them exact. A series
  // without points adds no figure, so no span is asked of an empty list.
  const figures = [
    ...(hours.length ? [`${spanText(hours.map((hour) => Math.round(hour * 10) / 10))} ${unit}`] : []),
    ...(barData.length ? [`${spanText(barData.map(({ y }) => y))}%`] : []),
  ];

  return (
    <View
      accessible
      accessibilityRole="image"
      aria-label={describeChart(title, dateRange, figures)}
      pointerEvents="none"
      style={styles.chart}
    >
      <WhiteFrame
        plot={plot}
        title={title}
        ticksX={times.map((time, index) => ({ at: plot.x(time), label: labels[index] ?? '' }))}
        left={{ ticks: ticksOf(top), color: COLOR }}
        right={{ ticks: ticksOf(100) }}
      >
        <Text x={space.l} y={47} fill={COLOR} {...chartFont}>
          {unit}
        </Text>
        <Text x={DEVICE_W - 45} y={47} fill={color.inkMuted} {...chartFont}>
          %
        </Text>
        <Path d={valueBars(plot, barData, rangeType === 'month' ? 2 : 7)} fill="#D1D1D1" />
        <ValueLine plot={plot} points={points} color={COLOR} width={2.5} hasDots={rangeType === 'week'} />
      </WhiteFrame>
    </View>
  );
}

const styles = StyleSheet.create({
  chart: { width: DEVICE_W, height: HEIGHT, backgroundColor: color.white, userSelect: 'none' },
});
