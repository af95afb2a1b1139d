import { StyleSheet, View } from 'react-native';
import Svg, { Circle as Ring, Line } from 'react-native-svg';
import { Text } from '../../../components/text/Text';
import { DEVICE_H, DEVICE_W } from '../../../core/deviceConstants';
import { clamp, type Point } from '../geometry';
import { Circle, MARK } from './Circle';

interface RulerLine {
  fromX: number;
  fromY: number;
  toX: number;
  toY: number;
  /** The measured length. */
  range: number;
}

export interface Ruler {
  dots: readonly Point[];
  lines: readonly RulerLine[];
  /** Where keys have led to; fingers need none. */
  cursor: Point | null;
}

interface Props extends Ruler {
  unit: string;
}

const LABEL_HEIGHT = 24;
/** Room for a long length with its unit. */
const labelWidth = (unit: string) => (unit === 'mm' ? 112 : 144);

/** What was measured on the image. */
export const RulerLayer = ({ dots, lines, cursor, unit }: Props) => (
  <View style={[StyleSheet.absoluteFill, styles.layer]}>
    <Svg width="100%" height="100%">
      {lines.map(({ fromX, fromY, toX, toY }, index) => (
        <Line key={index} x1={fromX} y1={fromY} x2={toX} y2={toY} stroke={MARK} strokeWidth={1} />
      ))}
      {cursor && <Ring cx={cursor.x} cy={cursor.y} r={9} fill="none" stroke={MARK} strokeWidth={2} />}
      {dots.map((dot, index) => (
        <Circle key={index} {...dot} />
      ))}
    </Svg>
    {lines.map(({ toX, toY, range }, index) => (
      <View
        key={index}
        style={[
          styles.place,
          {
            width: labelWidth(unit),
            // Beside the end of the line, but never beside the picture.
            left: clamp(toX + 8, 8, DEVICE_W - labelWidth(unit) - 8),
            top: clamp(toY - 8 - LABEL_HEIGHT, 8, DEVICE_H - LABEL_HEIGHT - 8),
          },
        ]}
      >
        <Text aria-live="polite" numberOfLines={1} style={styles.length}>{`${range.toFixed(2)} ${unit}`}</Text>
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  layer: { pointerEvents: 'none' },
  place: { position: 'absolute', alignItems: 'flex-start' },
  length: {
    height: LABEL_HEIGHT,
    paddingHorizontal: 7,
    overflow: 'hidden',
    borderRadius: 4,
    backgroundColor: 'rgba(0,0,0,0.76)',
    color: MARK,
    fontSize: 17,
    lineHeight: LABEL_HEIGHT,
    fontVariant: ['tabular-nums'],
  },
});
