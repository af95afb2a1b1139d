import { arc, pie } from 'd3-shape';
import { Path } from 'react-native-svg';
import { Drawing } from '../kit/Drawing';

const EMPTY = '#EAEAEA';
const FULL = 2 * Math.PI;

interface Props {
  /** One for each colour. Without any there is an empty ring. */
  shares: readonly number[] | null;
  colors: readonly string[];
  radius: number;
  hole: number;
  /** Where the first share begins, in degrees from the top. */
  start?: number;
}

/** Shares as parts of a ring, clockwise. */
export function Ring({ shares, colors, radius, hole, start = 0 }: Props) {
  const startAngle = (start / 360) * FULL;
  const slices = pie<number>()
    .sort(null)
    .startAngle(startAngle)
    .endAngle(startAngle + FULL)(shares ? [...shares] : [1]);
  const outline = arc<(typeof slices)[number]>().innerRadius(hole).outerRadius(radius);
  const isWhole = slices.filter(({ value }) => value > 0).length === 1;
  return (
    <Drawing width={2 * radius} height={2 * radius} viewBox={`${-radius} ${-radius} ${2 * radius} ${2 * radius}`}>
      {slices.map(
        (slice) =>
          slice.value > 0 && (
            <Path
              key={slice.index}
              d={outline(slice) ?? ''}
              fill={shares ? colors[slice.index] : EMPTY}
              stroke="#FFFFFF"
              strokeWidth={isWhole ? 0 : 1.5}
            />
          ),
      )}
    </Drawing>
  );
}
