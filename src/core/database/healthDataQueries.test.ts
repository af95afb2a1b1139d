/** @jest-environment ./scripts/zoneEnvironment.js */
import { AppGlobal } from '../AppGlobal';
import type { RangeType } from '../appConstants';
import { GLUCOSE_TYPES } from '../glucoseConstants';
import { Database } from './Database';
import * as queries from './healthDataQueries';

jest.mock('../ports/sqlite');
jest.mock('expo-crypto', () => ({ randomUUID: () => 'new-uuid' }));

declare const setTimeZone: (zone: string) => void;

beforeEach(async () => {
  jest.spyOn(console, 'log').mockImplementation();
  setTimeZone('Asia/Taipei');
  AppGlobal.setUser({ uid: 'me' });
  await Database.reset('me');
});

const unix = (text: string) => Date.parse(text) / 1000;
/** Every whole hour of UTC between two times, given in the zone of the test. */
const hours = (from: string, to: string) => {
  const first = Math.ceil(unix(from) / 3600) * 3600;
  return Array.from({ length: Math.ceil((unix(to) - first) / 3600) }, (_, hour) => first + hour * 3600);
};

describe('days and months are those of the place', () => {
  // Each hour holds the number of its local day and one step, so a strange hour shows in either.
  const fill = async (from: string, to: string, valueOf: (date: Date) => number) => {
    const rows = hours(from, to).map((time) => [time, valueOf(new Date(time * 1000))]);
    await Database.modifyQuery('INSERT INTO HeartRateStatistic SELECT ?1, ?2, ?2', rows);
    await Database.modifyQuery('INSERT INTO BloodPressureStatistic SELECT ?1, ?2, ?2, ?2, ?2', rows);
    await Database.modifyQuery(`INSERT INTO StepCountStatistic SELECT ?1, 1, 1, '2', 0 WHERE ?2`, rows);
  };

  test.each([
    ['Asia/Taipei', '2026-03-08', 24],
    ['America/New_York', '2026-03-08', 23],
    ['America/New_York', '2026-11-01', 25],
    ['Asia/Kolkata', '2026-03-08', 24],
    // The clock skips midnight.
    ['America/Santiago', '2026-09-06', 23],
  ])('%s, %s has %d hours', async (zone, date, length) => {
    setTimeZone(zone);
    const day = new Date(`${date}T12:00`);
    const [before, after] = [-1, 1].map((n) => new Date(day.getFullYear(), day.getMonth(), day.getDate() + n, 12));
    await fill(before!.toString(), after!.toString(), (time) => time.getDate());

    const start = new Date(day.getFullYear(), day.getMonth(), day.getDate()).getTime() / 1000;
    const [heartRate, bloodPressure, activity] = await Promise.all([
      queries.fetchHeartRateByRange(before!, after!, 'week'),
      queries.fetchBloodPressureByRange(before!, after!, 'month'),
      queries.fetchActivityByRange(before!, after!, 'week'),
    ]);
    const number = day.getDate();
    expect(heartRate.map((row) => row.y0)).toEqual([after!.getDate(), number, before!.getDate()]);
    expect(heartRate[1]).toEqual({ recordDateTime: start, y0: number, y: number });
    expect(bloodPressure.map((row) => row.diastolicMin)).toEqual([before!.getDate(), number, after!.getDate()]);
    expect(bloodPressure[1]).toMatchObject({ recordDateTime: start, systolicMax: number });
    expect(activity[1]).toEqual({ recordDateTime: start, count: length, calorie: length });
  });

  test.each(['Asia/Taipei', 'America/New_York'])('a year by month, %s', async (zone) => {
    setTimeZone(zone);
    await fill('2026-02-27T00:00', '2026-04-03T00:00', (time) => time.getMonth() + 1);
    const year = [new Date('2026-01-01T00:00'), new Date('2026-12-31T23:59'), 'year'] as const;
    const [april, march, february] = [4, 3, 2].map((month) => unix(`2026-0${month}-01T00:00`));
    expect(await queries.fetchHeartRateByRange(...year)).toEqual([
      { recordDateTime: april, y0: 4, y: 4 },
      { recordDateTime: march, y0: 3, y: 3 },
      { recordDateTime: february, y0: 2, y: 2 },
    ]);
    expect(await queries.fetchActivityByRange(...year)).toMatchObject([
      { recordDateTime: april, date: '2026-04', count: 24, countTotal: 48 },
      { recordDateTime: march, date: '2026-03', countTotal: zone === 'Asia/Taipei' ? 31 * 24 : 31 * 24 - 1 },
      { recordDateTime: february, date: '2026-02', count: 24, countTotal: 48, calorieTotal: 48 },
    ]);
  });

  test('nights are named by the date, wherever that is', async () => {
    setTimeZone('America/New_York');
    const nights = ['2026-02-28', '2026-03-01', '2026-03-02', '2026-03-05'].map(unix);
    await Database.modifyQuery(
      `INSERT INTO SleepStatistic (sleepDate, lunarDay, inBedStartTime, inBedEndTime, inBedTotalTime, quality)
      VALUES (?, '1', 0, 0, 400, ?)`,
      nights.map((night, index) => [night, 80 + index]),
    );
    const [february, first, second, fifth] = nights as [number, number, number, number];
    const list = async (from: Date | number, to: Date | number, rangeType: RangeType) =>
      (await queries.fetchSleepByRange(from, to, rangeType)).map((row) => [row.sleepDate, row.quality]);

    expect(await list(new Date('2026-03-01T00:00'), new Date('2026-03-02T23:59'), 'week')).toEqual([
      [second, 82],
      [first, 81],
    ]);
    expect(await list(new Date('2026-01-01T00:00'), new Date('2026-12-31T00:00'), 'year')).toEqual([
      [unix('2026-03-01T00:00'), 82],
      [unix('2026-02-01T00:00'), 80],
    ]);
    expect(await list(fifth, 0, 'day')).toEqual([
      [fifth, 83],
      [second, 82],
    ]);
    expect(await list(february, 0, 'day')).toEqual([[february, 80]]);
    expect(await list(unix('2026-03-04'), 0, 'day')).toEqual([]);
  });
});

