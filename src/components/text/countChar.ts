import { calStringLength } from '../fields/heightUtils';

const KEPT = 10;

/** How wide a value is in half-width units, and how many of its characters stay when that is too much. */
export const countChar = (value: string | null | undefined) =>
  [calStringLength(value), Math.min(value?.length ?? 0, KEPT)] as const;

const WIDEST = 18;

/** Whether a value is too wide for a narrow column. */
export const isTooWide = (value: string | null | undefined) => countChar(value)[0] > WIDEST;

/** A value as it stands in a narrow column: one that is too wide ends in dots. */
export const cutValue = (value: string) =>
  isTooWide(value) ? `${value.slice(0, countChar(value)[1]).replace(/\s/g, '')}...` : value;
