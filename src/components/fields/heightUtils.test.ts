import { FEET, INCHES } from '../../core/heightUnits';
import { calHeight, calStringLength, parseHeight } from './heightUtils';

test('every height that can be picked comes back as it was picked', () => {
  const picks = FEET.flatMap((feet) => INCHES.map((inches) => ({ feet, inches })));
  const returned = picks.map((pick) => parseHeight(calHeight(pick.feet, pick.inches)));
  expect(returned.map(({ feet, inches }) => ({ feet, inches }))).toEqual(picks);
});

test.each([
  [170, `5'6"`],
  [30.47, `0'11"`],
  [30.48, `1'0"`],
])('%d cm are %s', (centimetres, sHeight) => {
  expect(parseHeight(centimetres).sHeight).toBe(sHeight);
});

test.each([
  [null, 0],
  ['', 0],
  [0, 1],
  [123, 3],
  ['血 壓', 5],
])('the length of %p is %d', (value, length) => {
  expect(calStringLength(value)).toBe(length);
});
