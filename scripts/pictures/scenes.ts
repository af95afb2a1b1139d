import { seasons, sprig } from './landscape';
import { type Light, places } from './places';
import { card } from './shapes';
import { area, circle, clip, ellipse, group, picture, round, type Picture } from './svg';
import { heightFor, type How, shadow, stand } from './things';

/** A thing with its middle, its foot and its height. What floats has no shadow; `shade` is the width of one. */
type Placed = readonly [
  name: string,
  x: number,
  foot: number,
  height: number,
  how?: How & { shade?: number; floats?: boolean },
];

/** Things from back to front; what is drawn elsewhere comes as its drawing. */
export type Things = readonly (Placed | string)[];

const arrange = (things: Things) =>
  things
    .map((thing) => {
      if (typeof thing === 'string') return thing;
      const [name, x, foot, height, { shade = height * 0.8, floats = false, ...how } = {}] = thing;
      return (floats ? '' : shadow(x, foot - 1, shade)) + stand(name, x, foot, height, how);
    })
    .join('');

/** A place with two or three things in it. One of them is clearly the largest. */
export const scene = (
  width: number,
  height: number,
  season: keyof typeof seasons,
  place: keyof typeof places,
  light: Light,
  things: Things = [],
): Picture => picture(width, height, places[place](width, height, light, seasons[season]), arrange(things));

/** A round window of light on the gradient of the login pages, with things across its rim. Words stand below it. */
export function slide(place: keyof typeof places, light: Light, inside: Things, around: Things): Picture {
  const [x, y, radius] = [187.5, 300, 150];
  const leaves = [seasons.spring.hills[2], seasons.spring.hills[1]] as const;
  return picture(
    375,
    812,
    circle(x, y, radius + 34, '#fff', 'opacity=".07"'),
    circle(x, y, radius + 14, '#fff', 'opacity=".1"'),
    sprig(x - 40, y + radius - 12, 178, -64, leaves),
    sprig(x + 40, y + radius - 12, 178, 64, leaves),
    clip(
      'round',
      circle(x, y, radius, '#000'),
      group(`translate(${x - radius} ${y - radius})`, scene(300, 300, 'spring', place, light, inside).body),
    ),
    arrange(around),
  );
}

/** One thing on a quiet ground and a small one beside it, for pages that have nothing to show yet. */
export function emptyPage(width: number, height: number, main: string, side: string): Picture {
  const unit = Math.min(width / 1.3, height);
  const [x, y] = [width / 2, height / 2];
  const foot = y + unit * 0.36;
  const arch = unit * 0.42;
  const disc = (toX: number, toY: number, radius: number, fill: string) =>
    circle(round(x + unit * toX), round(y + unit * toY), round(unit * radius), fill);
  return picture(
    width,
    height,
    disc(0.36, 0.1, 0.2, '#E9F2F8'),
    disc(-0.38, -0.06, 0.17, '#E9F2F8'),
    area(
      `M${round(x - arch)} ${round(foot)}V${round(foot - unit * 0.4)}a${round(arch)} ${round(arch)} 0 0 1 ${round(2 * arch)} 0V${round(foot)}Z`,
      '#DDEBF4',
    ),
    sprig(x - unit * 0.38, foot, unit * 0.46, -10, ['#8DBFC9', '#A6CED5']),
    ellipse(round(x), round(foot), round(unit * 0.56), round(unit * 0.03), '#C3D9E6'),
    stand(main, x - unit * 0.02, foot, heightFor(main, unit * 0.62)),
    stand(side, x + unit * 0.36, foot + unit * 0.01, heightFor(side, unit * 0.29)),
  );
}

/** A white card with such a picture; the app writes below it. */
export const storyCard = (width: number, height: number, main: string, side: string): Picture =>
  picture(
    width,
    height,
    card(width, height).body,
    group('translate(0 14)', emptyPage(width, height * 0.62, main, side).body),
  );
