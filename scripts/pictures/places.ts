/*
 * Paints the backgrounds on which scenes set their things. Each place takes a size, the colours of
 * its light and those of a season, and returns SVG shapes joined from far to near, so that later
 * ones cover earlier ones. Measures are largely shares of width and height, which lets a place
 * fill pictures of different sizes. Some places build on others: the lawn mirrors the park, and
 * the day with its evening lays a clipped night over it.
 */
import { cloud, fir, hill, type Season, seasons, sprig, tree } from './landscape';
import { area, circle, clip, group, rect, round } from './svg';

/** Sky or wall, sun or what shines through the window, and the floor or table. */
export type Light = readonly [back: string, glow: string, floor?: string];

/**
 * The shapes may run past the edges, as floors do that start low and are still `height` high; the
 * picture around them cuts the rest.
 */
type Place = (width: number, height: number, light: Light, season: Season) => string;

const all = (width: number, height: number, fill: string) => rect(0, 0, width, height, fill);
/**
 * The bright edge of a floor or table, 4 units high at any size. It must follow the surface, which
 * would hide it.
 */
const shine = (y: number, width: number) => rect(0, y, width, 4, '#fff', 0, 'opacity=".28"');
/**
 * Turns shares into the units `hill` takes: 0.5 of a height of 150 becomes 75.
 */
const hills = (width: number, height: number, shares: number[], fill: string) =>
  hill(
    width,
    height,
    shares.map((share) => share * height),
    fill,
  );

/**
 * A floor colour in the light has no effect here. The trees come between the second and third row
 * of hills, and the sprigs are set 6 or 8 units below the lower edge, where the picture cuts them.
 */
const park: Place = (W, H, [sky, sun], season) =>
  all(W, H, sky) +
  circle(round(W * 0.78), round(H * 0.36), round(H * 0.27), sun) +
  cloud(W * 0.19, H * 0.22, 22) +
  cloud(W * 0.55, H * 0.15, 14) +
  hills(W, H, [0.56, 0.45, 0.6, 0.5, 0.4], season.hills[0]) +
  hills(W, H, [0.64, 0.7, 0.58, 0.66, 0.6], season.hills[1]) +
  tree(W * 0.075, H * 0.7, H * 0.37, season.tree) +
  tree(W * 0.16, H * 0.72, H * 0.26, season.second) +
  tree(W * 0.93, H * 0.66, H * 0.35, season.tree) +
  hills(W, H, [0.85, 0.8, 0.83, 0.78, 0.85], season.hills[2]) +
  sprig(W - 2, H + 8, H * 0.34, -18, season.leaf) +
  sprig(W - 24, H + 8, H * 0.24, -40, season.leaf) +
  sprig(6, H + 6, H * 0.26, 20, season.leaf);

/**
 * The two faint circles share the moon's middle and add up, so the glow grows towards it. Each
 * star holds its shares of width and height, then a radius in plain units.
 */
const night: Place = (W, H, [sky, moon], season) =>
  all(W, H, sky) +
  circle(round(W * 0.8), round(H * 0.28), round(H * 0.3), '#fff', 'opacity=".06"') +
  circle(round(W * 0.8), round(H * 0.28), round(H * 0.2), '#fff', 'opacity=".07"') +
  circle(round(W * 0.8), round(H * 0.28), round(H * 0.12), moon) +
  (
    [
      [0.06, 0.2, 1.6],
      [0.16, 0.1, 1],
      [0.25, 0.26, 1.3],
      [0.38, 0.12, 1.6],
      [0.5, 0.2, 1],
      [0.6, 0.08, 1.4],
      [0.95, 0.1, 1.2],
    ] as const
  )
    .map(([x, y, radius]) => circle(round(W * x), round(H * y), radius, '#fff'))
    .join('') +
  hills(W, H, [0.6, 0.5, 0.62, 0.55, 0.48], season.hills[0]) +
  fir(W * 0.07, H * 0.76, H * 0.3, season.tree) +
  fir(W * 0.93, H * 0.74, H * 0.34, season.tree) +
  hills(W, H, [0.76, 0.7, 0.74, 0.7, 0.78], season.hills[1]);

