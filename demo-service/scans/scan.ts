import { greyscalePng } from './png';

export const SIDE = 512;

/** A piece of a body. Lengths are shares of half the image; z leads from the lowest slice (-1) to the highest (1). */
interface Ellipsoid {
  at: readonly [x: number, y: number, z: number];
  size: readonly [x: number, y: number, z: number];
  grey: number;
  /** Degrees around the axis through the slices. */
  turn?: number;
}

/** Both halves of the body. */
const pair = ({ at: [x, y, z], turn = 0, ...rest }: Ellipsoid): Ellipsoid[] => [
  { at: [x, y, z], turn, ...rest },
  { at: [-x, y, z], turn: -turn, ...rest },
];

/** The folds of the brain's surface, in five layers. */
const FOLDS = Array.from({ length: 190 }, (_value, index): Ellipsoid => {
  const [angle, z] = [((index * 9.47) / 180) * Math.PI, (index % 5) * 0.36 - 0.66];
  const reach = Math.sqrt(1 - z ** 2) * (0.95 - (index % 3) * 0.03);
  return {
    at: [0.595 * reach * Math.cos(angle), 0.775 * reach * Math.sin(angle), z],
    size: [0.045 + (index % 4) * 0.008, 0.007, 0.2],
    turn: (angle * 180) / Math.PI + ((index * 31) % 50) - 25,
    grey: 48,
  };
});

// Later ones lie over earlier ones.
const HEAD: Ellipsoid[] = [
  { at: [0, 0, 0], size: [0.71, 0.89, 1.12], grey: 120 },
  { at: [0, 0, 0], size: [0.695, 0.875, 1.11], grey: 24 },
  { at: [0, 0, 0], size: [0.67, 0.85, 1.09], grey: 255 },
  { at: [0, 0, 0], size: [0.652, 0.832, 1.07], grey: 236 },
  { at: [0, 0, 0], size: [0.624, 0.804, 1.05], grey: 255 },
  { at: [0, 0, 0], size: [0.605, 0.785, 1.03], grey: 38 },
  { at: [0, 0, 0], size: [0.595, 0.775, 1.02], grey: 132 },
  { at: [0, 0, 0], size: [0.52, 0.7, 0.95], grey: 110 },
  ...FOLDS,
  // The fold between the halves, and the ventricles with the grey matter around them
  { at: [0, -0.48, 0.15], size: [0.02, 0.22, 0.6], grey: 136 },
  { at: [0, 0.46, 0.15], size: [0.02, 0.26, 0.6], grey: 136 },
  { at: [0, -0.48, 0.15], size: [0.006, 0.22, 0.6], grey: 52 },
  { at: [0, 0.46, 0.15], size: [0.006, 0.26, 0.6], grey: 52 },
  ...pair({ at: [0.19, -0.1, 0], size: [0.045, 0.14, 0.3], turn: 22, grey: 146 }),
  ...pair({ at: [0.09, 0.04, 0], size: [0.06, 0.09, 0.26], turn: -20, grey: 144 }),
  ...pair({ at: [0.07, -0.22, 0.1], size: [0.035, 0.12, 0.34], turn: -18, grey: 30 }),
  ...pair({ at: [0.14, 0.22, 0.1], size: [0.035, 0.12, 0.32], turn: 20, grey: 30 }),
  ...pair({ at: [0.14, 0.2, 0.05], size: [0.016, 0.022, 0.14], grey: 250 }),
  { at: [0, 0, -0.05], size: [0.012, 0.09, 0.22], grey: 32 },
  { at: [0, 0.12, 0], size: [0.014, 0.014, 0.1], grey: 250 },
  ...pair({ at: [0.4, -0.12, -0.05], size: [0.13, 0.012, 0.26], turn: 6, grey: 40 }),
  // The base: eyes with their hollows, air in the nose, ears and the back part of the brain
  ...pair({ at: [0.26, -0.58, -0.85], size: [0.17, 0.2, 0.3], grey: 250 }),
  ...pair({ at: [0.26, -0.6, -0.85], size: [0.145, 0.17, 0.27], grey: 60 }),
  ...pair({ at: [0.26, -0.66, -0.85], size: [0.1, 0.1, 0.2], grey: 128 }),
  { at: [0, -0.56, -0.9], size: [0.08, 0.2, 0.34], grey: 6 },
  ...pair({ at: [0.42, 0.12, -0.95], size: [0.17, 0.07, 0.26], turn: -30, grey: 245 }),
  ...pair({ at: [0.43, 0.13, -0.95], size: [0.07, 0.03, 0.2], turn: -30, grey: 10 }),
  ...pair({ at: [0.2, 0.42, -0.85], size: [0.2, 0.19, 0.42], grey: 122 }),
  { at: [0, 0.1, -0.9], size: [0.11, 0.12, 0.5], grey: 126 },
  { at: [0, 0.28, -0.75], size: [0.045, 0.03, 0.2], grey: 34 },
];

const RIBS = Array.from({ length: 9 }, (_value, index) => {
  const angle = -1.2 + index * 0.33;
  const z = ((index * 7) % 9) / 4.5 - 1;
  const at = [0.82 * Math.cos(angle), 0.56 * Math.sin(angle), z] as const;
  return pair({ at, size: [0.03, 0.09, 0.34], turn: (angle * 180) / Math.PI, grey: 232 });
}).flat();

