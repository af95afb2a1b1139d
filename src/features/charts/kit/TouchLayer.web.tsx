import type { PointerEvent } from 'react';
import type { TouchLayerProps } from './TouchLayerProps';

/** The toolkit's touch events leave out a finger's first steps in browsers; pointer events hear them. */
export const TouchLayer = ({ isFixed, onStart, onMove, onEnd }: TouchLayerProps) => {
  const onDown = ({ nativeEvent, currentTarget, isPrimary, button }: PointerEvent) => {
    if (!isPrimary || button !== 0) return;
    currentTarget.setPointerCapture(nativeEvent.pointerId);
    onStart(nativeEvent.offsetX);
  };
  return (
    <div
      // The page scrolls up and down all the same, and a drag from bar to bar isn't cut short.
      style={{ position: 'absolute', inset: 0, touchAction: isFixed ? 'none' : 'pan-y' }}
      onPointerDown={onDown}
      onPointerMove={({ nativeEvent, isPrimary }) => isPrimary && onMove(nativeEvent.offsetX)}
      onPointerUp={onEnd}
      onPointerCancel={onEnd}
    />
  );
};
