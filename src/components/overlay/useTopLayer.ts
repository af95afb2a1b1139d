import { type RefObject, useEffect } from 'react';
import { Keyboard, type View } from 'react-native';
import type { LayerState } from './Overlay';

/** Puts away the keyboard that would lie over an overlay. */
export function useTopLayer(_layer: RefObject<View | null>, { isOverlay, isTop }: LayerState) {
  useEffect(() => {
    if (isOverlay && isTop) Keyboard.dismiss();
  }, [isOverlay, isTop]);
}
