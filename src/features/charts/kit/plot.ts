import { scaleLinear } from 'd3-scale';
import type { DateRange } from '../chartTypes';

interface Margin {
  top: number;
  right: number;
  bottom: number;
  /** Negative where the plot begins outside the chart. */
  left: number;
}

interface Size {
  width: number;
  height: number;
  margin: Margin;
}

/** The place of a chart's marks: the edges of the plot within the chart, and where times and values lie. */
export interface Plot {
  width: number;
  height: number;
  left: number;
  right: number;
  top: number;
  bottom: number;
  x: (time: Date) => number;
  y: (value: number) => number;
}

/** No screen shows less than a tenth of a unit, and long numbers take their time. */
export const place = (value: number) => Math.round(value * 10) / 10;

export function plotOf(
  { width, height, margin }: Size,
  window: Readonly<DateRange>,
  [low, high]: readonly [number, number],
): Plot {
  const [left, right, top, bottom] = [margin.left, width - margin.right, margin.top, height - margin.bottom];
  const [x, y] = [scaleLinear(window, [left, right]), scaleLinear([low, high], [bottom, top])];
  return {
    ...{ width, height, left, right, top, bottom },
    x: (time) => place(x(time)),
    y: (value) => place(y(value)),
  };
}

/** Where a line has to run to cover whole pixels. */
export const sharp = (place: number, width = 1) => Math.floor(place) + width / 2;

/** Keeps a mark inside the plot. */
export const within = ({ top, bottom }: Plot, place: number) => Math.min(bottom, Math.max(top, place));
