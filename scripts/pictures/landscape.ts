/*
 * Draws the scenery of a picture as SVG strings: hills, trees, firs, sprigs and clouds, along with
 * the palettes of the seasons. A palette holds pairs of a dark and a light tone, and the shapes
 * for what grows take such a pair and split it over their two sides. Shapes keep no state, so the
 * caller decides the order, and what is drawn later lies on top. Trees, firs and sprigs are placed
 * by their foot and grow towards smaller y, while a cloud is placed by the middle of its flat
 * body.
 */
import { area, circle, ellipse, group, rect, round, stroke } from './svg';

/** The darker and the lighter half of what grows. */
type Halves = readonly [dark: string, light: string];

/**
 * A palette has to be complete, as no field is optional. The table below is checked with
 * `satisfies`, which reports a missing colour but keeps the five season names as the exact keys,
 * so a misspelt season is an error for the compiler.
 */
export interface Season {
  /** From far to near. */
  hills: readonly [string, string, string];
  /**
   * The order within a pair carries the meaning: the shapes take it apart by position, dark first.
   * Two swapped colours still compile and only move the light to the other side.
   */
  tree: Halves;
  /** The tree and the leaves that stand out. */
  second: Halves;
  /**
   * In evening and night the dark tone here equals the dark tone of `second` and the water, so
   * these parts merge where they touch.
   */
  leaf: Halves;
  /**
   * A single tone, as water has no lit side. Spring and calm share theirs, and so do evening and
   * night; the values are written out per season, so a change to one does not reach the other.
   */
  water: string;
  /**
   * Mountains use the same dark and light pair as the plants, though they do not grow.
   */
  peaks: Halves;
  /** Of a window. */
  frame: string;
}

// prettier-ignore
export const seasons = {
  spring: { hills: ['#A9DBC6', '#7CC3A9', '#5FAF95'], tree: ['#5BA98E', '#6FBBA0'], second: ['#EFA0A6', '#F6BDC0'], leaf: ['#3F8F79', '#4FA189'], water: '#8CC4DF', peaks: ['#8FB9D3', '#A5CADF'], frame: '#FFFFFF' },
  autumn: { hills: ['#F0CFA0', '#E3AC78', '#CC8A5C'], tree: ['#CF7A4C', '#DD9160'], second: ['#D9A441', '#E7BC62'], leaf: ['#A9573A', '#BD6A47'], water: '#9DBFCB', peaks: ['#A79DB6', '#BFB4C5'], frame: '#FFFFFF' },
  calm: { hills: ['#BBDBE9', '#93C3D6', '#6FAAC3'], tree: ['#5B9FB0', '#72B2C0'], second: ['#4F88AE', '#6399BD'], leaf: ['#337F92', '#4593A5'], water: '#8CC4DF', peaks: ['#8FB9D3', '#A5CADF'], frame: '#FFFFFF' },
  evening: { hills: ['#50609B', '#435289', '#435289'], tree: ['#36447A', '#3F4E87'], second: ['#5A4FB3', '#6A5FC4'], leaf: ['#5A4FB3', '#7468CF'], water: '#5A4FB3', peaks: ['#4A3F9E', '#5548AC'], frame: '#9F97E0' },
  night: { hills: ['#4A3F9E', '#3C3388', '#2F2873'], tree: ['#2F2873', '#3A3285'], second: ['#5A4FB3', '#6A5FC4'], leaf: ['#5A4FB3', '#7468CF'], water: '#5A4FB3', peaks: ['#4A3F9E', '#5548AC'], frame: '#9F97E0' },
} satisfies Record<string, Season>;

/** A soft hill through heights at equal distances, filled down to the foot of the picture. */
export function hill(width: number, foot: number, heights: readonly number[], fill: string): string {
  // The first and last heights lie on the two edges, so n heights make n - 1 stretches: three
  // heights over a width of 300 give a step of 150. A single height makes the step infinite, but
  // then no curve is built and nothing visible is filled.
  const step = width / (heights.length - 1);
  // Leaving out the first height shifts the index by one: `y` is the height where a stretch ends,
  // and `heights[i]` the one where it starts.
  const curve = heights.slice(1).map((y, i) => {
    // Both control points sit halfway along the stretch. With a step of 150 the first stretch has
    // its middle at 75 and its end at 150.
    const [middle, end] = [round((i + 0.5) * step), round((i + 1) * step)];
    // The first control point keeps the old height and the second already has the new one, so the
    // curve is level at both ends and neighbouring stretches join without a kink. Heights 100 and
    // 80 with a step of 150 give "C75 100 75 80 150 80".
    return `C${middle} ${round(heights[i] ?? y)} ${middle} ${round(y)} ${end} ${round(y)}`;
  });
  // The outline climbs the left edge, follows the curves and drops back to the foot at the right
  // edge. Without any heights it stays on the foot line and encloses nothing.
  return area(`M0 ${foot}V${round(heights[0] ?? foot)}${curve.join('')}V${foot}Z`, fill);
}

/**
 * Trunks of both kinds of tree share this tone, which lies outside the palettes and so stays the
 * same in every season.
 */
const bark = '#8A6A58';

