import dayjs from 'dayjs';
import { dateWheels, keepWithin } from './dateWheels';

const bounds = { min: dayjs('2025-11-20T08:30'), max: dayjs('2026-12-22T15:20') };

test.each([
  [
    'between the bounds',
    '2026-03-05T09:00',
    [
      [2025, 2026],
      [0, 11],
      [1, 31],
      [0, 23],
      [0, 59],
    ],
  ],
  [
    'on the first day',
    '2025-11-20T09:00',
    [
      [2025, 2026],
      [10, 11],
      [20, 30],
      [8, 23],
      [0, 59],
    ],
  ],
  [
    'on the last minute',
    '2026-12-22T15:20',
    [
      [2025, 2026],
      [0, 11],
      [1, 22],
      [0, 15],
      [0, 20],
    ],
  ],
])('wheels offer only what lies within the bounds: %s', (_, value, ends) => {
  const wheels = dateWheels('datetime', dayjs(value), bounds);
  expect(wheels.map(({ values }) => [values[0], values.at(-1)])).toEqual(ends);
});

test('the years stay where they are while the wheel turns', () => {
  const yearsAt = (year: number) => dateWheels('date', dayjs(`${year}-01-01`), { min: null, max: null })[0]?.values;
  const thisYear = dayjs().year();
  expect(yearsAt(thisYear + 5)).toEqual(yearsAt(thisYear));
});

test('a value beyond a bound starts on the bound', () => {
  expect(keepWithin(dayjs('2027-01-01'), bounds)).toBe(bounds.max);
  expect(keepWithin(dayjs('2020-01-01'), bounds)).toBe(bounds.min);
});
