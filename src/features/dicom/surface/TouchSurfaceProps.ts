import type { Point } from '../geometry';

/** What one or two fingers do on the image area. Places count from its upper left corner. */
export interface TouchSurfaceProps {
  /** What a screen reader calls it. */
  name: string;
  onStart: () => void;
  /** One finger: how far it has come from where it began. Every move counts. */
  onMove: (dx: number, dy: number) => void;
  /** Two fingers: how far they are from each other. */
  onPinch: (distance: number) => void;
  /** With the place where the touch began. */
  onEnd: (start: Point) => void;
  /** What keys do, such as `ArrowUp`. */
  keys: Partial<Record<string, () => void>>;
}
