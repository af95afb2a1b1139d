import { NavigationContext } from '@react-navigation/native';
import { type ComponentProps, useContext, useEffect, useRef } from 'react';
import { Opener } from './Opener';
import { isPressAccepted } from './pressGuard';

/** For buttons that start a request or open a screen: drops the second press of a double tap. */
export function TolvyTouchableOpacity({ onPress, ...props }: ComponentProps<typeof Opener>) {
  const lastClickTime = useRef<number>(undefined);
  const screen = useContext(NavigationContext);
  useEffect(
    () =>
      screen?.addListener('focus', () => {
        // Whoever comes back to the screen at once may press again at once.
        lastClickTime.current = undefined;
      }),
    [screen],
  );
  const press = () => {
    const now = Date.now();
    if (!isPressAccepted(lastClickTime.current, now)) return;
    lastClickTime.current = now;
    onPress?.();
  };
  return <Opener {...props} onPress={press} />;
}
