import { area, curveNatural, line } from 'd3-shape';
import type { ChartPoint } from '../chartTypes';
import { type Plot, sharp, within } from './plot';

/** Lines through the whole plot, at the given places on its axes. */
export const gridPath = ({ left, right, top, bottom }: Plot, xs: readonly number[], ys: readonly number[], width = 1) =>
  [
    ...xs.map((x) => `M${sharp(x, width)} ${bottom}V${top}`),
    // From the right, where the values stand: so the dashes of all lines begin alike.
    ...ys.map((y) => `M${right} ${sharp(y, width)}H${left}`),
  ].join('');

/** Standing bars, rounded by the given radius at their upper end and, when they float, at the lower one. */
export const barPath = (
  bars: readonly { x: number; top: number; bottom: number; isFloating?: boolean }[],
  width: number,
  radius: number,
) =>
  bars
    .map(({ x, top, bottom, isFloating }) => {
      const [left, right] = [Math.round(x - width / 2), Math.round(x - width / 2) + width];
      const r = Math.min(radius, (bottom - top) / (isFloating ? 2 : 1));
      const foot = isFloating
        ? `V${bottom - r}Q${right} ${bottom} ${right - r} ${bottom}H${left + r}Q${left} ${bottom} ${left} ${bottom - r}`
        : `V${bottom}H${left}`;
      return `M${left} ${top + r}Q${left} ${top} ${left + r} ${top}H${right - r}Q${right} ${top} ${right} ${top + r}${foot}Z`;
    })
    .join('');

/** Bars from the lowest to the highest value. A single value gives a dot. */
export const rangeBars = (plot: Plot, points: readonly ChartPoint[], width: number) =>
  barPath(
    points.map(({ x, y, y0 = y }) => ({
      x: plot.x(x),
      top: within(plot, plot.y(y0) - width / 4),
      bottom: within(plot, plot.y(y) + width / 4),
      isFloating: true,
    })),
    width,
    width / 4,
  );

/** Bars from 0 to each value. */
export const valueBars = (plot: Plot, points: readonly ChartPoint[], width: number) =>
  barPath(
    points
      .filter(({ y }) => y > 0)
      .map(({ x, y }) => ({ x: plot.x(x), top: within(plot, plot.y(y)), bottom: plot.bottom })),
    width,
    width / 4,
  );

const inTime = (points: readonly ChartPoint[]) => [...points].sort((a, b) => a.x.getTime() - b.x.getTime());

/** A smooth line through all points, and what lies under it. Between two points it may swing beyond both. */
export function curvePaths(plot: Plot, points: readonly ChartPoint[]) {
  const [x, y] = [(point: ChartPoint) => plot.x(point.x), (point: ChartPoint) => plot.y(point.y)];
  const sorted = inTime(points);
  return {
    line: line(x, y).curve(curveNatural)(sorted) ?? '',
    area: area(x, plot.bottom, y).curve(curveNatural)(sorted) ?? '',
  };
}

/** A line through all points, in the order of time. */
export const linePath = (plot: Plot, points: readonly ChartPoint[]) =>
  line<ChartPoint>(
    ({ x }) => plot.x(x),
    ({ y }) => plot.y(y),
  )(inTime(points)) ?? '';

export const dotPath = (plot: Plot, points: readonly ChartPoint[], radius: number) =>
  points
    .map(({ x, y }) => {
      const arc = (to: number) => `a${radius} ${radius} 0 1 0 ${to} 0`;
      return `M${plot.x(x) - radius} ${plot.y(y)}${arc(2 * radius)}${arc(-2 * radius)}`;
    })
    .join('');
