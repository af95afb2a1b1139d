import { NavigationContext } from '@react-navigation/native';
import { type ComponentProps, useContext, useEffect, useRef } from 'react';
import { TouchableOpacity } from 'react-native';
import { isPressAccepted } from './pressGuard';

interface Props extends Omit<ComponentProps<typeof TouchableOpacity>, 'onPress'> {
  onPress?: () => void;
}

/** For buttons that start a request or open a screen: drops the second press of a double tap. */
export function TolvyTouchableOpacity({ onPress, ...props }: Props) {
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
  return <TouchableOpacity {...props} onPress={press} />;
}
