import { NavigationContext } from '@react-navigation/native';
import { type RefObject, useContext, useLayoutEffect } from 'react';
import { Keyboard, type View } from 'react-native';

/**
 * On phones the layer itself takes the touches. The keyboard goes: what is typed into a covered field would be lost with
 * the answer that is waited for. A screen below another one leaves it alone.
 */
export function useCover(_layer: RefObject<View | null>, isPart: boolean) {
  const screen = useContext(NavigationContext);
  useLayoutEffect(() => {
    if (!isPart && screen?.isFocused() !== false) Keyboard.dismiss();
  }, [isPart, screen]);
}
