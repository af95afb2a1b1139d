import { colour } from './colours';
import { area, circle, gradient, picture, rect, stroke, type Picture } from './svg';

const shadow =
  '<filter id="shadow" x="-10%" y="-10%" width="120%" height="130%"><feDropShadow dx="0" dy="2" stdDeviation="3" flood-color="#1D3A52" flood-opacity=".18"/></filter>';

/** A white card with a soft shadow, which needs the margin. */
export const card = (width: number, height: number): Picture =>
  picture(width, height, shadow, rect(8, 6, width - 16, height - 12, colour.white, 12, 'filter="url(#shadow)"'));

/** The ground of a whole window. White text has to stay readable on every part of it. */
export const windowGround = (...fills: string[]): Picture =>
  picture(375, 812, gradient('ground', [0.4, 0, 0.6, 1], ...fills), rect(0, 0, 375, 812, 'url(#ground)'));

/** A cobweb in the upper right corner and a spider on its thread; text stands at the height of 200. */
export function cobweb(width: number): Picture {
  const spokes = [0, 15, 30, 45, 60, 75, 90];
  const point = (degrees: number, radius: number) => {
    const angle = (degrees * Math.PI) / 180;
    return `${(width - radius * Math.cos(angle)).toFixed(1)} ${(radius * Math.sin(angle)).toFixed(1)}`;
  };
  const rings = [36, 66, 98, 132, 168].map(
    (radius) =>
      `M${point(0, radius)}` +
      spokes
        .slice(1)
        .map((degrees) => `Q${point(degrees - 7.5, radius * 0.9)} ${point(degrees, radius)}`)
        .join(''),
  );
  const x = width - 95.1;
  const legs = [-1, 1].flatMap((to) => [
    `M${x + 6 * to} 276q${9 * to}-7 ${13 * to}-1`,
    `M${x + 6 * to} 280q${11 * to}-2 ${14 * to} 5`,
    `M${x + 6 * to} 284q${9 * to} 4 ${10 * to} 12`,
  ]);
  return picture(
    width,
    377,
    stroke(
      spokes
        .slice(1, -1)
        .map((degrees) => `M${width} 0L${point(degrees, 178)}`)
        .join(''),
      colour.white,
      1.2,
      'opacity=".35"',
    ),
    stroke(rings.join(''), colour.white, 1.2, 'opacity=".35"'),
    stroke(`M${x} 137V268`, colour.white, 1.2, 'opacity=".35"'),
    stroke(legs.join(''), colour.white, 1.4, 'opacity=".7"'),
    circle(x, 281, 7.5, colour.white, 'opacity=".8"'),
    circle(x, 272, 4, colour.white, 'opacity=".8"'),
  );
}

/** The moon with `lit`, a part of its disc, in yellow. */
export const moon = (lit: string): Picture => picture(24, 24, circle(12, 12, 12, '#313F59'), area(lit, '#FFE122'));

/** Two chevrons: the shape at the ends of the bars in the blood-pressure charts. */
export const chevrons = (direction: 'up' | 'down', fill: string): Picture =>
  picture(
    16,
    10,
    stroke(
      direction === 'down'
        ? 'M1.5 1.2L8 4.4L14.5 1.2M1.5 5.6L8 8.8L14.5 5.6'
        : 'M1.5 4.4L8 1.2L14.5 4.4M1.5 8.8L8 5.6L14.5 8.8',
      fill,
      2,
    ),
  );

export const dot = (size: number, fill: string): Picture =>
  picture(size, size, circle(size / 2, size / 2, size / 2 - 1, fill));

/** The dot of a legend, with a pale ring. */
export const ringedDot = (fill: string): Picture =>
  picture(20, 20, circle(10, 10, 9.5, fill, 'opacity=".25"'), circle(10, 10, 6.5, fill));

/** A dotted line with a stop at each height. */
export const timeline = (height: number, ...stops: number[]): Picture =>
  picture(
    24,
    height,
    stroke(`M12 ${stops[0]}V${stops.at(-1)}`, colour.blue, 1.5, 'stroke-dasharray="1 5"'),
    ...stops.map((y) => circle(12, y, 7, colour.blue) + circle(12, y, 3, colour.white)),
  );

const bookingSteps = [
  'M-4.5-5h9M-4.5-1h9M-4.5 3h6',
  'M-4-6h8v12h-8zM-1.5-2.5h3M-1.5 1h3',
  'M0-5v10M-5 0h10',
  'M-5.5-4h11v9.5h-11zM-5.5-.8h11M-2.5-6v3M2.5-6v3',
  'M-5 .5l3.5 3.5l6.5-7.5',
];

/** The five steps of a booking; the reached one is larger. */
export function bookingProgress(reached: 1 | 2 | 3 | 4 | 5): Picture {
  const at = (step: number) => 27 + 72.25 * step;
  return picture(
    343,
    34,
    stroke(`M27 17H${at(4)}`, '#C0D0DE', 2),
    stroke(`M27 17H${at(reached - 1)}`, colour.blue, 2),
    ...bookingSteps.map((sign, step) => {
      const isDone = step < reached;
      const [ground, rim, ink] = isDone
        ? [colour.blue, colour.blue, colour.white]
        : [colour.white, '#C0D0DE', '#9DB3C5'];
      const radius = step === reached - 1 ? 15 : 12;
      return (
        circle(at(step), 17, radius, ground, `stroke="${rim}" stroke-width="2"`) +
        stroke(sign, ink, 1.8, `transform="translate(${at(step)} 17)"`)
      );
    }),
  );
}

/** The ground of a floating button; the app writes on it. */
export const floatingDisc = (size: number, fill: string): Picture =>
  picture(size, size, shadow, circle(size / 2, size / 2 - 1, size / 2 - 5.5, fill, 'filter="url(#shadow)"'));

/** The word NEW in strokes, so that no font is needed. */
export const newMark = picture(
  28,
  14,
  rect(0, 0, 28, 14, colour.alert, 4),
  stroke('M5 10V4L9 10V4M15.6 4H12V10H15.6M12 7H15M18 4L19.5 10L21 5.5L22.5 10L24 4', colour.white, 1.2),
);

/** Head and shoulders, for people without a photo. */
export const silhouette = (size: number): Picture =>
  picture(
    size,
    size,
    rect(0, 0, size, size, '#DCE8F0'),
    `<g transform="scale(${size / 56})">${circle(28, 22, 10, '#7FA3BF')}${area('M8 56C8 42 16 35.5 28 35.5C40 35.5 48 42 48 56Z', '#7FA3BF')}</g>`,
  );

export const bodyPoint = (fill: string): Picture =>
  picture(7, 7, circle(3.5, 3.5, 3.5, colour.white), circle(3.5, 3.5, 2.6, fill));
