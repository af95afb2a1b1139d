/*
 * Prepares the app's charts for the showcase, one group for each kind of data. A group turns a
 * range name and a day into a period, then loads the data for that period and returns finished
 * chart elements. Most loaders follow one path: widen the period for the search, query, parse into
 * points, and pass the chart a window plus a function that supplies points for it. The limits and
 * targets come from AppGlobal at the time of loading, so a group must be loaded again to show new
 * ones.
 */
import dayjs from 'dayjs';
import type { ReactNode } from 'react';
import { AppGlobal } from '../../core/AppGlobal';
import { RANGE_TYPES, type RangeType } from '../../core/appConstants';
import * as queries from '../../core/database/healthDataQueries';
import { utcDate } from '../../core/database/localTime';
import { chartRegistry } from '../charts/chartRegistry';
import * as helpers from '../charts/chartSeriesHelpers';
import type { ChartPoint, DateRange } from '../charts/chartTypes';
import { glucoseChartOf, rangeCharts } from '../charts/rangeCharts';
import { fetchSleepRateByRange } from '../charts/sleep/sleepQueries';
import { type TypeIndex, TYPE_INDEX } from '../charts/vitalSigns';

/** A chart on its own ground: the colour of a vital sign, or white. */
export interface Sheet {
  typeIndex?: TypeIndex;
  chart: ReactNode;
}

/**
 * A caller picks one of the ranges, asks periodOf for the period around a day, and passes the same
 * range with that period to load. The two must belong together, as load chooses the chart by the
 * range and does not check the period against it.
 */
export interface Group {
  name: string;
  ranges: readonly string[];
  /** The period that a day lies in. */
  periodOf: (range: string, day: Date) => DateRange;
  /** Reads a period from the local database and draws it in every size. */
  load: (range: string, period: DateRange) => Promise<Sheet[]>;
}

const rangeTypes = Object.values(RANGE_TYPES);
/**
 * Both ends lie inside the period: it runs from the first to the last millisecond of the day,
 * week, month or year around the given day.
 */
const period = (rangeType: RangeType, day: Date): DateRange => [
  dayjs(day).startOf(rangeType).toDate(),
  dayjs(day).endOf(rangeType).toDate(),
];

/** A group with a day, a week, a month and a year. */
function calendarGroup(
  name: string,
  load: (rangeType: RangeType, range: DateRange) => Promise<Sheet[]>,
  periodOf = period,
): Group {
  // Narrows a plain string to a range type. An unknown name falls back to 'day' instead of
  // failing, and the same rule serves periodOf and load, so the two agree.
  const typeOf = (range: string) => rangeTypes.find((type) => type === range) ?? 'day';
  return {
    ...{ name, ranges: rangeTypes },
    periodOf: (range, day) => periodOf(typeOf(range), day),
    load: (range, dates) => load(typeOf(range), dates),
  };
}

/**
 * Turns a stored limit into a whole number: '130.7' gives 130. A missing value becomes the text
 * 'undefined', which parses to NaN and then to 0.
 */
const whole = (value: number | string | undefined) => Number.parseInt(String(value), 10) || 0;
/**
 * Returns the function that a chart calls for the points of a window. Both ends count, so a point
 * exactly on the edge is kept. The points are loaded once, and the function filters them without
 * another query.
 */
const supplierOf =
  (points: readonly ChartPoint[]) =>
  ([start, end]: DateRange) =>
    points.filter(({ x }) => start <= x && x <= end);

/**
 * The whole scrollable domain is derived from the visible one, so the two cannot drift apart.
 */
const windowOf = (rangeType: RangeType, [from, to]: DateRange) => {
  const x = helpers.calDomainByStartDateAndEndDate(rangeType, from, to);
  return { currentDomain: { x }, entireDomainX: helpers.calEntireDomainX(rangeType, x) };
};

/**
 * The query gets the search range, while parsing and the window get the period itself. The same
 * props then go to the large and the small chart.
 */
