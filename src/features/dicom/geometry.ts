export interface Size {
  width: number;
  height: number;
}

export interface Point {
  x: number;
  y: number;
}

/** What touches on an image do. */
export const MODE = { BRIGHTNESS: '0', CONTRAST: '1', SCALE_AND_MOVE: '2', RULER: '3', NONE: 'none' } as const;
export type Mode = (typeof MODE)[keyof typeof MODE];

export const clamp = (value: number, low: number, high: number) => Math.min(high, Math.max(low, value));

/** The size at which an image is drawn. The side that differs more from the box decides, so the other may reach beyond. */
export function imageDimensionsAfterZoom(box: Size, image: Size, zoom: number): Size {
  const isWidthFarther = Math.abs(box.width - image.width) > Math.abs(box.height - image.height);
  const ratio = isWidthFarther ? image.width / box.width : image.height / box.height;
  return { width: Math.ceil(image.width / ratio / zoom), height: Math.ceil(image.height / ratio / zoom) };
}

/** The new centre of the visible part, in shares of the image: the picture goes along with the finger. */
export const movementFromZoom = (dx: number, dy: number, fitted: Size, start: Point, zoom: number): Point => ({
  x: start.x - (dx * zoom) / fitted.width,
  y: start.y - (dy * zoom) / fitted.height,
});

/** How far a finger has led, and which one. */
export interface Lead {
  finger: string | number | null;
  origin: Point;
  way: Point;
}
export const noLead: Lead = { finger: null, origin: { x: 0, y: 0 }, way: { x: 0, y: 0 } };

/** Another finger goes on where the last one has led to, so that the image doesn't jump after a pinch. */
export function follow({ finger: last, origin, way }: Lead, finger: string | number, { x, y }: Point): Lead {
  const from = finger === last ? origin : { x: x - way.x, y: y - way.y };
  return { finger, origin: from, way: { x: x - from.x, y: y - from.y } };
}

/** The visible part of an image in shares of it: left, top, width and height. */
export function cropWindow(view: Size, image: Size, centre: Point, zoom: number) {
  const [wanted, own] = [view.width / view.height, image.width / image.height];
  const larger = Math.max(wanted, own);
  const [width, height] = [(wanted / larger) * zoom, (own / larger) * zoom];
  return [centre.x - width / 2, centre.y - height / 2, width, height] as const;
}

export interface Spacing {
  rowSpacing: number | null;
  columnSpacing: number | null;
}

/** Without both spacings a length is told in pixels. */
export const unitOf = ({ rowSpacing, columnSpacing }: Spacing) => (rowSpacing && columnSpacing ? 'mm' : 'pixels');

/**
 * How long a line across the image is, in the unit of its spacing; cut to two decimals. `scale` is the pixels of the
 * image that a unit of the screen covers.
 */
export function measure(from: Point, to: Point, { rowSpacing, columnSpacing }: Spacing, scale: number) {
  // One spacing alone would mix millimetres into the pixels.
  const [row, column] = rowSpacing && columnSpacing ? [rowSpacing, columnSpacing] : [1, 1];
  const across = Math.abs(from.x - to.x) * row * scale;
  const down = Math.abs(from.y - to.y) * column * scale;
  return Math.trunc(Math.hypot(across, down) * 100) / 100;
}
