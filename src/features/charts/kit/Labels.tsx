import { Platform } from 'react-native';
import { G, Text } from 'react-native-svg';
import { CHART_FONT_FAMILY } from '../../../core/appConstants';
import { CHART_X_AXIS_FONT_SIZE } from '../../../core/deviceConstants';
import type { Plot } from './plot';

export interface Tick {
  /** In the chart's units. */
  at: number;
  label: string;
}

/** Browsers take the face of the page: each system has the right one for Chinese. */
export const chartFont = {
  fontFamily: Platform.OS === 'web' ? undefined : CHART_FONT_FAMILY,
  fontSize: CHART_X_AXIS_FONT_SIZE,
};

const FIRST_ROW = 18;
const ROW = 16;

/** By how much a leading blank moves the middle of a row. */
const BLANK = CHART_X_AXIS_FONT_SIZE * 0.14;
const indentOf = (row: string) => (row.length - row.trimStart().length) * BLANK;

/** The rows of a label: an empty one takes no room, a blank one holds its place. */
const rowsOf = (label: string) => label.split('\r\n').filter(Boolean);

interface XLabelsProps {
  plot: Plot;
  ticks: readonly Tick[];
  color: string;
  /** To the right. */
  shift?: number;
  /** Down. */
  drop?: number;
}

export const XLabels = ({ plot, ticks, color, shift = 0, drop = 0 }: XLabelsProps) => (
  <G fill={color} textAnchor="middle" {...chartFont}>
    {ticks.flatMap(({ at, label }) =>
      rowsOf(label).map((row, index) =>
        row.trim() ? (
          <Text key={`${at} ${index}`} x={at + shift + indentOf(row)} y={plot.bottom + drop + FIRST_ROW + index * ROW}>
            {row.trim()}
          </Text>
        ) : null,
      ),
    )}
  </G>
);

const GAP = 8;

interface YLabelsProps {
  plot: Plot;
  ticks: readonly Tick[];
  color: string;
  isLeft?: boolean;
}

export const YLabels = ({ plot, ticks, color, isLeft = false }: YLabelsProps) => (
  <G fill={color} textAnchor={isLeft ? 'end' : 'start'} {...chartFont}>
    {ticks.map(({ at, label }) => (
      // The middle of a digit lies a third of its size above the line it stands on.
      <Text key={at} x={isLeft ? plot.left - GAP : plot.right + GAP} y={at + CHART_X_AXIS_FONT_SIZE * 0.35}>
        {label}
      </Text>
    ))}
  </G>
);
