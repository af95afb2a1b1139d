import { useEffect, useState } from 'react';
import { AccessibilityInfo, Animated, Platform } from 'react-native';

let isMotionReduced = false;
const setMotionReduced = (isReduced: boolean) => {
  isMotionReduced = isReduced;
};
AccessibilityInfo.isReduceMotionEnabled().then(setMotionReduced, console.warn);
AccessibilityInfo.addEventListener('reduceMotionChanged', setMotionReduced);

/** False for people who asked the system for less motion. */
export const isMotionWanted = () => !isMotionReduced;

/** Goes from 0 to 1 once the component is on the screen; stands at 1 for people who want no motion. */
export function useEntrance(duration: number) {
  const [progress] = useState(() => new Animated.Value(isMotionReduced ? 1 : 0));
  useEffect(() => {
    const entrance = Animated.timing(progress, { toValue: 1, duration, useNativeDriver: Platform.OS !== 'web' });
    entrance.start();
    return () => entrance.stop();
  }, [progress, duration]);
  return progress;
}
