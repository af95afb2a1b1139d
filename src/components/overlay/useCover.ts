import { NavigationContext } from '@react-navigation/native';
import { type RefObject, useContext, useEffect, useLayoutEffect } from 'react';
import { type GestureResponderEvent, Keyboard, type View } from 'react-native';

const covers = new Set<RefObject<View | null>>();

/** Whether a layer lies over a button. Both stand in what the layer covers. */
const lieOver = (target: Node) =>
  [...covers].some(({ current }) => {
    const layer = current as unknown as HTMLElement | null;
    return layer?.parentElement?.contains(target) && !layer.contains(target);
  });

/** Layers take the touches, but Android's screen reader presses buttons without one. The view around all keeps these. */
export const keepsCoveredPresses = {
  onClickCapture: (event: GestureResponderEvent) => {
    if (lieOver(event.target as unknown as Node)) event.stopPropagation();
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
