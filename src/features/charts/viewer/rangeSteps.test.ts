import dayjs from 'dayjs';
import type { RangeType } from '../../../core/appConstants';
import { TYPE_INDEX } from '../vitalSigns';
import type { AskedRange } from './readings';
import { calDateRange, changeRangeType, getCurrentRangeText, isLastRange, rangeOf } from './rangeSteps';

const { bloodPressure, sleep, glucose } = TYPE_INDEX;
const today = dayjs('2026-02-10T09:00');
const text = (dates: readonly Date[]) => dates.map((date) => dayjs(date).format('YYYY-MM-DD')).join(' ');
const range = (rangeType: RangeType, day: string, typeIndex: typeof bloodPressure | typeof sleep = bloodPressure) => ({
  rangeType,
  dateRange: rangeOf(rangeType, dayjs(day), typeIndex),
});

test.each([
  ['day', '2026-02-10', 'week', '2026-02-08 2026-02-14'],
  ['week', '2026-02-10', 'day', '2026-02-08 2026-02-08'],
  ['week', '2026-02-10', 'month', '2026-02-01 2026-02-28'],
  ['month', '2026-01-20', 'day', '2026-01-01 2026-01-01'],
  ['month', '2026-01-20', 'week', '2025-12-28 2026-01-03'],
  ['month', '2026-01-20', 'year', '2026-01-01 2026-12-31'],
  ['year', '2026-05-01', 'day', '2026-02-10 2026-02-10'],
  ['year', '2025-05-01', 'day', '2025-07-02 2025-07-02'],
  ['year', '2025-05-01', 'week', '2025-06-29 2025-07-05'],
  ['year', '2025-05-01', 'month', '2025-07-01 2025-07-31'],
] as const)('from the %s of %s to a %s', (former, day, chosen, expected) => {
  expect(text(changeRangeType(range(former, day), chosen, bloodPressure, today))).toBe(expected);
});

test('months of nights are pages of six weeks, and follow each other without a gap', () => {
  const january = range('month', '2026-01-15', sleep);
  expect(text(january.dateRange)).toBe('2025-12-28 2026-02-07');
  expect(text(calDateRange(january, 1, sleep))).toBe('2026-02-08 2026-03-21');
  // The page that begins in December opens January.
  expect(text(changeRangeType(january, 'day', sleep, today))).toBe('2026-01-01 2026-01-01');
});

test('nothing lies after the range that holds today', () => {
  const end = today.endOf('day').valueOf();
  for (const rangeType of ['day', 'week', 'month', 'year'] as const) {
    expect(isLastRange(range(rangeType, '2026-02-10'), bloodPressure, end)).toBe(true);
  }
  expect(isLastRange(range('day', '2026-02-09'), bloodPressure, end)).toBe(false);
});

test('a search steps on by the days that its chart shows', () => {
  const search: AskedRange = {
    glucoseSearchKey: -1,
    glucoseSearchType: 7,
    dateRange2: [new Date(2026, 0, 1), dayjs('2026-01-05').endOf('day').toDate()],
  };
  expect(text(calDateRange(search, 1, glucose))).toBe('2026-01-08 2026-01-14');
  expect(getCurrentRangeText(search)).toBe('2026/01/01 ~ 2026/01/05');
  expect(getCurrentRangeText(range('year', '2025-03-01'))).toBe('2025/01 ~ 2025/12');
  expect(getCurrentRangeText(range('day', '2025-03-01'))).toBe('2025/03/01');
});
