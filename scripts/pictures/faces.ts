/*
 * Puts faces together from a small kit of parts: a head in one of several skins, then eyes, brows,
 * mouths and extras such as drops or a handkerchief. The parts are strings of SVG in the same 44
 * by 44 space, already in position, so `face` only has to join them, later ones on top. Only
 * `drop`, `puff` and `pain` take a position. The diary uses the finished pictures, and also their
 * bodies, to add marks.
 */
import { paint } from './colours';
import { area, circle, ellipse, group, picture, stroke, type Picture } from './svg';

/*
 * The faces of the diary, 40 wide around 22, 22. A few strokes say how somebody feels, readable at 24 units too.
 */

const { coral, sky, mid, ice, white, steel, slate } = paint;
const line = '#5A4032';
/**
 * The fill and then the shade, in the order in which `head` takes them apart. `as const` keeps
 * each a pair, as `head` demands.
 */
const skins = {
  yellow: ['#FFD166', '#F5BC4B'],
  pale: ['#F6DFA0', '#E8CA80'],
  red: ['#EE8583', '#DB6A6D'],
  blue: ['#A9CFEA', '#86B7DA'],
  green: ['#A5CF9B', '#84B67D'],
  grey: ['#DCE2E8', '#C8D0D8'],
} as const;

/**
 * The shade is a crescent: its outer edge is the rim of the head, its inner edge the same circle
 * moved 2.5 up and to the left, so it is thickest at the lower right.
 */
const head = ([fill, shade]: readonly [string, string]) =>
  circle(22, 22, 20, fill) + area('M34.840 6.660A20 20 0 1 1 6.660 34.840A20 20 0 0 0 34.840 6.660Z', shade);
/**
 * Width comes before colour here, the other way round than in `stroke`, so another colour needs
 * the width as well: `draw(d, 1.4, slate)`.
 */
const draw = (d: string, width = 2.4, fill = line) => stroke(d, fill, width);
const cheeks = circle(10.5, 25.5, 3.4, coral, 'opacity=".35"') + circle(33.5, 25.5, 3.4, coral, 'opacity=".35"');

/**
 * All kinds keep the middles 15 and 29, 7 to each side of 22, so any pair fits any brows. The
 * dizzy spiral uses relative arcs, so one path serves both eyes.
 */
const eyes = {
  open: ellipse(15, 19.5, 2.4, 3, line) + ellipse(29, 19.5, 2.4, 3, line),
  happy: draw('M11.500 20.500Q15 15.500 18.500 20.500M25.500 20.500Q29 15.500 32.500 20.500'),
  closed: draw('M11.500 19Q15 22.800 18.500 19M25.500 19Q29 22.800 32.500 19'),
  tight: draw('M12 16L18 19.500L12 23M32 16L26 19.500L32 23'),
  dizzy: [15, 29]
    .map((x) =>
      draw(
        `M${x} 20a1.400 1.400 0 0 1 1.400-1.400a2.800 2.800 0 0 1 0 5.600a4.200 4.200 0 0 1-4.200-4.200a5 5 0 0 1 5-5`,
        1.8,
      ),
    )
    .join(''),
};
/**
 * The inner ends decide the mood: sad brows rise from 14.5 to 12 towards the middle, angry ones
 * drop from 11.5 to 15. The right brow mirrors the left, with x as 44 minus x.
 */
const brows = {
  sad: draw('M10.500 14.500L17 12M33.500 14.500L27 12', 2),
  angry: draw('M10.500 11.500L18 15M33.500 11.500L26 15', 2.6),
  raised: draw('M11.500 12Q15 9.500 18 11.500M32.500 12Q29 9.500 26 11.500', 2),
};
/**
 * In the wave each `T` mirrors the bend before it, so the line goes up and down by turns. The
 * coral tongue is painted after the dark opening it lies in.
 */
const mouths = {
  laugh:
    area('M12.500 25.500Q22 28 31.500 25.500Q30.500 36 22 36T12.500 25.500Z', line) +
    area('M16.500 33.300Q22 29.500 27.500 33.300Q25.500 36 22 36T16.500 33.300Z', coral),
  flat: draw('M15.500 30H28.500'),
  frown: draw('M15 32Q22 26 29 32'),
  wave: draw('M13 31Q15 28.500 17.500 31T22 31T26.500 31T31 31'),
  small: ellipse(22, 31, 3.4, 4, line),
  open:
    ellipse(22, 31, 5, 4.6, line) + area('M18 33.800Q22 30.800 26 33.800Q24.500 35.600 22 35.600T18 33.800Z', coral),
  teeth:
    area(
      'M13.500 27H30.500Q33 27 33 29.800T30.500 32.600H13.500Q11 32.600 11 29.800T13.500 27Z',
      white,
      `stroke="${line}" stroke-width="2"`,
    ) + draw('M16.500 27V32.600M22 27V32.600M27.500 27V32.600', 1.3),
};
/**
 * Drawn around 0, 0 and scaled before it is moved, so `x` and `y` stay in units of the face. Size
 * 10 is the path as written; size 8 makes it 6.4 wide.
 */
