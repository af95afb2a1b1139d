/*
 * Checks the calendar's page logic through tables of months, range types and fixed values of
 * today, so no result hangs on the day the tests run. Pages are built as first days of months and
 * go through the functions that list cells, write titles, turn pages and work out periods. Long
 * lists of cells are squeezed into short texts of runs before they are compared.
 */
import dayjs from 'dayjs';
import type { RangeType } from '../../core/appConstants';
import { AppGlobal } from '../../core/AppGlobal';
import { calendarDays, firstOfMonth } from './calendarMonth';
import { calDisabledNextBtn, getHeaderTitle, getItems, periodOf, turnPage } from './calendarPages';

/**
 * Day flags compare each cell with the page itself, so a page has to be the first of its month.
 */
const page = (month: string) => dayjs(`${month}-01`);

// May 2026 begins on a Friday, so 5 leading days + 31 = 36 days touch 6 weeks. February begins on
// a Sunday and fills exactly 4.
test.each([
  ['2026-02', '02/01', '02/28', 4],
  ['2026-12', '11/29', '01/02', 5],
  ['2026-10', '09/27', '10/31', 5],
  ['2026-05', '04/26', '06/06', 6],
])('the weeks of %s go from %s to %s', (month, first, last, weeks) => {
  const days = calendarDays(page(month));
  expect(days).toHaveLength(weeks * 7);
  expect([days[0]?.format('MM/DD'), days.at(-1)?.format('MM/DD')]).toEqual([first, last]);
});

/** Writes a page's flags in runs: "5 plain, 1 isCurrent". */
const flagsOf = (month: string, rangeType: RangeType, today: string) => {
  const runs: [string, number][] = [];
  for (const { flag = 'plain' } of getItems(page(month), rangeType, dayjs(today))) {
    const last = runs.at(-1);
    // `last` is the pair inside `runs`, so raising its count changes the list in place.
    if (last?.[0] === flag) last[1] += 1;
    else runs.push([flag, 1]);
  }
  return runs.map(([flag, count]) => `${count} ${flag}`).join(', ');
};

// Pages of days have 42 cells: December has 2 + 2 + 1 + 37. Its last 9 cells belong to January but
// count as after today, which goes before being outside the month.
test.each([
  ['2026-12', 'day', '2 isNotInMonth, 2 plain, 1 isCurrent, 37 isAfter'],
  // Today is marked only in its own month.
  ['2026-11', 'week', '30 plain, 3 isNotInMonth, 9 isAfter'],
  ['2026-02', 'day', '28 plain, 14 isNotInMonth'],
  ['2026-03', 'month', '11 plain, 1 isCurrent'],
  ['2027-03', 'month', '12 isAfter'],
  ['2029-03', 'year', '6 plain, 1 isCurrent, 5 isAfter'],
] as const)('on 3 December 2026 the page %s by %s has %s', (month, rangeType, flags) => {
  expect(flagsOf(month, rangeType, '2026-12-03T18:00')).toBe(flags);
});

// For years, April 2025 turns to April 2035, and its decade starts in April 2030, so the page
// opens on the first of that month.
test.each([
  ['2026-12', 'day', '2026-12-31', true],
  ['2026-12', 'week', '2027-01-01', false],
  ['2026-03', 'month', '2026-12-31', true],
  ['2026-03', 'month', '2027-01-01', false],
  // The page of years waits for the month that it came with.
  ['2025-04', 'year', '2030-03-31', true],
  ['2025-04', 'year', '2030-04-01', false],
] as const)('the page after %s by %s is closed on %s: %s', (month, rangeType, today, isDisabled) => {
  expect(calDisabledNextBtn(page(month), rangeType, dayjs(today))).toBe(isDisabled);
});

test.each([
  ['day', '2026/1', '2025/12'],
  ['month', '2026', '2025'],
  ['year', '2020 - 2031', '2010 - 2021'],
] as const)('the page by %s is called %s, the one before it %s', (rangeType, title, former) => {
  const january = firstOfMonth(2026, 0);
  expect(getHeaderTitle(january, rangeType)).toBe(title);
  expect(getHeaderTitle(turnPage(january, rangeType, -1), rangeType)).toBe(former);
});

test('US units put the month first', () => {
  const isUSCU = jest.spyOn(AppGlobal, 'isUSCU', 'get').mockReturnValue(true);
  expect(getHeaderTitle(page('2026-03'), 'day')).toBe('3/2026');
  isUSCU.mockRestore();
});

// 30 December 2026 is a Wednesday, so its week starts three days earlier and ends in the next
// year.
test.each([
  ['day', '2026-12-30T00:00:00.000', '2026-12-30T23:59:59.999'],
  ['week', '2026-12-27T00:00:00.000', '2027-01-02T23:59:59.999'],
  ['month', '2026-12-01T00:00:00.000', '2026-12-31T23:59:59.999'],
  ['year', '2026-01-01T00:00:00.000', '2026-12-31T23:59:59.999'],
] as const)('the %s of 30 December goes from %s to %s', (rangeType, start, end) => {
  expect(periodOf(dayjs('2026-12-30'), rangeType)).toEqual([new Date(start), new Date(end)]);
});
