import type { ChartPoint, DateRange } from '../chartTypes';
import type { Plot } from '../kit/plot';
import type { Bar, Series } from './barDesign';

interface Bars {
  plot: Plot;
  series: Series;
  /** Half of a slot. */
  barSpace: number;
  isLastPicked?: boolean;
}

/** A point with that of the same time beside it. */
const barOf = (point: ChartPoint, others: readonly ChartPoint[] = []): Bar => [
  point,
  others.find(({ x }) => x.getTime() === point.x.getTime()),
];

/** The bar under a finger. */
export function getCurrentBar({ plot, series, barSpace, isLastPicked }: Bars, touchX: number): Bar | null {
  const [points = [], others] = series;
  const isHit = ({ x }: ChartPoint) => Math.abs(plot.x(x) - touchX) <= barSpace;
  const hit = isLastPicked ? points.findLast(isHit) : points.find(isHit);
  return hit ? barOf(hit, others) : null;
}

const EARLIEST = 200;
const LATEST = 5000;

/** A finger selects when it moves after a while, but hardly sideways. */
export const isLongPress = (start: { x: number; time: number }, x: number, time: number, barWidth: number) =>
  time - start.time > EARLIEST && time - start.time < LATEST && Math.abs(x - start.x) < barWidth;

/** The next visible bar in time; from no bar, the first one on that way. */
export function neighbourOf(selected: Bar | null, step: 1 | -1, { plot, series: [points = [], others] }: Bars) {
  const bars = points.filter(({ x }) => plot.x(x) >= 0).sort((a, b) => a.x.getTime() - b.x.getTime());
  const at = selected ? bars.indexOf(selected[0]) + step : step > 0 ? 0 : bars.length - 1;
  const next = bars[at];
  return next ? barOf(next, others) : selected;
}

/** A window that was pulled by so many milliseconds, but not beyond all there is. */
export function movedWindow([start, end]: DateRange, [first, last]: DateRange, by: number): DateRange {
  const shift = Math.min(last.getTime() - end.getTime(), Math.max(first.getTime() - start.getTime(), by));
  return [new Date(start.getTime() + shift), new Date(end.getTime() + shift)];
}