/** Where a scene takes place: large flat shapes from far to near, plants at the edges. */
export const places = {
  park,
  /** The same from the other side. */
  lawn: (W, H, light, season) => group(`translate(${W} 0) scale(-1 1)`, park(W, H, light, season)),

  // Peaks, water and shores have fixed coordinates, reaching to x 375, while sun and cloud follow
  // the size. Another size moves them against each other: the sun's middle is at y 51 for a height
  // of 150, but at 102 for 300, low behind the peaks.
  lake: (W, H, [sky, sun], season) =>
    all(W, H, sky) +
    circle(round(W * 0.2), round(H * 0.34), round(H * 0.2), sun) +
    cloud(W * 0.82, H * 0.2, 24) +
    area('M110 130L200 34Q208 26 216 34L300 130Z', season.peaks[0]) +
    area('M172 64L200 34Q208 26 216 34L246 68Q234 76 224 64Q214 78 204 66Q192 78 172 64Z', '#fff') +
    area('M220 130L290 66Q297 60 304 66L375 130Z', season.peaks[1]) +
    hill(W, H, [110, 118, 126, 120, 112], season.hills[0]) +
    rect(0, 132, W, H, season.water) +
    rect(212, 142, 60, 2, '#fff', 1, 'opacity=".5"') +
    rect(300, 138, 40, 2, '#fff', 1, 'opacity=".5"') +
    hill(W, H, [140, 136, 146, 160, 168], season.hills[2]) +
    fir(26, 146, 74, season.leaf) +
    fir(62, 151, 52, season.tree) +
    fir(352, 138, 44, season.tree),

  /** Things on a table before a round window. */
  table: (W, H, [wall, glow, top = wall], season) =>
    all(W, H, wall) +
    circle(W / 2, round(H * 0.52), round(H * 0.58), glow) +
    sprig(W * 0.055, H * 0.86, H * 0.54, 12, season.tree) +
    sprig(W * 0.955, H * 0.86, H * 0.46, -14, season.tree) +
    rect(0, round(H * 0.77), W, H, top) +
    shine(round(H * 0.77), W),

  /** A room with an arched window at the left. */
  room: (W, H, [wall, glow, floor = wall], season) => {
    // The window's width comes from the height of the picture, so a wider picture does not stretch
    // it. At 375 by 150 this gives left 30, width 84, top 33 and foot 111.
    const [left, width, top, foot] = [W * 0.08, H * 0.56, H * 0.22, H * 0.74].map(round) as [
      number,
      number,
      number,
      number,
    ];
    // Up the left side, over a half circle and down the right. The margin widens the arch on all
    // sides: with the numbers above, 5 gives a radius of 47 from y 75, so the top lies at 28
    // instead of 33.
    const arch = (margin: number) =>
      `M${left - margin} ${foot + margin}V${top + width / 2}a${width / 2 + margin} ${width / 2 + margin} 0 0 1 ${width + 2 * margin} 0V${foot + margin}Z`;
    // The larger arch goes first and shows as a frame around the glass. The hills outside get a
    // strip 0.3 of the height that ends at the window's foot, and the clip keeps them within the
    // arch. The bar follows to cross the view.
    return (
      all(W, H, wall) +
      area(arch(5), season.frame) +
      clip(
        'window',
        area(arch(0), '#000'),
        area(arch(0), glow),
        group(
          `translate(${left} ${round(foot - H * 0.3)})`,
          hills(width, H * 0.3, [0.5, 0.2, 0.55], season.hills[0]),
          hills(width, H * 0.3, [0.8, 0.62, 0.5], season.hills[1]),
        ),
      ) +
      rect(round(left + width / 2 - 1.5), top, 3, foot - top, season.frame) +
      rect(0, round(H * 0.8), W, H, floor) +
      shine(round(H * 0.8), W)
    );
  },

  /** Close before the things: one big arc, large leaves. */
  close: (W, H, [ground, glow, low = ground], season) =>
    all(W, H, glow) +
    circle(W / 2, round(H * 1.02), round(H * 0.98), ground) +
    hills(W, H, [0.9, 0.8, 0.84, 0.78, 0.92], low) +
    sprig(-4, H * 0.98, H * 0.72, 24, season.tree) +
    sprig(W + 4, H * 0.98, H * 0.66, -26, season.second),

  /** The right half is free, for a button. */
  aside: (W, H, [wall, glow, top = wall], season) =>
    all(W, H, wall) +
    circle(round(W * 0.25), H / 2, round(H * 0.56), glow) +
    sprig(W * 0.07, H * 0.88, H * 0.6, -8, season.tree) +
    sprig(W * 0.42, H * 0.88, H * 0.46, 12, season.tree) +
    rect(0, round(H * 0.82), W, H, top) +
    shine(round(H * 0.82), W),

  /** The day at the left, the evening at the right. */
  dayNight: (W, H, light, season) =>
    park(W, H, light, season) +
    clip(
      'evening',
      area(`M${W / 2} 0C${W * 0.44} ${round(H * 0.35)} ${W * 0.58} ${round(H * 0.6)} ${W / 2} ${H}H${W}V0Z`, '#000'),
      night(W, H, ['#3A4A86', '#FFE3A0'], seasons.evening),
    ),
} satisfies Record<string, Place>;
