import { z } from 'zod';

// The service leaves out what is empty, so every field may be missing.

/** A yes of the service, in whatever form it comes; the text "0" is none. */
export const isYes = (value: unknown) => Boolean(value) && value !== '0' && value !== 'false';

export const anything = z.unknown().optional();
export const flag = anything.transform(isYes);

// A union would try each of its types in turn, which long lists make people wait for.
function readValue(given: unknown, context: z.core.$RefinementCtx): string | number {
  if (typeof given === 'string' || typeof given === 'number') return given;
  if (given === null || given === undefined) return '';
  context.addIssue({ code: 'custom', message: 'A text or a number is expected' });
  return z.NEVER;
}

/** A text or a number, as it comes; empty when it is missing. */
export const value = anything.transform(readValue);
export const text = anything.transform((given, context) => String(readValue(given, context)));

/** A number, also one that comes as text; null when it is missing. */
export const number = value.transform((given) => {
  const parsed = typeof given === 'string' && given.trim() === '' ? NaN : Number(given);
  return Number.isFinite(parsed) ? parsed : null;
});

/** A list; an empty answer counts as an empty one. */
export const listOf = <Item extends z.ZodType>(item: Item) =>
  z
    .array(item)
    .nullish()
    .transform((items) => items ?? []);
