import { standingBody } from './bodies';
import { colour } from './colours';
import { drawGlyph, type Glyph } from './glyphs';
import { area, circle, picture, rect, stroke, type Picture } from './svg';

/*
 * Mock-ups of screens in the outline of a phone. They hold no words: the guide writes its texts over the free boxes,
 * so a box that moves here has to move there too.
 */

const rule = '#D9E3EA';
const soft = '#F3F7FA';
const band = '#EFF3F6';

const line = (x: number, y: number, to: number, fill: string = rule) => stroke(`M${x} ${y}H${to}`, fill, 1);

/** The phone, cut by the lower edge, with a bar for the title at 31 to 71. */
const phone = (...screen: string[]): Picture => wholePhone(63, 313, line(64, 71, 312), ...screen);

const wholePhone = (left: number, right: number, ...screen: string[]): Picture =>
  picture(
    375,
    476,
    area(
      `M${left} 478V32a20 20 0 0 1 20-20H${right - 20}a20 20 0 0 1 20 20V478`,
      colour.white,
      'stroke="#AFC4D3" stroke-width="2"',
    ),
    rect((left + right) / 2 - 22, 19, 44, 5, '#D5E1EA', 2.5),
    ...screen,
  );

const switchOn = (y: number) => rect(270, y, 30, 18, colour.teal, 9) + circle(291, y + 9, 7.5, colour.white);

/** A pointing hand, its finger tip at `x`, `y`. */
const hand = (x: number, y: number) =>
  `<g transform="translate(${x - 11} ${y}) scale(1.4)">` +
  area(
    'M8 13V2.5a1.5 1.5 0 0 1 3 0V12v-2.5a1.5 1.5 0 1 1 3 0V12v-1.5a1.5 1.5 0 0 1 3 0V12v-.5a1.5 1.5 0 0 1 3 0V16a6 6 0 0 1-6 6h-2a6 6 0 0 1-5-2.7Q6.5 18.5 3.7 13.3a1.5 1.5 0 0 1 .5-2.05a1.87 1.87 0 0 1 2.3.28z',
    colour.white,
    `stroke="${colour.blue}" stroke-width="1.5" stroke-linejoin="round"`,
  ) +
  '</g>';

/** Columns of a chart, `heights` as shares of the plot. */
const columns = (x: number, foot: number, step: number, plot: number, heights: number[]) =>
  heights.map((share, i) => rect(x + i * step, foot - share * plot, 6, share * plot, colour.white, 2)).join('');

const stepsOfDay = [0.1, 0.3, 0.55, 0.8, 0.5, 0.35, 0.6, 0.9, 0.45, 0.2, 0.3, 0.12];

/** The chart on its blue ground, 72 to 330: tabs at 76, date at 100, values left of the lines, times below them. */
const dayChart =
  rect(64, 72, 248, 258, colour.activity) +
  [128, 168, 208, 248, 288].map((y) => stroke(`M98 ${y}H304`, colour.white, 1, 'opacity=".3"')).join('') +
  columns(126, 288, 13.8, 160, stepsOfDay);

const whiteCard = (y: number, height: number) => rect(72, y, 232, height, colour.white, 10, 'stroke="#E1E9EF"');

const chartCard = (y: number, fill: string, heights: number[]) =>
  whiteCard(y, 122) +
  area(`M72 ${y + 36}H304V${y + 112}a10 10 0 0 1-10 10H82a10 10 0 0 1-10-10Z`, fill) +
  columns(102, y + 98, 16.3, 42, heights);

/** The tab bar at the foot, the third tab chosen; labels are centred at 94, 156, 219 and 281. */
const tabBar =
  rect(64, 436, 248, 40, '#F8F8F8') +
  line(64, 436, 312) +
  [94, 156.5, 219, 281.5].map((x, i) => circle(x, 447, 5.5, i === 2 ? colour.blue : '#BCBBC1')).join('');

const syncSetting = line(64, 84, 312) + switchOn(97) + line(64, 128, 312) + rect(75, 140, 226, 118, soft, 6);

const dimmed = area('M64 476V32a19 19 0 0 1 19-19H293a19 19 0 0 1 19 19V476Z', '#04040F', 'opacity=".45"');

const organ = (x: number, y: number) =>
  circle(x, y, 20, colour.blue) + drawGlyph('lucide:brain', x - 12, y - 12, 24, colour.white);

const icon = (glyph: Glyph, x: number, y: number, size: number) => drawGlyph(glyph, x, y, size, colour.activity);

/** Home: the day chart of steps. Free: title 63, 31, 250 × 40; card 72, 340, 232 × 126. */
export const homeChart = phone(dayChart, whiteCard(340, 126), icon('lucide:footprints', 262, 388, 30));

/** Activity: the same chart over two figures, free at 110 and 226, 366, 76 × 56. */
export const activityPage = phone(
  dayChart,
  whiteCard(346, 96),
  stroke('M188 368V420', colour.pale, 1),
  icon('lucide:footprints', 80, 381, 26),
  icon('lucide:flame', 196, 381, 26),
);

