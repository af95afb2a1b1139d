import { icons as collection } from '@iconify-json/fluent-emoji-flat';
import { Resvg } from '@resvg/resvg-js';
import { calm } from './calm';
import { ownThings } from './ownThings';
import { ellipse, group, round } from './svg';

interface Found {
  body: string;
  x: number;
  y: number;
  width: number;
  height: number;
}

const found = new Map<string, Found>();

/** The drawing, and the box that it really fills. Areas in one of the colours `without` go. */
function find(name: string, without: readonly string[] = []): Found {
  const key = [name, ...without].join();
  const known = found.get(key);
  if (known) return known;
  const thing =
    name in ownThings ? { x: 0, y: 0, ...ownThings[name as keyof typeof ownThings] } : collected(name, without);
  found.set(key, thing);
  return thing;
}

/** The shoe stands on its sole. */
const turns: Readonly<Record<string, number>> = { 'running-shoe': -45 };

function collected(name: string, without: readonly string[]): Found {
  let body = collection.icons[name]?.body;
  if (!body) throw new Error(`There is no ${name}.`);
  for (const fill of without) body = body.replace(new RegExp(`<path fill="${fill}"[^>]*/>`, 'gi'), '');
  if (turns[name]) body = group(`rotate(${turns[name]} 16 16)`, body);
  const box = new Resvg(`<svg xmlns="http://www.w3.org/2000/svg" width="32" height="32">${body}</svg>`).getBBox();
  if (!box) throw new Error(`Nothing is left of ${name}.`);
  return { body, x: box.x, y: box.y, width: box.width, height: box.height };
}

export interface How {
  flip?: boolean;
  /** Colours of the collection that become another one instead of being calmed. */
  swap?: Readonly<Record<string, string>>;
  without?: readonly string[];
}

/** China, cloth and leather get colours of their own in place of the collection's grey. */
const swaps: Readonly<Record<string, How['swap']>> = {
  'green-salad': { '#b4acbc': '#7FB2D9', '#e1d8ec': '#CFE3F2' },
  'pot-of-food': { '#b4acbc': '#7FB2D9', '#e1d8ec': '#CFE3F2', '#cdc4d6': '#A9CCE6' },
  'running-shoe': { '#9b9b9b': '#5B8DC0', '#bebebe': '#8DB4DC', '#e6e6e6': '#DCE8F4' },
  headphone: { '#998ea4': '#3B6D99', '#cdc4d6': '#7FB2D9' },
  'person-in-bed-light': { '#e9a885': '#38344A' },
  newspaper: { '#998ea4': '#8FA9C4', '#b4acbc': '#C3D3E0', '#f3eef8': '#FFFFFF' },
};

const shirts = {
  coral: ['#EE8583', '#E36A6C', '#C95457'],
  yellow: ['#FFDD93', '#FFD070', '#E0A650'],
  green: ['#7CC3A9', '#5FAF95', '#3B8F86'],
  white: ['#FFFFFF', '#F4F8FB', '#C3D3E0'],
} as const;
const hairs = { black: '#38344A', brown: '#6B4A3E', grey: '#A9B0BE' } as const;

/** The collection's people in other clothes, so that not everybody is the same person. */
export function wears(shirt: keyof typeof shirts, hair: keyof typeof hairs = 'black'): How {
  const [light, middle, dark] = shirts[shirt];
  return {
    swap: {
      ...Object.fromEntries(['#a17fd5', '#3bc6f6'].map((fill) => [fill, light])),
      ...Object.fromEntries(['#8b62bf', '#00a6ed', '#ff6723'].map((fill) => [fill, middle])),
      ...Object.fromEntries(['#774aa6', '#0092e7'].map((fill) => [fill, dark])),
      '#212121': hairs[hair],
      '#1c1c1c': hairs[hair],
    },
  };
}

/** The collection's people get the dark eyes and the skin of our own: without the white of their eyes they look calm. */
const isPerson = (name: string) => /^(man|woman|person)-/.test(name);
const plainFace = { '#7d4533': '#38344A', '#ffd7c2': '#F8D3BA', '#f4c6ad': '#F0BF9F' };

/** The thing stands on `y`, its middle at `x`, `height` high. */
export function stand(name: string, x: number, y: number, height: number, how: How = {}): string {
  const { flip = false, without = isPerson(name) ? ['#fff'] : [] } = how;
  const swap: How['swap'] = { ...(isPerson(name) && plainFace), ...(how.swap ?? swaps[name]) };
  const thing = find(name, without);
  // Ids have to differ between the things of one picture, and to stay the same when other pictures change.
  const copy = `${name}${Math.round(x)}x${Math.round(y)}`;
  const recoloured = thing.body.replace(/(id="|url\(#|href="#)([^")]+)/g, `$1$2-${copy}`);
  const body =
    name in ownThings
      ? recoloured
      : recoloured.replace(/#[0-9a-f]{6}\b|#[0-9a-f]{3}\b/gi, (fill) => swap[fill.toLowerCase()] ?? calm(fill));
  const scale = height / thing.height;
  const fit = `scale(${(flip ? -scale : scale).toFixed(4)} ${scale.toFixed(4)})`;
  const toFoot = `translate(${round(-thing.x - thing.width / 2)} ${round(-thing.y - thing.height)})`;
  return group(`translate(${round(x)} ${round(y)}) ${fit} ${toFoot}`, body);
}

/** Its height when the longer side is `size`. */
export function heightFor(name: string, size: number): number {
  const { width, height } = find(name);
  return Math.min(size, (size * height) / width);
}

/** The thing around `x`, `y`, its longer side `size`. */
export const centre = (name: string, x: number, y: number, size: number, how?: How): string =>
  stand(name, x, y + heightFor(name, size) / 2, heightFor(name, size), how);

/** What lies under everything that stands on the ground. */
export const shadow = (x: number, y: number, width: number): string =>
  ellipse(round(x), round(y), round(width / 2), round(width * 0.045 + 1), '#2A2540', 'opacity=".13"');