const drop = (x: number, y: number, size: number, fill: string) =>
  group(
    `translate(${x} ${y}) scale(${size / 10})`,
    area('M0-5.500C3-2 4 0 4 1.800A4 4 0 0 1-4 1.800C-4 0-3-2 0-5.500Z', fill),
  );
const puff = (x: number, y: number, size: number, fill: string) =>
  group(
    `translate(${x} ${y}) scale(${size / 10})`,
    circle(0, 0, 3.6, fill) + circle(4, 1, 2.8, fill) + circle(-3.6, 1.4, 2.6, fill) + circle(0.6, 2.6, 3, fill),
  );
/**
 * Its tip, the origin, lies at the mouth, and the turn points the rest down to the right. Each
 * stroke is thinner than the one below, so the slate shows as an edge of 0.9.
 */
const thermometer = group(
  'translate(24 31) rotate(24)',
  stroke('M0 0H15', slate, 6),
  stroke('M0 0H15', white, 4.2),
  stroke('M0 0H9', '#E34951', 2),
);
/**
 * Hides the place of the mouth, which is why the sneezing face has none. The ice half repeats the
 * right edge of the white cloth; move both together.
 */
const handkerchief =
  area('M10 27Q16 24.500 22 27Q28 24.500 34 27Q33 34 37 39Q29 43.500 22 41Q15 43.500 7 39Q11 34 10 27Z', white) +
  area('M22 27Q28 24.500 34 27Q33 34 37 39Q29 43.500 22 41Z', ice) +
  draw('M17.500 30Q17 35 13.500 38M22 31V37M26.500 30Q27 35 30.500 38', 1.4, slate);
/** A spot that hurts, with its halo. */
export const pain = (x: number, y: number, radius = 3.4) =>
  circle(x, y, radius * 2, '#E34951', 'opacity=".28"') + circle(x, y, radius, '#E34951');

/**
 * Features are painted in the order given, so whatever lies over the mouth has to follow it.
 */
const face = (skin: keyof typeof skins, ...features: string[]): Picture =>
  picture(44, 44, head(skins[skin]), ...features);

/**
 * `satisfies` checks the pictures but keeps the exact names, so a misspelt `faces.Headache`
 * elsewhere fails the type check. Headache is the depressed face without its tears; the diary adds
 * the bolts that tell them apart.
 */
export const faces = {
  Happy: face('yellow', cheeks, eyes.happy, mouths.laugh),
  Normal: face('yellow', eyes.open, mouths.flat),
  Unhappy: face('yellow', brows.sad, eyes.open, mouths.frown),
  Cough: face(
    'yellow',
    brows.sad,
    eyes.tight,
    mouths.open,
    puff(33.5, 34, 12, slate),
    puff(39, 26.5, 6, steel),
    puff(39.5, 41, 5, steel),
  ),
  Sputum: face('yellow', brows.sad, eyes.closed, mouths.open, drop(26, 37, 8, '#8DBB62'), drop(34, 37, 12, '#7CAB52')),
  Sneeze: face('yellow', eyes.tight, handkerchief),
  Fever: face('red', brows.sad, eyes.closed, draw('M14 32Q19 28.500 25 31'), thermometer),
  Tremble: face('blue', brows.sad, eyes.open, mouths.wave),
  ColdSweat: face(
    'pale',
    brows.sad,
    eyes.closed,
    mouths.frown,
    drop(6.5, 17, 8, mid),
    drop(36.5, 10, 9, mid),
    drop(38.5, 23, 7, mid),
  ),
  Dizziness: face('yellow', eyes.dizzy, mouths.wave),
  Headache: face('yellow', brows.sad, eyes.closed, mouths.frown),
  Hiccups: face('yellow', brows.raised, eyes.open, mouths.small),
  Nausea: face(
    'green',
    brows.sad,
    eyes.open,
    draw('M12 31Q14.500 27.500 17 31T22 31T27 31T32 31'),
    circle(8.5, 28, 3.5, '#84B67D'),
    circle(35.5, 28, 3.5, '#84B67D'),
  ),
  Dreamful: face('yellow', eyes.closed, draw('M18 30.500Q22 33.500 26 30.500')),
  Depressed: face('yellow', brows.sad, eyes.closed, mouths.frown, drop(13, 28, 10, mid), drop(31, 26.5, 7, sky)),
  Irritability: face('red', brows.angry, eyes.open, mouths.frown),
  /** Tired and awake. */
  Insomnia: face(
    'pale',
    brows.sad,
    eyes.open,
    draw('M11.500 25Q15 27 18.500 25M25.500 25Q29 27 32.500 25', 1.6, '#B79C62'),
    draw('M17 32.500H27'),
  ),
  Tension: face('yellow', brows.raised, eyes.open, mouths.teeth),
} satisfies Record<string, Picture>;

/** No mood chosen: a face without a mouth. */
export const noMood: Picture = picture(
  32,
  32,
  group('scale(.727)', head(skins.grey), ellipse(15, 21, 2.4, 3, slate), ellipse(29, 21, 2.4, 3, slate)),
);