const heartRate = calendarGroup('Heart rate', async (rangeType, range) => {
  const rows = await queries.fetchHeartRateByRange(...helpers.calSearchDateRange(rangeType, ...range), rangeType);
  const Chart = chartRegistry[rangeCharts.heartRate[rangeType]];
  const props = {
    ...windowOf(rangeType, range),
    getData: supplierOf(helpers.parseHeartRateData(rangeType, rows, ...range).result),
    averageAreaLow: whole(AppGlobal.userStandard?.heartRateLow),
    averageAreaHigh: whole(AppGlobal.userStandard?.heartRateHigh),
  };
  const typeIndex = TYPE_INDEX.heartRate;
  return [
    { typeIndex, chart: <Chart {...props} /> },
    { typeIndex, chart: <Chart {...props} isSmall /> },
  ];
});

const CLASSES = ['Lower', 'Normal', 'Previous', 'First', 'Second', 'Third'];

const bloodPressure = calendarGroup('Blood pressure', async (rangeType, range) => {
  const search = helpers.calSearchDateRange(rangeType, ...range);
  // The two queries do not depend on each other and run side by side. The rows for the line chart
  // use the search range, but the pie counts only what lies in the period itself.
  const [rows, classes] = await Promise.all([
    queries.fetchBloodPressureByRange(...search, rangeType),
    queries.fetchBloodPressureRowDataPie(range),
  ]);
  // The parser returns two series in this order, and the chart takes them as getData and getData2.
  const [systolic, diastolic] = helpers.parseBloodPressureData(rangeType, rows, ...range).result;
  const standard = AppGlobal.userStandard;
  const Chart = chartRegistry[rangeCharts.bloodPressure[rangeType]];
  const props = {
    ...windowOf(rangeType, range),
    getData: supplierOf(systolic),
    getData2: supplierOf(diastolic),
    averageAreaSystolicLow: whole(standard?.systolicLow),
    averageAreaSystolicHigh: whole(standard?.systolicHigh),
    averageAreaDiastolicLow: whole(standard?.diastolicLow),
    averageAreaDiastolicHigh: whole(standard?.diastolicHigh),
  };
  // Percentage of each class, rounded on its own: 3 of 8 readings are 37.5 and become 38. The sum
  // may therefore miss 100, as three equal thirds give 99. With no readings the divisor is 1, so
  // each share is 0 instead of NaN.
  const shares = CLASSES.map((x) => {
    const count = classes.filter(({ result }) => result === x).length;
    return { x, y: Math.round((100 * count) / Math.max(1, classes.length)) };
  });
  const typeIndex = TYPE_INDEX.bloodPressure;
  return [
    { typeIndex, chart: <Chart {...props} /> },
    { typeIndex, chart: <Chart {...props} isSmall /> },
    { chart: <chartRegistry.BloodPressurePieChart pie1={shares} count={classes.length} /> },
  ];
});

/**
 * Works like the heart rate, with a line in place of an area. A daily goal that is missing or 0 is
 * replaced by 10,000 steps.
 */
const activity = calendarGroup('Activity', async (rangeType, range) => {
  const rows = await queries.fetchActivityByRange(...helpers.calSearchDateRange(rangeType, ...range), rangeType);
  const Chart = chartRegistry[rangeCharts.activity[rangeType]];
  const props = {
    ...windowOf(rangeType, range),
    getData: supplierOf(helpers.parseActivityData(rangeType, rows, ...range).result),
    averageLineData: whole(AppGlobal.userStandard?.dailyStep) || 10_000,
  };
  const typeIndex = TYPE_INDEX.activity;
  return [
    { typeIndex, chart: <Chart {...props} /> },
    { typeIndex, chart: <Chart {...props} isSmall /> },
  ];
});

/**
 * Draws a single night, for which only the start of the period matters. It expects that start to
 * be midnight, as the hours below are counted from it.
 */