test('a day is cut to whole local hours, both ends in', async () => {
  const times = hours('2026-03-08T09:00', '2026-03-08T14:00');
  await Database.modifyQuery(
    'INSERT INTO HeartRateStatistic VALUES (?, 60.4, 80.5)',
    times.map((time) => [time]),
  );
  await Database.modifyQuery(
    'INSERT INTO BloodPressureStatistic (recordDateTime, systolicMax) VALUES (?, ?)',
    times.map((time, index) => [time, index === 2 ? null : 120]),
  );
  const range = [new Date('2026-03-08T10:35'), new Date('2026-03-08T12:10'), 'day'] as const;
  const [ten, eleven, twelve] = times.slice(1);
  expect(await queries.fetchHeartRateByRange(...range)).toEqual([
    { recordDateTime: twelve, y0: 81, y: 60 },
    { recordDateTime: eleven, y0: 81, y: 60 },
    { recordDateTime: ten, y0: 81, y: 60 },
  ]);
  // Without any value an hour does not count.
  const bloodPressure = await queries.fetchBloodPressureByRange(...range);
  expect(bloodPressure.map((row) => row.recordDateTime)).toEqual([ten, twelve]);
});

test('of the sources of an hour the larger one counts, fractions round up, and a month shows the mean of its days', async () => {
  const [first, second, third] = ['2026-03-02T08:00', '2026-03-03T08:00', '2026-03-09T08:00'].map(unix);
  await Database.executeQuery(`INSERT INTO StepCountStatistic (recordDateTime, count, calorie, source) VALUES
    (${first}, 1200, 12.01, '0'), (${first}, 800, 12, '2'), (${first! + 3600}, 100, 12, '2'),
    (${second}, 500, 1, '2'), (${third}, 302, 1, '1')`);
  const [from, to] = [new Date('2026-03-01T00:00'), new Date('2026-03-31T23:59')];
  const counts = async (rangeType: RangeType) =>
    (await queries.fetchActivityByRange(from, to, rangeType)).map((row) => [row.count, row.calorie]);
  expect((await counts('day')).slice(2)).toEqual([[100, 12], [1200, 13]]); // prettier-ignore
  expect(await counts('month')).toEqual([[302, 1], [500, 1], [1300, 25]]); // prettier-ignore
  expect(await queries.fetchActivityByRange(from, to, 'year')).toEqual([
    {
      recordDateTime: unix('2026-03-01T00:00'),
      date: '2026-03',
      count: 701,
      calorie: 9,
      countTotal: 2102,
      calorieTotal: 27,
    },
  ]);
});

