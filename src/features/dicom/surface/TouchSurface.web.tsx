import { type PointerEvent as ReactPointerEvent, useRef } from 'react';
import { useArrowKeys } from '../../../components/touch/useArrowKeys';
import { follow, noLead, type Point } from '../geometry';
import type { TouchSurfaceProps } from './TouchSurfaceProps';

const placeOf = (event: PointerEvent, area: Element): Point => {
  const { left, top } = area.getBoundingClientRect();
  return { x: event.clientX - left, y: event.clientY - top };
};

/** Hears every touch on the image area. The toolkit's touch events leave out a finger's first steps in browsers. */
export function TouchSurface({ name, onStart, onMove, onPinch, onEnd, keys }: TouchSurfaceProps) {
  const start = useRef<Point>({ x: 0, y: 0 });
  const lead = useRef(noLead);
  const fingers = useRef(new Map<number, Point>());
  // Both fingers make one step of a pinch, though each tells of its own move.
  const moved = useRef(new Set<number>());

  const press = ({ nativeEvent: event, currentTarget }: ReactPointerEvent) => {
    if (event.button !== 0) return;
    currentTarget.setPointerCapture(event.pointerId);
    const place = placeOf(event, currentTarget);
    fingers.current.set(event.pointerId, place);
    moved.current.clear();
    if (fingers.current.size > 1) return;
    start.current = place;
    lead.current = follow(noLead, event.pointerId, place);
    onStart();
  };
  const move = ({ nativeEvent: event, currentTarget }: ReactPointerEvent) => {
    if (!fingers.current.has(event.pointerId)) return;
    fingers.current.set(event.pointerId, placeOf(event, currentTarget));
    const [first, second] = [...fingers.current.values()];
    if (first && second) {
      lead.current = { ...lead.current, finger: null };
      const isStep = moved.current.has(event.pointerId) || moved.current.size === 1;
      if (!isStep) return void moved.current.add(event.pointerId);
      moved.current.clear();
      return onPinch(Math.hypot(first.x - second.x, first.y - second.y));
    }
    // Browsers merge the moves of a frame into one event.
    const moves = event.getCoalescedEvents();
    for (const each of moves.length > 0 ? moves : [event]) {
      lead.current = follow(lead.current, event.pointerId, placeOf(each, currentTarget));
      onMove(lead.current.way.x, lead.current.way.y);
    }
  };
  const end = ({ nativeEvent: { pointerId } }: ReactPointerEvent) => {
    if (fingers.current.delete(pointerId) && fingers.current.size === 0) onEnd(start.current);
  };
  return (
    <div
      role="img"
      aria-label={name}
      onPointerDown={press}
      onPointerMove={move}
      onPointerUp={end}
      onPointerCancel={end}
      style={{ position: 'absolute', inset: 0, touchAction: 'none' }}
      {...useArrowKeys(keys)}
    />
  );
}
