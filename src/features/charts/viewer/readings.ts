import dayjs from 'dayjs';
import { AppGlobal } from '../../../core/AppGlobal';
import type { RangeType } from '../../../core/appConstants';
import * as queries from '../../../core/database/healthDataQueries';
import { utcDate } from '../../../core/database/localTime';
import * as helpers from '../chartSeriesHelpers';
import type { ChartPoint, ChartWindow, DateRange, GlucoseData, SleepStageBands } from '../chartTypes';
import type { GlucoseView, RangeSummary } from '../rangeSummary';
import { TYPE_INDEX, type TypeIndex } from '../vitalSigns';
import { stepGoal } from './norms';

/** What a chart of days, weeks, months or years is asked to show. */
export interface CalendarRange {
  rangeType: RangeType;
  dateRange: DateRange;
}
export type GlucoseRange = Pick<GlucoseView, 'dateRange2' | 'glucoseSearchKey' | 'glucoseSearchType'>;
export type AskedRange = CalendarRange | GlucoseRange;

/** The 24 hours around a night, with its stages. */
export interface Night {
  lastDate: Date;
  thisDate: Date;
  bands: SleepStageBands;
  summary: Pick<
    ReturnType<typeof helpers.parseSleepCompareData>,
    'sleepQuality' | 'sleepTime' | 'bedtime' | 'interruptionSleepTime' | 'bedStartTime' | 'bedEndTime'
  >;
}

/** One range of one vital sign, as it was read. */
export interface Reading {
  typeIndex: TypeIndex;
  range: AskedRange;
  /** The database had rows for it, or for the days beside it. */
  hasRows: boolean;
  /** A record of its own, by which a chart knows a new range. */
  currentDomain: ChartWindow;
  entireDomainX: DateRange;
  records: readonly ChartPoint[];
  /** The diastolic series. */
  records2: readonly ChartPoint[];
  records3: GlucoseData;
  night?: Night;
  /** What goes into the report beside the range. */
  figures: RangeSummary;
}

interface Newest {
  /** When the newest value was measured. */
  date: Date | number;
  range: AskedRange;
}

interface Sign {
  /** The newest data, and the range to open with; null where there are none. */
  findNewest: () => Promise<Newest | null>;
  read: (range: AskedRange) => Promise<Reading>;
  /** What is shown when a range could not be read. */
  empty: (range: AskedRange) => Reading;
}

const NOTHING = { records: [], records2: [], records3: {} };

type Parsed = Pick<Reading, 'figures'> & Partial<Pick<Reading, 'records' | 'records2'>>;

/** Heart rate, pressure and steps differ in their tables and figures alone. */
function statistic<Row extends { recordDateTime: number }>(
  typeIndex: TypeIndex,
  fetchNewest: () => Promise<Row[]>,
  fetchRows: (from: Date, to: Date, rangeType: RangeType) => Promise<Row[]>,
  parse: (rangeType: RangeType, rows: readonly Row[], from: Date, to: Date) => Parsed,
): Sign {
  const readingOf = (range: AskedRange, rows: readonly Row[]): Reading => {
    const { rangeType, dateRange } = range as CalendarRange;
    const x = helpers.calDomainByStartDateAndEndDate(rangeType, ...dateRange);
    return {
      ...NOTHING,
      typeIndex,
      range,
      hasRows: rows.length > 0,
      currentDomain: { x },
      entireDomainX: helpers.calEntireDomainX(rangeType, x),
      ...parse(rangeType, rows, ...dateRange),
    };
  };
  return {
    findNewest: async () => {
      const times = (await fetchNewest()).map(({ recordDateTime }) => recordDateTime * 1000);
      const [newest, oldest] = [times[0], times.at(-1)];
      if (newest === undefined || oldest === undefined) return null;
      return { date: newest, range: helpers.calRangeTypeByStartDateAndEndDate(oldest, newest) };
    },
    read: async (range) => {
      const { rangeType, dateRange } = range as CalendarRange;
      const search = helpers.calSearchDateRange(rangeType, ...dateRange, typeIndex);
      return readingOf(range, await fetchRows(...search, rangeType));
    },
    empty: (range) => readingOf(range, []),
  };
}

