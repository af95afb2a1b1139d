import type { StandardData } from '../personalDataService';

/** The personal norms as the setup sends them. */
export const NORMS = [
  'systolicLow',
  'systolicHigh',
  'diastolicLow',
  'diastolicHigh',
  'heartRateLow',
  'heartRateHigh',
] as const;
export type Norms = Record<(typeof NORMS)[number], string>;

const SERVICE_NAMES = {
  systolicLow: 'systolicBlood1',
  systolicHigh: 'systolicBlood2',
  diastolicLow: 'diastolicBlood1',
  diastolicHigh: 'diastolicBlood2',
  heartRateLow: 'heartrate1',
  heartRateHigh: 'heartrate2',
} as const;

const known = (value: unknown) =>
  (typeof value === 'string' || typeof value === 'number') && value !== '' && Number(value) !== 0 ? String(value) : '';

/** The norms of a record, which names them in either of two ways; what it lacks comes from `otherwise`. */
export const readNorms = (data: Partial<StandardData> | null, otherwise?: Partial<Norms>): Norms => {
  const entries = NORMS.map((name) => [
    name,
    known(data?.[name]) || known(data?.[SERVICE_NAMES[name]]) || otherwise?.[name] || '',
  ]);
  return Object.fromEntries(entries) as Norms;
};

/** Whether each lower bound lies at or below its upper one. They are numbers: 90 is less than 100. */
export const areInOrder = (norms: Norms) =>
  Number(norms.systolicLow) <= Number(norms.systolicHigh) &&
  Number(norms.diastolicLow) <= Number(norms.diastolicHigh) &&
  Number(norms.heartRateLow) <= Number(norms.heartRateHigh);
