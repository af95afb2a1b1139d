import type { ReactNode } from 'react';
import { Image, StyleSheet, TouchableOpacity, View } from 'react-native';
import { Text } from '../../../components/text/Text';
import { color, text } from '../../../components/theme';
import { images } from '../../../images/images';
import { BAND_HEIGHT, DateHead } from './DateHead';

const BODY_HEIGHT = 110;

/** How high a row is, for lists that draw only what is on show. */
export const datedRowHeight = (bodyHeight = BODY_HEIGHT) => BAND_HEIGHT + bodyHeight;

interface Props {
  date?: string | number | null;
  /** Stands in the place of the day. */
  name?: string;
  /** What can be done without opening the row. */
  signs?: ReactNode;
  title: string;
  lines: readonly string[];
  /** How many rows each of them may take. */
  maxRows?: number;
  /** How far the reservation is, as the last line. */
  status?: ReactNode;
  bodyHeight?: number;
  onPress: () => void;
}

/** A reservation in a list, below its day. */
export const DatedRow = ({
  date,
  name,
  signs,
  title,
  lines,
  maxRows = 1,
  status,
  bodyHeight = BODY_HEIGHT,
  onPress,
}: Props) => (
  <View>
    <DateHead date={date} name={name}>
      {signs}
    </DateHead>
    <TouchableOpacity
      accessibilityRole="button"
      activeOpacity={0.6}
      onPress={onPress}
      style={[styles.body, { height: bodyHeight }]}
    >
      <View style={styles.texts}>
        <Text numberOfLines={1} style={styles.title}>
          {title}
        </Text>
        {lines.map((line, index) => (
          <Text key={index} numberOfLines={maxRows} style={styles.detail}>
            {line}
          </Text>
        ))}
        {status}
      </View>
      <Image source={images.ic_tablecell_arrow_right} style={styles.arrow} />
    </TouchableOpacity>
  </View>
);

interface StatusProps {
  text: string;
  /** Colour of the dot before it. */
  dot?: string;
  dotSize?: number;
  /** Of the text. */
  color?: string;
}

export const StatusLine = ({ text: words, dot, dotSize = 10, color: textColor = color.inkSoft }: StatusProps) => (
  <View style={styles.status}>
    {dot !== undefined && (
      <View style={{ width: dotSize, height: dotSize, borderRadius: dotSize / 2, backgroundColor: dot }} />
    )}
    <Text numberOfLines={1} style={[styles.detail, styles.words, { color: textColor }]}>
      {words}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  body: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: 16, gap: 12, backgroundColor: color.white },
  texts: { flex: 1 },
  title: { ...text.body, color: color.ink },
  detail: { ...text.caption, lineHeight: 22, color: color.inkSoft },
  arrow: { width: 8, height: 13 },
  status: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  words: { flexShrink: 1 },
});
