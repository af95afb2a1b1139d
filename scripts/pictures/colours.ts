/** The colours that pictures are made of, the same as in the screens. */
export const colour = {
  blue: '#3B6D99',
  teal: '#339FAF',
  green: '#3CAB9C',
  indigo: '#424F87',
  heartRate: '#EB5677',
  bloodPressure: '#EE6F6F',
  activity: '#568BEB',
  sleep: '#7356EB',
  glucose: '#CA4B4B',
  orange: '#FF9500',
  red: '#E34951',
  alert: '#FF3121',
  black: '#000000',
  ink: '#4A4A4A',
  grey: '#8A8A8F',
  pale: '#C8C7CC',
  off: '#D3D3D3',
  white: '#FFFFFF',
} as const;

/** The quieter colours of illustrations, for what is drawn here beside the calmed things of the collection. */
export const paint = {
  coral: '#E36A6C',
  coralDark: '#C95457',
  coralLight: '#EE8583',
  rose: '#F9D5CF',
  yellow: '#FFD070',
  amber: '#E0A650',
  orange: '#F0A15E',
  leaf: '#5FAF95',
  leafDark: '#3B8F86',
  mint: '#A9DBC6',
  navy: '#2D4866',
  blue: '#3B6D99',
  mid: '#5B8DC0',
  sky: '#7FB2D9',
  ice: '#CFE3F2',
  violet: '#7B7FC4',
  paper: '#F4F8FB',
  steel: '#C3D3E0',
  slate: '#8FA9C4',
  dark: '#38344A',
  wood: '#C98B5E',
  woodDark: '#A96F47',
  cream: '#FBE7CB',
  white: '#FFFFFF',
} as const;

const channels = (hex: string) => [1, 3, 5].map((at) => parseInt(hex.slice(at, at + 2), 16));
const toHex = (values: number[]) =>
  `#${values.map((value) => Math.round(value).toString(16).padStart(2, '0')).join('')}`;

/** Relative luminance, 0 for black and 1 for white. */
export function luminance(hex: string) {
  const [red = 0, green = 0, blue = 0] = channels(hex)
    .map((value) => value / 255)
    .map((value) => (value <= 0.03928 ? value / 12.92 : ((value + 0.055) / 1.055) ** 2.4));
  return 0.2126 * red + 0.7152 * green + 0.0722 * blue;
}

function contrast(one: string, other: string) {
  const [dark = 0, light = 0] = [luminance(one), luminance(other)].sort((a, b) => a - b);
  return (light + 0.05) / (dark + 0.05);
}

/** `share` of the colour, the rest white. */
export const tint = (hex: string, share: number) =>
  toHex(channels(hex).map((value) => value * share + 255 * (1 - share)));

/** The colour, darkened until a sign in it stands out from the ground. */
export function readable(hex: string, ground: string): string {
  return contrast(hex, ground) >= 3 ? hex : readable(toHex(channels(hex).map((value) => value * 0.94)), ground);
}