/** Health data: three cards, 232 × 122 from 72, 80, 132 apart; free are their heads, 36 high, and on the colour the dates, the values at 76 and two lines of hours. */
export const healthDataPage = phone(
  chartCard(80, colour.heartRate, [0.4, 0.6, 0.5, 0.8, 0.55, 0.7, 0.45, 0.6, 0.5, 0.75, 0.6, 0.5]),
  chartCard(212, colour.activity, [0.02, 0.1, 0.3, 0.7, 0.9, 0.5, 0.3, 0.6, 0.8, 0.4, 0.2, 0.04]),
  chartCard(344, colour.sleep, [0.8, 0.9, 0.85, 0.6, 0.9, 0.95, 0.7, 0.8, 0.9, 0.6, 0.85, 0.9]),
);

/** The switch that starts the sync. Free: its label from 75, 84, 44 high; text 75, 140, 226 × 118. */
export const syncSwitch = phone(syncSetting, hand(291, 108));

/** The kinds of data to allow. Free: red line 64, 84, 248 × 34; texts at 119 (72 high), 196 and 325 (110); rows of 36 from 216. */
export const allowedData = phone(
  line(64, 84, 312),
  line(64, 118, 312),
  rect(64, 119, 248, 72, soft),
  ...[216, 252, 288].map((y) => line(64, y, 312) + switchOn(y + 9)),
  line(64, 324, 312),
  rect(64, 325, 248, 110, soft),
  tabBar,
);

/** Overview of the phone's health app. Free: large title 75, 40, 226 × 40; the tiles; rows of 44 from 238, text from 108. */
export const healthAppOverview = wholePhone(
  63,
  313,
  rect(75, 88, 110, 60, '#F08A5D', 8),
  rect(191, 88, 110, 60, '#5AC8FA', 8),
  rect(75, 156, 110, 60, '#7ED321', 8),
  rect(191, 156, 110, 60, colour.sleep, 8),
  ...[238, 282, 326, 370].map((y) => line(75, y, 312)),
  circle(90, 260, 9, colour.heartRate),
  circle(90, 304, 9, colour.glucose),
  circle(90, 348, 9, '#9013FE'),
  tabBar,
  // From above, so that the tab's label stays free.
  `<g transform="rotate(180 219 439)">${hand(219, 439)}</g>`,
);

/** Its data sources, this app last. Free: large title 75, 40, 226 × 50; rows of 52 from 100, text from 120; its icon 77, 266, 32 × 32. */
export const healthAppSources = wholePhone(
  63,
  313,
  rect(64, 257, 248, 50, colour.teal, 0, 'opacity=".1"'),
  ...[100, 152, 204, 256, 308].map((y) => line(75, y, 312)),
  ...['#FF9500', '#BCBBC1', colour.bloodPressure].map((fill, i) => rect(77, 110 + 52 * i, 32, 32, fill, 7)),
  hand(278, 280),
  tabBar,
);

/** Choosing an account. Free: dialog 78, 120, 220 × 268 with its heading at 136, first letters on the discs, names from 128, the last line at 350. */
export const accountChooser = phone(
  syncSetting,
  dimmed,
  rect(78, 120, 220, 268, colour.white, 8),
  ...[186, 238, 290].map((y) => circle(104, y, 14, '#222222')),
  ...[212, 264, 316].map((y) => line(128, y, 288)),
  hand(269, 180),
);

/** A permission request. Free: a first letter on the disc, heading at 140, rows of 44 from 176, small print 90, 314, 196 × 80, buttons at 404. */
export const permissionRequest = phone(
  syncSetting,
  dimmed,
  rect(78, 84, 220, 350, colour.white, 8),
  area('M78 132V92a8 8 0 0 1 8-8H290a8 8 0 0 1 8 8V132Z', colour.blue),
  circle(102, 108, 14, colour.white),
  ...[220, 264, 308].map((y) => line(90, y, 286)),
);

/** The body map. Free: ten buttons from 226, 81, 65 × 28, 40 apart; the first, second and seventh blue and 50 wide. */
export const bodyMap = phone(
  `<svg x="66" y="76" width="150" height="392" viewBox="0 0 200 523">${standingBody('man').body}</svg>`,
  ...Array.from({ length: 10 }, (_, i) => {
    const isFound = [0, 1, 6].includes(i);
    const y = 81 + 40 * i;
    return (
      line(150, y + 14, 222, isFound ? colour.blue : '#D5DCE2') +
      rect(226, y, isFound ? 50 : 65, 28, isFound ? colour.blue : '#EFEFF4', 14)
    );
  }),
);

/** The head of an organ's page. Free: title 113, 71, 181 × 62; bands at 133, 315 and 345; button 63, 435, 250 × 41. */
export const organPage = phone(
  organ(90, 102),
  rect(64, 133, 248, 28, band),
  rect(64, 315, 248, 60, band),
  line(64, 345, 312),
  rect(64, 435, 248, 41, colour.blue),
);

/** Its rules. Free: title 123, 71, 145 × 58; from 43, 290 wide: band at 129, rows at 163 and 187, text from 236. */
export const organRules = wholePhone(
  43,
  333,
  line(44, 71, 332),
  organ(92, 100),
  rect(44, 129, 288, 34, band),
  line(44, 187, 332),
  line(44, 236, 332),
);

/** Its suggestions. Free: title 123, 71, 145 × 58; from 43, 290 wide: band at 142, text from 176. */
export const organSuggestions = wholePhone(43, 333, line(44, 71, 332), organ(92, 104), rect(44, 142, 288, 34, band));
