/*
 * Fills the local database with ten years of made-up hourly health data and times the app's own
 * queries on it, in the browser. SQL texts are built first, then `measure` resets the database,
 * runs them and goes through the cases one by one. The results and the chart measurements are put
 * on `globalThis`, where a script outside the page can reach them.
 */
import { Database } from '../../src/core/database/Database';
import { AppGlobal } from '../../src/core/AppGlobal';
import * as queries from '../../src/core/database/healthDataQueries';
import { charts } from './charts';

/**
 * Ten years of 365 days: 10 × 365 × 24.
 */
const HOURS = 87_600;
/**
 * In seconds, cut to the full hour, as the rows are; the queries take milliseconds, hence the `*
 * 1000` below.
 */
const now = Math.floor(Date.now() / 3_600_000) * 3600;
const begin = now - (HOURS - 1) * 3600;

/**
 * One row for each hour, n from 0 to 87,599, the last at `now`. The text ends with its FROM, so a
 * caller can append a WHERE to thin the rows out.
 */
const fill = (table: string, columns: string, values: string) => `
  INSERT INTO ${table} (${columns})
  WITH RECURSIVE hours(n) AS (SELECT 0 UNION ALL SELECT n + 1 FROM hours WHERE n < ${HOURS - 1})
  SELECT ${values} FROM (SELECT n, ${begin} + n * 3600 AS hour FROM hours)`;

const SAMPLE = 'uuid, startDate, endDate, unit, sourceId, sourceName, accountUid';
/**
 * In the order of `SAMPLE`. The id is made from n, so it's unique within a table: 5 ends in
 * 000000000005.
 */
const sample = `'00000000-0000-4000-8000-' || printf('%012d', n), hour, hour, 'unit', 'TOLVY-app', 'TOLVY', 'me'`;

/**
 * Remainders of n vary the values but give the same data each time. Glucose keeps every fourth
 * hour: 4 becomes MealAfter, 12 WakeUp. Sleep keeps the hour of midnight UTC, one row a day, and
 * its sleeping and waking minutes add up to the 480 in bed.
 */
const tables = [
  fill('HeartRateStatistic', 'recordDateTime, minimum, maximum', 'hour, 55 + n % 7, 80 + n % 31'),
  fill(
    'BloodPressureStatistic',
    'recordDateTime, diastolicMin, diastolicMax, systolicMin, systolicMax',
    'hour, 70 + n % 7, 80 + n % 7, 110 + n % 11, 120 + n % 11',
  ),
  fill('StepCountStatistic', 'recordDateTime, count, calorie, source', `hour, n % 997, n % 97 / 3.0, '2'`),
  fill('HeartRate', `${SAMPLE}, value`, `${sample}, 60 + n % 31`),
  fill('BloodPressure', `${SAMPLE}, diastolicValue, systolicValue, result`, `${sample}, 80, 120, 'Normal'`),
  `${fill(
    'BloodGlucose',
    `${SAMPLE}, value, dataType`,
    `${sample}, 70 + n % 131, 'Glucose_' || iif(n % 3, 'MealAfter', 'WakeUp')`,
  )} WHERE n % 4 = 0`,
  `${fill(
    'SleepStatistic',
    `sleepDate, lunarDay, inBedStartTime, inBedEndTime, inBedTotalTime, sleepTotalTime, awakeTotalTime, quality`,
    `hour, n / 24 % 30 + 1, hour - 9 * 3600, hour - 3600, 480, 440 - n % 61, 40 + n % 61, 70 + n % 29`,
  )} WHERE hour % 86400 = 0`,
];

const tenYears = [begin * 1000, now * 1000, 'year'] as const;
const oneYear = [now * 1000 - 365 * 86_400_000, now * 1000, 'year'] as const;
const cases: Record<string, () => Promise<unknown[]>> = {
  'heart rate, ten years by month': () => queries.fetchHeartRateByRange(...tenYears),
  'blood pressure, ten years by month': () => queries.fetchBloodPressureByRange(...tenYears),
  'activity, ten years by month': () => queries.fetchActivityByRange(...tenYears),
  'heart rate, one year by month': () => queries.fetchHeartRateByRange(...oneYear),
  'blood pressure, one year by month': () => queries.fetchBloodPressureByRange(...oneYear),
  'activity, one year by month': () => queries.fetchActivityByRange(...oneYear),
  'heart rate, readings of a day': () => queries.fetchHeartRateRowData(now * 1000, 'day'),
  'blood pressure, readings of a day': () => queries.fetchBloodPressureRowData(now * 1000, 'day'),
};

async function measure() {
  await Database.reset('me');
  await Database.executeQueries(tables);
  const results = [];
  for (const [query, run] of Object.entries(cases)) {
    const times: number[] = [];
    let rows = 0;
    for (let turn = 0; turn < 9; turn++) {
      const start = performance.now();
      rows = (await run()).length;
      times.push(Math.round(performance.now() - start));
    }
    // `times[0]` has to be read before `sort`, which reorders the array itself; the other way
    // round it would be the quickest run, not the first. Of nine sorted times, index 4 is the
    // median.
    results.push({ query, rows, 'first (ms)': times[0], 'median (ms)': times.sort((a, b) => a - b)[4] });
  }
  return results;
}

AppGlobal.setUser({ uid: 'me' });
// `results` is a promise, so whoever reads it has to await it.
Object.assign(globalThis, { results: measure(), charts });
