/** @jest-environment ./scripts/zoneEnvironment.js */
import { AppGlobal } from '../AppGlobal';
import {
  getGlucoseSearchType,
  getSearchDateAndString,
  parseSettingData,
  parseSettingRules,
  type ScheduleEntry,
} from './glucoseSettingHelpers';

/**
 * This only tells the compiler of the function; at run time the environment named at the top has
 * to supply it.
 */
declare const setTimeZone: (zone: string) => void;

const DAY = 86_400_000;

test('the settings of the service become schedule, thresholds and shown types', () => {
  // The rows are out of order to show the sorting, and 22:05 becomes 22 * 60 + 5 = 1325. An empty
  // value is dropped altogether, while "late" stays in `settingData` but gets no entry in the
  // schedule. HighGlucose stands in the wrong group on purpose: thresholds are known by their
  // type.
  const rows = [
    ['DailySchedule', 'Bed', '22:05'],
    ['DailySchedule', 'Wakeup', '06:00'],
    ['DailySchedule', 'Lunch', ''],
    ['DailySchedule', 'Dinner', 'late'],
    ['BloodThreshold', 'LowGlucose', '70'],
    ['DailySchedule', 'HighGlucose', '180'],
    ['ShowSchedule', 'Wakeup', 'Y'],
    ['ShowSchedule', 'Bed', 'N'],
    ['ShowSchedule', 'Unknown', 'Y'],
    ['ShowSchedule', 'MealAfter', 'Y'],
  ].map(([defGroup = '', defType, defValue]) => ({ defGroup, defType, defValue }));
  jest.spyOn(console, 'warn').mockImplementation();
  expect(parseSettingData(rows)).toEqual({
    settingItems: [
      { time: 360, defType: 'Wakeup' },
      { time: 1325, defType: 'Bed' },
    ],
    settingData: { Bed: '22:05', Wakeup: '06:00', Dinner: 'late', LowGlucose: '70', HighGlucose: '180' },
    showItemIds: ['Glucose_WakeUp', 'Glucose_MealAfter'],
  });
  expect([AppGlobal.lowGlucose, AppGlobal.heighGlucose]).toEqual([70, 180]);

  expect(parseSettingData(null)).toEqual({ settingItems: [], settingData: {}, showItemIds: [] });
  // Without rows both thresholds parse to NaN, so the session keeps the 70 from before.
  expect(AppGlobal.lowGlucose).toBe(70);
});

describe('rules', () => {
  /** Each stretch of the day with its preset, "360 Other" meaning from minute 360 on. */
  const stretches = (schedule: ScheduleEntry[]) => {
    const rules = parseSettingRules(schedule);
    const list: string[] = [];
    let last = '';
    for (let minute = 0; minute < 1440; minute++) {
      // Every rule is asked about every minute, so an overlap shows up in `others` and a gap as
      // "none".
      const [rule, ...others] = rules.filter((candidate) => candidate.checkRangeFun(minute));
      // The minute is part of the comparison so that a failure tells where the overlap is.
      expect([minute, others]).toEqual([minute, []]);
      // Cuts off "Glucose_", which has 8 characters. A rule without a meal has an empty label and
      // adds nothing.
      const preset = rule ? `${rule.item.key.slice(8)}${rule.memo.label && ` ${rule.memo.key}`}` : 'none';
      if (preset !== last) list.push(`${minute} ${preset}`);
      last = preset;
    }
    return list;
  };

  // Each gap is split in the middle: Breakfast at 420 and Lunch at 720 give 420 + 150 = 570. The
  // last entry pairs with the first of the next day, so Bed at 1320 and Wakeup at 360 are 480
  // apart and split at 1560 % 1440 = 120. A lone entry pairs with itself over 1440 minutes. Of an
  // odd gap the earlier half gets the extra minute, 60 + 3 = 63, and two entries at once leave
  // empty windows between them.
  test.each<[string, ScheduleEntry[], string[]]>([
    [
      'a common day',
      [
        { time: 360, defType: 'Wakeup' },
        { time: 420, defType: 'Breakfast' },
        { time: 720, defType: 'Lunch' },
        { time: 1080, defType: 'Dinner' },
        { time: 1320, defType: 'Bed' },
      ],
      [
        '0 Other',
        '120 WakeUp',
        '360 Other',
        '390 MealBefore Breakfast',
        '420 MealAfter Breakfast',
        '570 MealBefore Lunch',
        '720 MealAfter Lunch',
        '900 MealBefore Dinner',
        '1080 MealAfter Dinner',
        '1200 Bed',
        '1320 Other',
      ],
    ],
    ['midnight alone', [{ time: 0, defType: 'Bed' }], ['0 Other', '720 Bed']],
    ['one evening entry', [{ time: 1320, defType: 'Bed' }], ['0 Other', '600 Bed', '1320 Other']],
    [
      'a night that ends at midnight',
      [
        { time: 0, defType: 'Bed' },
        { time: 1080, defType: 'Dinner' },
      ],
      ['0 Other', '540 MealBefore Dinner', '1080 MealAfter Dinner', '1260 Bed'],
    ],
    [
      'an odd gap and two entries at once',
      [
        { time: 60, defType: 'Lunch' },
        { time: 60, defType: 'Bed' },
        { time: 65, defType: 'Dinner' },
      ],
      ['0 MealBefore Lunch', '60 Other', '63 MealBefore Dinner', '65 MealAfter Dinner', '783 MealBefore Lunch'],
    ],
  ])('%s', (_name, schedule, expected) => {
    expect(stretches(schedule)).toEqual(expected);
  });
});

test.each([
  [0, 0],
  [1, 0],
  [3, 2],
  [30, 29],
])('the last %d days begin %d days before today', (days, before) => {
  const { startDate, endDate, startDateStr, endDateStr } = getSearchDateAndString(days);
  const now = new Date();
  // A day number below 1 rolls back into the month before, so this holds early in a month too.
  expect(startDate).toEqual(new Date(now.getFullYear(), now.getMonth(), now.getDate() - before));
  expect(endDate).toEqual(new Date(now.getFullYear(), now.getMonth(), now.getDate(), 23, 59, 59, 999));
  expect(startDateStr).toMatch(/^\d{4}\/\d\d\/\d\d$/);
  expect(startDateStr === endDateStr).toBe(before === 0);
});

test.each([
  [1, 0],
  [2, 3],
  [3, 3],
  [4, 7],
  [7, 7],
  [8, 14],
  [9, 30],
  [10, 30],
  [11, 14],
  [14, 14],
  [15, 30],
])('a search of %d days is of class %d', (days, expected) => {
  // The end is the last millisecond of the last day, as a search by whole days has it. That is why
  // 3 days stay just under the limit of class 3, and why 9 and 10 days hit the exact spans that
  // count as a month.
  expect(getGlucoseSearchType(0, days * DAY - 1)).toBe(expected);
});

test('a day of 25 hours is one day', () => {
  // Has to come before the dates are made, since they are read as local time.
  setTimeZone('America/New_York');
  const [day, next] = [1, 2].map((date) => new Date(2026, 10, date).getTime()) as [number, number];
  // Proves that the zone is in force: clocks go back on 1 November 2026, so the day lasts 25
  // hours. The offset grows from 240 to 300 minutes, which brings the span back to one millisecond
  // under 24 hours.
  expect(next - day).toBeGreaterThan(DAY);
  expect(getGlucoseSearchType(day, next - 1)).toBe(0);
});
