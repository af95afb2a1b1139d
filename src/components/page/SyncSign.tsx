import { useEffect, useState } from 'react';
import { Animated, Easing, Image, Platform, StyleSheet } from 'react-native';
import { spoken } from '../../i18n/spokenNames';
import { images } from '../../images/images';
import { isMotionWanted } from '../overlay/useEntrance';
import { sharedStyles } from '../sharedStyles';

const TURN = 1500;

/** Turns in a header while health data are synced. */
export function SyncSign() {
  const [turn] = useState(() => new Animated.Value(0));
  useEffect(() => {
    if (!isMotionWanted()) return undefined;
    const turning = Animated.loop(
      Animated.timing(turn, {
        toValue: 1,
        duration: TURN,
        easing: Easing.linear,
        // Lists wait with their next rows until nothing moves.
        isInteraction: false,
        useNativeDriver: Platform.OS !== 'web',
      }),
    );
    turning.start();
    return () => turning.stop();
  }, [turn]);
  const rotate = turn.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '360deg'] });
  return (
    <Animated.View role="img" aria-label={spoken('syncing')} style={[styles.sign, { transform: [{ rotate }] }]}>
      <Image source={images.btn_nv_sync} style={sharedStyles.nav_icon} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({ sign: { marginRight: 20 } });
