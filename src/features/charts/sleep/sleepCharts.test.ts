/*
 * Checks the calculations behind the sleep charts without drawing them: bedtimes on an axis around
 * midnight, ticks of hours and dates, and the lunar month. The bedtime cases run through several
 * functions in a row, from clock time to value to tick to label, so they also hold the shared sign
 * convention in place: evening positive, morning negative.
 */
import { createYTickFormat, getTickAndDomain, getTickAndSleep, tranS } from './clockValues';
import { lunarSeries } from './lunarSeries';
import { TranIntoMoon } from './MoonImage';
import { nightTickValues, tickFormatX } from './nightAxis';
import { hourTicks } from './SleepTimeChart';

/**
 * Any date would do, since tranS reads just the local hour and minute.
 */
const clock = (time: string) => tranS(new Date(`2026-05-04T${time}`));

// Noon is where the axis breaks: 12:00 lies at −12, while 12:30 is 12 − 30 / 60 = 11.5, at the
// other end.
test.each([
  ['21:30', 2.5],
  ['23:00', 1],
  ['00:45', -0.75],
  ['06:15', -6.25],
  ['12:00', -12],
  ['12:30', 11.5],
  ['13:00', 11],
])('a bedtime of %s', (time, value) => {
  expect(clock(time)).toBe(value);
});

// 20:15 is 3.75, rounded up to 4, and an hour of room makes 5, labelled 19:00. From −4 to 5 is
// less than ten hours, so the ticks are hourly. 12:00 needs −12 to 3, so they go by two and end at
// 2, labelled 22:00.
test.each([
  [[], '04:00 03:00 02:00 01:00 00:00 23:00 22:00 21:00'],
  [['23:10', '00:40'], '04:00 03:00 02:00 01:00 00:00 23:00 22:00 21:00'],
  [['20:15'], '04:00 03:00 02:00 01:00 00:00 23:00 22:00 21:00 20:00 19:00'],
  [['05:10', '04:20'], '06:00 05:00 04:00 03:00 02:00 01:00 00:00 23:00 22:00 21:00'],
  [['12:00'], '12:00 10:00 08:00 06:00 04:00 02:00 00:00 22:00'],
  [['12:30'], '04:00 02:00 00:00 22:00 20:00 18:00 16:00 14:00 12:00'],
])('bedtimes %j need an axis', (times, labels) => {
  expect(getTickAndDomain(times.map(clock)).ticks.map(createYTickFormat).join(' ')).toBe(labels);
});

// The minutes of 22:30 are dropped. toBeCloseTo matters here: negating hour 0 gives −0, which toBe
// would not accept as 0.
test.each([
  ['22:30', 2],
  ['01:00', -1],
  [null, 0],
  ['', 0],
])('a target of %s', (target, value) => {
  expect(getTickAndSleep(target)).toBeCloseTo(value);
});

test.each([
  [[], 10, 2],
  [[11.2], 12, 2],
  [[13], 14, 2],
  [[25], 24, 4],
])('nights of %j hours', (hours, top, step) => {
  const ticks = hourTicks(hours);
  expect([ticks.at(-1), ticks[1]]).toEqual([top, step]);
});

test('the first label of each year tells it', () => {
  // Months count from 0, so this runs from 29 November to 9 January. The year is due twice: on the
  // first tick, which has none before it, and on the first one in January.
  const ticks = nightTickValues('month', [new Date(2026, 10, 29), new Date(2027, 0, 9)]);
  expect(tickFormatX('month', ticks)).toEqual([
    ...['11/29\r\n\r\n2026年', '12/06', '12/13', '12/20', '12/27', '01/03\r\n\r\n2027年'],
  ]);
});

describe('the lunar month', () => {
  // Two nights a day with a doubled sum give valueOf back as the mean of the day. A smaller last
  // leaves the days at the end without a row.
  const rows = (valueOf: (day: number) => number, last = 30) =>
    Array.from({ length: last }, (_, index) => ({
      ...{ lunarDay: index + 1, sumQuality: 2 * valueOf(index + 1), days: 2, inBedTotalTime: 900 },
    }));

  // With 29 days at 72.4 the empty day lies at −72.4. Up to the least top of 10 that spans 82.4,
  // so the step is 20 and the ticks run from −80 to 20.
  test.each([
    ['no nights', [], '0 5 10', 0],
    [
      'a night on each day',
      rows((day) => (day === 3 ? 82 : day === 5 ? 62 : 70 - 4 / 28 + 2 / 14)),
      '-10 -5 0 5 10 15',
      70,
    ],
    ['a day without nights', rows(() => 72.4, 29), '-80 -60 -40 -20 0 20', 72],
  ])('with %s', (_name, nights, ticks, average) => {
    const { tickValues, averageQuality } = lunarSeries(nights);
    expect([tickValues.join(' '), averageQuality]).toEqual([ticks, average]);
  });

  // Day 31 adds its two nights to the total, 60 + 2, but the points are made for days 1 to 30.
  test('a strange day counts, but has no place', () => {
    const { data, totalNight } = lunarSeries([...rows(() => 70), { ...rows(() => 70)[0]!, lunarDay: 31 }]);
    expect([data.length, totalNight]).toEqual([30, 62]);
  });

  test('goes from dark to full and back', () => {
    const moons = [1, 4, 8, 12, 16, 20, 24, 27, 30].map((day) => TranIntoMoon(new Date(2018, 0, day)));
    expect(moons.map((name) => name.at(-1)).join('')).toBe('123456781');
  });
});
