/*
 * Draws a bar with the text and a check mark while `isShown` is true and nothing otherwise; it
 * holds no timer, so its owner must end the showing. The same text goes to `Banner` as `news`.
 */
import { Image, StyleSheet } from 'react-native';
import { images } from '../../images/images';
import { Banner } from './Banner';
import { Text } from '../text/Text';
import { color, text as textStyles } from '../theme';

/** Says at the top of a screen that something went well. */
export const SuccessToast = ({ isShown, text }: { isShown: boolean; text: string }) =>
  isShown ? (
    <Banner news={text} style={styles.bar}>
      <Text style={styles.text}>{text}</Text>
      <Image source={images.ic_check_white} style={styles.sign} />
    </Banner>
  ) : null;

const styles = StyleSheet.create({
  bar: {
    minHeight: 44,
    paddingHorizontal: 16,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    backgroundColor: color.accentText,
  },
  text: { ...textStyles.sub, color: color.white },
  sign: { width: 27, height: 27 },
});
