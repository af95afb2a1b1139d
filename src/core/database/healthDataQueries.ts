import { randomUUID } from 'expo-crypto';
import { AppGlobal } from '../AppGlobal';
import type { RangeType } from '../appConstants';
import { GLUCOSE_TYPES } from '../glucoseConstants';
import { Database } from './Database';
import { boundsOf, type DateTime, hourStart, periodsBetween, unixTime, utcDate } from './localTime';

// All times in rows are Unix seconds, except `checkTime`. Rounded values are whole numbers.

/**
 * The days or months of a range, given as JSON; `days` only where a query asks for those of a month. Looking for their
 * rows by the bare column uses the primary key; the local date of every single row would take longer than all the rest.
 */
const PERIODS = `WITH period(begins, earliest, latest, days) AS MATERIALIZED (
  SELECT value->>0, value->>1, value->>2, value->3 FROM json_each(?) ORDER BY 1
)`;

const periodsOf = (from: DateTime, to: DateTime, rangeType: RangeType) =>
  JSON.stringify(
    periodsBetween(rangeType === 'week' || rangeType === 'month' ? 'day' : 'month', hourStart(from), hourStart(to)),
  );

/** The range for the readings of one day or, in a year's view, of one month. */
const readingBounds = (date: DateTime, rangeType: RangeType) => boundsOf(rangeType === 'year' ? 'month' : 'day', date);

const accountUid = () => AppGlobal.uid ?? null;

// Heart rate

export interface HeartRateRange {
  recordDateTime: number;
  /** Highest value. */
  y0: number;
  /** Lowest value. */
  y: number;
}

export const fetchDefaultHeartRate = () =>
  Database.selectQuery<HeartRateRange>(
    `SELECT recordDateTime, maximum AS y0, minimum AS y FROM HeartRateStatistic ORDER BY recordDateTime DESC LIMIT 10`,
  );

/**
 * By hour for a day, by day for a week or month, by month for a year; newest first. Without the plus the browser's SQLite
 * takes the order of the periods for this one, and gives the oldest first.
 */
export const fetchHeartRateByRange = (from: DateTime, to: DateTime, rangeType: RangeType) =>
  rangeType === 'day'
    ? Database.selectQuery<HeartRateRange>(
        `SELECT recordDateTime, round(maximum) AS y0, round(minimum) AS y FROM HeartRateStatistic
        WHERE recordDateTime BETWEEN ? AND ? ORDER BY recordDateTime DESC`,
        [hourStart(from), hourStart(to)],
      )
    : Database.selectQuery<HeartRateRange>(
        `${PERIODS}
        SELECT begins AS recordDateTime, round(max(maximum)) AS y0, round(min(minimum)) AS y
        FROM period CROSS JOIN HeartRateStatistic ON recordDateTime BETWEEN earliest AND latest
        GROUP BY begins ORDER BY +begins DESC`,
        [periodsOf(from, to, rangeType)],
      );

export interface HeartRateReading {
  uuid: string;
  startDate: number;
  value: number;
  sourceId: string | null;
  sourceName: string | null;
}

export const fetchHeartRateMaxMinRowData = (date: DateTime, rangeType: RangeType) =>
  Database.selectQuery<{ max: number | null; min: number | null }>(
    `SELECT round(max(value)) AS max, round(min(value)) AS min FROM HeartRate WHERE startDate BETWEEN ? AND ?`,
    readingBounds(date, rangeType),
  );

export const fetchHeartRateRowData = (date: DateTime, rangeType: RangeType) =>
  Database.selectQuery<HeartRateReading>(
    `SELECT uuid, startDate, round(value) AS value, sourceId, sourceName FROM HeartRate
    WHERE startDate BETWEEN ? AND ? ORDER BY startDate`,
    readingBounds(date, rangeType),
  );

// Blood pressure

export interface BloodPressureRange {
  recordDateTime: number;
  diastolicMin: number | null;
  diastolicMax: number | null;
  systolicMin: number | null;
  systolicMax: number | null;
}

const BLOOD_PRESSURE_HOUR = `SELECT recordDateTime, round(diastolicMin) AS diastolicMin, round(diastolicMax) AS diastolicMax,
  round(systolicMin) AS systolicMin, round(systolicMax) AS systolicMax FROM BloodPressureStatistic`;
const HAS_BLOOD_PRESSURE = 'coalesce(diastolicMin, diastolicMax, systolicMin, systolicMax) IS NOT NULL';

export const fetchDefaultBloodPressure = () =>
  Database.selectQuery<BloodPressureRange>(
    `${BLOOD_PRESSURE_HOUR} WHERE ${HAS_BLOOD_PRESSURE} ORDER BY recordDateTime DESC LIMIT 10`,
  );

