import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Path } from 'react-native-svg';
import { color } from '../../../components/theme';
import type { RangeType } from '../../../core/appConstants';
import { DEVICE_W, IS_SMALLER_DEVICE } from '../../../core/deviceConstants';
import { I18n } from '../../../i18n/I18n';
import type { ChartPoint, DateRange } from '../chartTypes';
import { describeChart } from '../describeChart';
import { valueBars } from '../kit/paths';
import { type Plot, plotOf } from '../kit/plot';
import { quarters } from '../kit/scales';
import { WhiteFrame } from '../kit/WhiteFrame';
import { buildTickLabel, buildTickValue, getBarWidth } from './stepAxis';

const HEIGHT = 235;
/** All charts below each other share both edges. */
const MARGIN = { left: 48, right: 53, bottom: 38 };
const AXIS = '#888888';
const BARS = '#D3D3D3';

/** Puts the values of one scale on another one of the same height. */
export const scaled = (points: readonly ChartPoint[], factor: number) =>
  points.map(({ x, y, y0 }): ChartPoint => ({ x, y: y * factor, ...(y0 !== undefined && { y0: y0 * factor }) }));

export const pointsIn = ([start, end]: DateRange, points: readonly ChartPoint[] = []) =>
  points.filter(({ x }) => start <= x && x <= end);

interface Scale {
  top: number;
  color: string;
}

interface Props {
  title: string;
  rangeType: RangeType;
  range: DateRange;
  window: DateRange;
  /** Where the plot begins, below the title and what stands under it. */
  top?: number;
  /** The scale of steps. */
  right: { top: number; color?: string };
  left: Scale;
  /** Ranges whose labels stand a little to the right of their ticks. */
  shifted: RangeType;
  /** What the chart says to those who don't see it. */
  figures: readonly string[];
  children: (plot: Plot) => ReactNode;
}

/** Steps on the right axis, something else on the left one, over the same days. */
export function StepFrame({
  title,
  rangeType,
  range,
  window,
  top = 60,
  right,
  left,
  shifted,
  figures,
  children,
}: Props) {
  const plot = plotOf({ width: DEVICE_W, height: HEIGHT, margin: { ...MARGIN, top } }, window, [0, right.top]);
  const labels = buildTickLabel(range, rangeType);
  const places = quarters(right.top).map(plot.y);
  const ticksOf = (scale: number) =>
    quarters(scale).map((value, index) => ({ at: places[index] ?? 0, label: String(value) }));
  return (
    <View
      accessible
      accessibilityRole="image"
      aria-label={describeChart(title, range, figures)}
      pointerEvents="none"
      style={styles.chart}
    >
      <WhiteFrame
        plot={plot}
        title={title}
        ticksX={buildTickValue(range, rangeType).map((date, index) => ({
          at: plot.x(date),
          label: labels[index] ?? '',
        }))}
        labelShift={rangeType === shifted ? (IS_SMALLER_DEVICE ? 5 : 7) : 0}
        left={{ ticks: ticksOf(left.top), color: left.color }}
        right={{ ticks: ticksOf(right.top), color: right.color ?? AXIS }}
        isDashed
      >
        {children(plot)}
      </WhiteFrame>
    </View>
  );
}

export const StepBars = ({
  plot,
  rangeType,
  steps,
}: {
  plot: Plot;
  rangeType: RangeType;
  steps: readonly ChartPoint[];
}) => <Path d={valueBars(plot, steps, getBarWidth(rangeType))} fill={BARS} />;

/** "每日平均 9167 步", or the steps of a day. */
export function stepFigure(rangeType: RangeType, steps: readonly ChartPoint[]) {
  const sum = steps.reduce((total, { y }) => total + y, 0);
  if (!steps.length) return [];
  const unit = I18n.t('healthRecord.activity.stepUnit');
  return rangeType === 'day'
    ? [`${sum} ${unit}`]
    : [`${I18n.t('healthRecord.activity.averageDay')} ${Math.round(sum / steps.length)} ${unit}`];
}

const styles = StyleSheet.create({
  // Some dates take a second line below the axis.
  chart: { width: DEVICE_W, height: HEIGHT, marginBottom: 7, backgroundColor: color.white, userSelect: 'none' },
});
