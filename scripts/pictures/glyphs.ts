import { icons as healthicons } from '@iconify-json/healthicons';
import { icons as lucide } from '@iconify-json/lucide';
import { icons as tabler } from '@iconify-json/tabler';
import { ownGlyphs } from './ownGlyphs';

/** Lines on a grid of 24 (Health Icons: 48). Those of Health Icons are the drawings called "outline". */
export type Glyph = `${'lucide' | 'tabler' | 'healthicons'}:${string}` | `own:${keyof typeof ownGlyphs}`;

const sets = { lucide, tabler, healthicons };

export function findGlyph(glyph: Glyph): { body: string; grid: number } {
  const [set = '', name = ''] = glyph.split(':');
  if (set === 'own') return { body: ownGlyphs[name as keyof typeof ownGlyphs], grid: 24 };
  const { icons, aliases = {}, width = 24 } = sets[set as keyof typeof sets];
  const id = set === 'healthicons' ? `${name}-outline` : name;
  const icon = icons[id] ?? icons[aliases[id]?.parent ?? ''];
  if (!icon) throw new Error(`There is no glyph ${glyph}.`);
  return { body: icon.body, grid: icon.width ?? width };
}

/** Lines grow slower than the signs, so that small ones stay clear and large ones light. */
const lineWidth = (size: number) => 1.25 + size / 48;

/** The glyph in a square of `size` whose upper left corner is at `x`, `y`. */
export function drawGlyph(glyph: Glyph, x: number, y: number, size: number, colour: string, line = lineWidth(size)) {
  const { body, grid } = findGlyph(glyph);
  const width = (line * grid) / size;
  const isFilled = glyph.endsWith('-filled');
  // Health Icons come as areas whose lines are 2 units wide: a contour brings them to the common width.
  const contour = glyph.startsWith('healthicons:')
    ? `stroke="${colour}" stroke-linejoin="round" stroke-width="${Math.max(0, width - 2)}"`
    : '';
  const lines = isFilled
    ? body
    : body
        .replace(/stroke-width="[\d.]+"/g, `stroke-width="${width}"`)
        // Thinner lines would leave a hole in the dots.
        .replace(/ r="1"/g, ' r="1" fill="currentColor"');
  return `<svg x="${x}" y="${y}" width="${size}" height="${size}" viewBox="0 0 ${grid} ${grid}" color="${colour}" overflow="visible"><g ${contour}>${lines}</g></svg>`;
}