/** By hour for a day, by day for a week or month, by month for a year; oldest first. */
export const fetchBloodPressureByRange = (from: DateTime, to: DateTime, rangeType: RangeType) =>
  rangeType === 'day'
    ? Database.selectQuery<BloodPressureRange>(
        `${BLOOD_PRESSURE_HOUR} WHERE recordDateTime BETWEEN ? AND ? AND ${HAS_BLOOD_PRESSURE} ORDER BY recordDateTime`,
        [hourStart(from), hourStart(to)],
      )
    : Database.selectQuery<BloodPressureRange>(
        `${PERIODS}
        SELECT begins AS recordDateTime,
          round(min(diastolicMin)) AS diastolicMin, round(max(diastolicMax)) AS diastolicMax,
          round(min(systolicMin)) AS systolicMin, round(max(systolicMax)) AS systolicMax
        FROM period CROSS JOIN BloodPressureStatistic ON recordDateTime BETWEEN earliest AND latest
        WHERE ${HAS_BLOOD_PRESSURE} GROUP BY begins ORDER BY begins`,
        [periodsOf(from, to, rangeType)],
      );

/** The class of each reading between two times. */
export const fetchBloodPressureRowDataPie = ([from, to]: readonly [DateTime, DateTime]) =>
  Database.selectQuery<{ startDate: number; result: string }>(
    `SELECT startDate, result FROM BloodPressure
    WHERE startDate BETWEEN ? AND ? AND result IS NOT NULL ORDER BY startDate`,
    [unixTime(from), unixTime(to)],
  );

export interface BloodPressureExtremes {
  systolicMax: number | null;
  systolicMin: number | null;
  diastolicMax: number | null;
  diastolicMin: number | null;
}

export const fetchBloodPressureMaxMinRowData = (date: DateTime, rangeType: RangeType) =>
  Database.selectQuery<BloodPressureExtremes>(
    `SELECT round(max(systolicValue)) AS systolicMax, round(min(systolicValue)) AS systolicMin,
      round(max(diastolicValue)) AS diastolicMax, round(min(diastolicValue)) AS diastolicMin
    FROM BloodPressure WHERE startDate BETWEEN ? AND ? AND result IS NOT NULL`,
    readingBounds(date, rangeType),
  );

export interface BloodPressureReading {
  uuid: string;
  startDate: number;
  dia: number | null;
  sys: number | null;
  sourceId: string | null;
  sourceName: string | null;
  result: string;
}

export const fetchBloodPressureRowData = (date: DateTime, rangeType: RangeType) =>
  Database.selectQuery<BloodPressureReading>(
    `SELECT uuid, startDate, round(diastolicValue) AS dia, round(systolicValue) AS sys, sourceId, sourceName, result
    FROM BloodPressure WHERE startDate BETWEEN ? AND ? AND result IS NOT NULL ORDER BY startDate`,
    readingBounds(date, rangeType),
  );

// Activity

export interface Activity {
  recordDateTime: number;
  count: number;
  calorie: number;
  /** These three in a year's view only, where the values above are the means of the days with data. */
  date?: string;
  countTotal?: number;
  calorieTotal?: number;
}

const roundUp = (value: string) => `round(${value} + 0.49999)`;

/** An hour's steps as its sources counted them: the same steps, so the largest count holds. Any fraction rounds up. */
const ACTIVITY_HOUR = `SELECT recordDateTime, ${roundUp('max(count)')} AS count, ${roundUp('max(calorie)')} AS calorie
  FROM StepCountStatistic`;

const IN_PERIOD = 'recordDateTime BETWEEN earliest AND latest';

/**
 * The sums of each period, as a JSON list since a subquery gives one value. Only where there are several sources do the
 * hours need comparing, which takes longer than adding them up.
 */
const ACTIVITY_TOTALS = `${PERIODS}, added AS MATERIALIZED (
  SELECT *, (
    SELECT json_array(sum(${roundUp('count')}), sum(${roundUp('calorie')}), min(source) < max(source))
    FROM StepCountStatistic WHERE ${IN_PERIOD}
  ) AS sums FROM period
), total AS MATERIALIZED (
  SELECT begins, days, CASE WHEN sums->>2 THEN (
    SELECT json_array(sum(count), sum(calorie)) FROM (${ACTIVITY_HOUR} WHERE ${IN_PERIOD} GROUP BY recordDateTime)
  ) ELSE sums END AS sums FROM added
)`;

export const fetchDefaultActivity = () =>
  Database.selectQuery<Activity>(
    `SELECT recordDateTime, count, calorie FROM StepCountStatistic ORDER BY recordDateTime DESC LIMIT 10`,
  );