async function loadNight([from]: DateRange): Promise<Sheet[]> {
  const sleepDate = utcDate(from);
  const nights = await queries.fetchSleepByRange(sleepDate, sleepDate, 'day');
  const night = helpers.parseSleepCompareData(nights);
  // Details are read for the first record's source only, so that stages from two sources do not
  // mix. Without a record the rows stay empty and the charts are still drawn.
  const rows = nights[0] ? await queries.fetchSleepByDay(0, nights[0].sourceId ?? null, sleepDate) : [];
  const { bedRs, sleepRs, wakeRs } = helpers.parseNightData(rows);
  // A night belongs to the day on which it ends: the window runs from 18:00 on the evening before
  // to 18:00 on the day itself.
  const [lastDate, thisDate] = [dayjs(from).subtract(6, 'hour').toDate(), dayjs(from).add(18, 'hour').toDate()];
  const props = { lastDate, thisDate, getData: () => ({ bedTime: bedRs, sleepTime: sleepRs, wakeTime: wakeRs }) };
  // The stored times are in seconds and Date wants milliseconds, hence the factor of 1000. A
  // missing or zero time falls back to the matching edge of the window. wakeTime is set after the
  // spread so that it replaces any value of that name from the night.
  const getSummaryData = () => ({
    ...night,
    wakeTime: night.interruptionSleepTime,
    bedStartTime: night.bedStartTime ? new Date(night.bedStartTime * 1000) : lastDate,
    bedEndTime: night.bedEndTime ? new Date(night.bedEndTime * 1000) : thisDate,
  });
  const typeIndex = TYPE_INDEX.sleep;
  return [
    { typeIndex, chart: <chartRegistry.SleepDayBarChart {...props} getSummaryData={getSummaryData} /> },
    { typeIndex, chart: <chartRegistry.SleepDayHorizontalChart {...props} /> },
  ];
}

/** A month of nights is six weeks. */
const nightPeriod: typeof period = (rangeType, day) => {
  if (rangeType !== 'month') return period(rangeType, day);
  // The weeks are kept whole: with weeks that start on Sunday, December 2026 begins on a Tuesday,
  // so the period starts on 29 November. Adding 41 days ends it on 9 January, 42 days in all.
  const sunday = dayjs(day).startOf('month').startOf('week');
  return [sunday.toDate(), sunday.add(41, 'day').endOf('day').toDate()];
};

const sleep = calendarGroup(
  'Sleep',
  async (rangeType, range) => {
    // A day has its own charts and queries, so it leaves here before rangeCharts is asked for a
    // sleep chart.
    if (rangeType === 'day') return loadNight(range);
    const rows = await queries.fetchSleepByRange(...helpers.calSearchDateRange(rangeType, ...range), rangeType);
    const { result, averageSleepQuality } = helpers.parseSleepData(rangeType, rows, ...range);
    const Chart = chartRegistry[rangeCharts.sleep[rangeType]];
    const props = { ...windowOf(rangeType, range), getData: supplierOf(result), averageLineData: averageSleepQuality };

    // These nights come from a second query and feed the two charts on white. Each is moved to
    // local midnight of its date, so its points line up by day.
    const nights = (await fetchSleepRateByRange(...range, rangeType)).map((night) => ({
      ...night,
      x: dayjs(night.sleepDate * 1000)
        .startOf('day')
        .toDate(),
    }));
    const bedtimes = nights.map(({ x, inBedStartTime }) => ({ x, y: new Date(inBedStartTime * 1000) }));
    // Nights without a total are left out rather than drawn as zero. The total is divided by 60,
    // so 450 becomes 7.5.
    const hours = nights.flatMap(({ x, sleepTotalTime }) => (sleepTotalTime ? [{ x, y: sleepTotalTime / 60 }] : []));
    const axis = { rangeType, dateRange: range };
    const target = AppGlobal.userStandard?.sleepTime;
    return [
      { typeIndex: TYPE_INDEX.sleep, chart: <Chart {...props} /> },
      { chart: <chartRegistry.SleepBedTimeChart {...axis} data={bedtimes} definedSleepTime={target} /> },
      { chart: <chartRegistry.SleepTimeChart {...axis} data={hours} /> },
    ];
  },
  nightPeriod,
);

