/** All places count from the left edge of the chart. */
export interface TouchLayerProps {
  /** No page scrolls below it: the finger may stray up and down as it likes. */
  isFixed?: boolean;
  onStart: (x: number) => void;
  onMove: (x: number) => void;
  /** Also when the touch is taken away because the page scrolls. */
  onEnd: () => void;
}
