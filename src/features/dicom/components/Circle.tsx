import { Path } from 'react-native-svg';

/** The orange of every mark on an image. */
export const MARK = '#FF9500';

interface Props {
  radius?: number;
  x?: number;
  y?: number;
}

/** A dot on an image, drawn as two half circles. */
export const Circle = ({ radius = 4, x = 0, y = 0 }: Props) => {
  const half = (end: number) => `A${radius} ${radius} 0 0 1 ${x} ${end}`;
  return <Path d={`M${x} ${y - radius}${half(y + radius)}${half(y - radius)}Z`} fill={MARK} />;
};
