import { Image, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { images } from '../../images/images';
import { Text } from '../text/Text';
import { useAnnouncement } from '../text/useAnnouncement';
import { color, text } from '../theme';

interface Props {
  /** The name of the value, which a screen reader says first. */
  of: string;
  text: string;
  style?: StyleProp<ViewStyle>;
}

/** Says what is wrong with a value. */
export function FieldMessage({ of, text: words, style }: Props) {
  useAnnouncement(`${of} ${words}`.trim(), 'fault');
  return (
    <View accessibilityRole="alert" style={[styles.line, style]}>
      <Image source={images.ic_info_red} style={styles.sign} />
      <Text style={styles.text}>{words}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center' },
  sign: { width: 16, height: 16, marginRight: 4 },
  text: { ...text.caption, flexShrink: 1, color: color.redText },
});
