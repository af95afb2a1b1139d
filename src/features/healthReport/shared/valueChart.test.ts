import type { ItemValue, ReportItem } from '../healthReportService';
import { chartOf } from './valueChart';

const item = (checkItemId: string, count = 2, item_type = 'NUMBER') =>
  ({ checkItemId, itemName: `Item ${checkItemId}`, item_type, count }) as ReportItem;
const items = [item('a'), item('once', 1), item('word', 2, 'TEXT'), item('b'), item('c')];
const values = (id: string, ...dates: string[]): ItemValue[] =>
  dates.map((date) => ({ id, name: 'Value', date, value: 1 }));
const report = { items, checkDate: '2026-03-05' };

test.each([
  ['a', 'a', 'b'],
  ['b', 'a', 'c'],
  ['c', 'b', 'c'],
  ['once', 'once', 'a'],
])('from item %s the chart leads back to %s and on to %s', (id, prevItemId, nextItemId) => {
  expect(chartOf(values(id, '2026-03-05'), report)).toMatchObject({ currentItemId: id, prevItemId, nextItemId });
});

test('the last value of the day of the report is marked', () => {
  const of = (...dates: string[]) => chartOf(values('a', ...dates), report)?.selectedIndex;
  expect(of('2025-03-05', '2026-03-05', '2026-03-05', '2026-04-01')).toBe(3);
  expect(of('2025-03-05')).toBe(-1);
  expect(chartOf([], report)).toBeNull();
});

test('the report names the item, else its first value', () => {
  expect(chartOf(values('a', ''), report)?.title).toBe('Item a');
  expect(chartOf(values('a', ''), { ...report, isNamedByValue: true })?.title).toBe('Value');
  expect(chartOf(values('other', ''), report)?.title).toBe('Value');
});
