import dayjs from 'dayjs';
import * as v from 'valibot';
import { readTime } from './readTime';

// The service leaves out what is empty, so every field may be missing.

/** A yes of the service, in whatever form it comes; the text "0" is none. */
export const isYes = (value: unknown) => Boolean(value) && value !== '0' && value !== 'false';

export const anything = v.optional(v.unknown());
export const flag = v.pipe(v.optional(v.unknown(), false), v.transform(isYes));

// A union would try each of its types in turn, which long lists make people wait for.
const textOrNumber = v.custom<string | number>((given) => typeof given === 'string' || typeof given === 'number');

/** A text or a number, as it comes; empty when it is missing. */
export const value = v.nullish(textOrNumber, '');
export const text = v.pipe(value, v.transform(String));

/** A number, also one that comes as text; null when it is missing. */
export const number = v.pipe(
  value,
  v.transform((given) => {
    const parsed = typeof given === 'string' && given.trim() === '' ? NaN : Number(given);
    return Number.isFinite(parsed) ? parsed : null;
  }),
);

/** A time in any form, as milliseconds or null. `showDate(time, AppGlobal.formatDateTime)` writes it, null as "-". */
export const time = v.pipe(v.optional(v.unknown(), null), v.transform(readTime));

const PLAIN_DAY = /^\d{4}\D?\d\d?\D?\d\d?$/;
/**
 * A day as text, to be compared or sent back: as it comes, or "YYYY-MM-DD" of a time. Birthdays are `text`, so that no time
 * zone shifts them.
 */
export const day = v.pipe(
  text,
  v.transform((given) => {
    const found = PLAIN_DAY.test(given) ? null : readTime(given);
    return found === null ? given : dayjs(found).format('YYYY-MM-DD');
  }),
);

/** A number that has to be there. */
export const givenNumber = v.pipe(v.unknown(), v.toNumber());

/** An empty list where an object is expected: by it the service says that there is none. */
export const nothing = v.strictTuple([]);

/** A list; an empty answer counts as an empty one. */
export const listOf = <Item extends v.GenericSchema>(item: Item) => v.nullish(v.array(item), () => []);
