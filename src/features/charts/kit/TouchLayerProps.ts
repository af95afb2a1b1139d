/** All places count from the left edge of the chart. */
export interface TouchLayerProps {
  onStart: (x: number) => void;
  onMove: (x: number) => void;
  /** Also when the touch is taken away because the page scrolls. */
  onEnd: () => void;
}
