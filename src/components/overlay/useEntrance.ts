import { createContext, useContext, useEffect, useState } from 'react';
import { AccessibilityInfo, Animated, Platform } from 'react-native';

let isMotionReduced = false;
const setMotionReduced = (isReduced: boolean) => {
  isMotionReduced = isReduced;
};
AccessibilityInfo.isReduceMotionEnabled().then(setMotionReduced, console.warn);
AccessibilityInfo.addEventListener('reduceMotionChanged', setMotionReduced);

/** False for people who asked the system for less motion. */
export const isMotionWanted = () => !isMotionReduced;

/** An overlay takes this long to go. */
export const EXIT = 200;
/** Whether the overlay around a component is going. */
export const Leaving = createContext(false);

function useMotion(from: number, toValue: number, duration: number) {
  const [progress] = useState(() => new Animated.Value(from));
  useEffect(() => {
    const motion = Animated.timing(progress, { toValue, duration, useNativeDriver: Platform.OS !== 'web' });
    motion.start();
    return () => motion.stop();
  }, [progress, toValue, duration]);
  return progress;
}

/** Goes from 0 to 1 once the component is on the screen, and back as it leaves. Stands at 1 for people who want no motion. */
export function useEntrance(duration: number) {
  const isLeaving = useContext(Leaving);
  return useMotion(isMotionReduced ? 1 : 0, isLeaving ? 0 : 1, isLeaving ? EXIT : duration);
}

export const useFade = (isLeaving: boolean) => useMotion(1, isLeaving ? 0 : 1, EXIT);
