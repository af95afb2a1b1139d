/*
 * Checks how tick spacing grows with the number of days and where the month is named.
 */
import { formatXLabel, getXTickValue } from './DiaryStaticChart';

test.each([
  [1, '28/1'],
  [7, '28/1 29 30 31 1/2 2 3'],
  [11, '28/1 30 1/2 3 5 7'],
  [14, '28/1 30 1/2 3 5 7 9'],
  [30, '28/1 31 3/2 6 9 12 15 18 21 24'],
])('%d days of a diary', (days, labels) => {
  const dates = getXTickValue(new Date(2026, 0, 28), days);
  // "28", line breaks and "1月" become "28/1".
  const texts = formatXLabel(dates).map((label) => label.replace(/\s+/, '/').replace('月', ''));
  expect(texts.join(' ')).toBe(labels);
});
