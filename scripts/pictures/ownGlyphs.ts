const lines = (d: string) =>
  `<path d="${d}" fill="none" stroke="currentColor" stroke-linecap="round" stroke-linejoin="round" stroke-width="2"/>`;
const spot = (x: number, y: number, radius = 2.1) => `<circle cx="${x}" cy="${y}" r="${radius}" fill="#E34951"/>`;

/** A face in which only the mouth differs. */
const face = (mouth: string) =>
  '<circle cx="12" cy="12" r="10" fill="currentColor" fill-opacity=".16"/>' +
  lines(`M22 12a10 10 0 1 1-20 0a10 10 0 0 1 20 0${mouth}`) +
  '<g fill="currentColor"><circle cx="8.6" cy="9.4" r="1.3"/><circle cx="15.4" cy="9.4" r="1.3"/></g>';

/** Neck, shoulders, arms and waist, from behind or in front. */
const trunk = lines(
  'M9.5 2v2.6c0 1.4-.9 2.1-2.3 2.6l-1.8.6C3.6 8.4 3 9.8 3 11.4V22M14.5 2v2.6c0 1.4.9 2.1 2.3 2.6l1.8.6c1.8.6 2.4 2 2.4 3.6V22' +
    'M7 12c0 3 1 4 1 6 0 1.6-1 2.5-1 4M17 12c0 3-1 4-1 6 0 1.6 1 2.5 1 4',
);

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
  sneeze:
    lines('M12.5 22v-3H14a2 2 0 0 0 2-2v-2.2l1.2-.5a.6.6 0 0 0 .3-.8L16 10.5a7 7 0 1 0-11 5.2V22M10.5 10.5l2 1') +
    '<g fill="currentColor"><circle cx="19.5" cy="15" r=".9"/><circle cx="22" cy="13.2" r=".9"/><circle cx="22" cy="17" r=".9"/><circle cx="19.3" cy="18.3" r=".9"/></g>',
  good: face('M7.5 13.5h9a4.5 4.5 0 0 1-9 0z'),
  fair: face('M8.5 15.5h7'),
  bad: face('M8 16.5a4.6 4.6 0 0 1 8 0'),
  noMood: face(''),
  blister: lines('M2 16h4C7 9 17 9 18 16h4M2 20h20') + spot(12, 14.4, 1.5),
  neckPain: trunk + spot(12, 5),
  shoulderPain: trunk + spot(18, 8.4),
  upperBackPain: trunk + spot(12, 11),
  lowerBackPain: trunk + spot(12, 19.4),
  waistPain: trunk + spot(15.4, 17),
  backache: trunk + spot(12, 8.8, 1.3) + spot(12, 12.8, 1.3) + spot(12, 16.8, 1.3) + spot(12, 20.8, 1.3),
  chestPain: trunk + spot(14, 11.6),
  chestTightness:
    trunk +
    lines('M8.6 12H11M9.8 10.6 11.2 12l-1.4 1.4M15.4 12H13M14.2 10.6 12.8 12l1.4 1.4').replace(
      'currentColor',
      '#E34951',
    ),
};
