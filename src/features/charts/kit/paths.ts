import { area, curveNatural, line } from 'd3-shape';
import type { ChartPoint } from '../chartTypes';
import { place, type Plot, sharp, within } from './plot';

/** Lines through the whole plot, at the given places on its axes. */
export const gridPath = ({ left, right, top, bottom }: Plot, xs: readonly number[], ys: readonly number[], width = 1) =>
  [
    ...xs.map((x) => `M${sharp(x, width)} ${bottom}V${top}`),
    // From the right, where the values stand: so the dashes of all lines begin alike.
    ...ys.map((y) => `M${right} ${sharp(y, width)}H${left}`),
  ].join('');

interface BarEnds {
  x: number;
  top: number;
  bottom: number;
}

/** Standing bars with round corners, which those that stand on the axis have at their upper end alone. */
function barPath(bars: readonly BarEnds[], width: number, isFloating: boolean) {
  const radius = width / 4;
  const partsOf = (r: number) => ({
    head: `q0 ${-r} ${r} ${-r}h${width - 2 * r}q${r} 0 ${r} ${r}`,
    foot: isFloating ? `q0 ${r} ${-r} ${r}h${2 * r - width}q${-r} 0 ${-r} ${-r}Z` : `h${-width}Z`,
  });
  const parts = partsOf(radius);
  return bars
    .map(({ x, top, bottom }) => {
      const r = Math.min(radius, place((bottom - top) / (isFloating ? 2 : 1)));
      const { head, foot } = r === radius ? parts : partsOf(r);
      return `M${Math.round(x - width / 2)} ${place(top + r)}${head}V${place(isFloating ? bottom - r : bottom)}${foot}`;
    })
    .join('');
}

/** Bars from the lowest to the highest value. A single value gives a dot. */
export const rangeBars = (plot: Plot, points: readonly ChartPoint[], width: number) =>
  barPath(
    points.map(({ x, y, y0 = y }) => ({
      x: plot.x(x),
      top: within(plot, plot.y(y0) - width / 4),
      bottom: within(plot, plot.y(y) + width / 4),
    })),
    width,
    true,
  );

/** Bars from 0 to each value. */
export const valueBars = (plot: Plot, points: readonly ChartPoint[], width: number) =>
  barPath(
    points
      .filter(({ y }) => y > 0)
      .map(({ x, y }) => ({ x: plot.x(x), top: within(plot, plot.y(y)), bottom: plot.bottom })),
    width,
    false,
  );

/**
 * A smooth line through all points, and what lies under it. Between two points it may swing beyond both. Points come in
 * the order of time here, forwards or backwards.
 */
export function curvePaths(plot: Plot, points: readonly ChartPoint[]) {
  const [x, y] = [(point: ChartPoint) => plot.x(point.x), (point: ChartPoint) => plot.y(point.y)];
  return {
    line: line(x, y).curve(curveNatural)([...points]) ?? '',
    area: area(x, plot.bottom, y).curve(curveNatural)([...points]) ?? '',
  };
}

/** Where points lie in a chart. */
export const marksOf = (plot: Plot, points: readonly ChartPoint[]) =>
  points.map(({ x, y }) => ({ x: plot.x(x), y: plot.y(y) }));
type Marks = ReturnType<typeof marksOf>;

export const linePath = (marks: Marks) => `M${marks.map(({ x, y }) => `${x} ${y}`).join('L')}`;

export function dotPath(marks: Marks, radius: number) {
  const half = `a${radius} ${radius} 0 1 0 `;
  const circle = `${half}${2 * radius} 0${half}${-2 * radius} 0`;
  return marks.map(({ x, y }) => `M${place(x - radius)} ${y}${circle}`).join('');
}