const heartRate = statistic(
  TYPE_INDEX.heartRate,
  queries.fetchDefaultHeartRate,
  queries.fetchHeartRateByRange,
  (...given) => {
    const { result: records, maxNum, minNum } = helpers.parseHeartRateData(...given);
    return { records, figures: { hrData: records, hrMax: maxNum ?? 0, hrMin: minNum ?? 0 } };
  },
);

const bloodPressure = statistic(
  TYPE_INDEX.bloodPressure,
  queries.fetchDefaultBloodPressure,
  queries.fetchBloodPressureByRange,
  (...given) => {
    const { result, bpData, sysMax, sysMin, diasMax, diasMin } = helpers.parseBloodPressureData(...given);
    const [records, records2] = result;
    const extremes = { sysMax: sysMax ?? 0, sysMin: sysMin ?? 0, diasMax: diasMax ?? 0, diasMin: diasMin ?? 0 };
    return { records, records2, figures: { sysData: records, diasData: records2, bpData, ...extremes } };
  },
);

const activity = statistic(
  TYPE_INDEX.activity,
  queries.fetchDefaultActivity,
  queries.fetchActivityByRange,
  (...given) => {
    const { result: records, isExistData: _isExistData, ...sums } = helpers.parseActivityData(...given);
    return { records, figures: { activityData: records, ...sums, activityTargetNumber: stepGoal() } };
  },
);

/** From six in the evening, or for whoever went to bed at another time from the hour before. */
export function nightWindow(day: Date, bedStart: number, bedEnd: number): DateRange {
  const evening = dayjs(day).subtract(1, 'day').hour(18).startOf('hour');
  const [from, to] = [evening.unix(), dayjs(day).hour(18).startOf('hour').unix()];
  const isInside = [bedStart, bedEnd].every((time) => from <= time && time <= to);
  const begin =
    isInside || !bedStart
      ? evening
      : dayjs(bedStart * 1000)
          .startOf('hour')
          .subtract(1, 'hour');
  return [begin.toDate(), begin.add(24, 'hour').toDate()];
}

function nightReading(
  range: CalendarRange,
  nights: Awaited<ReturnType<typeof queries.fetchSleepByRange>>,
  intervals: readonly queries.SleepInterval[],
): Reading {
  const summary = helpers.parseSleepCompareData(nights);
  const { bedRs, sleepRs, wakeRs } = helpers.parseNightData(intervals);
  const [day] = range.dateRange;
  const [lastDate, thisDate] = nightWindow(day, summary.bedStartTime, summary.bedEndTime);
  return {
    ...NOTHING,
    typeIndex: TYPE_INDEX.sleep,
    range,
    hasRows: nights.length > 0,
    currentDomain: { x: [lastDate, thisDate] },
    entireDomainX: [lastDate, thisDate],
    night: { lastDate, thisDate, bands: { bedTime: bedRs, sleepTime: sleepRs, wakeTime: wakeRs }, summary },
    figures: {
      ...summary,
      sleepSize: Math.min(nights.length, 2) as 0 | 1 | 2,
      bedRecords: bedRs,
      sleepRecords: sleepRs,
      wakeRecords: wakeRs,
    },
  };
}

type NightRow = Awaited<ReturnType<typeof queries.fetchSleepByRange>>[number];

function nightsReading(range: CalendarRange, rows: readonly NightRow[]): Reading {
  const { rangeType, dateRange } = range;
  const x = helpers.calDomainByStartDateAndEndDate(rangeType, ...dateRange);
  const kind = rangeType === 'day' ? 'week' : rangeType;
  const { result, averageSleepQuality, averageSleepTime } = helpers.parseSleepData(kind, rows, ...dateRange);
  return {
    ...NOTHING,
    typeIndex: TYPE_INDEX.sleep,
    range,
    hasRows: rows.length > 0,
    currentDomain: { x },
    entireDomainX: helpers.calEntireDomainX(rangeType, x),
    records: result,
    figures: { sleepData: result, averageSleepQuality, averageSleepTime },
  };
}

