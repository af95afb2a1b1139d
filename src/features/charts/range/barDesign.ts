import type { ReactNode } from 'react';
import type { RangeType } from '../../../core/appConstants';
import type { ChartPoint, DateRange } from '../chartTypes';
import type { Plot } from '../kit/plot';
import type { TypeIndex } from '../vitalSigns';

/** Lists of points, the first of which can be selected. */
export type Series = readonly (readonly ChartPoint[])[];

/** A selected point, with that of the second list beside it. */
export type Bar = readonly [ChartPoint, ChartPoint?];

/** What all ranges of a vital sign have in common. */
export interface SignDesign {
  typeIndex: TypeIndex;
  /** The end of the scale, which begins at 0. */
  getDomain: (series: Series, rangeType: RangeType) => number;
  tickValuesY: (top: number, rangeType: RangeType) => readonly number[];
  tickLabelY?: (value: number) => string;
  tickLabelX?: (rangeType: RangeType, date: Date, isSmall: boolean) => string;
  dateLines?: (rangeType: RangeType, date: Date) => readonly [string, string];
  /** Of two bars under one finger, the last one of the list counts and not the first. */
  isLastPicked?: boolean;
  drawBars: (view: BarView, selected: Bar | null) => ReactNode;
  /** What the pop-up tells beside the date. */
  renderValues: (bar: Bar, rangeType: RangeType) => ReactNode;
  /** The key figures of the points in a range that has some, for those who don't see them. */
  describe: (series: Series, rangeType: RangeType) => readonly string[];
}

/** One range of a vital sign. */
export interface BarDesign {
  rangeType: RangeType;
  /** Hours, days or months. A finger finds its bar within half of a slot. */
  slots: number;
  margins: readonly [left: number, right: number];
  cardMargins?: readonly [left: number, right: number];
  /** Also how far a finger may stray while it presses. */
  barWidth: number;
  /** The widest that the pop-up may get, and the height of its line. */
  popUp: readonly [width: number, lineHeight: number];
  /** Moves the labels below the chart to the right of their ticks. */
  labelShift?: number;
  /** The length of marks between the axis and its labels. */
  tickLength?: number;
  /** Whether the bars change their colour with the selection. */
  isRecolored?: boolean;
}

/** All that a new window changes. */
export interface BarView {
  sign: SignDesign;
  design: BarDesign;
  isSmall: boolean;
  /** What screen readers say. */
  name: string;
  window: DateRange;
  /** The window without what it adds to make room. */
  range: DateRange;
  plot: Plot;
  top: number;
  series: Series;
  bands: readonly Norm[];
  line?: number;
}

/** What is usual for somebody. */
export interface Norm {
  low: number;
  high: number;
  fill: string;
}
