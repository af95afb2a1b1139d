import { type RefObject, useEffect } from 'react';
import { AccessibilityInfo, type View } from 'react-native';
import type { LayerState } from './Overlay';

/** Leads the screen reader into an overlay that comes to the top. */
export function useTopLayer(layer: RefObject<View | null>, { isOverlay, isTop }: LayerState) {
  useEffect(() => {
    if (isOverlay && isTop && layer.current) AccessibilityInfo.sendAccessibilityEvent(layer.current, 'focus');
  }, [layer, isOverlay, isTop]);
}
