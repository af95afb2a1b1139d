import { G, Path } from 'react-native-svg';

interface ArrowBar {
  /** The middle of the bar, and the places of the highest and the lowest value. */
  x: number;
  high: number;
  low: number;
}

interface Props {
  bars: readonly ArrowBar[];
  /** "low" points up, all others down. */
  heart: 'high' | 'low';
  width: number;
  opacity: number;
}

/** The corners of a bar, on whole units. A bar of a single value is one unit high. */
export function arrowCorners({ x, high, low }: ArrowBar, heart: Props['heart'], width: number) {
  const half = width / 2;
  const point = heart === 'low' ? -half : half;
  const bottom = low + (Math.round(high) === Math.round(low) ? 1 : 0);
  return {
    left: Math.round(x - half),
    middle: Math.round(x),
    right: Math.round(x + half),
    y0: Math.round(high),
    y1: Math.round(bottom),
    y2: Math.round(high + point),
    y3: Math.round(bottom + point),
  };
}

/** Bars that end in arrows, which keep short ones readable. All bars of a chart are two paths. */
export function ArrowRangeBar({ bars, heart, width, opacity }: Props) {
  const corners = bars.map((bar) => arrowCorners(bar, heart, width));
  const bodies = corners.map(
    ({ left, middle, right, y0, y1, y2, y3 }) =>
      `M${left} ${y0}L${left} ${y1}L${middle} ${y3}L${right} ${y1}L${right} ${y0}L${middle} ${y2}Z`,
  );
  const ends = corners.map(
    ({ left, middle, right, y0, y1, y2, y3 }) =>
      `M${left} ${y0}L${middle} ${y2}L${right} ${y0}M${left} ${y1}L${middle} ${y3}L${right} ${y1}`,
  );
  return (
    <G>
      <Path d={bodies.join('')} fill="#FFFFFF" fillOpacity={opacity} />
      <Path
        d={ends.join('')}
        fill="none"
        stroke="#FFFFFF"
        strokeWidth={1.8}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </G>
  );
}
