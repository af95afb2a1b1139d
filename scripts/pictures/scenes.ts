import { colour } from './colours';
import { drawObject, standObject, type Inks, type Thing } from './objects';
import { card } from './shapes';
import { area, circle, ellipse, gradient, picture, rect, stroke, type Picture } from './svg';

const calm: Inks = { line: colour.blue, paper: colour.white, tone: '#C9DDEA', accent: '#8FD0D6' };
const side: Inks = { ...calm, line: colour.teal };

/** A thing on a pale cloud, with one or two small ones beside it. */
function cloudScene(width: number, height: number, [main, right, left]: readonly [Thing, Thing, Thing?]) {
  const unit = Math.min(width / 1.35, height);
  const x = (share: number) => width / 2 + unit * share;
  const y = (share: number) => height / 2 + unit * share;
  const size = unit * 0.62;
  const line = Math.max(1.5, 1 + unit * 0.006);
  return [
    ellipse(x(0), y(0.02), unit * 0.62, unit * 0.44, '#E4EEF5'),
    circle(x(-0.38), y(-0.16), unit * 0.2, '#E4EEF5'),
    circle(x(0.36), y(-0.2), unit * 0.17, '#E4EEF5'),
    circle(x(-0.36), y(-0.2), unit * 0.035, colour.white),
    circle(x(-0.26), y(-0.27), unit * 0.018, colour.white),
    circle(x(0.46), y(0.12), unit * 0.025, colour.white),
    ellipse(x(0), y(0.355), unit * 0.36, unit * 0.035, '#C7D9E6'),
    standObject(main, x(0), y(0.36), size, line, calm),
    drawObject(right, x(0.34), y(-0.34), unit * 0.26, line * 0.9, side),
    left ? drawObject(left, x(-0.58), y(0.04), unit * 0.22, line * 0.9, side) : '',
  ].join('');
}

/** What an empty page shows above its sentence. */
export const emptyPage = (width: number, height: number, ...things: [Thing, Thing, Thing?]): Picture =>
  picture(width, height, cloudScene(width, height, things));

/** A white card with a scene in its upper part; title and text are written below it. */
export const storyCard = (width: number, height: number, ...things: [Thing, Thing, Thing?]): Picture =>
  picture(
    width,
    height,
    card(width, height).body,
    `<svg x="${width * 0.1}" y="16" width="${width * 0.8}" height="${height * 0.62}">`,
    cloudScene(width * 0.8, height * 0.62, things),
    '</svg>',
  );

interface Ground {
  sky: [top: string, low: string];
  light: string;
  hills: [far: string, near: string];
  tree: string;
  inks: Inks;
}

const grounds = {
  spring: {
    sky: ['#D3EEF0', '#F6FBF5'],
    light: '#FFDD7A',
    hills: ['#C4E6CC', '#93CFAA'],
    tree: '#A3D6B2',
    inks: { line: '#2B6673', paper: '#FFFFFF', tone: '#7EC494', accent: '#FFD98A' },
  },
  autumn: {
    sky: ['#D8E8F2', '#FFF6E8'],
    light: '#FFFFFF',
    hills: ['#F3D2A2', '#DFA66E'],
    tree: '#E8B67E',
    inks: { line: '#75452F', paper: '#FFFFFF', tone: '#EBAE68', accent: '#F2A65E' },
  },
  blue: {
    sky: ['#D6E8F3', '#F7FBFD'],
    light: '#FFFFFF',
    hills: ['#C6DDEA', '#A5C8DC'],
    tree: '#B2D0E1',
    inks: calm,
  },
  night: {
    sky: ['#35218F', '#7356EB'],
    light: '#FFE9A3',
    hills: ['#5A43C4', '#46319F'],
    tree: '#4F39B2',
    inks: { line: '#FFFFFF', paper: '#6B55D9', tone: '#8673E6', accent: '#FFD66B' },
  },
} satisfies Record<string, Ground>;

const cloud = (x: number, y: number, size: number) =>
  `<g opacity=".75">${ellipse(x, y, size, size * 0.3, '#fff')}${circle(x - size * 0.25, y - size * 0.2, size * 0.35, '#fff')}` +
  `${circle(x + size * 0.3, y - size * 0.12, size * 0.26, '#fff')}</g>`;

const tree = (x: number, foot: number, size: number, fill: string) =>
  stroke(`M${x} ${foot}v${-size * 0.5}`, fill, size * 0.09) +
  ellipse(x, foot - size * 0.68, size * 0.26, size * 0.36, fill);

const star = (x: number, y: number, radius: number) => circle(x, y, radius, '#fff', 'opacity=".8"');

