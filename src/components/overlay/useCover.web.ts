import { type RefObject, useLayoutEffect } from 'react';
import type { View } from 'react-native';

const covers = (layer: DOMRect, box: DOMRect) =>
  box.top >= layer.top && box.bottom <= layer.bottom && box.left >= layer.left && box.right <= layer.right;

/** Nobody can press there what a layer covers. */
export const keepsCoveredPresses = {};

/** Keeps the keyboard out of what lies under a layer while it stands, and gives the focus back afterwards. */
export function useCover(layer: RefObject<View | null>, _isPart: boolean) {
  useLayoutEffect(() => {
    const cover = layer.current as unknown as HTMLElement;
    const area = cover.getBoundingClientRect();
    const focused = document.activeElement;
    const covered = [...(cover.parentElement?.children ?? [])]
      .filter((element) => element instanceof HTMLElement)
      .filter((element) => element !== cover && !element.inert && covers(area, element.getBoundingClientRect()));
    covered.forEach((element) => {
      element.inert = true;
    });
    return () => {
      covered.forEach((element) => {
        element.inert = false;
      });
      const isLost = document.activeElement === null || document.activeElement === document.body;
      if (isLost && focused instanceof HTMLElement && focused.isConnected) focused.focus();
    };
  }, [layer]);
}
