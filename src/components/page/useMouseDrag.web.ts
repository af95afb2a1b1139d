import { type PointerEvent, type RefObject, useRef } from 'react';
import type { ScrollView } from 'react-native';

/** From here on a press is a drag. */
const MOVED = 5;
/** Longer than the way to the page that is chosen by letting go. */
const ARRIVED = 600;

/** Lets people drag a row of pages with the mouse, as fingers do. At its end it tells where the row stands. */
export function useMouseDrag(
  scroll: RefObject<ScrollView | null>,
  onRelease: (offset: number, distance: number) => void,
): object {
  const start = useRef<{ x: number; offset: number } | null>(null);
  const row = () => scroll.current?.getScrollableNode() as HTMLElement;

  const release = ({ clientX, currentTarget, pointerId }: PointerEvent) => {
    const from = start.current;
    start.current = null;
    if (!from || !currentTarget.hasPointerCapture(pointerId)) return;
    onRelease(row().scrollLeft, from.x - clientX);
    setTimeout(() => {
      // Without this the row would jump to a page instead of gliding there.
      if (!start.current) row()?.style.removeProperty('scroll-snap-type');
    }, ARRIVED);
  };
  return {
    onPointerDown: ({ pointerType, button, clientX }: PointerEvent) => {
      if (pointerType === 'mouse' && button === 0) start.current = { x: clientX, offset: row().scrollLeft };
    },
    onPointerMove: ({ clientX, currentTarget, pointerId, buttons }: PointerEvent) => {
      // The button may have been let go outside.
      if (buttons === 0) start.current = null;
      if (!start.current) return;
      const distance = start.current.x - clientX;
      if (!currentTarget.hasPointerCapture(pointerId)) {
        if (Math.abs(distance) < MOVED) return;
        // The press that ends the drag then belongs to the row, not to a button in it.
        currentTarget.setPointerCapture(pointerId);
        row().style.scrollSnapType = 'none';
      }
      row().scrollLeft = start.current.offset + distance;
    },
    onPointerUp: release,
    onPointerCancel: release,
  };
}
