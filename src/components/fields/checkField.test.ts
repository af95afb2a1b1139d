import { type FieldType, isFieldValid } from './checkField';

test.each<[FieldType, boolean, string | null, boolean]>([
  ['text', true, '', false],
  ['text', true, null, false],
  ['text', true, '  ', false],
  ['text', false, '', true],
  ['email', false, '', true],
  ['email', false, 'mary', false],
  ['number', false, '37.5', true],
  ['number', false, '12', true],
  ['number', false, 'abc', false],
  ['number', false, '3..5', false],
  ['select', true, '1', true],
])('a field of type %s, required %s, takes %j: %s', (type, isRequired, input, isValid) => {
  expect(isFieldValid(type, isRequired, input)).toBe(isValid);
});
