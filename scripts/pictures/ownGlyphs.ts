/**
 * Builds line signs as markup, one path per sign, on the same grid and with the same attributes
 * throughout. The strokes of a sign share one string, where each M lifts the pen, so joined pieces
 * must begin with M. Colour comes from the surrounding text colour. The fill and stroke attributes
 * are spelled exactly as the replacements in drawObject expect them.
 */
const lines = (d: string) =>
  `<path d="${d}" fill="none" stroke="currentColor" stroke-linecap="round" stroke-linejoin="round" stroke-width="2"/>`;

/** Signs that no set has, on a grid of 24. */
export const ownGlyphs = {
  bloodPressure: lines(
    'M14.5 8.5a6 6 0 1 1-12 0a6 6 0 0 1 12 0M8.5 8.5l2.2-2.2M8.5 14.5v2a4.5 4.5 0 0 0 4.5 4.5h1.5a3.5 3.5 0 0 0 3.5-3.5V17' +
      'M18 8a2.8 2.8 0 0 1 2.8 2.8v3.4a2.8 2.8 0 0 1-5.6 0v-3.4A2.8 2.8 0 0 1 18 8',
  ),
  glucoseMeter: lines(
    'M8 2h8a2 2 0 0 1 2 2v12a2 2 0 0 1-2 2H8a2 2 0 0 1-2-2V4a2 2 0 0 1 2-2M10 18v4h4v-4' +
      'M12 6c1.5 1.8 2.3 3 2.3 4.2a2.3 2.3 0 0 1-4.6 0C9.7 9 10.5 7.8 12 6',
  ),
  chestFilm: lines(
    'M5 3h14a2 2 0 0 1 2 2v14a2 2 0 0 1-2 2H5a2 2 0 0 1-2-2V5a2 2 0 0 1 2-2M12 6v5' +
      'M10 8.5c-1.8.6-3.2 3.8-3.2 6.6 0 2 .9 2.4 2 1.9l.9-.4a1.2 1.2 0 0 0 .7-1.1V9c0-.4-.1-.6-.4-.5' +
      'M14 8.5c1.8.6 3.2 3.8 3.2 6.6 0 2-.9 2.4-2 1.9l-.9-.4a1.2 1.2 0 0 1-.7-1.1V9c0-.4.1-.6.4-.5',
  ),
  helix: lines('M7 2c0 5.5 10 6.5 10 10S7 16.5 7 22M17 2c0 5.5-10 6.5-10 10s10 4.5 10 10M8 5h8M8 19h8'),
  middle: lines('M6 2h12a4 4 0 0 1 4 4v12a4 4 0 0 1-4 4H6a4 4 0 0 1-4-4V6a4 4 0 0 1 4-4M7.5 9h9v5h-9zM12 6v12'),
  letterA: lines('M6 2h12a4 4 0 0 1 4 4v12a4 4 0 0 1-4 4H6a4 4 0 0 1-4-4V6a4 4 0 0 1 4-4M8 17l4-10 4 10M9.4 13.5h5.2'),
};
