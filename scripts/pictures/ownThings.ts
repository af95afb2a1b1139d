/*
 * Builds a table of flat drawings as SVG markup, once, when the module loads. Small helpers turn
 * positions and colours into strings, and draw joins them and adds the size of the box; whatever
 * comes later in a list covers what came before. Coordinates belong to the box of each drawing,
 * with y growing downwards, so a drawing can be changed without touching the others. The check at
 * the end of the table holds each entry to the Drawing shape while keeping its exact key for the
 * type system.
 */
import { paint } from './colours';
import { faces } from './faces';
import { area, circle, clip, ellipse, group, rect, stroke } from './svg';

/** A drawing that fills its box from 0, 0. */
interface Drawing {
  /**
   * Written by hand, not measured from the shapes, so it has to be changed along with them.
   */
  width: number;
  /**
   * Things that stand have their lowest shapes end here: the legs of the bench start at 4, are 50
   * long and reach 54.
   */
  height: number;
  /**
   * Shapes without an enclosing svg element; placing and scaling are left to whoever uses the
   * drawing.
   */
  body: string;
}

/**
 * Takes the shapes one by one, so repeated ones can be spread in between from a mapped list. The
 * phone does this for its bars: each starts at 93 minus its height, which puts all five on one
 * base line. The strings are joined without a separator, in painting order.
 */
const draw = (width: number, height: number, ...body: string[]): Drawing => ({ width, height, body: body.join('') });

/**
 * Read at load time, so the strings hold fixed colours and a later change to paint does not reach
 * them.
 */
const { coral, coralDark, coralLight, rose, yellow, orange, leaf, leafDark, mint, navy, blue } = paint;
/**
 * Shades used in a single place are mostly written as hex values in the drawings. They do not
 * follow a change in paint, so compare them when a neighbouring colour changes.
 */
const { mid, sky, ice, violet, paper, steel, slate, dark, wood, woodDark, cream, white } = paint;

/** A heart around `x`, `y`. */
export const heart = (x: number, y: number, size: number, fill: string) =>
  group(
    `translate(${x} ${y}) scale(${size / 20})`,
    area('M0 9C-12 1 -11 -9 -4.6 -9Q-1.5 -9 0 -5.6Q1.5 -9 4.6 -9C11 -9 12 1 0 9Z', fill),
  );
/**
 * Two bars of the same length, each a third as thick, cross at x, y. With size 16 at 65, 38 the
 * upright one starts at about 62.3, 30 and the level one at 57, 35.3. The bars overlap in the
 * middle, so a translucent fill would show there.
 */
const cross = (x: number, y: number, size: number, fill: string) =>
  rect(x - size / 6, y - size / 2, size / 3, size, fill, size / 14) +
  rect(x - size / 2, y - size / 6, size, size / 3, fill, size / 14);
const lines = (x: number, y: number, step: number, fill: string, ...widths: number[]) =>
  widths.map((width, i) => rect(x, y + i * step, width, 4, fill, 2)).join('');
/**
 * The offsets are shares of size, the stroke width too, so the sign keeps its proportions. Size 30
 * at 38, 60 starts at 26, 60, goes 8.4 right and down, then 15 right and 16.8 up, with a stroke of
 * 4.8. It reaches 0.28 of size above and below y, so it is centred in height.
 */
const tick = (x: number, y: number, size: number, fill: string) =>
  stroke(`M${x - size * 0.4} ${y}l${size * 0.28} ${size * 0.28}l${size * 0.5} ${-size * 0.56}`, fill, size * 0.16);

/**
 * One outline for both apples; only the three colours differ. The shade repeats the lower right
 * curve of the body point for point, so the two must be edited together or a rim of the body
 * colour appears. The highlight turns about its own centre, and the transform repeats 20 42 for
 * that: moving the ellipse means changing both.
 */
const apple = (light: string, fill: string, shade: string) =>
  draw(
    88,
    94,
    stroke('M45 24Q45 12 50 4', woodDark, 4),
    area('M49 15C54 2 68 -1 78 2C76 14 64 20 49 15Z', leaf),
    area('M49 15C58 12 68 8 78 2C76 14 64 20 49 15Z', leafDark),
    area('M44 26C32 16 0 16 0 50C0 74 16 94 30 94Q38 94 44 91Q50 94 58 94C72 94 88 74 88 50C88 16 56 16 44 26Z', fill),
    area('M70 22C84 28 88 38 88 50C88 74 72 94 58 94Q50 94 44 91Q74 82 74 50Q75 34 70 22Z', shade),
    ellipse(20, 42, 7, 12, light, 'transform="rotate(24 20 42)"'),
  );

