import { Animated, Image, type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { color } from '../../../components/theme';

interface Props {
  /** From 0, at the top, to 10. */
  factor: Animated.Value;
  icon: ImageSourcePropType;
}

const HEIGHT = 240;
const KNOB = 32;

/** Shows how far brightness or contrast is turned. The finger turns it on the image. */
export const EffectSlider = ({ factor, icon }: Props) => (
  <View style={styles.slider}>
    <View style={styles.track} />
    <Animated.View
      style={[
        styles.knob,
        {
          transform: [{ translateY: factor.interpolate({ inputRange: [0, 10], outputRange: [0, HEIGHT - KNOB] }) }],
        },
      ]}
    >
      <Image source={icon} style={styles.icon} />
    </Animated.View>
  </View>
);

const styles = StyleSheet.create({
  slider: {
    position: 'absolute',
    right: 12,
    top: '50%',
    width: KNOB,
    height: HEIGHT,
    marginTop: -HEIGHT / 2,
    alignItems: 'center',
    pointerEvents: 'none',
  },
  track: { width: 4, height: HEIGHT, borderRadius: 2, backgroundColor: 'rgba(255,255,255,0.28)' },
  knob: {
    position: 'absolute',
    top: 0,
    width: KNOB,
    height: KNOB,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: KNOB / 2,
    backgroundColor: color.ink,
  },
  icon: { width: 24, height: 24 },
});