/** By hour for a day, by day for a week or month, by month for a year; newest first. */
export const fetchActivityByRange = (from: DateTime, to: DateTime, rangeType: RangeType) => {
  if (rangeType === 'day') {
    return Database.selectQuery<Activity>(
      `${ACTIVITY_HOUR} WHERE recordDateTime BETWEEN ? AND ? GROUP BY recordDateTime ORDER BY recordDateTime DESC`,
      [hourStart(from), hourStart(to)],
    );
  }
  if (rangeType !== 'year') {
    return Database.selectQuery<Activity>(
      `${ACTIVITY_TOTALS}
      SELECT begins AS recordDateTime, sums->>0 AS count, sums->>1 AS calorie
      FROM total WHERE sums->>0 IS NOT NULL ORDER BY begins DESC`,
      [periodsOf(from, to, rangeType)],
    );
  }
  const months = periodsBetween('month', hourStart(from), hourStart(to)).map(([begins, earliest, latest]) => {
    const days = periodsBetween('day', earliest, latest);
    return [begins, earliest, latest, Object.fromEntries(days.map(([, first, last]) => [first, last]))];
  });
  return Database.selectQuery<Activity>(
    `${ACTIVITY_TOTALS}, month AS MATERIALIZED (
      SELECT *, (
        SELECT count(*) FROM json_each(days)
        WHERE EXISTS (SELECT 1 FROM StepCountStatistic WHERE recordDateTime BETWEEN key AND value)
      ) AS dayCount FROM total
    )
    SELECT begins AS recordDateTime, strftime('%Y-%m', begins, 'unixepoch', 'localtime') AS date,
      round(sums->>0 / dayCount) AS count, round(sums->>1 / dayCount) AS calorie,
      sums->>0 AS countTotal, sums->>1 AS calorieTotal
    FROM month WHERE dayCount > 0 ORDER BY begins DESC`,
    [JSON.stringify(months)],
  );
};

// Sleep

export interface SleepStatistic {
  /** 00:00 UTC of the night's date. */
  sleepDate: number;
  lunarDay: string;
  inBedStartTime: number;
  inBedEndTime: number;
  /** Minutes, like all totals. */
  inBedTotalTime: number;
  sleepTotalTime: number | null;
  awakeTotalTime: number | null;
  /** Percent. */
  quality: number | null;
  sourceId: string | null;
  serverFlag: number;
}

export interface SleepInterval {
  uuid: string;
  startDate: number;
  endDate: number;
  /** In bed, asleep, awake. */
  value: '0' | '1' | '2';
  sourceId: string | null;
  sourceName: string | null;
  recordDate: number;
}

export const fetchDefaultSleep = () =>
  Database.selectQuery<SleepStatistic>(`SELECT * FROM SleepStatistic ORDER BY sleepDate DESC LIMIT 1`);

/** The intervals of one night from one source, oldest first. */
export const fetchSleepByDay = (_inBedStart: number, sourceId: string | null, recordDate: number, _end?: number) =>
  Database.selectQuery<SleepInterval>(
    `SELECT * FROM Sleep WHERE recordDate = ? AND sourceId = ? AND accountUid = ? ORDER BY startDate`,
    [recordDate, sourceId, accountUid()],
  );

/**
 * For a day, `from` is the night's `sleepDate`: gives that night and the one recorded before it, or nothing without that
 * night. Otherwise by night, or by month for a year; newest first.
 */
export const fetchSleepByRange = (
  from: DateTime,
  to: DateTime,
  rangeType: RangeType,
): Promise<(Pick<SleepStatistic, 'sleepDate' | 'quality' | 'inBedTotalTime'> & Partial<SleepStatistic>)[]> => {
  if (rangeType === 'day') {
    return Database.selectQuery(
      `SELECT * FROM SleepStatistic
      WHERE sleepDate <= ? AND EXISTS (SELECT 1 FROM SleepStatistic WHERE sleepDate = ?)
      ORDER BY sleepDate DESC LIMIT 2`,
      [Number(from), Number(from)],
    );
  }
  const nights = [utcDate(from), utcDate(to)];
  if (rangeType !== 'year') {
    return Database.selectQuery(
      `SELECT sleepDate, quality, inBedTotalTime FROM SleepStatistic
      WHERE sleepDate BETWEEN ? AND ? ORDER BY sleepDate DESC`,
      nights,
    );
  }
  return Database.selectQuery(
    `SELECT unixepoch(month || '-01', 'utc') AS sleepDate,
      round(avg(quality)) AS quality, round(avg(inBedTotalTime)) AS inBedTotalTime
    FROM (
      SELECT strftime('%Y-%m', sleepDate, 'unixepoch') AS month, quality, inBedTotalTime FROM SleepStatistic
      WHERE sleepDate BETWEEN ? AND ?
    )
    GROUP BY month ORDER BY month DESC`,
    nights,
  );
};

