import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { Overlay } from '../overlay/Overlay';
import { Spinner } from './Spinner';
import { Text } from '../text/Text';
import { color } from '../theme';

interface Props {
  show?: boolean;
  displayText?: string;
  /** Takes the place of the spinner: what was waited for is done. */
  iconSource?: ImageSourcePropType;
}

/** Covers the app while it works, and says at what. */
export const LoadingWithTip = ({ show = false, displayText = '', iconSource }: Props) =>
  show ? (
    <Overlay>
      <View style={styles.layer}>
        <View accessibilityRole="alert" style={styles.box}>
          {iconSource ? <Image source={iconSource} resizeMode="contain" style={styles.picture} /> : <Spinner />}
          <Text style={[styles.text, iconSource ? styles.done : styles.waiting]}>{displayText}</Text>
        </View>
      </View>
    </Overlay>
  ) : null;

const styles = StyleSheet.create({
  layer: { flex: 1, justifyContent: 'center', paddingHorizontal: 52, backgroundColor: color.dim },
  box: {
    minHeight: 140,
    padding: 16,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 14,
    backgroundColor: color.ground,
  },
  picture: { width: 140, height: 64 },
  text: { textAlign: 'center', color: color.ink },
  waiting: { marginTop: 18, fontSize: 15, lineHeight: 22 },
  done: { marginTop: 8, fontSize: 17, lineHeight: 22, fontWeight: 'bold' },
});
