import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { Cover } from './Cover';
import { Overlay } from '../overlay/Overlay';
import { Spinner } from './Spinner';
import { Text } from '../text/Text';
import { useAnnouncement } from '../text/useAnnouncement';
import { color } from '../theme';

interface Props {
  show?: boolean;
  /** Leaves the header and the way back to people; for work that goes on without them. */
  isInPage?: boolean;
  displayText?: string;
  /** Takes the place of the spinner: what was waited for is done. */
  iconSource?: ImageSourcePropType;
}

/** Dims the app while it works, and says at what. */
export function LoadingWithTip({ show = false, isInPage = false, displayText = '', iconSource }: Props) {
  useAnnouncement(show ? displayText : undefined);
  if (!show) return null;
  const box = (
    <View accessibilityRole="alert" style={styles.box}>
      {iconSource ? <Image source={iconSource} resizeMode="contain" style={styles.picture} /> : <Spinner />}
      <Text style={[styles.text, iconSource ? styles.done : styles.waiting]}>{displayText}</Text>
    </View>
  );
  if (isInPage) return <Cover style={styles.layer}>{box}</Cover>;
  return (
    <Overlay>
      <View style={[styles.whole, styles.layer]}>{box}</View>
    </Overlay>
  );
}

const styles = StyleSheet.create({
  whole: { flex: 1 },
  layer: { alignItems: 'stretch', justifyContent: 'center', paddingHorizontal: 52, backgroundColor: color.dim },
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
