import { calendarDate } from './calendarDate';
import { areInOrder, readNorms } from './norms';

test('norms come from either of their names, and from the usual ones where the record has none', () => {
  const norms = readNorms(
    { systolicBlood1: 85, systolicHigh: '135', heartrate1: 0 },
    { systolicLow: '90', heartRateLow: '60', heartRateHigh: '100' },
  );
  expect(norms).toMatchObject({ systolicLow: '85', systolicHigh: '135', heartRateLow: '60', heartRateHigh: '100' });
});

test('bounds are compared as numbers', () => {
  const norms = { systolicLow: '90', systolicHigh: '120', diastolicLow: '60', diastolicHigh: '80' };
  expect(areInOrder({ ...norms, heartRateLow: '60', heartRateHigh: '100' })).toBe(true);
  expect(areInOrder({ ...norms, heartRateLow: '100', heartRateHigh: '60' })).toBe(false);
});

test.each([
  ['1985/04/12', 'YYYY-MM-DD', '1985-04-12'],
  ['1985-04-12T23:30:00-08:00', 'YYYY/MM/DD', '1985/04/12'],
  ['19850412', 'YYYY/MM/DD', '1985/04/12'],
  ['soon', 'YYYY/MM/DD', ''],
])('a birthday is never shifted: %s', (date, format, written) => {
  expect(calendarDate(date, format)).toBe(written);
});
