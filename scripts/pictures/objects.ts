/*
 * Draws a glyph as flat coloured areas with its lines on top and returns SVG markup. drawObject
 * looks up the areas of a glyph, paints them in a fixed order and adds the lines through
 * drawGlyph; for a pair it calls itself twice, container first, then the content at the place
 * given in rooms. standObject turns a middle and a ground line into a corner and hands over to
 * drawObject. The three tables may lack a glyph: areas and feet have a fallback, rooms does not.
 * Their numbers are units of the 24 grid, scaled on drawing.
 */
import { drawGlyph, findGlyph, type Glyph } from './glyphs';
import { area } from './svg';

/** The colours of an illustration: its lines, and what fills the things in it. */
export interface Inks {
  /**
   * Colours the strokes and also small filled marks such as eyes and door knobs, which are painted
   * after the other areas.
   */
  line: string;
  /**
   * Also the fill for glyphs without an entry in areas, and the replacement for accent in the
   * content of a pair.
   */
  paper: string;
  /**
   * Painted over paper and under accent, so an accent area may overlap it.
   */
  tone: string;
  /**
   * In a pair this colours the container alone; the content gets paper instead.
   */
  accent: string;
}

/**
 * Path data for a rectangle with round corners, drawn clockwise from the end of its top left
 * corner. box(4, 4, 16, 18, 2) starts at 6 4, runs 12 across and 14 down, and turns each corner
 * with an arc of radius 2. With r = 0 the arcs shrink to nothing and the corners are square. Keep
 * 2 * r within width and height, or the straight parts run backwards. It starts with an absolute M
 * and ends with z, so results can be joined into one path.
 */
const box = (x: number, y: number, width: number, height: number, r = 0) =>
  `M${x + r} ${y}h${width - 2 * r}a${r} ${r} 0 0 1 ${r} ${r}v${height - 2 * r}a${r} ${r} 0 0 1 ${-r} ${r}` +
  `h${2 * r - width}a${r} ${r} 0 0 1 ${-r} ${-r}v${2 * r - height}a${r} ${r} 0 0 1 ${r} ${-r}z`;
/**
 * A circle takes two half arcs, because an arc that ends where it starts is not drawn. ball(12,
 * 12, 10) goes from 2 12 to 22 12 and back. Like box, it gives path data that can be joined.
 */
const ball = (x: number, y: number, r: number) =>
  `M${x - r} ${y}a${r} ${r} 0 1 0 ${2 * r} 0a${r} ${r} 0 1 0 ${-2 * r} 0z`;

/**
 * The pair sits 3 units either side of 12, the middle of the grid; only the height differs between
 * faces.
 */
const eyes = (y: number) => ball(9, y, 1.1) + ball(15, y, 1.1);

/**
 * Shared by the clipboards; the list adds its dots by spreading this object, so a change here
 * reaches all of them. The accent covers y 2 to 6 and overlaps the top of the paper, which starts
 * at 4.
 */
const board = { paper: box(4, 4, 16, 18, 2), accent: box(8, 2, 8, 4, 1) };
/**
 * The accent is the folded corner and lies over the paper. The file with a question mark takes the
 * paper alone, so its corner stays plain.
 */
const sheet = {
  paper: 'M6 22a2 2 0 0 1-2-2V4a2 2 0 0 1 2-2h8a2.4 2.4 0 0 1 1.7.7l3.6 3.6A2.4 2.4 0 0 1 20 8v12a2 2 0 0 1-2 2z',
  accent: 'M14 2v5a1 1 0 0 0 1 1h5a2.4 2.4 0 0 0-.7-1.7l-3.6-3.6A2.4 2.4 0 0 0 14 2',
};
/**
 * The accent ends at y 17 and the paper at 22, which leaves a strip of paper along the bottom.
 * Content placed by rooms covers y 5.5 to 13.5, so it lies on the accent.
 */
const book = {
  paper: 'M4 4.5A2.5 2.5 0 0 1 6.5 2H19a1 1 0 0 1 1 1v18a1 1 0 0 1-1 1H6.5A2.5 2.5 0 0 1 4 19.5z',
  accent: 'M4 4.5A2.5 2.5 0 0 1 6.5 2H19a1 1 0 0 1 1 1v14H6.5A2.5 2.5 0 0 0 4 19.5z',
};
/**
 * The whole shape is accent, with no paper beneath. As the content of a pair it is therefore
 * filled with the paper colour.
 */
