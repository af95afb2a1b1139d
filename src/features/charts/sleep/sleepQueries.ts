import type { RangeType } from '../../../core/appConstants';
import { Database } from '../../../core/database/Database';
import { hourStart, periodsBetween } from '../../../core/database/localTime';

/** Nights are kept under 00:00 UTC of their date; so much earlier it is midnight at UTC+8. */
const SHIFT = 28_800;
const DAY = 86_400;

/** A night, or the means of a month. Times are Unix seconds, durations minutes. */
export interface SleepRateRow {
  sleepDate: number;
  inBedStartTime: number;
  sleepTotalTime: number | null;
  quality: number | null;
  inBedTotalTime: number;
}

/** The nights of a range, or for a year its months; oldest first. */
export function fetchSleepRateByRange(start: Date, end: Date, rangeType: RangeType) {
  const [first, last] = [hourStart(start), hourStart(end)];
  if (rangeType !== 'year') {
    return Database.selectQuery<SleepRateRow>(
      `SELECT sleepDate - ${SHIFT} AS sleepDate, inBedStartTime, sleepTotalTime, quality, inBedTotalTime
      FROM SleepStatistic WHERE sleepDate BETWEEN ? AND ? ORDER BY SleepStatistic.sleepDate`,
      [first, last],
    );
  }
  // The mean bedtime is that of its distance from the night's date, laid on the first day of the month.
  return Database.selectQuery<SleepRateRow>(
    `SELECT month AS sleepDate, sum(month + inBedStartTime - (sleepDate - ${SHIFT})) / count(*) AS inBedStartTime,
      sum(sleepTotalTime) / count(sleepTotalTime) AS sleepTotalTime, sum(quality) / count(quality) AS quality,
      sum(inBedTotalTime) / count(inBedTotalTime) AS inBedTotalTime
    FROM (
      SELECT SleepStatistic.*, sleepDate - ${SHIFT} - (sleepDate - (value->>0)) / ${DAY} * ${DAY} AS month
      FROM json_each(?) CROSS JOIN SleepStatistic ON sleepDate BETWEEN value->>1 AND value->>2
    )
    GROUP BY month ORDER BY month`,
    [JSON.stringify(periodsBetween('month', first, last))],
  );
}

/** All nights of one day of the lunar month. */
export interface LunarDayRow {
  lunarDay: number;
  sumQuality: number | null;
  days: number;
  inBedTotalTime: number;
}

export const fetchSleepLunarData = () =>
  Database.selectQuery<LunarDayRow>(
    `SELECT CAST(lunarDay AS INTEGER) AS lunarDay, sum(quality) AS sumQuality, count(*) AS days,
      sum(inBedTotalTime) AS inBedTotalTime
    FROM SleepStatistic GROUP BY SleepStatistic.lunarDay`,
  );

export interface RecordNightRow {
  sleepDate: number;
  lunarDay: string;
  inBedTotalTime: number;
  quality: number | null;
  type: 'longest' | 'shortest' | 'best' | 'worst';
}

const recordNight = (type: RecordNightRow['type'], column: 'inBedTotalTime' | 'quality', order: 'ASC' | 'DESC') =>
  `SELECT * FROM (
    SELECT sleepDate, lunarDay, inBedTotalTime, quality, '${type}' AS type FROM SleepStatistic
    WHERE ${column} IS NOT NULL AND ${column} <> '' ORDER BY ${column} ${order}, sleepDate ${order} LIMIT 1
  )`;

/** Of equal nights the latest is the longest and the best, the earliest the shortest and the worst. */
export const fetchMaxAndMin = () =>
  Database.selectQuery<RecordNightRow>(
    [
      recordNight('longest', 'inBedTotalTime', 'DESC'),
      recordNight('shortest', 'inBedTotalTime', 'ASC'),
      recordNight('best', 'quality', 'DESC'),
      recordNight('worst', 'quality', 'ASC'),
    ].join(' UNION ALL '),
  );