const VESSELS = Array.from({ length: 26 }, (_value, index) => {
  const [angle, reach] = [index * 2.4, 0.06 + ((index * 5) % 11) / 50];
  const at = [
    0.42 + reach * Math.cos(angle),
    -0.02 + 1.3 * reach * Math.sin(angle),
    ((index * 3) % 13) / 6.5 - 1,
  ] as const;
  return pair({ at, size: [0.013, 0.016, 0.3], turn: index * 40, grey: 120 });
}).flat();

const CHEST: Ellipsoid[] = [
  { at: [0, 0, 0], size: [0.95, 0.68, 4], grey: 70 },
  { at: [0, 0, 0], size: [0.9, 0.62, 4], grey: 116 },
  ...pair({ at: [0.44, -0.02, 0], size: [0.35, 0.47, 1.35], turn: 4, grey: 16 }),
  ...RIBS,
  ...VESSELS,
  { at: [0.1, -0.14, -0.55], size: [0.34, 0.27, 0.75], turn: 28, grey: 134 },
  { at: [0.05, -0.18, 0.55], size: [0.12, 0.12, 0.6], grey: 138 },
  { at: [0, 0.02, 0.7], size: [0.05, 0.045, 0.8], grey: 4 },
  { at: [0.13, 0.2, 0], size: [0.08, 0.08, 3], grey: 142 },
  { at: [0, 0.36, 0], size: [0.13, 0.1, 3], grey: 214 },
  { at: [0, 0.5, 0], size: [0.045, 0.045, 3], grey: 110 },
  { at: [0, 0.6, 0], size: [0.03, 0.05, 3], grey: 220 },
  { at: [0, -0.57, 0], size: [0.1, 0.03, 3], grey: 205 },
];

const BODIES = { head: HEAD, chest: CHEST };

/** Draws where the slice cuts the ellipsoid, with soft edges. */
function cut(pixels: Float32Array, { at: [x, y, z], size: [a, b, c], turn = 0, grey }: Ellipsoid, height: number) {
  const rest = 1 - ((height - z) / c) ** 2;
  if (rest <= 0) return;
  const half = SIDE / 2;
  const [width, depth] = [a, b].map((length) => length * Math.sqrt(rest) * half) as [number, number];
  const [centreX, centreY] = [half + x * half, half + y * half];
  const [sine, cosine] = [Math.sin((turn * Math.PI) / 180), Math.cos((turn * Math.PI) / 180)];
  const reach = Math.max(width, depth) + 1;
  const edge = Math.min(width, depth);
  const [top, bottom] = [Math.max(0, Math.floor(centreY - reach)), Math.min(SIDE - 1, Math.ceil(centreY + reach))];
  const [left, right] = [Math.max(0, Math.floor(centreX - reach)), Math.min(SIDE - 1, Math.ceil(centreX + reach))];
  for (let row = top; row <= bottom; row++) {
    for (let column = left; column <= right; column++) {
      const [dx, dy] = [column - centreX, row - centreY];
      const distance = Math.hypot((dx * cosine + dy * sine) / width, (dy * cosine - dx * sine) / depth);
      const cover = Math.min(1, Math.max(0, (1 - distance) * edge + 0.5));
      const index = row * SIDE + column;
      if (cover > 0) pixels[index] = (pixels[index] ?? 0) * (1 - cover) + grey * cover;
    }
  }
}

/** Digits of 3 by 5 points, a row of bits each. */
const DIGITS = ['75557', '26227', '71747', '71717', '55711', '74717', '74757', '71122', '75757', '75717'];
const POINT = 4;

/** Writes the number of the slice into the upper left corner, as the devices do. */
function write(pixels: Float32Array, number: number) {
  [...String(number)].forEach((digit, place) =>
    [...(DIGITS[Number(digit)] ?? '')].forEach((bits, row) => {
      for (let column = 0; column < 3; column++) {
        if (!(Number(bits) & (4 >> column))) continue;
        for (let point = 0; point < POINT ** 2; point++) {
          const x = 16 + (place * 4 + column) * POINT + (point % POINT);
          const y = 16 + row * POINT + Math.floor(point / POINT);
          pixels[y * SIDE + x] = 200;
        }
      }
    }),
  );
}

export type Tissue = 'soft' | 'bone';

/** Greys are too few for all parts of a body: where bones show their layers, everything soft looks the same. */
const seen = (value: number, tissue: Tissue) => {
  if (tissue === 'soft' || value < 8) return value;
  return value < 200 ? 50 + value / 12 : 90 + (value - 200) * 3;
};

/** One slice as a greyscale PNG. `depth` leads from the lowest (0) to the highest (1). */
export function drawScan(part: keyof typeof BODIES, depth: number, number: number, tissue: Tissue = 'soft') {
  const pixels = new Float32Array(SIDE * SIDE);
  for (const ellipsoid of BODIES[part]) cut(pixels, ellipsoid, depth * 1.5 - 0.68);
  // The grain of a real one
  let state = number + 1;
  for (let index = 0; index < pixels.length; index++) {
    state = (Math.imul(state, 1_103_515_245) + 12_345) >>> 0;
    const value = pixels[index] ?? 0;
    const grain = value > 8 && value < 200 ? ((state >>> 16) % 13) - 6 : 0;
    pixels[index] = seen(value + grain, tissue);
  }
  write(pixels, number);
  return greyscalePng(new Uint8ClampedArray(pixels), SIDE);
}
