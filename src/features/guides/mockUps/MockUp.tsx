import { Image, type ImageSourcePropType, type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import { at, GuidePicture } from '../../../components/guide/GuidePicture';
import { BalancedText } from '../../../components/text/BalancedText';
import { Text } from '../../../components/text/Text';
import { color } from '../../../components/theme';

export interface Label {
  text: string;
  /** Behind a figure, smaller. */
  unit?: string;
  /** With a height, the text stands in its middle. */
  place: readonly [left: number, top: number, width: number, height?: number];
  look?: StyleProp<TextStyle>;
  /** One, if nothing else is said. */
  lines?: number;
}

export interface Icon {
  source: ImageSourcePropType;
  place: readonly [left: number, top: number, size: number];
}

interface Props {
  /** The phone, with free boxes where the texts go. */
  picture: ImageSourcePropType;
  labels: readonly Label[];
  icons?: readonly Icon[];
}

/** A drawn phone with the texts of one of its screens. */
export const MockUp = ({ picture, labels, icons = [] }: Props) => (
  <GuidePicture>
    <Image source={picture} style={styles.ground} />
    {icons.map(({ source, place: [left, top, size] }) => (
      <Image key={top} source={source} style={at(left, top, size, size)} />
    ))}
    {labels.map(({ text, unit, place, look, lines = 1 }, index) => (
      <View key={index} style={[at(...place), styles.box]}>
        <BalancedText numberOfLines={lines} style={[styles.text, look]}>
          {text}
          {unit && <Text style={styles.unit}> {unit}</Text>}
        </BalancedText>
      </View>
    ))}
  </GuidePicture>
);

const styles = StyleSheet.create({
  ground: { width: '100%', height: '100%' },
  box: { justifyContent: 'center' },
  text: { fontSize: 11, lineHeight: 16, color: color.ink },
  unit: { fontSize: 10, fontWeight: 'normal', color: color.ink },
});

export const looks = StyleSheet.create({
  title: { fontSize: 13, lineHeight: 22, fontWeight: 'bold', textAlign: 'center' },
  largeTitle: { fontSize: 20, lineHeight: 28, fontWeight: 'bold' },
  row: { fontSize: 12, lineHeight: 18 },
  heading: { fontSize: 12, lineHeight: 18, fontWeight: 'bold' },
  figure: { fontSize: 17, lineHeight: 22, fontWeight: 'bold' },
  small: { fontSize: 9, lineHeight: 12, color: color.inkSoft },
  axis: { fontSize: 9, lineHeight: 12, color: color.white },
  bold: { fontWeight: 'bold' },
  center: { textAlign: 'center' },
  right: { textAlign: 'right' },
  white: { color: color.white },
  blue: { color: color.primary },
  red: { color: color.redText },
});

/** The name of a screen, in the bar at its top. */
export const titleLabel = (text: string): Label => ({ text, place: [75, 36, 226], look: looks.title });
