import { useEffect, useState } from 'react';
import { Keyboard, Platform } from 'react-native';

/** How much room the keyboard takes above the phone's navigation bar; on iPhones it lies over the pages. */
export function useKeyboardHeight() {
  const [height, setHeight] = useState(0);
  useEffect(() => {
    if (Platform.OS === 'ios') return undefined;
    const listeners = [
      Keyboard.addListener('keyboardDidShow', ({ endCoordinates }) =>
        // One that floats takes nothing of the foot, and Android counts it from the bar's upper edge.
        setHeight(Math.max(0, endCoordinates.height)),
      ),
      Keyboard.addListener('keyboardDidHide', () => setHeight(0)),
    ];
    return () => listeners.forEach((listener) => listener.remove());
  }, []);
  return height;
}
