import { calStringLength } from '../fields/heightUtils';

const KEPT = 10;

/** How wide a value is in half-width units, and how many of its characters stay when that is too much. */
export const countChar = (value: string | null | undefined) =>
  [calStringLength(value), Math.min(value?.length ?? 0, KEPT)] as const;

const WIDEST = 18;

/** Whether a value is too wide for a narrow column. */
export const isTooWide = (value: string | null | undefined) => countChar(value)[0] > WIDEST;
