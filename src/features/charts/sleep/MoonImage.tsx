import { Circle, G, Path } from 'react-native-svg';

const DARK = '#313F59';
const LIT = '#FFE122';
const MIRRORED = 'translate(24 0) scale(-1 1)';

const CRESCENT = 'M12 0A12 12 0 0 1 12 24C12 24 20 20.88641 20 12C20 3.24945 12 0 12 0Z';
const HALF = 'M11 0H12A12 12 0 0 1 12 24H11Z';

/** The lit part of each phase, from the dark disc on; what wanes is lit on the left. */
const MOONS = {
  moon_1: null,
  moon_2: <Path d={CRESCENT} fill={LIT} />,
  moon_3: <Path d={HALF} fill={LIT} />,
  moon_4: <Path d="M12.33301 0A12 12 0 0 1 12.33301 24A8.33301 12 0 0 1 12.33301 0Z" fill={LIT} />,
  moon_5: <Circle cx={12} cy={12} r={12} fill={LIT} />,
  moon_6: <Path d="M12 0A12 12 0 0 0 12 24A8.33301 12 0 0 0 12 0Z" fill={LIT} />,
  moon_7: <Path d={HALF} fill={LIT} transform={MIRRORED} />,
  moon_8: <Path d={CRESCENT} fill={LIT} transform={MIRRORED} />,
};

/** By eighths of the lunar month from the full moon. */
const PHASES = ['moon_5', 'moon_6', 'moon_7', 'moon_8', 'moon_1', 'moon_2', 'moon_3', 'moon_4'] as const;
const LUNAR_MONTH = 29.5305882;

/** The phase of the moon on a date. */
export function TranIntoMoon(date: Date) {
  const [month, day] = [date.getMonth() + 1, date.getDate()];
  // The year begins in March, so that a leap day is its last one.
  const isBefore = month < 3;
  const year = date.getFullYear() - (isBefore ? 1 : 0);
  const days = 365.25 * year + 30.6 * (month + (isBefore ? 12 : 0) + 1) + day - 694_039.09;
  const share = (days / LUNAR_MONTH) % 1;
  return PHASES[Math.floor(share * 8 + 0.5) % 8] ?? 'moon_5';
}

interface Props {
  x: number;
  y: number;
  /** The date of the phase. */
  datum: Date;
}

/** A moon below the place of its date. */
export const MoonImage = ({ x, y, datum }: Props) => (
  <G transform={`translate(${x - 12} ${y})`}>
    <Circle cx={12} cy={12} r={12} fill={DARK} />
    {MOONS[TranIntoMoon(datum)]}
  </G>
);
