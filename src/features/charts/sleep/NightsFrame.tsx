/*
 * Lays out a chart of nights in the width of the device: it makes the range regular, builds a plot
 * from it and the domain, and places the labels of both axes by that plot. The straight line, the
 * curve and the children share the plot's frame, while the figures go into the spoken description
 * alone.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Path } from 'react-native-svg';
import { color } from '../../../components/theme';
import type { RangeType } from '../../../core/appConstants';
import { DEVICE_W } from '../../../core/deviceConstants';
import type { ChartPoint, DateRange } from '../chartTypes';
import { describeChart } from '../describeChart';
import { gridPath } from '../kit/paths';
import { plotOf } from '../kit/plot';
import { ValueLine } from '../kit/ValueLine';
import { WhiteFrame } from '../kit/WhiteFrame';
import { BACKGROUND_COLOR, TYPE_INDEX } from '../vitalSigns';
import { nightTickValues, normalizeRange, tickFormatX } from './nightAxis';

const COLOR = BACKGROUND_COLOR[TYPE_INDEX.sleep];

interface Props {
  title: string;
  height: number;
  top: number;
  /**
   * A day has no place here, so a caller has to turn it away first, as SleepBedTimeChart does by
   * returning null.
   */
  rangeType: Exclude<RangeType, 'day'>;
  dateRange: DateRange;
  domain: readonly [number, number];
  ticks: readonly { value: number; label: string }[];
  points: readonly ChartPoint[];
  /** A mean or a target. */
  line?: number;
  figures: readonly string[];
  children?: ReactNode;
}

/** The nights of a range as a line through their values, beside a straight one for what is usual. */
export function NightsFrame(props: Props) {
  const { title, height, top, rangeType, dateRange, domain, ticks, points, line, figures, children } = props;
  // Plot and ticks use the regular range; the spoken description keeps the one that was passed in.
  const range = normalizeRange(dateRange);
  const margin = { top, right: 53, bottom: 50, left: 48 };
  const plot = plotOf({ width: DEVICE_W, height, margin }, range, domain);
  const times = nightTickValues(rangeType, range);
  // Labels are made for the whole list of times and matched to it by index, so both must keep the
  // same order.
  const labels = tickFormatX(rangeType, times);
  // A line beyond the domain is left out, as it would lie outside the plot; one exactly on a bound
  // is drawn. It comes before the curve, which therefore runs over it.
  const [low, high] = domain;
  return (
    <View
      accessible
      accessibilityRole="image"
      aria-label={describeChart(title, dateRange, figures)}
      pointerEvents="none"
      style={[styles.chart, { height }]}
    >
      <WhiteFrame
        plot={plot}
        title={title}
        ticksX={times.map((time, index) => ({ at: plot.x(time), label: labels[index] ?? '' }))}
        right={{ ticks: ticks.map(({ value, label }) => ({ at: plot.y(value), label })) }}
      >
        {children}
        {line !== undefined && low <= line && line <= high && (
          <Path d={gridPath(plot, [], [plot.y(line)])} stroke={COLOR} />
        )}
        <ValueLine plot={plot} points={points} color={COLOR} width={2.5} hasDots={rangeType === 'week'} />
      </WhiteFrame>
    </View>
  );
}

const styles = StyleSheet.create({
  chart: { width: DEVICE_W, backgroundColor: color.white, userSelect: 'none' },
});
