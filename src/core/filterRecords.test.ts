/*
 * Checks the filter with dates against plain numbers as bounds, and without a list.
 */
import { filterRecords } from './filterRecords';

test('both ends of the range count, and missing points are none', () => {
  const points = [1, 2, 3, 4].map((x) => ({ x: new Date(x) }));
  expect(filterRecords(points, [2, 3]).map(({ x }) => x.getTime())).toEqual([2, 3]);
  expect(filterRecords(undefined, [2, 3])).toEqual([]);
});
