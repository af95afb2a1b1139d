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

type Source = Readonly<Record<string, unknown>>;

/** The norms of the first record that knows each of them. Records name them in either of two ways. */
export const readNorms = (...sources: readonly (Source | null | undefined)[]): Norms => {
  const entries = NORMS.map((name) => {
    const values = sources.flatMap((source) => [known(source?.[name]), known(source?.[SERVICE_NAMES[name]])]);
    return [name, values.find(Boolean) ?? ''];
  });
  return Object.fromEntries(entries) as Norms;
};

/** Whether each lower bound lies at or below its upper one. They are numbers: 90 is less than 100. */
export const areInOrder = (norms: Norms) =>
  Number(norms.systolicLow) <= Number(norms.systolicHigh) &&
  Number(norms.diastolicLow) <= Number(norms.diastolicHigh) &&
  Number(norms.heartRateLow) <= Number(norms.heartRateHigh);

const NAMES = [
  'diastolicBlood1Type',
  'diastolicBlood2Type',
  'systolicBlood1Type',
  'systolicBlood2Type',
  'heartrate1Type',
  'heartrate2Type',
  'exerciseDefName',
  'sleepDefName',
];
/** By what names the service keeps norms and goals: it wants them back with each save. */
export const normNames = (data: Source | null) => Object.fromEntries(NAMES.map((name) => [name, data?.[name] ?? '']));