/**
 * The handle comes before the body, which reaches to x 62 and hides the handle's ends at 60 and
 * 58. The ellipse of the drink spans 4 to 62, the full width of the body, and covers its straight
 * upper edge. The heart has size 20, at which its path is used unscaled.
 */
const mug = (fill: string, light: string, shade: string) =>
  draw(
    80,
    92,
    stroke('M24 22Q18 16 24 10T24 -1M40 22Q34 16 40 10T40 -1', white, 4, 'opacity=".75"'),
    stroke('M60 46H64Q76 46 76 58T62 70H58', shade, 7),
    area('M4 34H62V72Q62 92 44 92H22Q4 92 4 72Z', fill),
    area('M4 34H18V72Q18 92 30 92H22Q4 92 4 72Z', light),
    ellipse(33, 34, 29, 5, '#8A5A44'),
    heart(37, 62, 20, white),
  );

/**
 * Books stand on y 92, the height of the shelf drawing, and grow upwards: height 84 starts at 8,
 * with bands at 17 and 76. The lower band is at the same level on all books; below a height of 30
 * the upper one would run into it. The last book on the shelf is turned about 84 92, its lower
 * left corner, so that corner stays on the base line while the book leans left.
 */
const book = (x: number, height: number, width: number, fill: string, band: string) =>
  rect(x, 92 - height, width, height, fill, 3) +
  rect(x, 92 - height + 9, width, 5, band) +
  rect(x, 92 - 16, width, 5, band);