/** A round tree; its light side is at the right. */
export function tree(x: number, y: number, height: number, [dark, light]: Halves): string {
  // The upper radius and the centre used below belong together: 0.34 + 0.66 = 1, so the crown ends
  // at the full height. A tree of 100 has a crown 54 wide and 68 high, from 32 to 100 above the
  // foot.
  const [rx, ry] = [round(height * 0.27), round(height * 0.34)];
  // The lit part starts here and goes down and up again by twice the same rounded radius, so its
  // outline closes at the point where it began.
  const top = round(y - height);
  // The trunk comes first because its upper end reaches into the crown, which hides it. The light
  // part covers the right half and bulges a little over the middle to the left, about 11 for a
  // height of 100, which leaves a dark crescent.
  return (
    rect(round(x - height * 0.025), round(y - height * 0.5), round(height * 0.05), round(height * 0.5), bark) +
    ellipse(round(x), round(y - height * 0.66), rx, ry, dark) +
    area(
      `M${round(x)} ${top}a${rx} ${ry} 0 0 1 0 ${2 * ry}a${round(height * 0.4)} ${round(height * 0.5)} 0 0 1 0 ${-2 * ry}Z`,
      light,
    )
  );
}

/**
 * A fir with a slightly rounded tip and rounded lower corners, built from two mirrored halves that
 * meet on the line through `x`. Its light half is at the left, unlike that of the round tree.
 */
export function fir(x: number, y: number, height: number, [dark, light]: Halves): string {
  const part = (share: number) => round(height * share);
  // `to` mirrors the half: 1 goes to the right, -1 to the left. For a height of 100 the path
  // starts 100 above the foot, runs to a corner 24 aside and 12 up, rounds it, and returns to the
  // middle 4 above the foot.
  const half = (to: 1 | -1) =>
    `M${round(x)} ${round(y - height)}q${to * part(0.03)} 0 ${to * part(0.05)} ${part(0.05)}L${round(x + to * height * 0.24)} ${round(y - height * 0.12)}q${to * part(0.03)} ${part(0.08)} ${-to * part(0.06)} ${part(0.08)}H${round(x)}Z`;
  // The trunk is 0.06 of the height and the foliage ends at 0.04, so they overlap by 0.02 and no
  // gap shows. The foliage has to be drawn after it.
  return (
    rect(round(x - height * 0.025), round(y - height * 0.06), part(0.05), part(0.06), bark) +
    area(half(1), dark) +
    area(half(-1), light)
  );
}

/** A branch with pairs of leaves, growing from its foot. */
export function sprig(x: number, y: number, length: number, turn: number, [dark, light]: Halves, pairs = 4): string {
  // A leaf is drawn upright with its foot at 0, 0 and its tip at -size, so that the group around
  // it can turn it about the point where it is attached.
  const leaf = (size: number) => {
    // The control points lie 0.36 of the size aside, which brings the edge out to 0.27: a leaf of
    // 100 is about 54 wide.
    const half = (to: 1 | -1) =>
      `M0 0C${round(to * size * 0.36)} ${round(-size * 0.2)} ${round(to * size * 0.36)} ${round(-size * 0.75)} 0 ${round(-size)}Z`;
    // Dark is at the left in the leaf's own frame, before the leaf and the whole sprig are turned.
    return area(half(-1), dark) + area(half(1), light);
  };
  // Towards the tip the leaves get smaller and steeper. With a length of 100 and four pairs they
  // sit at 18, 36, 54 and 72, measure 42, 37.5, 33 and 28.5 and lean 58, 54, 50 and 46 degrees to
  // either side. The size drops by a fixed amount per pair, so it turns negative from the eleventh
  // pair on and those leaves would point backwards.
  const leaves = Array.from({ length: pairs }, (_, i) =>
    [-1, 1].map((to) =>
      group(
        `translate(${round(length * 0.03)} ${round(-length * (0.18 + (0.72 * i) / pairs))}) rotate(${to * (58 - i * 4)})`,
        leaf(length * (0.42 - 0.045 * i)),
      ),
    ),
  );
  // Moving before turning in the transform makes the sprig turn about its foot, clockwise for a
  // positive `turn`. The stem bends aside by 0.03 of the length at its middle, the same offset at
  // which the leaves are attached. The last leaf starts at 0.95 and adds 0.3, so a sprig of length
  // 100 reaches 125.
  return group(
    `translate(${round(x)} ${round(y)}) rotate(${turn})`,
    stroke(`M0 0Q${round(length * 0.06)} ${round(-length / 2)} 0 ${round(-length)}`, dark, round(length * 0.025)),
    ...leaves.flat(),
    group(`translate(0 ${round(-length * 0.95)})`, leaf(length * 0.3)),
  );
}

/**
 * `size` is half the width: the body runs from x - size to x + size, and the higher puff rises
 * 0.72 of the size above `y`. The corner radius is half the body's height, which makes the ends
 * round. The opacity belongs to the group and not to the shapes, otherwise the places where they
 * overlap would look denser.
 */
export const cloud = (x: number, y: number, size: number, opacity = 0.85): string =>
  `<g opacity="${opacity}">` +
  rect(round(x - size), round(y - size * 0.28), 2 * size, round(size * 0.56), '#fff', round(size * 0.28)) +
  circle(round(x - size * 0.25), round(y - size * 0.3), round(size * 0.42), '#fff') +
  circle(round(x + size * 0.35), round(y - size * 0.2), round(size * 0.32), '#fff') +
  '</g>';
