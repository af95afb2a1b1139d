import { Path } from 'react-native-svg';
import type { ChartPoint } from '../chartTypes';
import { dotPath, linePath, marksOf } from './paths';
import type { Plot } from './plot';

interface Props {
  plot: Plot;
  points: readonly ChartPoint[];
  color: string;
  width: number;
  /** For few points, each of which counts. */
  hasDots: boolean;
}

/** A series of values from point to point. A single one is no line. */
export function ValueLine({ plot, points, color, width, hasDots }: Props) {
  const marks = marksOf(plot, points);
  return (
    <>
      {marks.length > 1 && (
        <Path
          d={linePath(marks)}
          fill="none"
          stroke={color}
          strokeWidth={width}
          strokeLinecap="round"
          strokeLinejoin="round"
        />
      )}
      {hasDots && marks.length > 0 && <Path d={dotPath(marks, 4)} fill={color} />}
    </>
  );
}
