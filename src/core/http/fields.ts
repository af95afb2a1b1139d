import { z } from 'zod';

// The service leaves out what is empty, so every field may be missing.

/** A yes of the service, in whatever form it comes; the text "0" is none. */
export const isYes = (value: unknown) => Boolean(value) && value !== '0' && value !== 'false';

export const anything = z.unknown().optional();
export const flag = anything.transform(isYes);

/** A text or a number, as it comes; empty when it is missing. */
export const value = z
  .union([z.string(), z.number()])
  .nullish()
  .transform((given) => given ?? '');
export const text = value.transform(String);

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