// Glucose: the only values that people enter here, so each account sees and keeps its own

interface GlucoseValue {
  /** The row's uuid. */
  id: string;
  /** Milliseconds. */
  checkTime: number;
  valueNum: number;
  itemId: string;
  sourceName: string | null;
  valueMemo: string | null;
}
export type LatestGlucose = GlucoseValue & { sourceId: string | null };
export type GlucoseRecord = GlucoseValue & { ifromAPID: string | null };

const GLUCOSE_VALUE = `uuid AS id, startDate * 1000 AS checkTime, round(value) AS valueNum, dataType AS itemId,
  sourceName, sourceDataType AS valueMemo`;
const GLUCOSE_RECORDS = `SELECT ${GLUCOSE_VALUE}, sourceId AS ifromAPID FROM BloodGlucose WHERE accountUid = ?`;

export interface BloodGlucose {
  uuid: string;
  startDate: number;
  endDate: number;
  value: number;
  unit: string;
  sourceDataType: string | null;
  dataType: string;
  sourceId: string | null;
  sourceName: string | null;
  accountUid: string;
}

export const fetchDefaultGlucose = () =>
  Database.selectQuery<BloodGlucose>(
    `SELECT * FROM BloodGlucose WHERE accountUid = ? ORDER BY startDate DESC LIMIT 1`,
    [accountUid()],
  );

export const fetchLatestGlucose = () =>
  Database.selectQuery<LatestGlucose>(
    `SELECT ${GLUCOSE_VALUE}, sourceId FROM BloodGlucose WHERE accountUid = ? ORDER BY startDate DESC LIMIT 1`,
    [accountUid()],
  );

export const fetchAllGlucose = () =>
  Database.selectQuery<GlucoseRecord>(`${GLUCOSE_RECORDS} ORDER BY startDate DESC`, [accountUid()]);

/** One value, or none once it has been deleted. */
export const fetchGlucoseById = (id: string) =>
  Database.selectQuery<GlucoseRecord>(`${GLUCOSE_RECORDS} AND uuid = ?`, [accountUid(), id]);

/** Whole days, newest first. Without a list of types, and with all of them, every row counts. */
export const fetchGlucoseByRange = (from: DateTime, to: DateTime, itemIds?: readonly string[]) => {
  const [first] = boundsOf('day', from);
  const [, last] = boundsOf('day', to);
  const inRange = `${GLUCOSE_RECORDS} AND startDate BETWEEN ? AND ?`;
  return itemIds && itemIds.length < GLUCOSE_TYPES.length
    ? Database.selectQuery<GlucoseRecord>(
        `${inRange} AND dataType IN (SELECT value FROM json_each(?)) ORDER BY startDate DESC`,
        [accountUid(), first, last, JSON.stringify(itemIds)],
      )
    : Database.selectQuery<GlucoseRecord>(`${inRange} ORDER BY startDate DESC`, [accountUid(), first, last]);
};

export interface GlucoseInput {
  /** Of the record to change; a new one has none. */
  id?: string | null;
  /** Milliseconds. */
  checkTime: number;
  valueNum: number;
  valueMemo?: string | null;
  itemId: string;
  sourceId?: string | null;
  sourceName?: string | null;
}

/** `changes` is 0 when the record to change is not there any more. */
export const insertOrUpdateGlucoseRecord = (record: GlucoseInput) => {
  const time = unixTime(record.checkTime);
  const memo = record.valueMemo ?? '';
  return record.id
    ? Database.modifyQuery(
        `UPDATE BloodGlucose
        SET startDate = ?, endDate = ?, value = ?, sourceDataType = ?, dataType = ?, serverFlag = 0 WHERE uuid = ?`,
        [[time, time, record.valueNum, memo, record.itemId, record.id]],
      )
    : Database.modifyQuery(
        `INSERT INTO BloodGlucose
          (uuid, startDate, endDate, value, unit, sourceDataType, dataType, sourceId, sourceName, accountUid)
        VALUES (?, ?, ?, ?, 'mg/dl', ?, ?, ?, ?, ?)`,
        [
          [
            randomUUID(),
            time,
            time,
            record.valueNum,
            memo,
            record.itemId,
            record.sourceId ?? null,
            record.sourceName ?? null,
            accountUid(),
          ],
        ],
      );
};

export const deleteGlucoseRecord = (uuid: string) =>
  Database.modifyQuery('DELETE FROM BloodGlucose WHERE uuid = ?', [[uuid]]);
