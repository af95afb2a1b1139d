import { type RefObject, useEffect } from 'react';
import { AccessibilityInfo, Keyboard, type View } from 'react-native';
import type { LayerState } from './Overlay';

/** Leads the screen reader into an overlay that comes to the top, and puts away the keyboard that would lie over it. */
export function useTopLayer(layer: RefObject<View | null>, { isOverlay, isTop }: LayerState) {
  useEffect(() => {
    if (!isOverlay || !isTop) return;
    Keyboard.dismiss();
    if (layer.current) AccessibilityInfo.sendAccessibilityEvent(layer.current, 'focus');
  }, [layer, isOverlay, isTop]);
}
