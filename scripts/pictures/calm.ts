/*
 * The collection's colours are loud and many. In OKLCH, where equal steps look equal, each is turned to the nearest of
 * our hues and made quieter, so that things of all kinds look like one family.
 */

type Triple = [number, number, number];

const toLinear = (value: number) => (value <= 0.04045 ? value / 12.92 : ((value + 0.055) / 1.055) ** 2.4);
const toGamma = (value: number) => (value <= 0.0031308 ? value * 12.92 : 1.055 * value ** (1 / 2.4) - 0.055);

function toLch(hex: string): Triple {
  const long = hex.length === 4 ? hex.replace(/[^#]/g, '$&$&') : hex;
  const [r, g, b] = [1, 3, 5].map((at) => toLinear(parseInt(long.slice(at, at + 2), 16) / 255)) as Triple;
  const l = Math.cbrt(0.4122 * r + 0.5363 * g + 0.0514 * b);
  const m = Math.cbrt(0.2119 * r + 0.6807 * g + 0.1074 * b);
  const s = Math.cbrt(0.0883 * r + 0.2817 * g + 0.63 * b);
  const [a, bb] = [1.978 * l - 2.4286 * m + 0.4506 * s, 0.0259 * l + 0.7828 * m - 0.8087 * s];
  const hue = ((Math.atan2(bb, a) * 180) / Math.PI + 360) % 360;
  return [0.2105 * l + 0.7936 * m - 0.0041 * s, Math.hypot(a, bb), hue];
}

function toHex([lightness, chroma, hue]: Triple): string {
  const [a, b] = [chroma * Math.cos((hue * Math.PI) / 180), chroma * Math.sin((hue * Math.PI) / 180)];
  const [l, m, s] = [
    lightness + 0.3963 * a + 0.2158 * b,
    lightness - 0.1056 * a - 0.0639 * b,
    lightness - 0.0895 * a - 1.2915 * b,
  ].map((value) => value ** 3) as Triple;
  const rgb = [
    4.0767 * l - 3.3077 * m + 0.231 * s,
    -1.2684 * l + 2.6098 * m - 0.3413 * s,
    -0.0042 * l - 0.7034 * m + 1.7076 * s,
  ];
  const byte = (value: number) => Math.round(255 * Math.min(1, toGamma(Math.max(0, value))));
  return `#${rgb.map((value) => byte(value).toString(16).padStart(2, '0')).join('')}`;
}

/** Hues up to the first number become the second, with this share of their colourfulness. */
// prettier-ignore
const hues: [end: number, hue: number, share: number][] = [
  [38, 22, 0.68], [64, 54, 0.8], [108, 80, 0.82], [152, 152, 0.5], [180, 170, 0.42], [232, 222, 0.62], [268, 248, 0.62], [335, 278, 0.5], [361, 16, 0.62],
];
const nearBlack = '#38344A';

export function calm(hex: string): string {
  const [lightness, chroma, hue] = toLch(hex);
  if (chroma < 0.02) return lightness < 0.35 ? nearBlack : toHex([lightness, lightness > 0.99 ? 0 : 0.02, 250]);
  const isSkin = chroma < 0.075 && lightness > 0.72 && hue < 90;
  if (isSkin) return hex;
  const [, to, share] = hues.find(([end]) => hue < end) ?? [0, hue, 1];
  const [isYellow, isGreen, isTeal] = [hue > 64 && hue <= 108, hue > 108 && hue < 180, hue > 150 && hue < 232];
  return toHex([
    Math.min(isGreen ? 0.82 : 0.93, (isYellow ? 0.14 : 0.1) + lightness * (isTeal ? 0.84 : 0.9)),
    Math.min(isGreen ? 0.1 : 0.15, chroma * share),
    to,
  ]);
}
