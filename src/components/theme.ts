import { PixelRatio } from 'react-native';

export const color = {
  ink: '#000000',
  inkSoft: '#4A4A4A',
  inkMuted: '#696969',
  /** Too pale for texts of free choice, as are `off` and `offFill`. */
  note: '#8A8A8F',
  off: '#BCBBC1',
  bandLine: '#BCBBC1',
  offFill: '#D3D3D3',
  white: '#FFFFFF',
  ground: '#F8F8F8',
  band: '#EFEFF4',
  line: '#C8C7CC',
  primary: '#3B6D99',
  sheetBlue: '#396C9B',
  gridBlue: '#3C6D99',
  accent: '#339FAF',
  accentText: '#1A7380',
  tint: '#E6EDF3',
  alert: '#FF3121',
  barRed: '#FF3B30',
  formRed: '#FF362B',
  redText: '#CC2B1D',
  badField: '#F9D3CF',
  badFieldLine: '#F3A69E',
  switchOff: '#E5E5E5',
  pressedRow: '#C9C9C9',
  medicine: '#3CAB9C',
  finished: '#5FAF50',
  closedDay: '#EDEDF2',
  specialDay: '#5AC8FA',
  /** Behind dialogs and the drawer. */
  dim: 'rgba(4,4,15,0.4)',
  /** Behind option sheets. */
  sheetDim: 'rgba(4,4,15,0.6)',
} as const;

export const text = {
  title: { fontSize: 17, lineHeight: 22, fontWeight: 'bold' },
  heading: { fontSize: 20, lineHeight: 28, fontWeight: 'bold' },
  body: { fontSize: 17, lineHeight: 22 },
  reading: { fontSize: 17, lineHeight: 26 },
  sub: { fontSize: 15, lineHeight: 22 },
  caption: { fontSize: 13, lineHeight: 18 },
  small: { fontSize: 12, lineHeight: 16 },
  figure: { fontSize: 20, lineHeight: 22, fontWeight: 'bold' },
} as const;

export const space = { xs: 4, s: 8, m: 12, l: 16, xl: 24, xxl: 32 } as const;

export const radius = { box: 10, card: 12, dialog: 15, button: 22 } as const;

export const size = {
  header: 44,
  row: 44,
  iconRow: 60,
  tab: 48,
  footer: 60,
  button: 44,
  headerIcon: 27,
  icon: 24,
} as const;

/** The only shadow for cards. */
export const lift = { boxShadow: '0 2px 10px rgba(4,4,15,0.08)' } as const;

/** The ring of the keyboard's focus lies along the inner edge of what is pressed: it gets room without moving a text. */
export const ringRoom = { marginHorizontal: -6, paddingHorizontal: 6 } as const;

/** What lies under a pane shows through it, blurred. Phones know no such style. */
export const blur = { backdropFilter: 'blur(10px)' } as const;

const ratio = PixelRatio.get();
/** The toolkit's own hairline is a full unit in browsers. */
export const hairline = Math.max(1, Math.round(ratio * 0.4)) / ratio;
