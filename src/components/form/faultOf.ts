import type { FieldRow } from './formRows';

/** Nothing yet (undefined) isn't marked before the form is checked; an empty value is. */
export type FieldValue = string | null | undefined;

export interface Field {
  readonly value: FieldValue;
  /** Somebody has edited the value, or a check has found it faulty. */
  readonly isJudged: boolean;
}

export function faultOf(row: FieldRow<unknown>, { value, isJudged }: Field): 'missing' | 'wrong' | undefined {
  if (!isJudged && row.untouched === 'trusted') return undefined;
  if (!value) return row.isRequired ? 'missing' : undefined;
  if (row.kind !== 'input' || (!isJudged && row.untouched !== 'checked')) return undefined;
  return row.isValid?.(value) === false ? 'wrong' : undefined;
}
