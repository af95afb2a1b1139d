import { NavigationContext } from '@react-navigation/native';
import { type RefObject, useContext, useEffect, useLayoutEffect } from 'react';
import {
  type FocusEvent,
  type GestureResponderEvent,
  Keyboard,
  type NativeSyntheticEvent,
  type View,
} from 'react-native';

const covers = new Set<RefObject<View | null>>();

/** Whether a layer lies over what an event comes from. Both stand in what the layer covers. */
export const isCovered = ({ target }: NativeSyntheticEvent<unknown>) =>
  [...covers].some(({ current }) => {
    const layer = current as unknown as HTMLElement | null;
    const control = target as unknown as Node;
    return layer?.parentElement?.contains(control) && !layer.contains(control);
  });

/**
 * Layers take the touches, but Android's screen reader presses buttons and opens fields without one. The view around all
 * keeps the presses, and closes the keyboard.
 */
export const keepsCoveredPresses = {
  onClickCapture: (event: GestureResponderEvent) => {
    if (isCovered(event)) event.stopPropagation();
  },
  onFocus: (event: FocusEvent) => {
    if (isCovered(event)) Keyboard.dismiss();
  },
};

/**
 * On phones the layer itself takes the touches. The keyboard goes: what is typed into a covered field would be lost with
 * the answer that is waited for. A screen below another one leaves it alone.
 */
export function useCover(layer: RefObject<View | null>, isPart: boolean) {
  const screen = useContext(NavigationContext);
  useLayoutEffect(() => {
    if (!isPart && screen?.isFocused() !== false) Keyboard.dismiss();
  }, [isPart, screen]);
  useEffect(() => {
    covers.add(layer);
    return () => void covers.delete(layer);
  }, [layer]);
}
