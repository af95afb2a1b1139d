import { Rect } from 'react-native-svg';
import { type Plot, within } from './plot';

interface Props {
  plot: Plot;
  low: number;
  high: number;
  fill: string;
}

/** What is usual, as a band through the whole plot. */
export function Band({ plot, low, high, fill }: Props) {
  const [from, to] = [within(plot, plot.y(high)), within(plot, plot.y(low))];
  return <Rect x={plot.left} y={from} width={plot.right - plot.left} height={Math.max(0, to - from)} fill={fill} />;
}
