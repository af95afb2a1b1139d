import dayjs from 'dayjs';
import * as v from 'valibot';
import { readTime } from './readTime';

// The service leaves out what is empty, so every field may be missing. It writes the same thing in many forms: a field
// settles them here, and features compare its result alone.

const NOES: readonly unknown[] = [false, 0, 'false', '0', 'n', 'no'];
const readFlag = (given: unknown) => {
  const said = typeof given === 'string' ? given.trim().toLowerCase() : given;
  return said === '' || said === null || said === undefined ? null : !NOES.includes(said);
};
/** A yes of the service, in whatever form it comes: for a value that only sometimes is one. Else it is a `flag`. */
export const isYes = (given: unknown) => readFlag(given) === true;

/** Yes or no. What is missing or empty is a no. */
export const flag = v.pipe(v.optional(v.unknown(), null), v.transform(isYes));
/** Yes, no, or null for neither: where only a no counts (`=== false`), or nothing may be taken for one. */
export const flagOrNull = v.pipe(v.optional(v.unknown(), null), v.transform(readFlag));

/** Whether there is an id, of which nothing else is needed. No id is a no, not even "N". */
export const hasId = v.pipe(v.optional(v.unknown(), null), v.transform(Boolean));

/** What is handed on as it comes. Nothing can be told by it. */
export const anything = v.optional(v.unknown());
/** Anything but an empty answer. */
export const givenAnything = v.pipe(
  v.unknown(),
  v.check((answer) => answer !== null),
);

// A union would try each of its types in turn, which long lists make people wait for.
const textOrNumber = v.custom<string | number>((given) => typeof given === 'string' || typeof given === 'number');
const written = v.nullish(
  v.custom<string | number | boolean>((given) => typeof given !== 'object'),
  '',
);

/** An id or measure that may be sent back: a text or a number, as it comes; empty when it is missing. */
export const value = v.nullish(textOrNumber, '');
/** A text; empty when it is missing. */
export const text = v.pipe(written, v.transform(String));
/** A text that is sent back, where the service may take an empty one for another than none. Else it is a `text`. */
export const textOrNull = v.nullish(text, null);

/** A number, also one that comes as text; null when it is missing. */
export const number = v.pipe(
  written,
  v.transform((given) => {
    const parsed = typeof given === 'string' && given.trim() === '' ? NaN : Number(given);
    return Number.isFinite(parsed) ? parsed : null;
  }),
);

/** A time in any form, as milliseconds or null. `showDate(time, AppGlobal.formatDateTime)` writes it, null as "-". */
export const time = v.pipe(v.optional(v.unknown(), null), v.transform(readTime));

const SECONDS = /^(\d\d?:\d\d):\d\d(\.\d+)?$/;
/** A time of day as "HH:mm". */
export const clock = v.pipe(
  text,
  v.transform((given) => {
    const found = readTime(given);
    return found === null ? given.replace(SECONDS, '$1') : dayjs(found).format('HH:mm');
  }),
);

const DAY = 86_400_000;
const dayOf = (given: string) => {
  const found = readTime(given);
  if (found === null) return given;
  // Midnight in UTC stands for its date, wherever people are.
  return found % DAY === 0 ? new Date(found).toISOString().slice(0, 10) : dayjs(found).format('YYYY-MM-DD');
};
/** A day as "YYYY-MM-DD", to be compared. Birthdays are `text`, so that no time zone shifts them. */
export const day = v.pipe(text, v.transform(dayOf));

const PLAIN_DAY = /^\d{4}\D?\d\d?\D?\d\d?$/;
/** A day that people read or the service gets back as it was written; only of a time it is "YYYY-MM-DD". */
export const dayAsWritten = v.pipe(
  text,
  v.transform((given) => (PLAIN_DAY.test(given) ? given : dayOf(given))),
);

/** A number that has to be there. */
export const givenNumber = v.pipe(v.unknown(), v.toNumber());

/** An empty list where an object is expected: by it the service says that there is none. */
export const nothing = v.strictTuple([]);

/** An object that may lack all that it has. An empty list in its place is one without anything. */
export const orNothing = <Shape extends v.GenericSchema>(shape: Shape) =>
  v.pipe(
    v.unknown(),
    v.check((given) => !Array.isArray(given) || given.length === 0),
    v.transform((given) => (Array.isArray(given) ? {} : given)),
    shape,
  );

const isThere = <Row>(row: Row): row is NonNullable<Row> => row !== null && row !== undefined;
/** Rows that are empty are null here, and those that can't be read undefined. */
const readRows = <Item extends v.GenericSchema>(item: Item) => v.array(v.fallback(v.nullish(item), undefined));
const keepRead = <Row>(rows: readonly Row[]) => {
  if (rows.some((row) => row === undefined)) console.warn('[fields] A list had rows that could not be read');
  return rows.filter(isThere);
};

/** A list; an empty answer counts as an empty one. No row costs more than itself. */
export const listOf = <Item extends v.GenericSchema>(item: Item) =>
  v.nullish(v.pipe(readRows(item), v.transform(keepRead)), () => []);

/** A list that has to be there. Where no row of it can be read, people don't hear that there is none. */
export const givenList = <Item extends v.GenericSchema>(item: Item) =>
  v.pipe(
    readRows(item),
    v.check((rows) => rows.length === 0 || rows.some((row) => row !== undefined)),
    v.transform(keepRead),
  );

/**
 * A list of which no row may be missing: people save it back as a whole, or the app decides by it that there is none. A row
 * that can't be read costs the answer.
 */
export const wholeList = <Item extends v.GenericSchema>(item: Item) =>
  v.pipe(v.array(v.nullable(item)), v.transform(keepRead));