/** What the collection lacks, or shows too grey, too small or from above. */
export const ownThings = {
  phone: draw(
    56,
    104,
    rect(0, 0, 56, 104, dark, 10),
    rect(4, 5, 48, 94, paper, 7),
    rect(9, 14, 38, 34, rose, 6),
    heart(28, 31.5, 21, coral),
    rect(9, 54, 38, 16, ice, 5),
    stroke('M13 63H20L23 58L27 67L30 61L32 63H43', blue, 2),
    ...[8, 13, 10, 17, 14].map((height, i) => rect(10 + i * 7.6, 93 - height, 5, height, leaf, 2)),
  ),
  smartwatch: draw(
    56,
    100,
    rect(14, 0, 28, 100, violet, 8),
    rect(14, 18, 28, 64, '#62669F'),
    rect(51, 42, 5, 14, slate, 2.5),
    rect(2, 22, 51, 56, dark, 15),
    circle(27.5, 50, 19, 'none', 'stroke="#5A5670" stroke-width="4.5"'),
    stroke('M27.5 31A19 19 0 1 1 9.4 44', leaf, 4.5),
    heart(27.5, 51, 18, coralLight),
  ),
  hospital: draw(
    130,
    100,
    rect(0, 40, 130, 60, '#E9EFF4', 4),
    rect(35, 12, 60, 88, white, 5),
    rect(35, 12, 60, 8, blue, 3),
    rect(0, 40, 35, 6, sky, 2),
    rect(95, 40, 35, 6, sky, 2),
    circle(65, 38, 13, coral),
    cross(65, 38, 16, white),
    ...[8, 20, 102, 114].flatMap((x) => [54, 74].map((y) => rect(x, y, 9, 12, '#A9CCE3', 2))),
    ...[42, 79].map((x) => rect(x, 58, 9, 12, '#A9CCE3', 2)),
    rect(54, 70, 22, 30, blue, 3),
    rect(64.2, 70, 1.6, 30, sky),
  ),
  bag: draw(
    100,
    84,
    stroke('M34 20V8Q34 3 39 3H61Q66 3 66 8V20', dark, 6),
    rect(0, 16, 100, 68, coral, 12),
    area('M0 28Q0 16 12 16H88Q100 16 100 28V44H0Z', coralLight),
    circle(50, 46, 18, white),
    cross(50, 46, 22, coral),
  ),
  dumbbell: draw(
    100,
    50,
    rect(18, 19, 64, 12, '#8FA0B5', 4),
    rect(0, 10, 12, 30, leafDark, 5),
    rect(10, 0, 16, 50, leaf, 5),
    rect(74, 0, 16, 50, leaf, 5),
    rect(88, 10, 12, 30, leafDark, 5),
  ),
  monitor: draw(
    104,
    76,
    rect(0, 6, 104, 70, mid, 12),
    rect(0, 0, 104, 70, sky, 12),
    rect(10, 10, 60, 50, paper, 6),
    stroke('M16 27H28L33 17L40 37L45 24L48 27H64', coral, 3),
    rect(16, 45, 30, 5, steel, 2.5),
    circle(87, 24, 8, coral),
    circle(87, 46, 5, paper),
  ),
  meter: draw(
    70,
    110,
    rect(28, 88, 14, 22, white, 2, `stroke="${steel}" stroke-width="2"`),
    circle(35, 104, 3, coral),
    rect(0, 0, 70, 94, blue, 18),
    rect(4, 3, 62, 86, sky, 15),
    rect(11, 12, 48, 38, paper, 6),
    stroke('M17 38L27 28L36 34L53 20', coral, 3),
    circle(35, 68, 9, paper),
    circle(35, 68, 4, blue),
  ),
  bottle: draw(
    66,
    96,
    rect(4, 18, 58, 78, orange, 10),
    rect(4, 18, 24, 78, '#F6BC83', 10),
    rect(4, 40, 58, 36, white),
    lines(12, 48, 11, sky, 32),
    lines(12, 59, 11, steel, 22),
    cross(50, 64, 13, coral),
    rect(0, 0, 66, 22, paper, 5),
    rect(0, 14, 66, 8, steel, 4),
  ),
  film: draw(
    84,
    100,
    rect(0, 0, 84, 100, navy, 8),
    rect(5, 5, 74, 90, blue, 5),
    rect(39.5, 14, 5, 34, ice, 2.5),
    area('M36 30C22 32 14 54 14 72C14 84 22 84 30 79Q36 76 36 68Z', ice),
    area('M48 30C62 32 70 54 70 72C70 84 62 84 54 79Q48 76 48 68Z', ice),
  ),
  water: draw(
    74,
    96,
    area('M0 0H74L65 88Q64 96 56 96H18Q10 96 9 88Z', '#DCECF7'),
    area('M4.5 34Q20 26 37 34T69.5 34L64.5 82Q64 88 57 88H17Q10 88 9.5 82Z', '#6FB3DE'),
    area('M58 8L64 8L58 80L53 80Z', white, 'opacity=".7"'),
  ),
  bench: draw(
    120,
    54,
    rect(12, 4, 6, 50, '#6B5D68', 2),
    rect(102, 4, 6, 50, '#6B5D68', 2),
    rect(0, 0, 120, 9, wood, 4),
    rect(0, 13, 120, 9, wood, 4),
    rect(0, 30, 120, 8, woodDark, 4),
  ),
  /** A scale for people, with a rod for their height; the head piece is movable. */
  stadiometer: draw(
    92,
    160,
    rect(74, 0, 9, 154, slate, 4),
    ...Array.from({ length: 13 }, (_, i) => rect(74, 10 + i * 10, i % 3 ? 4 : 7, 2, white, 1)),
    rect(28, 12, 52, 7, blue, 3.5),
    rect(72, 8, 13, 15, mid, 4),
    rect(0, 148, 92, 12, slate, 6),
    rect(0, 144, 92, 11, paper, 5.5),
  ),
  mug: mug(coral, coralLight, coralDark),
  blueMug: mug(mid, sky, blue),
  shelf: draw(
    122,
    92,
    book(0, 84, 20, coral, rose),
    book(21, 70, 16, yellow, white),
    book(38, 92, 22, blue, sky),
    book(61, 76, 17, leaf, mint),
    group('rotate(-13 84 92)', book(84, 80, 18, violet, ice)),
  ),
  apple: apple('#F3A09C', coral, coralDark),
  greenApple: apple('#D3EFD9', '#8FD0A0', '#6DB888'),
  pear: draw(
    76,
    108,
    stroke('M39 24Q38 12 43 3', woodDark, 4),
    area('M42 16C48 4 60 3 69 6C66 18 54 22 42 16Z', leaf),
    area(
      'M39 20C52 20 54 32 56 44C60 58 76 62 76 82C76 100 60 108 38 108S0 100 0 82C0 62 17 58 21 44C23 32 26 20 39 20Z',
      '#C9D77C',
    ),
    area('M52 29C55 34 55 39 56 44C60 58 76 62 76 82C76 100 60 108 38 108Q62 98 61 78C60 62 47 56 52 29Z', '#A9BE62'),
    ellipse(19, 76, 6, 11, '#E4EBAE', 'transform="rotate(20 19 76)"'),
  ),
  armchair: draw(
    112,
    96,
    rect(16, 86, 7, 10, woodDark, 2),
    rect(89, 86, 7, 10, woodDark, 2),
    area('M18 66V24Q18 0 42 0H70Q94 0 94 24V66Z', mid),
    area('M26 56V28Q26 10 44 10H68Q86 10 86 28V56Z', sky),
    rect(14, 52, 84, 22, ice, 9),
    rect(10, 68, 92, 21, mid, 7),
    rect(0, 38, 24, 51, blue, 12),
    rect(88, 38, 24, 51, blue, 12),
  ),
  lamp: draw(
    48,
    150,
    rect(22, 36, 4, 110, slate, 2),
    rect(8, 143, 32, 7, slate, 3.5),
    area('M12 0H36L48 40H0Z', yellow),
    area('M12 0H22L16 40H0Z', '#FFE3A0'),
  ),
  nightstand: draw(
    64,
    56,
    rect(6, 44, 6, 12, '#6B66A8', 2),
    rect(52, 44, 6, 12, '#6B66A8', 2),
    rect(2, 4, 60, 44, '#57529A', 5),
    rect(0, 0, 64, 8, '#7C77BD', 4),
    rect(25, 25, 14, 4, '#A9A5DC', 2),
  ),
  clinicDoor: draw(
    82,
    124,
    rect(0, 0, 82, 124, paper, 6),
    rect(7, 7, 68, 117, sky, 3),
    rect(7, 7, 12, 117, '#94C1E2', 3),
    rect(24, 18, 34, 34, paper, 5),
    cross(41, 35, 20, coral),
    rect(62, 64, 5, 20, white, 2.5),
  ),
  board: draw(
    116,
    112,
    rect(16, 60, 7, 52, woodDark, 2),
    rect(93, 60, 7, 52, woodDark, 2),
    rect(0, 0, 116, 78, wood, 7),
    rect(7, 7, 102, 64, cream, 3),
    group('rotate(-4 34 38)', rect(17, 17, 34, 42, white, 2), lines(23, 29, 9, steel, 22, 16, 20)),
    group('rotate(3 78 36)', rect(62, 18, 34, 34, ice, 2), heart(79, 37, 16, coral)),
    circle(33, 18, 3.5, coral),
    circle(80, 18, 3.5, blue),
  ),
  flag: draw(
    78,
    112,
    rect(0, 0, 6, 112, wood, 3),
    area('M6 6C24-2 34 16 52 10C62 7 70 8 78 10L66 30L78 50C68 48 60 47 52 50C34 56 24 38 6 46Z', coral),
    area('M6 6C24-2 34 16 52 10V50C34 56 24 38 6 46Z', coralLight),
  ),
  shield: draw(
    84,
    98,
    area('M42 0C54 9 68 13 84 13V48C84 74 66 90 42 98C18 90 0 74 0 48V13C16 13 30 9 42 0Z', white),
    area('M42 7C53 15 65 18.500 78 19V48C78 70 62 84 42 91.500C22 84 6 70 6 48V19C19 18.500 31 15 42 7Z', sky),
    area('M42 7C53 15 65 18.500 78 19V48C78 70 62 84 42 91.500Z', mid),
    tick(42, 50, 42, white),
  ),
  heartBubble: draw(
    72,
    64,
    area(
      'M28 52.500Q21 61 8 63Q14 55 12 48C4 44 0 36 0 27C0 10 14 0 36 0S72 10 72 27S58 53 36 53Q32 53 28 52.500Z',
      coral,
    ),
    heart(36, 28, 30, white),
  ),
  dotsBubble: draw(
    72,
    64,
    area(
      'M44 52.500Q51 61 64 63Q58 55 60 48C68 44 72 36 72 27C72 10 58 0 36 0S0 10 0 27S14 53 36 53Q40 53 44 52.500Z',
      mid,
    ),
    ...[20, 36, 52].map((x) => circle(x, 27, 4.6, white)),
  ),
  idCard: draw(
    112,
    76,
    rect(0, 0, 112, 76, white, 9),
    area('M0 18V9Q0 0 9 0H103Q112 0 112 9V18Z', blue),
    rect(10, 27, 34, 40, ice, 5),
    clip(
      'photo',
      rect(10, 27, 34, 40, '#000', 5),
      area('M13 70Q13 56 27 56T41 70Z', coral),
      rect(23.5, 48, 7, 11, '#EDB89A', 3),
      ellipse(27, 44, 8, 9, '#F8D3BA'),
      area('M18.500 45C17 34 22 33 27 33S37 34 35.500 45C35 40 31 38 27 38S19 40 18.500 45Z', dark),
    ),
    lines(53, 32, 11, steel, 46, 34, 40),
  ),
  letter: draw(
    116,
    82,
    rect(0, 0, 116, 82, white, 9),
    area('M0 73V10L46 46H70L116 10V73Q116 82 107 82H9Q0 82 0 73Z', '#E4EDF4'),
    area('M2 5Q4 0 9 0H107Q112 0 114 5L64 47Q58 51 52 47Z', ice),
    circle(58, 47, 15, coral),
    heart(58, 48, 16, white),
  ),
  calendar: draw(
    96,
    92,
    rect(0, 9, 96, 83, white, 10),
    area('M0 32V19Q0 9 10 9H86Q96 9 96 19V32Z', blue),
    rect(22, 0, 7, 20, steel, 3.5),
    rect(67, 0, 7, 20, steel, 3.5),
    circle(62, 61, 8, coral),
    ...[18, 33, 48, 62, 77].flatMap((x, column) =>
      [46, 61, 76].map((y, row) => circle(x, y, 3.6, column === 3 && row === 1 ? white : steel)),
    ),
  ),
  diary: draw(
    84,
    100,
    rect(6, 4, 78, 96, steel, 8),
    rect(6, 0, 74, 95, white, 7),
    rect(0, 0, 76, 96, leaf, 8),
    area('M0 8Q0 0 8 0H14V96H8Q0 96 0 88Z', leafDark),
    rect(24, 18, 42, 34, cream, 6),
    circle(38, 31, 2.6, dark),
    circle(52, 31, 2.6, dark),
    stroke('M37 39Q45 46 53 39', dark, 2.6),
    area('M58 0H68V22L63 17L58 22Z', coral),
  ),
  passbook: draw(
    84,
    100,
    rect(6, 4, 78, 96, steel, 8),
    rect(6, 0, 74, 95, white, 7),
    rect(0, 0, 76, 96, mid, 8),
    area('M0 8Q0 0 8 0H14V96H8Q0 96 0 88Z', blue),
    circle(45, 40, 21, white),
    heart(45, 42, 24, coral),
    lines(28, 72, 9, ice, 34),
  ),
  sheet: draw(
    78,
    98,
    area('M8 0H54L78 24V90Q78 98 70 98H8Q0 98 0 90V8Q0 0 8 0Z', white),
    area('M54 0L78 24H62Q54 24 54 16Z', steel),
    lines(14, 30, 13, steel, 34, 50, 44, 50, 30),
  ),
  doneSheet: draw(
    78,
    98,
    area('M8 0H54L78 24V90Q78 98 70 98H8Q0 98 0 90V8Q0 0 8 0Z', white),
    area('M54 0L78 24H62Q54 24 54 16Z', steel),
    lines(14, 20, 13, steel, 28),
    circle(39, 59, 25, leaf),
    tick(38, 60, 30, white),
  ),
  toilet: draw(
    84,
    92,
    rect(54, 0, 26, 46, sky, 6),
    rect(50, 0, 34, 9, mid, 4),
    area('M24 60H62V80Q64 92 56 92H28Q22 92 26 84Q30 74 24 60Z', '#DCE8F1'),
    area('M2 44H80Q80 70 54 70H30Q4 66 2 44Z', paper),
    area('M54 44H80Q80 70 54 70H44Q56 62 54 44Z', ice),
    rect(0, 38, 62, 8, mid, 4),
  ),
  smile: draw(44, 44, faces.Happy.body),
  up: draw(20, 20, stroke('M3 10L10 3L17 10M3 18L10 11L17 18', '#E34951', 3.6)),
} satisfies Record<string, Drawing>;
