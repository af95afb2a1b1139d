import dayjs from 'dayjs';
import * as v from 'valibot';
import { readTime } from './readTime';

// The service leaves out what is empty, so every field may be missing.

const NOES: readonly unknown[] = ['0', 'N', 'false'];
/** A yes of the service, in whatever form it comes. */
export const isYes = (value: unknown) => Boolean(value) && !NOES.includes(value);

export const anything = v.optional(v.unknown());
export const flag = v.pipe(v.optional(v.unknown(), false), v.transform(isYes));
/** The same where only a no counts: what is missing is a yes. */
export const unlessNo = v.pipe(
  v.nullish(v.unknown(), true),
  v.transform((given) => given === '' || isYes(given)),
);

/** Anything but an empty answer. */
export const givenAnything = v.pipe(
  v.unknown(),
  v.check((answer) => answer !== null),
);
export const givenFlag = v.pipe(givenAnything, v.transform(isYes));

// A union would try each of its types in turn, which long lists make people wait for.
const textOrNumber = v.custom<string | number>((given) => typeof given === 'string' || typeof given === 'number');
const written = v.nullish(
  v.custom<string | number | boolean>((given) => typeof given !== 'object'),
  '',
);

/** A text or a number, as it comes; empty when it is missing. */
export const value = v.nullish(textOrNumber, '');
export const text = v.pipe(written, v.transform(String));
/** A text where null says something else than an empty one. */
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

const DAY = 86_400_000;
const dayOf = (given: string) => {
  const found = readTime(given);
  if (found === null) return given;
  // Midnight in UTC stands for its date, wherever people are.
  return found % DAY === 0 ? new Date(found).toISOString().slice(0, 10) : dayjs(found).format('YYYY-MM-DD');
};
/** A day as "YYYY-MM-DD", however it is written, to be compared with today or with the days of another call. */
export const isoDay = v.pipe(text, v.transform(dayOf));

const PLAIN_DAY = /^\d{4}\D?\d\d?\D?\d\d?$/;
/** A day to be sent back: as it comes, or "YYYY-MM-DD" of a time. Birthdays are `text`, so that no time zone shifts them. */
export const day = v.pipe(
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