/** Hills under the sky, over the full width: the head of a page. Things stand in the middle, at the left and the right. */
export function landscape(
  width: number,
  height: number,
  ground: keyof typeof grounds,
  ...[main, left, right]: [Thing?, Thing?, Thing?]
): Picture {
  const { sky, light, hills, tree: leaves, inks }: Ground = grounds[ground];
  const x = (share: number) => width * share;
  const y = (share: number) => height * share;
  const stand = (thing: Thing, at: number, size: number, foot: number) =>
    ellipse(x(at), y(foot), size * 0.44, size * 0.05, '#04040F', 'opacity=".1"') +
    standObject(thing, x(at), y(foot), size, 1.9, inks);
  const isNight = ground === 'night';
  const heavens = isNight
    ? [
        '<mask id="crescent">',
        circle(x(0.82), y(0.26), y(0.12), '#fff'),
        circle(x(0.785), y(0.21), y(0.105), '#000'),
        '</mask>',
        rect(0, 0, width, height, light, 0, 'mask="url(#crescent)"'),
        ...[0.08, 0.2, 0.33, 0.47, 0.6, 0.7, 0.93].map((at, i) =>
          star(x(at), y([0.2, 0.1, 0.26, 0.12][i % 4] ?? 0), i % 2 ? 1.6 : 1),
        ),
      ]
    : [
        circle(x(0.82), y(0.26), y(0.17), light, 'opacity=".35"'),
        circle(x(0.82), y(0.26), y(0.11), light),
        cloud(x(0.2), y(0.24), width * 0.065),
        cloud(x(0.62), y(0.15), width * 0.045),
      ];
  return picture(
    width,
    height,
    gradient('sky', [0, 0, 0, 1], ...sky),
    rect(0, 0, width, height, 'url(#sky)'),
    ...heavens,
    area(
      `M0 ${y(0.66)} C${x(0.2)} ${y(0.46)} ${x(0.38)} ${y(0.54)} ${x(0.56)} ${y(0.68)} S${x(0.88)} ${y(0.7)} ${width} ${y(0.54)} V${height} H0 Z`,
      hills[0],
    ),
    tree(x(0.045), y(0.64), y(0.2), leaves),
    tree(x(0.085), y(0.62), y(0.15), leaves),
    tree(x(0.335), y(0.57), y(0.13), leaves),
    tree(x(0.925), y(0.66), y(0.2), leaves),
    tree(x(0.965), y(0.62), y(0.15), leaves),
    area(`M0 ${y(0.86)} C${x(0.3)} ${y(0.7)} ${x(0.62)} ${y(0.76)} ${width} ${y(0.84)} V${height} H0 Z`, hills[1]),
    main ? stand(main, 0.5, y(left ? 0.56 : 0.62), 0.93) : '',
    left ? stand(left, 0.2, y(main ? 0.36 : 0.6), 0.9) : '',
    right ? stand(right, 0.8, y(0.36), 0.91) : '',
  );
}

const glassy: Inks = {
  line: '#FFFFFF',
  paper: 'rgba(255,255,255,.14)',
  tone: 'rgba(255,255,255,.12)',
  accent: 'rgba(255,255,255,.3)',
};

/** A slide over the blue gradient of the login pages, its lower third free for the text. */
export function slide(main: Thing, right: Thing, left: Thing): Picture {
  const [width, height] = [375, 812];
  const [x, y] = [width / 2, height * 0.36];
  const orbit = 146;
  const onOrbit = (degrees: number): [number, number] => {
    const angle = (degrees * Math.PI) / 180;
    return [x + orbit * Math.cos(angle), y + orbit * Math.sin(angle)];
  };
  const dot = (degrees: number, radius: number) => circle(...onOrbit(degrees), radius, colour.white);
  const satellite = (thing: Thing, degrees: number) => {
    const [atX, atY] = onOrbit(degrees);
    return circle(atX, atY, 33, '#5B8DAE') + drawObject(thing, atX - 18, atY - 18, 36, 2, glassy);
  };
  return picture(
    width,
    height,
    circle(x, y, 118, '#fff', 'opacity=".08"'),
    circle(x, y, 92, '#fff', 'opacity=".1"'),
    circle(x, y, orbit, 'none', 'stroke="#fff" stroke-opacity=".35" stroke-width="1.2"'),
    dot(60, 4),
    dot(205, 3),
    dot(-95, 3),
    satellite(right, -38),
    satellite(left, 142),
    drawObject(main, x - 66, y - 66, 132, 3, glassy),
  );
}
