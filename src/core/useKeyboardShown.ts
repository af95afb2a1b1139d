import { useEffect, useState } from 'react';
import { Keyboard, Platform } from 'react-native';

/** Whether the keyboard takes the room of what lies at the foot of a page; on iPhones it lies over it. */
export function useKeyboardShown() {
  const [isShown, setShown] = useState(false);
  useEffect(() => {
    if (Platform.OS === 'ios') return undefined;
    const listeners = [
      Keyboard.addListener('keyboardDidShow', () => setShown(true)),
      Keyboard.addListener('keyboardDidHide', () => setShown(false)),
    ];
    return () => listeners.forEach((listener) => listener.remove());
  }, []);
  return isShown;
}