const heart = {
  accent:
    'M2 9.5a5.5 5.5 0 0 1 9.591-3.676a.56.56 0 0 0 .818 0A5.49 5.49 0 0 1 22 9.5c0 2.29-1.5 4-3 5.5l-5.492 5.313a2 2 0 0 1-3 .019L5 15c-1.5-1.5-3-3.2-3-5.5',
};
/**
 * Means lines without any fill. An empty object still counts as an entry, whereas a glyph left out
 * of areas gets its own shapes filled with paper.
 */
const nothing = {};

/** What lies under the lines of a glyph, on its grid of 24: paper, then tone, accent and the colour of the lines. */
const areas: Partial<Record<Glyph, Partial<Record<keyof Inks, string>>>> = {
  'lucide:activity': nothing,
  'lucide:apple': {
    accent:
      'M18.237 21A15 15 0 0 0 22 11a6 6 0 0 0-10-4.472A6 6 0 0 0 2 11a15.1 15.1 0 0 0 3.763 10a3 3 0 0 0 3.648.648a5.5 5.5 0 0 1 5.178 0A3 3 0 0 0 18.237 21',
  },
  'lucide:armchair': {
    paper: 'M5 6a2 2 0 0 1 2-2h10a2 2 0 0 1 2 2v8H5z',
    accent:
      'M3 16a2 2 0 0 0 2 2h14a2 2 0 0 0 2-2v-5a2 2 0 0 0-4 0v1.5a.5.5 0 0 1-.5.5h-9a.5.5 0 0 1-.5-.5V11a2 2 0 0 0-4 0z',
  },
  'lucide:at-sign': { paper: ball(12, 12, 10), accent: ball(12, 12, 4) },
  'lucide:baby': { paper: ball(12, 12, 9), line: eyes(12.2) },
  'lucide:bed': { paper: 'M2 8h18a2 2 0 0 1 2 2v7H2z', accent: 'M6 8h14a2 2 0 0 1 2 2v7H6z' },
  'lucide:bell': {
    paper:
      'M3.262 15.326A1 1 0 0 0 4 17h16a1 1 0 0 0 .74-1.673C19.41 13.956 18 12.499 18 8A6 6 0 0 0 6 8c0 4.499-1.411 5.956-2.738 7.326',
    accent: 'M4.9 13.4h14.2c.5.8 1 1.3 1.64 1.93A1 1 0 0 1 20 17H4a1 1 0 0 1-.74-1.67c.64-.63 1.14-1.13 1.64-1.93',
  },
  'lucide:book': book,
  'lucide:briefcase-medical': { paper: box(2, 6, 20, 14, 2), accent: `${box(2, 6, 4, 14, 1)}${box(18, 6, 4, 14, 1)}` },
  'lucide:cake': {
    paper: 'M4 13a2 2 0 0 1 2-2h12a2 2 0 0 1 2 2v8H4z',
    accent: 'M4 13a2 2 0 0 1 2-2h12a2 2 0 0 1 2 2v3s-.5 1-2 1-2.5-2-4-2-2.5 2-4 2-2.5-2-4-2-2 1-2 1z',
  },
  'lucide:calendar': { paper: box(3, 3, 18, 18, 2), accent: 'M3 9V5a2 2 0 0 1 2-2h14a2 2 0 0 1 2 2v4z' },
  'lucide:carrot': { accent: 'M15 16a1 1 0 0 0-7-7q-4 4-5.987 12.385a.5.5 0 0 0 .602.602Q11 20 15 16' },
  'lucide:chart-column': nothing,
  'lucide:clipboard-check': board,
  'lucide:clipboard-list': { ...board, line: ball(8, 11, 0.8) + ball(8, 16, 0.8) },
  'lucide:clipboard-plus': board,
  'lucide:coffee': { paper: box(3, 8, 15, 13, 3), accent: 'M3 13h15v4a4 4 0 0 1-4 4H7a4 4 0 0 1-4-4z' },
  'lucide:cross': {
    accent:
      'M4 9a2 2 0 0 0-2 2v2a2 2 0 0 0 2 2h4a1 1 0 0 1 1 1v4a2 2 0 0 0 2 2h2a2 2 0 0 0 2-2v-4a1 1 0 0 1 1-1h4a2 2 0 0 0 2-2v-2a2 2 0 0 0-2-2h-4a1 1 0 0 1-1-1V4a2 2 0 0 0-2-2h-2a2 2 0 0 0-2 2v4a1 1 0 0 1-1 1z',
  },
  'lucide:door-closed': {
    paper: 'M5 21V5a2 2 0 0 1 2-2h10a2 2 0 0 1 2 2v16z',
    tone: box(8, 6, 8, 4, 1),
    line: ball(9, 12, 0.9),
  },
  'lucide:droplet': {
    accent: 'M12 22a7 7 0 0 0 7-7c0-2-1-3.9-3-5.5s-3.5-4-4-6.5c-.5 2.5-2 4.9-4 6.5S5 13 5 15a7 7 0 0 0 7 7',
  },
  'lucide:file': sheet,
  'lucide:file-check': sheet,
  'lucide:file-question-mark': { paper: sheet.paper, line: ball(12, 17, 0.9) },
  'lucide:flag': {
    accent:
      'M4 4a1 1 0 0 1 .4-.8A6 6 0 0 1 8 2c3 0 5 2 7.333 2q2 0 3.067-.8A1 1 0 0 1 20 4v10a1 1 0 0 1-.4.8A6 6 0 0 1 16 16c-3 0-5-2-8-2a6 6 0 0 0-4 1.528z',
  },
  'lucide:flower-2': { accent: `${ball(12, 5, 3)}${ball(15, 8, 3)}${ball(12, 11, 3)}${ball(9, 8, 3)}` },
  'lucide:folder': {
    paper: box(2, 6, 20, 14, 2),
    tone: 'M2 8V5a2 2 0 0 1 2-2h3.93a2 2 0 0 1 1.67.9l.81 1.2A2 2 0 0 0 12.1 6H20a2 2 0 0 1 2 2v1.5H2z',
  },
  'lucide:footprints': {
    paper:
      'M4 16v-2.38C4 11.5 2.97 10.5 3 8c.03-2.72 1.49-6 4.5-6C9.37 2 10 3.8 10 5.5c0 3.11-2 5.66-2 8.68V16a2 2 0 1 1-4 0m16 4v-2.38c0-2.12 1.03-3.12 1-5.62c-.03-2.72-1.49-6-4.5-6C14.63 6 14 7.8 14 9.5c0 3.11 2 5.66 2 8.68V20a2 2 0 1 0 4 0',
    accent: 'M4 13h4v3a2 2 0 1 1-4 0zM16 17h4v3a2 2 0 1 1-4 0z',
  },
  'lucide:gauge': { paper: 'M3.34 19a10 10 0 1 1 17.32 0z' },
  'lucide:hand-heart': {
    accent:
      'M14.45 13.39l5.05-4.694C20.196 8 21 6.85 21 5.75a2.75 2.75 0 0 0-4.797-1.837a.276.276 0 0 1-.406 0A2.75 2.75 0 0 0 11 5.75c0 1.2.802 2.248 1.5 2.946z',
  },
  'lucide:heart': heart,
  'lucide:heart-pulse': heart,
  'lucide:headset': { accent: `${box(3, 11, 5, 7, 2)}${box(16, 11, 5, 7, 2)}` },
  'lucide:hospital': {
    paper: box(6, 3, 12, 18, 2),
    tone: 'M6 8H4a2 2 0 0 0-2 2v9a2 2 0 0 0 2 2h2zM18 11h2a2 2 0 0 1 2 2v6a2 2 0 0 1-2 2h-2z',
    accent: 'M10 21v-3a2 2 0 0 1 4 0v3z',
  },
  'lucide:house': {
    paper: 'M3 10a2 2 0 0 1 .709-1.528l7-6a2 2 0 0 1 2.582 0l7 6A2 2 0 0 1 21 10v9a2 2 0 0 1-2 2H5a2 2 0 0 1-2-2z',
    accent: box(9, 12, 6, 9, 1),
  },
  'lucide:id-card': { paper: box(2, 5, 20, 14, 2), accent: `${ball(9, 12, 3)}M5 19a4 4 0 0 1 8 0z` },
  'lucide:image': {
    paper: box(3, 3, 18, 18, 2),
    accent: `${ball(9, 9, 2)}M6 21l9.086-9.086a2 2 0 0 1 2.828 0L21 15v4a2 2 0 0 1-2 2z`,
  },
  'lucide:lamp': {
    paper: box(8, 18, 8, 4, 1),
    accent: 'M4.077 10.615A1 1 0 0 0 5 12h14a1 1 0 0 0 .923-1.385l-3.077-7.384A2 2 0 0 0 15 2H9a2 2 0 0 0-1.846 1.23z',
  },
  'lucide:leaf': {
    accent:
      'M11 20a10 10 0 0 0 10-10a25.9 25.9 0 0 0-1.04-7.281a1 1 0 0 0-1.755-.325C15.833 5.5 13 5.5 9.8 6.1A7 7 0 0 0 11 20',
  },
  'lucide:lock': { accent: box(3, 11, 18, 11, 2) },
  'lucide:megaphone': {
    paper:
      'M11 6a13 13 0 0 0 8.4-2.8A1 1 0 0 1 21 4v12a1 1 0 0 1-1.6.8A13 13 0 0 0 11 14z' +
      'M6 14a12 12 0 0 0 2.4 7.2a2 2 0 0 0 3.2-2.4A8 8 0 0 1 10 14z' +
      box(7, 6, 5, 8),
    accent: 'M8 6H5a2 2 0 0 0-2 2v4a2 2 0 0 0 2 2h3z',
  },
  'lucide:moon': {
    accent:
      'M20.985 12.486a9 9 0 1 1-9.473-9.472c.405-.022.617.46.402.803a6 6 0 0 0 8.268 8.268c.344-.215.825-.004.803.401',
  },
  'lucide:newspaper': {
    paper: 'M6 4a2 2 0 0 1 2-2h12a2 2 0 0 1 2 2v16a2 2 0 0 1-2 2H4a2 2 0 0 0 2-2z',
    tone: 'M6 9H4a2 2 0 0 0-2 2v9a2 2 0 0 0 4 0z',
    accent: box(10, 6, 8, 4, 1),
  },
  'lucide:notebook-pen': {
    paper: 'M13.4 2H6a2 2 0 0 0-2 2v16a2 2 0 0 0 2 2h12a2 2 0 0 0 2-2v-7.4z',
    accent:
      'M21.378 5.626a1 1 0 1 0-3.004-3.004l-5.01 5.012a2 2 0 0 0-.506.854l-.837 2.87a.5.5 0 0 0 .62.62l2.87-.837a2 2 0 0 0 .854-.506z',
  },
  'lucide:phone': {
    accent:
      'M13.832 16.568a1 1 0 0 0 1.213-.303l.355-.465A2 2 0 0 1 17 15h3a2 2 0 0 1 2 2v3a2 2 0 0 1-2 2A18 18 0 0 1 2 4a2 2 0 0 1 2-2h3a2 2 0 0 1 2 2v3a2 2 0 0 1-.8 1.6l-.468.351a1 1 0 0 0-.292 1.233a14 14 0 0 0 6.392 6.384',
  },
  'lucide:pill': {
    paper: 'M10.5 20.5l10-10a4.95 4.95 0 1 0-7-7l-10 10a4.95 4.95 0 1 0 7 7',
    accent: 'M8.5 8.5l7 7l5-5a4.95 4.95 0 1 0-7-7z',
  },
  'lucide:pill-bottle': { paper: box(6, 7, 12, 15, 2), tone: box(13, 11, 5, 7, 1), accent: box(4, 2, 16, 5, 1) },
  'lucide:presentation': { paper: 'M3 3h18v11a2 2 0 0 1-2 2H5a2 2 0 0 1-2-2z' },
  'lucide:refresh-cw': nothing,
  'lucide:salad': {
    paper:
      'M5 12a3.5 3.5 0 0 1 4.85-5.1a2.5 2.5 0 0 1 4.36-2.8a2 2 0 0 1 3.29-.42a2 2 0 1 1 2.82 2.82a2 2 0 0 1-.42 3.29a2.5 2.5 0 0 1-.4 2.21z',
    accent: 'M4 12a1 1 0 0 0-.99 1.133A9 9 0 0 0 12 21a9 9 0 0 0 8.99-7.867A1 1 0 0 0 20 12z',
  },
  'lucide:search': { paper: ball(11, 11, 8) },
  'lucide:shield-check': {
    paper:
      'M20 13c0 5-3.5 7.5-7.66 8.95a1 1 0 0 1-.67-.01C7.5 20.5 4 18 4 13V6a1 1 0 0 1 1-1c2 0 4.5-1.2 6.24-2.72a1.17 1.17 0 0 1 1.52 0C14.51 3.81 17 5 19 5a1 1 0 0 1 1 1z',
    tone: 'M12 2c.27 0 .54.09.76.28C14.51 3.81 17 5 19 5a1 1 0 0 1 1 1v7c0 5-3.5 7.5-7.66 8.95L12 22z',
  },
  'lucide:smile': { paper: ball(12, 12, 10), line: eyes(9) },
  'lucide:stethoscope': { accent: ball(20, 10, 2) },
  'lucide:sun': { accent: ball(12, 12, 4) },
  'lucide:tent': { paper: 'M12 6.4L3.5 21h17z', accent: 'M12 15l-3.5 6h7z' },
  'lucide:trees': {
    tone:
      'M13 3l4 4.3a1 1 0 0 1-.8 1.7H16l3 3.3a1 1 0 0 1-.7 1.7H18l3 3.3a1 1 0 0 1-.7 1.7H11V5z' +
      'M10 10v.2A3 3 0 0 1 8.9 16H5a3 3 0 0 1-1-5.8V10a3 3 0 0 1 6 0',
  },
  'lucide:user-round': { paper: 'M4 21a8 8 0 0 1 16 0z', accent: ball(12, 8, 5) },
  'lucide:volleyball': { paper: ball(12, 12, 10) },
  'lucide:watch': { paper: ball(12, 12, 6), accent: `${box(8.5, 2, 7, 4.8, 1.5)}${box(8.5, 17.2, 7, 4.8, 1.5)}` },
  'lucide:weight': {
    paper: ball(12, 5, 3),
    accent: 'M6.5 8a2 2 0 0 0-1.905 1.46L2.1 18.5A2 2 0 0 0 4 21h16a2 2 0 0 0 1.925-2.54L19.4 9.5A2 2 0 0 0 17.48 8z',
  },
  'tabler:shoe': {
    paper:
      'M4 6h5.426a1 1 0 0 1 .863.496l1.064 1.823a3 3 0 0 0 1.896 1.407l4.677 1.114A4 4 0 0 1 21 14.73V17a1 1 0 0 1-1 1H4a1 1 0 0 1-1-1V7a1 1 0 0 1 1-1',
    accent: 'M8 18v-1a4 4 0 0 0-4-4H3v4a1 1 0 0 0 1 1z',
  },
  'own:glucoseMeter': {
    paper: box(6, 2, 12, 16, 2) + box(10, 18, 4, 4),
    accent: 'M12 6c1.5 1.8 2.3 3 2.3 4.2a2.3 2.3 0 0 1-4.6 0C9.7 9 10.5 7.8 12 6',
  },
  'own:helix': {
    accent: 'M12 7C15 8.7 17 10.3 17 12S15 15.3 12 17C9 15.3 7 13.7 7 12S9 8.7 12 7',
    line: box(7.7, 10.2, 8.6, 0.5) + box(7.7, 13.3, 8.6, 0.5),
  },
  'tabler:mail': { paper: box(3, 5, 18, 14, 2), accent: 'M3 7l9 6l9-6a2 2 0 0 0-2-2H5a2 2 0 0 0-2 2' },
};

