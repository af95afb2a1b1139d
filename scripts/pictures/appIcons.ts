import { colour } from './colours';
import { drawGlyph } from './glyphs';
import { gradient, picture, rect, type Picture } from './svg';

const ground = gradient('ground', [0, 0, 1, 1], colour.teal, colour.indigo) + rect(0, 0, 1024, 1024, 'url(#ground)');

/** The app's sign in the middle of a square, `share` of it wide; `line` on the grid of the sign. */
function heart(size: number, share: number, fill: string, line = 1.7): string {
  const width = size * share;
  return drawGlyph('lucide:heart-pulse', (size - width) / 2, (size - width) / 2, width, fill, (line * width) / 24);
}

/** What the phones and the browser show of the app outside of it; `app.config.ts` names the files. */
export const appIcons: Record<string, Picture> = {
  // The shops and iOS round the corners themselves.
  icon: picture(1024, 1024, ground, heart(1024, 0.62, colour.white)),
  // Android cuts its own shape out of the middle two thirds.
  'adaptive-foreground': picture(1024, 1024, heart(1024, 0.44, colour.white)),
  'adaptive-background': picture(1024, 1024, ground),
  splash: picture(1024, 1024, heart(1024, 0.6, colour.white, 1.4)),
  favicon: picture(
    48,
    48,
    `<svg width="48" height="48" viewBox="0 0 1024 1024"><clipPath id="c">${rect(0, 0, 1024, 1024, '#000', 225)}</clipPath><g clip-path="url(#c)">${ground}</g></svg>`,
    heart(48, 0.72, colour.white, 2.2),
  ),
  notification: picture(96, 96, heart(96, 0.84, colour.white, 2.2)),
};
