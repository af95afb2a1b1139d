import { colour, luminance, readable, tint } from './colours';
import { drawGlyph, type Glyph } from './glyphs';
import { circle, gradient, picture, rect, stroke, type Picture } from './svg';

/** The glyph in the middle of a picture, `share` of its shorter side wide. */
const centred = (glyph: Glyph, width: number, height: number, share: number, fill: string) => {
  const size = Math.min(width, height) * share;
  return drawGlyph(glyph, (width - size) / 2, (height - size) / 2, size, fill);
};

/** The bare sign, in a picture that need not be square. */
export const signIn = (width: number, height: number, glyph: Glyph, fill: string): Picture =>
  picture(width, height, centred(glyph, width, height, 1, fill));

export const sign = (size: number, glyph: Glyph, fill: string): Picture => signIn(size, size, glyph, fill);

/** A sign with a small mark at the lower right, which tells apart what shares a sign. Narrow signs step `aside` for it. */
export function marked(size: number, glyph: Glyph, mark: Glyph, fill: string, markFill = fill, aside = 0): Picture {
  const at = size * 0.78;
  const small = size * 0.44;
  return picture(
    size,
    size,
    `<mask id="hole">${rect(0, 0, size, size, '#fff')}${circle(at, at, size * 0.27, '#000')}</mask>`,
    `<g mask="url(#hole)">${drawGlyph(glyph, -aside, 0, size * 0.88, fill)}</g>`,
    drawGlyph(mark, at - small / 2, at - small / 2, small, markFill),
  );
}

/** A red dot at the upper right: there is something unread. */
export const unread = ({ width, height, body }: Picture): Picture =>
  picture(
    width,
    height,
    body,
    circle(width * 0.79, height * 0.21, width * 0.15, colour.alert, 'stroke="#fff" stroke-width="1.4"'),
  );

/** Entries of the menu: a pale disc, and the full one of the section on show. */
export function badge(glyph: Glyph, fill: string): { normal: Picture; pressed: Picture } {
  const ground = tint(fill, 0.14);
  return {
    normal: picture(62, 62, circle(31, 31, 30, ground), centred(glyph, 62, 62, 0.54, readable(fill, ground))),
    pressed: picture(62, 62, circle(31, 31, 30, fill), centred(glyph, 62, 62, 0.54, colour.white)),
  };
}

/** A white sign on a full disc, dark where the disc is light. */
export const disc = (size: number, glyph: Glyph, fill: string): Picture =>
  picture(
    size,
    size,
    circle(size / 2, size / 2, size / 2, fill),
    centred(glyph, size, size, 0.62, luminance(fill) > 0.45 ? colour.ink : colour.white),
  );

/** A coloured sign on a pale disc. */
export function paleDisc(size: number, glyph: Glyph, fill: string): Picture {
  const ground = tint(fill, 0.2);
  return picture(
    size,
    size,
    circle(size / 2, size / 2, size / 2, ground),
    centred(glyph, size, size, 0.62, readable(fill, ground)),
  );
}

/** A white sign on a disc that lets a dark card shine through. */
export const glass = (glyph: Glyph): Picture =>
  picture(54, 54, circle(27, 27, 27, colour.white, 'opacity=".18"'), centred(glyph, 54, 54, 0.6, colour.white));

/** The sign of an app: white on a rounded tile. */
export const appTile = (size: number, glyph: Glyph, ...fills: [string, ...string[]]): Picture =>
  picture(
    size,
    size,
    gradient('tile', [0, 0, 1, 1], ...(fills.length > 1 ? fills : [...fills, ...fills])),
    rect(0, 0, size, size, 'url(#tile)', size * 0.22),
    centred(glyph, size, size, 0.66, colour.white),
  );

/** How serious a finding is. The white rim is for blue buttons. */
export const severity = (glyph: Glyph, fill: string): Picture =>
  picture(
    20,
    20,
    `<g stroke="#fff" stroke-width="3" stroke-linejoin="round">${drawGlyph(glyph, 0, 0, 20, colour.white)}</g>`,
    circle(10, 10, 5.6, colour.white),
    drawGlyph(glyph, 0, 0, 20, fill),
  );

const turns = { right: 0, down: 90, left: 180, up: 270 };

/** The arrow at the end of a row, or the one that opens and closes it: no margin, 8 by 13 or 13 by 8. */
export function arrow(direction: keyof typeof turns, fill: string): Picture {
  const [width, height] = direction === 'left' || direction === 'right' ? [8, 13] : [13, 9];
  const turn = `transform="translate(${width / 2} ${height / 2}) rotate(${turns[direction]})"`;
  return picture(width, height, stroke('M-2.5 -5 L2.5 0 L-2.5 5', fill, 1.8, turn));
}
