import * as v from 'valibot';
import { flag, listOf, nothing, number, text, value } from './http/fields';
import { parse } from './parse';

const person = v.object({ name: text, age: number, isMember: flag, code: value, friends: listOf(text) });

test('what the service leaves out is empty', () => {
  const nobody = { name: '', age: null, isMember: false, code: '', friends: [] };
  expect(parse(person, {})).toEqual(nobody);
  expect(parse(person, { name: null, age: ' ', isMember: '0', code: null, friends: null })).toEqual(nobody);
});

test.each([
  [{ name: 'Ms. Lin', friends: [{ secret: 'Health2026' }] }, 'Expected unknown in friends.0'],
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