/** Where a smaller thing fits into a larger one: middle and size. */
const rooms: Partial<Record<Glyph, [x: number, y: number, size: number]>> = {
  'lucide:smartphone': [12, 10, 8],
  'lucide:calendar': [12, 15.2, 8],
  'lucide:folder': [12, 14, 8],
  'lucide:book': [12.4, 9.5, 8],
  'lucide:file': [11, 15, 8],
  'lucide:presentation': [12, 9.5, 8],
};

/** Where a thing touches the ground, if above the lower edge of the grid's drawing area. */
const feet: Partial<Record<Glyph, number>> = {
  'tabler:shoe': 18,
  'tabler:mail': 19,
  'lucide:id-card': 19,
  'lucide:gauge': 19,
  'lucide:bed': 20,
  'lucide:armchair': 20,
  'lucide:briefcase-medical': 20,
  'lucide:folder': 20,
  'lucide:calendar': 21,
  'lucide:image': 21,
  'lucide:hospital': 21,
  'lucide:house': 21,
  'lucide:tent': 21,
  'lucide:baby': 21,
  'lucide:bell': 21,
  'lucide:weight': 21,
  'lucide:heart': 21,
  'lucide:heart-pulse': 21,
};

/** One thing, or a thing with a smaller one in it. */
export type Thing = Glyph | readonly [container: Glyph, content: Glyph];