const sleep: Sign = {
  findNewest: async () => {
    const [newest] = await queries.fetchDefaultSleep();
    if (!newest) return null;
    const day = dayjs(helpers.nightDate(newest.sleepDate));
    return { date: day.toDate(), range: { rangeType: 'day', dateRange: [day.toDate(), day.endOf('day').toDate()] } };
  },
  read: async (asked) => {
    const range = asked as CalendarRange;
    const { rangeType, dateRange } = range;
    if (rangeType !== 'day') {
      const search = helpers.calSearchDateRange(rangeType, ...dateRange, TYPE_INDEX.sleep);
      return nightsReading(range, await queries.fetchSleepByRange(...search, rangeType));
    }
    const key = utcDate(dateRange[0]);
    const nights = await queries.fetchSleepByRange(key, key, 'day');
    const [night] = nights;
    const intervals = night ? await queries.fetchSleepByDay(0, night.sourceId ?? null, night.sleepDate) : [];
    return nightReading(range, nights, intervals);
  },
  empty: (asked) => {
    const range = asked as CalendarRange;
    return range.rangeType === 'day' ? nightReading(range, [], []) : nightsReading(range, []);
  },
};

function glucoseReading(range: GlucoseRange, rows: readonly queries.GlucoseRecord[]): Reading {
  const x = helpers.calGlucoseDomainByStartDateAndEndDate(range.glucoseSearchType, ...range.dateRange2);
  const glucoseResult = helpers.parseGlucoseData(rows);
  const { glucoseData, maxYGlucose, glucoseHigh, glucoseLow } = glucoseResult;
  return {
    ...NOTHING,
    typeIndex: TYPE_INDEX.glucose,
    range,
    hasRows: rows.length > 0,
    currentDomain: { x },
    entireDomainX: helpers.calEntireDomainX('week', x),
    records3: glucoseData,
    figures: { records3: glucoseData, glucoseData, glucoseResult, maxYGlucose, glucoseHigh, glucoseLow },
  };
}

const glucose: Sign = {
  findNewest: async () => {
    const [newest] = await queries.fetchDefaultGlucose();
    if (!newest) return null;
    const day = dayjs(newest.startDate * 1000);
    const dateRange2: DateRange = [day.startOf('day').toDate(), day.endOf('day').toDate()];
    return { date: dateRange2[0], range: { dateRange2, glucoseSearchKey: 0, glucoseSearchType: 0 } };
  },
  read: async (asked) => {
    const range = asked as GlucoseRange;
    return glucoseReading(range, await queries.fetchGlucoseByRange(...range.dateRange2, AppGlobal.showGlucoseItemIds));
  },
  empty: (asked) => glucoseReading(asked as GlucoseRange, []),
};

/** How each vital sign is read, by `TYPE_INDEX`. */
export const signs = [heartRate, bloodPressure, activity, sleep, glucose] as const satisfies readonly Sign[];

/** The same values under the sign's own names, which a report of another sign's chart carries. */
function slotOf({ typeIndex, range }: Reading, size: 0 | 1): RangeSummary {
  if ('dateRange2' in range) {
    const { dateRange2, glucoseSearchKey, glucoseSearchType } = range;
    return { glucoseSearchKey, glucoseSearchType, glucoseDateRange: dateRange2, glucoseSize: size };
  }
  const { rangeType, dateRange } = range;
  switch (typeIndex) {
    case TYPE_INDEX.heartRate:
      return { hrRangeType: rangeType, hrDateRange: dateRange, hrSize: size };
    case TYPE_INDEX.bloodPressure:
      return { bpRangeType: rangeType, bpDateRange: dateRange, bpSize: size };
    case TYPE_INDEX.activity:
      return { activityRangeType: rangeType, activityDateRange: dateRange, activitySize: size };
    default:
      return { sleepRangeType: rangeType, sleepDateRange: dateRange };
  }
}

/** What is on show, without the figures. */
export function viewOf({ range, records, records2, records3 }: Reading, dataSize: 0 | 1): RangeSummary {
  return 'dateRange2' in range ? { ...range, records3, dataSize } : { ...range, records, records2, dataSize };
}

/** The report of a reading: with its range where it is on show, else with the sign's own values alone. */
export const summaryOf = (reading: Reading, dataSize: 0 | 1, isShown: boolean): RangeSummary => ({
  ...slotOf(reading, dataSize),
  ...reading.figures,
  ...(isShown && viewOf(reading, dataSize)),
});
