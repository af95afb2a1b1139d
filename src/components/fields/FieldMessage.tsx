import { Image, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { images } from '../../images/images';
import { Text } from '../text/Text';
import { color, text } from '../theme';

/** Says what is wrong with a value. */
export const FieldMessage = ({ text: words, style }: { text: string; style?: StyleProp<ViewStyle> }) => (
  <View accessibilityRole="alert" style={[styles.line, style]}>
    <Image source={images.ic_info_red} style={styles.sign} />
    <Text style={styles.text}>{words}</Text>
  </View>
);

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center' },
  sign: { width: 16, height: 16, marginRight: 4 },
  text: { ...text.caption, flexShrink: 1, color: color.redText },
});
