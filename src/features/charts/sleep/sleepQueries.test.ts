/** @jest-environment ./scripts/zoneEnvironment.js */
import { Database } from '../../../core/database/Database';
import { fetchMaxAndMin, fetchSleepLunarData, fetchSleepRateByRange } from './sleepQueries';

jest.mock('../../../core/ports/sqlite');

declare const setTimeZone: (zone: string) => void;
const HOUR = 3600;
/**
 * Seconds at 00:00 UTC of the date, the form in which sleepDate is stored.
 */
const night = (date: string) => Date.parse(`${date}T00:00Z`) / 1000;

/** Nights by date, minutes from their midnight in Taipei to bed, minutes in bed and asleep, quality, lunar day. */
type Night = [string, number, number, number | null, number | null, string];
const store = (...nights: Night[]) =>
  Database.modifyQuery(
    `INSERT INTO SleepStatistic
      (sleepDate, inBedStartTime, inBedEndTime, inBedTotalTime, sleepTotalTime, quality, lunarDay)
    VALUES (?, ?, ?, ?, ?, ?, ?)`,
    nights.map(([date, toBed, inBed, asleep, quality, lunarDay]) => {
      // Eight hours before 00:00 UTC it is midnight in Taipei, and toBed counts from there: −60 is
      // 23:00 of the evening before, 30 is half past midnight.
      const start = night(date) - 8 * HOUR + toBed * 60;
      return [night(date), start, start + inBed * 60, inBed, asleep, quality, lunarDay];
    }),
  );

// One test switches to London, so the zone is set again before each. The tests also count on an
// empty table: the last one starts by expecting no rows.
beforeEach(async () => {
  jest.spyOn(console, 'log').mockImplementation();
  setTimeZone('Asia/Taipei');
  await Database.reset('me');
});

test('nights of a range, oldest first, under their midnight in Taipei', async () => {
  await store(['2026-12-12', 0, 400, 380, 80, '4'], ['2026-12-14', -60, 420, null, null, '6']);
  await store(['2026-12-13', 30, 410, 390, 85, '5'], ['2026-12-20', 0, 400, 380, 80, '12']);
  const rows = await fetchSleepRateByRange(new Date('2026-12-13T10:45'), new Date('2026-12-19T23:59:59.999'), 'week');
  // An hour that has begun counts whole, but that of the first night's date is over.
  expect(rows.map(({ sleepDate }) => new Date(sleepDate * 1000).getDate())).toEqual([14]);
  // 08:45 in Taipei is 00:45 UTC. Cut to the hour, it meets the 00:00 UTC under which the night of
  // the 13th is stored, so that night is included. 10:45 becomes 02:00 UTC and comes too late for
  // it.
  const week = await fetchSleepRateByRange(new Date('2026-12-13T08:45'), new Date('2026-12-19T23:59:59.999'), 'week');
  expect(week[0]).toEqual({
    ...{ sleepDate: night('2026-12-13') - 8 * HOUR, inBedStartTime: night('2026-12-13') - 8 * HOUR + 30 * 60 },
    ...{ sleepTotalTime: 390, quality: 85, inBedTotalTime: 410 },
  });
  // The nights of the 13th and 14th; those of the 12th and 20th lie outside the range.
  expect(week).toHaveLength(2);
});

// The same rows are expected in both zones, because months begin at midnight in Taipei wherever
// the device is. The bedtimes of March, −60 and 30 minutes, average −15. Whole-number division
// cuts 72.5 to 72 and 410.5 to 410. A column without any value in a month stays null, and April,
// without nights, has no row.
test.each(['Asia/Taipei', 'Europe/London'])('means by month in %s', async (zone) => {
  setTimeZone(zone);
  // The clocks change in London in the last week of March.
  await store(['2026-03-02', -60, 400, null, 70, '4'], ['2026-03-31', 30, 421, null, 75, '13']);
  await store(['2026-05-31', 0, 400, 380, null, '4']);
  const rows = await fetchSleepRateByRange(new Date('2026-01-01T00:00'), new Date('2026-12-31T23:59'), 'year');
  const month = night('2026-03-01') - 8 * HOUR;
  expect(rows).toEqual([
    { sleepDate: month, inBedStartTime: month - 15 * 60, sleepTotalTime: null, quality: 72, inBedTotalTime: 410 },
    {
      ...{ sleepDate: night('2026-05-01') - 8 * HOUR, inBedStartTime: night('2026-05-01') - 8 * HOUR },
      ...{ sleepTotalTime: 380, quality: null, inBedTotalTime: 400 },
    },
  ]);
});

test('sums by lunar day, and the nights that stand out', async () => {
  expect([await fetchSleepLunarData(), await fetchMaxAndMin()]).toEqual([[], []]);
  await store(['2026-12-01', 0, 400, 380, null, '4']);
  // A night without quality can be the longest and the shortest, but is passed over for the best
  // and the worst.
  expect((await fetchMaxAndMin()).map(({ type }) => type)).toEqual(['longest', 'shortest']);
  await store(['2026-12-02', 0, 500, 380, 80, '5'], ['2026-12-03', 0, 500, 380, 80, '4']);
  // 'x' is no number, so the cast makes it lunar day 0, with a row of its own.
  await store(['2026-12-04', 0, 400, 380, 80, 'x']);
  expect(await fetchSleepLunarData()).toEqual([
    { lunarDay: 4, sumQuality: 80, days: 2, inBedTotalTime: 900 },
    { lunarDay: 5, sumQuality: 80, days: 1, inBedTotalTime: 500 },
    { lunarDay: 0, sumQuality: 80, days: 1, inBedTotalTime: 400 },
  ]);
  // These dates come back unshifted, at 00:00 UTC, hence getUTCDate. The range query moves them to
  // midnight in Taipei, so its test reads the local date.
  const records = (await fetchMaxAndMin()).map(({ type, sleepDate }) => [
    type,
    new Date(sleepDate * 1000).getUTCDate(),
  ]);
  // The ties decide here: of the two nights of 500 minutes the 3rd wins, of those of 400 the 1st,
  // and of three equal qualities the 4th is best and the 2nd worst. As an object, the result
  // doesn't depend on the order of the rows.
  expect(Object.fromEntries(records)).toEqual({ longest: 3, shortest: 1, best: 4, worst: 2 });
});
