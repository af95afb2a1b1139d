import { z } from 'zod';

/** A yes of the service, in whatever form it comes; the text "0" is none. */
export const isYes = (value: unknown) => Boolean(value) && value !== '0' && value !== 'false';

// The service leaves out what is empty, so every one of these may be missing.
export const anything = z.unknown().optional();
export const flag = anything.transform(isYes);
export const text = z
  .union([z.string(), z.number()])
  .nullish()
  .transform((value) => String(value ?? ''));
