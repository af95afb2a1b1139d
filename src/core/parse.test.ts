import * as v from 'valibot';
import {
  clock,
  flag,
  flagOrNull,
  givenList,
  listOf,
  nothing,
  number,
  orNothing,
  text,
  value,
  wholeList,
} from './http/fields';
import { parse } from './parse';

const person = v.object({ name: text, age: number, isMember: flag, code: value, friends: listOf(text) });

test('what the service leaves out is empty', () => {
  const nobody = { name: '', age: null, isMember: false, code: '', friends: [] };
  expect(parse(person, {})).toEqual(nobody);
  expect(parse(person, { name: null, age: ' ', isMember: '0', code: null, friends: null })).toEqual(nobody);
});

test.each([
  [{ name: 'Ms. Lin', friends: { secret: 'Health2026' } }, 'Expected Array in friends'],
  [[], 'Expected an object'],
  ['Health2026', 'Expected Object'],
])('an error names the place, and nothing of the data', (data, message) => {
  expect(() => parse(person, data)).toThrow(new TypeError(message));
});

test('only an empty list says that there is nothing', () => {
  const answer = v.union([nothing, person]);
  expect(parse(answer, [])).toEqual([]);
  expect(() => parse(answer, [{ name: 'Ms. Lin' }])).toThrow(TypeError);
});

test('an object that may lack all it has may be an empty list, but no other one', () => {
  const nobody = parse(person, {});
  expect(parse(orNothing(person), [])).toEqual(nobody);
  expect(parse(orNothing(v.nullable(person)), null)).toBeNull();
  expect(() => parse(orNothing(person), [{ name: 'Ms. Lin' }])).toThrow(TypeError);
  expect(() => parse(orNothing(person), null)).toThrow(TypeError);
});

const row = v.object({ id: v.number() });
test.each([
  ['empty rows', [null, { id: 1 }, null], [[{ id: 1 }], [{ id: 1 }], [{ id: 1 }]]],
  ['a row that cannot be read', ['odd', { id: 1 }], [[{ id: 1 }], [{ id: 1 }], null]],
  ['only such rows', ['odd', {}], [[], null, null]],
  ['only empty rows', [null], [[], [], []]],
  ['nothing', null, [[], null, null]],
])('a list with %s, as a part, as an answer, and to be saved back', (_case, rows, expected) => {
  jest.spyOn(console, 'warn').mockImplementation();
  const read = [listOf, givenList, wholeList].map((list) => v.safeParse(list(row), rows));
  expect(read.map(({ success, output }) => (success ? output : null))).toEqual(expected);
});

test('a yes or no is taken wherever it stands', () => {
  const read = (given: unknown) => [parse(flagOrNull, given), parse(flag, given)];
  for (const yes of ['Y', 1, '1', true, 'true', ['done']]) expect(read(yes)).toEqual([true, true]);
  for (const no of ['N', 0, '0', false, 'False', 'n ']) expect(read(no)).toEqual([false, false]);
  for (const neither of ['', ' ', null, undefined]) expect(read(neither)).toEqual([null, false]);
  expect(parse(person, { name: true, age: true })).toMatchObject({ name: 'true', age: 1 });
});

test.each(['09:05', '09:05:00', '09:05:00.000', '2026-11-13T09:05:00'])(
  '%s is a time of day without its seconds',
  (given) => {
    expect(parse(clock, given)).toBe('09:05');
  },
);