/**
 * The given day counts as one of the days, hence the - 1: '7' on 19 December starts at midnight on
 * the 13th and ends with the 19th.
 */
const daysUpTo = (days: string, day: Date): DateRange => [
  dayjs(day)
    .startOf('day')
    .subtract(Number(days) - 1, 'day')
    .toDate(),
  dayjs(day).endOf('day').toDate(),
];

/**
 * Built without calendarGroup, because its ranges are numbers of days that end with the chosen day
 * and not calendar units.
 */
const glucose: Group = {
  name: 'Glucose',
  ranges: ['1', '3', '7', '14', '30'],
  periodOf: daysUpTo,
  load: async (days, range) => {
    const rows = await queries.fetchGlucoseByRange(...range);
    const { glucoseData, maxYGlucose, pieData } = helpers.parseGlucoseData(rows);
    // A single day is passed on as 0 and the longer ranges as their number of days. The choice of
    // chart and the domain both use this value, so they must get the same one.
    const searchType = days === '1' ? 0 : Number(days);
    const { name, mode } = glucoseChartOf(searchType);
    const Chart = chartRegistry[name];
    const x = helpers.calGlucoseDomainByStartDateAndEndDate(searchType, ...range);
    const props = {
      ...mode,
      data: glucoseData,
      maxData: maxYGlucose,
      currentDomain: { x },
      entireDomainX: helpers.calEntireDomainX('week', x),
      bloodGlucoseAreaLow: AppGlobal.lowGlucose,
      bloodGlucoseAreaHigh: AppGlobal.heighGlucose,
    };
    const typeIndex = TYPE_INDEX.glucose;
    // Without rows the pie gets a flag instead of data. "as const" keeps the flag the literal
    // true, so that the two shapes stay distinct.
    const shares = rows.length ? { data: pieData } : { noGlucoseData: true as const };
    return [
      { typeIndex, chart: <Chart {...props} /> },
      { typeIndex, chart: <Chart {...props} isSmall /> },
      { chart: <chartRegistry.BloodGlucosePieChart {...shares} /> },
    ];
  },
};

/** These charts read the database themselves. */
const steps = calendarGroup('Beside steps', async (rangeType, dateRange) => {
  // Takes the charts out of the registry by name, in two steps. They share the same two props, so
  // one map can draw whichever list the range calls for: two charts for a day, four for longer
  // ranges.
  const { DayCompareChart, HeartStepChart, ...longer } = chartRegistry;
  const { CaloriesStepChart, BloodPressureStepChart, SleepStepChart } = longer;
  const charts =
    rangeType === 'day'
      ? [DayCompareChart, HeartStepChart]
      : [HeartStepChart, CaloriesStepChart, BloodPressureStepChart, SleepStepChart];
  return charts.map((Chart) => ({ chart: <Chart rangeType={rangeType} dateRange={dateRange} /> }));
});

/**
 * Ignores the range and the period, so the picture is the same for each of them.
 */
const moon = calendarGroup('Moon', async () => [{ chart: <chartRegistry.SleepMoonChart /> }]);

const diary: Group = {
  name: 'Diary',
  ranges: ['7', '14', '30'],
  periodOf: daysUpTo,
  load: async (days, [first, last]) => {
    // Made-up values, with no query. The pattern of seven repeats, so the eighth day gets the same
    // value as the first, and a 0 is among them to show that case too.
    const data = Array.from({ length: Number(days) }, (_, index) => ({
      x: dayjs(first).add(index, 'day').toDate(),
      y: [1, 2, 0, 3, 1, 1, 2][index % 7] ?? 0,
    }));
    // The end is moved back to the start of the last day, where the last point lies: with seven
    // days, the first day plus 6.
    const currentDomain = [first, dayjs(last).startOf('day').toDate()];
    return [{ chart: <chartRegistry.DiaryStaticChart data={data} currentDomain={currentDomain} day={Number(days)} /> }];
  },
};

export const groups: readonly Group[] = [heartRate, bloodPressure, activity, sleep, glucose, steps, moon, diary];