test('readings of a day or, in a year, of its month', async () => {
  await Database.modifyQuery(
    `INSERT INTO BloodPressure (uuid, startDate, endDate, systolicValue, diastolicValue, unit, accountUid, result)
    VALUES (?, ?, 0, ?, 80, 'mmHg', 'me', ?)`,
    [
      ['month before', unix('2026-02-28T23:59:59'), 190, 'Third'],
      ['day before', unix('2026-03-07T23:59:59'), 150, 'First'],
      ['last second', unix('2026-03-08T23:59:59'), 130, 'Previous'],
      ['midnight', unix('2026-03-08T00:00:00'), 120, 'Normal'],
      ['not classified', unix('2026-03-08T12:00:00'), 180, null],
    ],
  );
  const date = new Date('2026-03-08T15:00');
  const uuids = async (rangeType: RangeType) =>
    (await queries.fetchBloodPressureRowData(date, rangeType)).map((row) => row.uuid);
  expect(await uuids('week')).toEqual(['midnight', 'last second']);
  expect(await uuids('year')).toEqual(['day before', 'midnight', 'last second']);
  expect(await queries.fetchBloodPressureMaxMinRowData(date, 'day')).toEqual([
    { systolicMax: 130, systolicMin: 120, diastolicMax: 80, diastolicMin: 80 },
  ]);
  expect(await queries.fetchHeartRateMaxMinRowData(date, 'day')).toEqual([{ max: null, min: null }]);
});

describe('glucose', () => {
  const record = { checkTime: 1_700_000_000_999, valueNum: 95, itemId: 'Glucose_Bed', sourceId: 'a', sourceName: 'b' };
  const stored = {
    id: 'new-uuid',
    checkTime: 1_700_000_000_000,
    valueNum: 95,
    itemId: 'Glucose_Bed',
    ifromAPID: 'a',
    sourceName: 'b',
    valueMemo: '',
  };

  test('records are kept by whole seconds, changed and deleted, and tell when there was nothing to change', async () => {
    await queries.insertOrUpdateGlucoseRecord(record);
    expect(await queries.fetchAllGlucose()).toEqual([stored]);

    const edited = { ...record, id: 'new-uuid', valueNum: 120, valueMemo: 'Lunch', sourceId: 'other' };
    expect(await queries.insertOrUpdateGlucoseRecord(edited)).toEqual({ status: true, changes: 1 });
    expect(await queries.fetchAllGlucose()).toEqual([{ ...stored, valueNum: 120, valueMemo: 'Lunch' }]);

    expect(await queries.deleteGlucoseRecord('new-uuid')).toEqual({ status: true, changes: 1 });
    expect(await queries.insertOrUpdateGlucoseRecord(edited)).toEqual({ status: true, changes: 0 });
  });

  test.each([
    [undefined, 1],
    [[], 0],
    [['Glucose_Bed'], 1],
    [['Glucose_Other'], 0],
    [GLUCOSE_TYPES, 1],
  ])('the types %j show %d records', async (types, count) => {
    await queries.insertOrUpdateGlucoseRecord(record);
    expect(await queries.fetchGlucoseByRange(record.checkTime, record.checkTime, types)).toHaveLength(count);
  });

  test('belongs to one account', async () => {
    await queries.insertOrUpdateGlucoseRecord(record);
    AppGlobal.setUser({ uid: undefined });
    expect(await queries.fetchLatestGlucose()).toEqual([]);
    jest.spyOn(console, 'error').mockImplementation();
    await expect(queries.insertOrUpdateGlucoseRecord(record)).rejects.toThrow('NOT NULL');
  });
});