/** The thing with its foot on the ground, `x` its middle. */
export function standObject(thing: Thing, x: number, ground: number, size: number, line: number, inks: Inks): string {
  // A pair stands on the foot of its container. The added 0.5 keeps the outline half a unit above
  // the ground, since a stroke also spreads below its path. With size 48 and ground 100, the
  // default 22 gives y = 100 - 48 * 22.5 / 24 = 55, while a foot at 20 gives 59.
  const foot = feet[typeof thing === 'string' ? thing : thing[0]] ?? 22;
  return drawObject(thing, x - size / 2, ground - (size * (foot + 0.5)) / 24, size, line, inks);
}

/** Flat colours under lines of one width, whatever the size. */
export function drawObject(thing: Thing, x: number, y: number, size: number, line: number, inks: Inks): string {
  // The content is a plain glyph by type, so the calls below take the other branch and nesting
  // stops after one level.
  if (typeof thing !== 'string') {
    const [container, content] = thing;
    const room = rooms[container];
    // Thrown before any markup is built. A new container needs its entry in rooms first.
    if (!room) throw new Error(`Nothing fits into ${container} yet.`);
    // From grid units to the units of the caller: a calendar of size 48 turns 12, 15.2, 8 into 24,
    // 30.4, 16, so its content starts at x + 16, y + 22.4. The content is drawn second to lie on
    // top, with slightly thinner lines. The cast is needed because map loses the fixed length of
    // three.
    const [middleX, middleY, inner] = room.map((units) => (units * size) / 24) as [number, number, number];
    return (
      drawObject(container, x, y, size, line, inks) +
      drawObject(content, x + middleX - inner / 2, y + middleY - inner / 2, inner, line * 0.9, {
        ...inks,
        accent: inks.paper,
      })
    );
  }
  const fills = areas[thing];
  // The order of this list decides what covers what, not the order of keys in an entry; a missing
  // ink adds nothing. Without an entry, as for the smartphone, the glyph's own markup becomes the
  // ground: its strokes are removed, since drawGlyph adds them at the wanted width, and its open
  // fills turn to paper. The replacements match the exact attribute text.
  const ground = fills
    ? (['paper', 'tone', 'accent', 'line'] as const)
        .map((ink) => (fills[ink] ? area(fills[ink], inks[ink]) : ''))
        .join('')
    : findGlyph(thing)
        .body.replace(/stroke="currentColor"/g, '')
        .replace(/fill="none"/g, `fill="${inks.paper}"`);
  // The nested view box scales the grid to size, and visible overflow keeps areas that reach past
  // its edge. The lines get the same corner and size, so they fit over the areas.
  return (
    `<svg x="${x}" y="${y}" width="${size}" height="${size}" viewBox="0 0 24 24" overflow="visible">${ground}</svg>` +
    drawGlyph(thing, x, y, size, inks.line, line)
  );
}
