import { labelShift, valueDomain, valueTicks } from './valueTicks';

test.each([
  [[5], 4, 6, 3],
  [[5.5], 4.9, 6.1, 13],
  [[80, 92], 78, 94, 9],
  [[12_000, 15_000], 9500, 15_500, 13],
  [[-0.3, 0.4], -1.2, 1.2, 13],
  [[1, 8], 0, 9, 10],
])('the ticks around %j lead from %d to %d', (values, first, last, count) => {
  const ticks = valueTicks(values);
  expect([ticks[0], ticks.at(-1), ticks.length]).toEqual([first, last, count]);
});

test('values below 0 leave room up to it', () => {
  expect(valueTicks([-8, -6]).at(-1)).toBe(-5.8);
  expect(valueDomain([-8, -6])).toEqual([-9, 1]);
});

test('figures near the top move down, those near the bottom up', () => {
  const ticks = valueTicks([92, 110]);
  expect([110, 108, 99, 94, 92].map((value) => labelShift(value, ticks))).toEqual([60, 60, -10, -30, -30]);
  expect(labelShift(5, valueTicks([5]))).toBe(60);
});
