import { colour } from './colours';
import { area, circle, ellipse, gradient, picture, rect, stroke, type Picture } from './svg';

const shadow =
  '<filter id="shadow" x="-10%" y="-10%" width="120%" height="130%"><feDropShadow dx="0" dy="2" stdDeviation="3" flood-color="#1D3A52" flood-opacity=".18"/></filter>';

/** A card with a soft shadow, which needs the margin. */
export const card = (width: number, height: number, fill: string = colour.white, margin = 8): Picture =>
  picture(
    width,
    height,
    shadow,
    rect(margin, margin * 0.75, width - 2 * margin, height - margin * 1.75 - 6, fill, 12, 'filter="url(#shadow)"'),
  );

/** A card whose lower part is the coloured ground of a small chart, paler without data. */
export function recordCard(width: number, fill: string, opacity = 1): Picture {
  const height = 252;
  const [left, right, low] = [8, width - 8, height - 14];
  return picture(
    width,
    height,
    card(width, height).body,
    area(
      `M${left} 77H${right}V${low - 12}a12 12 0 0 1-12 12H${left + 12}a12 12 0 0 1-12-12z`,
      fill,
      `opacity="${opacity}"`,
    ),
  );
}

/** A dark card for white text, with pale circles at its right end. */
export const darkCard = (
  width: number,
  height: number,
  fills: [from: string, to: string],
  ...circles: [fromRight: number, y: number, radius: number][]
): Picture =>
  picture(
    width,
    height,
    gradient('ground', [0, 0, 1, 0], ...fills),
    `<clipPath id="card">${rect(0, 0, width, height, '#000', 12)}</clipPath><g clip-path="url(#card)">`,
    rect(0, 0, width, height, 'url(#ground)'),
    ...circles.map(([fromRight, y, radius]) => circle(width - fromRight, y, radius, '#fff', 'opacity=".08"')),
    '</g>',
  );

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

/** From a point on the body, at the upper left, to the button of an organ at the lower right. */
export const leader = (width: number, height: number, fill: string): Picture =>
  picture(width, height, stroke(`M.6 1L${width * 0.62} ${height - 1}H${width - 0.6}`, fill, 1.2));

/** White text box on a time line, its tip at the left. */
export const speechBox = (width: number, height: number): Picture =>
  picture(
    width,
    height,
    area(
      `M8.5 12.5a8 8 0 0 1 8-8H${width - 8.5}a8 8 0 0 1 8 8V${height - 12.5}a8 8 0 0 1-8 8H16.5a8 8 0 0 1-8-8V33L1 28L8.5 23Z`,
      colour.white,
      'stroke="#DFDFDF"',
    ),
  );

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

interface Build {
  arms: [path: string, width: number];
  hands: number;
  trunk: string;
  legs: string;
  neck: number;
  hair: string;
  /** Long hair, behind the shoulders. */
  backHair?: string;
}

const man: Build = {
  arms: ['M-13.5 124C-32 170-36 200-43 235S-54 300-58 318M105.5 124C124 170 128 200 135 235S146 300 150 318', 29],
  hands: 24,
  trunk:
    'M-26 120C-22 104 24 104 32 92H60C68 104 114 104 118 120C110 160 95 190 93 232C93 262 98 275 98 304L46 318L-6 304C-6 275-1 262-1 232C-3 190-18 160-26 120Z',
  legs:
    'M46 300C43 345 37 385 37 425C39 465 33 510 32 552C32 562 35 568 33 575C30 584 8 585 4 578C3 571 12 564 13 552C10 512-1 470 3 425C-2 385-7 350-6 300Z' +
    'M46 300C49 345 55 385 55 425C53 465 59 510 60 552C60 562 57 568 59 575C62 584 84 585 88 578C89 571 80 564 79 552C82 512 93 470 89 425C94 385 99 350 98 300Z',
  neck: 28,
  hair: 'M19 34C26 22 64 24 73 34C74 8 60 3 46 3S18 8 19 34Z',
};
const woman: Build = {
  arms: ['M-6 124C-22 170-26 200-33 235S-54 300-58 318M98 124C114 170 118 200 125 235S146 300 150 318', 24],
  hands: 20,
  trunk:
    'M-16 120C-12 104 24 104 32 92H60C68 104 104 104 108 120C100 160 85 190 83 232C83 262 104 275 104 304L46 318L-12 304C-12 275 9 262 9 232C7 190-8 160-16 120Z',
  legs:
    'M46 300C43 345 37 385 37 425C39 465 33 510 32 552C32 562 35 568 33 575C30 584 8 585 4 578C3 571 12 564 16 552C13 512 2 470 6 425C1 385-13 350-12 300Z' +
    'M46 300C49 345 55 385 55 425C53 465 59 510 60 552C60 562 57 568 59 575C62 584 84 585 88 578C89 571 80 564 76 552C79 512 90 470 86 425C91 385 105 350 104 300Z',
  neck: 24,
  hair: 'M19 34C32 30 44 22 50 12C56 24 64 30 73 34C74 8 58 4 46 4S18 8 19 34Z',
  backHair: 'M14 92C6 50 10 2 46 2S86 50 78 92C66 98 62 92 61 80H31C30 92 26 98 14 92Z',
};

/**
 * A standing body from the front. Its middle line is at 46, for the left side of the screen cuts it. The points of
 * the key report lie on it: head 46, 38; throat 46, 127; heart 53, 175; liver 38, 197; belly 53, 223; kidney 29, 253;
 * hand 155, 341; shin 72, 487.
 */
export function standingBody(who: 'man' | 'woman'): string {
  const { arms, hands, trunk, legs, neck, hair, backHair } = who === 'man' ? man : woman;
  const [skin, contour] = ['#DDE9F1', '#B9D0E0'];
  // Drawn twice, first wider in the colour of the contour, so that the limbs melt into one figure.
  const figure = (fill: string, rim: number) =>
    stroke(arms[0], fill, arms[1] + rim) +
    stroke('M-59 322L-63 346M151 322L155 346', fill, hands + rim) +
    stroke('M-54 322L-50 336M146 322L142 336', fill, 8 + rim) +
    stroke('M46 60V100', fill, neck + rim) +
    [legs, trunk].map((d) => area(d, fill, `stroke="${fill}" stroke-width="${rim}" stroke-linejoin="round"`)).join('') +
    ellipse(46, 40, 27 + rim / 2, 35 + rim / 2, fill);
  return (backHair ? area(backHair, contour) : '') + figure(contour, 3) + figure(skin, 0) + area(hair, contour);
}
