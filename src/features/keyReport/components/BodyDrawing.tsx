import { Image, StyleSheet, View } from 'react-native';
import Svg, { Circle, G, Path } from 'react-native-svg';
import { color, size } from '../../../components/theme';
import { images } from '../../../images/images';
import { KEY_REPORT, type Organ } from '../organs';

export const BODY_HEIGHT = 600;
const BUTTON_ROOM = 150;
const POINT = 3.5;
/** Higher lines bend earlier, or they would cross. */
const HIGH = 200;

/** From the rim of the point on the body to the middle of the button's left side. */
function lineOf({ pointLeft, pointTop, btnTop }: Organ, end: number) {
  const x = pointLeft + 2 * POINT;
  const y = pointTop + POINT;
  const buttonY = btnTop + size.button / 2;
  if (Math.abs(buttonY - y) < 1) return `M${x} ${y} H${end}`;
  const bend = x + (buttonY - y > HIGH ? 0.27 : 0.6) * (end - x);
  return `M${x} ${y} C${bend} ${y} ${bend} ${buttonY} ${end} ${buttonY}`;
}

interface Props {
  isWoman: boolean;
  /** Of the whole map; the lines end where its buttons begin. */
  width: number;
  /** The organs whose lines are blue. */
  isActive: (keyCode: string) => boolean;
}

/** The body with a point for each organ, and the lines to the buttons. */
export function BodyDrawing({ isWoman, width, isActive }: Props) {
  const rank = ({ keyCode }: Organ) => Number(isActive(keyCode));
  // Organs may share a point; the one that can be opened lies on top.
  const organs = [...KEY_REPORT].sort((one, other) => rank(one) - rank(other));
  return (
    <View style={styles.drawing}>
      <Image source={isWoman ? images.image_woman : images.image_man} style={styles.body} />
      <Svg width={width} height={BODY_HEIGHT} style={styles.lines}>
        {organs.map((organ) => {
          const path = lineOf(organ, width - BUTTON_ROOM);
          const tint = isActive(organ.keyCode) ? color.primary : color.off;
          const centre = { cx: organ.pointLeft + POINT, cy: organ.pointTop + POINT };
          return (
            <G key={organ.keyCode} fill="none">
              <Path d={path} stroke={color.white} strokeWidth={4} strokeOpacity={0.6} />
              <Path d={path} stroke={tint} strokeWidth={1.5} />
              <Circle {...centre} r={POINT} fill={color.white} />
              <Circle {...centre} r={POINT - 1} fill={tint} />
            </G>
          );
        })}
      </Svg>
    </View>
  );
}

const styles = StyleSheet.create({
  drawing: { height: BODY_HEIGHT },
  body: { width: 200, height: BODY_HEIGHT },
  lines: { position: 'absolute', top: 0, left: 0 },
});
