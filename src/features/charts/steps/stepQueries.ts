import dayjs from 'dayjs';
import type { RangeType } from '../../../core/appConstants';
import {
  type Activity,
  fetchActivityByRange,
  fetchBloodPressureByRange,
  fetchHeartRateByRange,
} from '../../../core/database/healthDataQueries';
import { parseActivityData, parseBloodPressureData, parseHeartRateData } from '../chartSeriesHelpers';
import type { ChartPoint, DateRange } from '../chartTypes';
import { fetchSleepRateByRange } from '../sleep/sleepQueries';
import { TYPE_INDEX } from '../vitalSigns';
import type { Request } from './useRangeData';
import type { StepReport } from './stepTypes';

/** The console tells of a failed query, people see the other series. */
async function attempt<Answer>(name: string, query: Promise<Answer>) {
  try {
    return await query;
  } catch (error) {
    console.error(`db ${name} error: `, error);
    return null;
  }
}

// Steps

/** What is being read, by the record of its range. */
const reading = new WeakMap<DateRange, { rangeType: RangeType; rows: Promise<Activity[]> }>();

/** The charts that stand below each other ask for the steps of one range at once. They are read once for all. */
function fetchSteps(rangeType: RangeType, range: DateRange) {
  const running = reading.get(range);
  if (running?.rangeType === rangeType) return running.rows;
  const rows = fetchActivityByRange(...range, rangeType).finally(() => reading.delete(range));
  reading.set(range, { rangeType, rows });
  return rows;
}

type Points = readonly ChartPoint[];

interface StepOptions {
  /** Reads the day before, too. It counts for no total. */
  hasDayBefore?: boolean;
  /** The names under which a chart reports the points. */
  describe?: (steps: Points, calories: Points) => StepReport;
}

/** Steps and calories of a range, oldest first. */
export async function queryActivityDataByRange({ rangeType, range, report }: Request, options: StepOptions = {}) {
  const { hasDayBefore = false, describe = (records) => ({ records }) } = options;
  const [start, end] = range;
  const query = hasDayBefore
    ? fetchActivityByRange(dayjs(start).subtract(1, 'day').toDate(), end, rangeType)
    : fetchSteps(rangeType, range);
  const rows = await attempt('queryActivityDataByRange', query);
  const { result, ...figures } = parseActivityData(rangeType, rows ?? [], start, end);
  const { stepCount, calories: burnt, averageStep, averageCalories } = figures;
  const steps: Points = result;
  const calories: Points = result.map(({ x, calorie }) => ({ x, y: Math.round(calorie) }));

  report(TYPE_INDEX.activity, result.length > 0, (activityExistData) => ({
    ...{ rangeType, dateRange: range, dataSize: activityExistData ? 1 : 0, activityExistData },
    ...{ stepCount, calories: burnt, averageStep, averageCalories },
    ...describe(steps, calories),
    ...(rows && {
      ...{ activityData: [...steps], activityRangeType: rangeType, activityDateRange: [start, end] },
      activitySize: activityExistData ? 1 : 0,
    }),
  }));
  return { steps, calories };
}

// Beside them

/** The middle of the lowest and highest heart rate of each hour, day or month. */
export async function queryHeartRateDataByRange({ rangeType, range, report }: Request) {
  const [start, end] = range;
  const rows = await attempt('queryHeartRateDataByRange', fetchHeartRateByRange(start, end, rangeType));
  const { result, maxNum, minNum } = parseHeartRateData(rangeType, rows ?? [], start, end);
  const points: Points = result.map((point) => ({ ...point, y: (point.y + point.y0) / 2 }));

  report(TYPE_INDEX.heartRate, points.length > 0, (hrExistData) => ({
    ...{ rangeType, dateRange: range, dataSize: hrExistData ? 1 : 0, hrExistData },
    ...{ hrMax: maxNum ?? 0, hrMin: minNum ?? 0 },
    ...(rows
      ? {
          ...{ records2: points, hrData: points, hrRangeType: rangeType, hrDateRange: [start, end] },
          hrSize: hrExistData ? 1 : 0,
        }
      : { records: [] }),
  }));
  return points;
}

/** The systolic bars, then the diastolic ones. */
export async function queryBloodPressureDataByRange({ rangeType, range, report }: Request) {
  const [start, end] = range;
  const rows = await attempt('queryBloodPressureDataByRange', fetchBloodPressureByRange(start, end, rangeType));
  const { result, bpData, ...figures } = parseBloodPressureData(rangeType, rows ?? [], start, end);
  const [systolic, diastolic] = result;

  report(TYPE_INDEX.bloodPressure, Boolean(rows?.length), (bpExistData) => ({
    ...{ rangeType, dateRange: range, dataSize: bpExistData ? 1 : 0, bpExistData, bpData },
    ...{ sysMax: figures.sysMax ?? 0, sysMin: figures.sysMin ?? 0 },
    ...{ diasMax: figures.diasMax ?? 0, diasMin: figures.diasMin ?? 0 },
    ...{ records: systolic, records2: diastolic },
    ...(rows && {
      ...{ sysData: [...systolic], diasData: [...diastolic] },
      ...{ bpRangeType: rangeType, bpDateRange: [start, end] },
    }),
  }));
  return result;
}

/** The quality of the nights. The database keeps them under another midnight, so the search is wider than the range. */
export async function querySleepRateByRange({ rangeType, range }: Request) {
  const [start, end] = range;
  const [first, last] = [dayjs(start).subtract(1, rangeType), dayjs(end).add(1, rangeType)];
  const rows = await attempt('querySleepRateByRange', fetchSleepRateByRange(first.toDate(), last.toDate(), rangeType));
  return rows?.flatMap(({ sleepDate, quality }): ChartPoint[] => {
    const x = new Date(sleepDate * 1000);
    return quality === null || x < start || end < x ? [] : [{ x, y: quality }];
  });
}
