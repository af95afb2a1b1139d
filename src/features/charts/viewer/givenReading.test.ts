import type { DateRange } from '../chartTypes';
import { TYPE_INDEX } from '../vitalSigns';
import { givenReading } from './givenReading';

test('takes the range of its own vital sign from figures that name both kinds', () => {
  const day: DateRange = [new Date(2024, 4, 6), new Date(2024, 4, 6, 23, 59)];
  const week: DateRange = [new Date(2024, 4, 5), new Date(2024, 4, 11, 23, 59)];
  const glucose = { dateRange2: day, glucoseSearchKey: 0, glucoseSearchType: 0 } as const;
  const figures = { rangeType: 'week', dateRange: week, dataSize: 1, ...glucose } as const;

  expect(givenReading({ ...figures, typeIndex: TYPE_INDEX.bloodPressure })?.range).toEqual({
    rangeType: 'week',
    dateRange: week,
  });
  expect(givenReading({ ...figures, typeIndex: TYPE_INDEX.glucose })?.range).toEqual(glucose);
});

test('a day of blood pressure is no night, though its card knows one', () => {
  const [bedStartTime, bedEndTime] = [1_714_950_000, 1_714_975_200];
  const day: DateRange = [new Date(2024, 4, 6), new Date(2024, 4, 6, 23, 59)];
  const card = { rangeType: 'day', dateRange: day, dataSize: 1, sleepData: { bedStartTime, bedEndTime } } as const;
  expect(givenReading({ ...card, typeIndex: TYPE_INDEX.bloodPressure })?.night).toBeUndefined();
  expect(givenReading({ ...card, typeIndex: TYPE_INDEX.sleep })?.night).toBeDefined();
});
