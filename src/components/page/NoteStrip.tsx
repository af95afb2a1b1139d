import { Image, StyleSheet, View } from 'react-native';
import { images } from '../../images/images';
import { Text } from '../text/Text';
import { color, text } from '../theme';

/** A note above a form or a calendar. */
export const NoteStrip = ({ text: words }: { text: string }) => (
  <View style={styles.strip}>
    <Image source={images.ic_info_gray} style={styles.sign} />
    <Text style={styles.text}>{words}</Text>
  </View>
);

const styles = StyleSheet.create({
  strip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingVertical: 11,
    paddingHorizontal: 16,
    backgroundColor: color.tint,
  },
  sign: { width: 18, height: 18 },
  text: { ...text.caption, flex: 1, color: color.inkSoft },
});
