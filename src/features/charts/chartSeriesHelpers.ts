import dayjs from 'dayjs';
import { AppGlobal } from '../../core/AppGlobal';
import type { RangeType } from '../../core/appConstants';
import type {
  Activity,
  BloodPressureRange,
  GlucoseRecord,
  HeartRateRange,
  SleepInterval,
  SleepStatistic,
} from '../../core/database/healthDataQueries';
import { boundsOf, hourStart, unixTime } from '../../core/database/localTime';
import { type GlucoseDay, glucoseDayOf } from '../../core/glucose/glucoseDays';
import { GLUCOSE_COLORS, GLUCOSE_TYPES, type GlucoseType } from '../../core/glucoseConstants';
import { I18n } from '../../i18n/I18n';
import type { ChartPoint, DateRange, NightBand } from './chartTypes';
import { TYPE_INDEX, type TypeIndex } from './vitalSigns';

const MINUTE = 60_000;
const HOUR = 60 * MINUTE;

const round = (value: number) => Math.floor(value + 0.5);
const sum = (numbers: readonly number[]) => numbers.reduce((total, number) => total + number, 0);
/** Rounded; 0 of nothing. */
const mean = (numbers: readonly number[]) => (numbers.length ? round(sum(numbers) / numbers.length) : 0);
const dateOf = (seconds: number) => new Date(seconds * 1000);

// Windows

/** The whole hours, days or months that a moved window covers. */
export function getCorrectDateRange(rangeType: RangeType, from: Date, to: Date): DateRange {
  const [start, end] = [dayjs(from), dayjs(to)];
  if (rangeType === 'day') {
    const [firstHour, lastHour] = [hourStart(from) * 1000, hourStart(to) * 1000];
    return [new Date(firstHour === from.getTime() ? firstHour : firstHour + HOUR), new Date(lastHour + HOUR - 1)];
  }
  if (rangeType !== 'year') return [start.startOf('day').add(1, 'day').toDate(), end.endOf('day').toDate()];
  return [
    start
      .startOf('month')
      .add(start.date() < 15 ? 1 : 0, 'month')
      .toDate(),
    end
      .startOf('month')
      .subtract(end.date() < 15 ? 1 : 0, 'month')
      .endOf('month')
      .toDate(),
  ];
}

/** The range to open a chart with: that of the newest value which also holds the oldest one, as nearly as may be. */
export function calRangeTypeByStartDateAndEndDate(
  oldest: Date | number,
  newest: Date | number,
): { rangeType: RangeType; dateRange: DateRange } {
  const [first, last] = [dayjs(oldest), dayjs(newest)];
  const days = last.diff(first, 'day');
  const rangeType = last.isSame(first, 'day') ? 'day' : days <= 7 ? 'week' : days <= 31 ? 'month' : 'year';
  return { rangeType, dateRange: [last.startOf(rangeType).toDate(), last.endOf(rangeType).toDate()] };
}

/** A range with room for half of its first bar, and of its last hour. */
export function calDomainByStartDateAndEndDate(rangeType: RangeType, from: Date, to: Date): DateRange {
  if (rangeType === 'day') return [new Date(from.getTime() - HOUR), new Date(to.getTime() + HOUR)];
  const before = dayjs(from)
    .startOf('day')
    .subtract(1, rangeType === 'year' ? 'month' : 'day');
  return [before.toDate(), dayjs(to).endOf('day').toDate()];
}

export function calGlucoseDomainByStartDateAndEndDate(glucoseSearchKey: number, from: Date, to: Date): DateRange {
  const second = 1000;
  if (glucoseSearchKey === 0) return [new Date(from.getTime() - HOUR), new Date(to.getTime() + second)];
  const [start, end] = calDomainByStartDateAndEndDate('week', from, to);
  return [start, glucoseSearchKey === 3 ? end : new Date(end.getTime() + second)];
}

/** How far a window may be moved: from five years ago until after today, or after a window that ends later. */
export function calEntireDomainX(rangeType: RangeType, [, end]: Readonly<DateRange>): DateRange {
  const begin = dayjs().startOf('year').subtract(5, 'year').toDate();
  const lastDay = dayjs(Math.max(end.getTime(), Date.now()));
  return [
    begin,
    rangeType === 'day'
      ? new Date(lastDay.endOf('day').valueOf() + HOUR)
      : lastDay.startOf('day').add(1, 'day').toDate(),
  ];
}

/** What to ask the database for: the bars beside the range, too, and many more where the window may be moved. */
export function calSearchDateRange(rangeType: RangeType, from: Date, to: Date, typeIndex?: TypeIndex): DateRange {
  const month = typeIndex === TYPE_INDEX.sleep ? 42 : 31;
  const widened = { day: [1, 'day'], week: [7, 'day'], month: [month, 'day'], year: [12, 'month'] } as const;
  const bar = [1, rangeType === 'year' ? 'month' : 'day'] as const;
  const [count, unit] = AppGlobal.isAllowMoveChart ? widened[rangeType] : bar;
  return [dayjs(from).subtract(count, unit).toDate(), dayjs(to).add(count, unit).toDate()];
}

/** The mark of `checkIsOverYear`, which a chart keeps from its beginning. */
export const yearAgo = () => dayjs().startOf('day').subtract(1, 'year').toDate();

export const checkIsOverYear = (date: Date | number, yearAgoDate: Date) => Number(date) <= yearAgoDate.getTime();

// Series. Rows stay as they are: several charts may read the same ones.

const isWhole = (value: number | null): value is number => Number.isInteger(value);
const isInHours = (from: Date, to: Date) => {
  const [first, last] = [hourStart(from), hourStart(to)];
  return ({ recordDateTime }: { recordDateTime: number }) => first <= recordDateTime && recordDateTime <= last;
};

/** Where a row stands on the time axis: at its own time, or at the start of its day or month. */
export const placeOf = (rangeType: RangeType, seconds: number) =>
  dateOf(rangeType === 'day' ? seconds : boundsOf(rangeType === 'year' ? 'month' : 'day', seconds * 1000)[0]);

export function parseHeartRateData(rangeType: RangeType, rows: readonly HeartRateRange[], from: Date, to: Date) {
  const inside = rows.filter(isInHours(from, to));
  return {
    result: rows.map((row) => ({ ...row, x: placeOf(rangeType, row.recordDateTime) })).reverse(),
    isExistData: inside.length > 0,
    maxNum: inside.length ? Math.max(...inside.map(({ y0 }) => y0)) : null,
    minNum: lowest(inside.map(({ y }) => y)),
  };
}

/** A value of 0 is none, unless there is no other. */
function lowest(values: readonly number[]) {
  const counted = values.filter(Boolean);
  return values.length ? Math.min(...(counted.length ? counted : values)) : null;
}

export function parseBloodPressureData(
  rangeType: RangeType,
  rows: readonly BloodPressureRange[],
  from: Date,
  to: Date,
) {
  const inside = rows.filter(isInHours(from, to));
  const isExistData = inside.length > 0;
  const highest = (values: readonly number[]) => (values.length ? Math.max(...values) : null);
  type Value = 'systolicMin' | 'systolicMax' | 'diastolicMin' | 'diastolicMax';
  const extreme = (value: Value, pick: (values: readonly number[]) => number | null) =>
    isExistData ? pick(inside.map((row) => row[value]).filter(isWhole)) : 0;
  const points = (low: Value, high: Value) =>
    rows.flatMap((row): ChartPoint[] => {
      const [y, y0] = [row[low], row[high]];
      if (!isWhole(y) || !isWhole(y0)) return [];
      const x =
        rangeType === 'day' ? dateOf(hourStart(row.recordDateTime * 1000)) : placeOf(rangeType, row.recordDateTime);
      return [{ x, y, y0 }];
    });
  return {
    /** The systolic points, then the diastolic ones. */
    result: [points('systolicMin', 'systolicMax'), points('diastolicMin', 'diastolicMax')] as const,
    bpData: inside.filter(({ systolicMin, diastolicMin }) => isWhole(systolicMin) || isWhole(diastolicMin)),
    isExistData,
    sysMax: extreme('systolicMax', highest),
    sysMin: extreme('systolicMin', lowest),
    diasMax: extreme('diastolicMax', highest),
    diasMin: extreme('diastolicMin', lowest),
  };
}

/** Steps by hour, by day, or in a year the monthly means of a day. The means count days or months with data. */
export function parseActivityData(rangeType: RangeType, rows: readonly Activity[], from: Date, to: Date) {
  const inside = rows.filter(isInHours(from, to));
  const steps = inside.map(({ count, countTotal }) => (rangeType === 'year' ? (countTotal ?? 0) : round(count)));
  const burnt = inside.map(({ calorie, calorieTotal }) =>
    Math.max(0, rangeType === 'year' ? (calorieTotal ?? 0) : calorie),
  );
  return {
    result: rows.map((row) => ({ ...row, x: placeOf(rangeType, row.recordDateTime), y: round(row.count) })).reverse(),
    isExistData: inside.length > 0,
    averageStep: rangeType === 'day' ? 0 : mean(steps),
    averageCalories: rangeType === 'day' ? 0 : mean(burnt),
    stepCount: sum(steps),
    calories: sum(burnt),
  };
}

// Sleep

/** Local midnight of a night's date, which is kept as 00:00 UTC. */
export const nightDate = (sleepDate: number) => {
  const date = dateOf(sleepDate);
  return new Date(date.getUTCFullYear(), date.getUTCMonth(), date.getUTCDate());
};

const STAGES = { '0': 'bedRs', '1': 'sleepRs', '2': 'wakeRs' } as const;

/** The bands of one night, in the order of its rows. */
export function parseNightData(rows: readonly SleepInterval[]) {
  const bands: Record<(typeof STAGES)[keyof typeof STAGES], NightBand[]> = { bedRs: [], sleepRs: [], wakeRs: [] };
  for (const { value, startDate, endDate } of rows) {
    if (!Object.hasOwn(STAGES, value)) {
      console.warn('[parseSleepData] No Defined Value: ', value);
      continue;
    }
    const [start, end] = [dateOf(startDate), dateOf(endDate)];
    bands[STAGES[value]].push({ x: start, x0: end, y: start, y0: end });
  }
  return bands;
}

type SleepNight = Pick<SleepStatistic, 'sleepDate' | 'quality' | 'inBedTotalTime'>;

/** The quality by night, or by month for a year; those without one are left out. */
export function parseSleepData(
  rangeType: Exclude<RangeType, 'day'>,
  rows: readonly SleepNight[],
  from: Date,
  to: Date,
) {
  // Months begin at local midnight, nights at that of UTC. As local dates both compare with the range.
  const dateIn = (sleepDate: number) => (rangeType === 'year' ? placeOf('year', sleepDate) : nightDate(sleepDate));
  const points = rows.flatMap(({ sleepDate, quality, inBedTotalTime }) =>
    quality === null ? [] : [{ x: dateIn(sleepDate), y: Math.trunc(quality), inBedTotalTime }],
  );
  const first = placeOf(rangeType, unixTime(from));
  const inside = points.filter(({ x }) => first <= x && x <= to);
  const result = points.map(({ x, y }): ChartPoint => ({ x, y }));
  return {
    result: rangeType === 'week' ? result : result.reverse(),
    isExistData: inside.length > 0,
    averageSleepQuality: mean(inside.map(({ y }) => y)),
    /** Minutes in bed. */
    averageSleepTime: mean(inside.map(({ inBedTotalTime }) => inBedTotalTime)),
  };
}

/** Minutes from the midnight that opens the night's date, by the clock; negative before it. */
function clockMinutes(sleepDate: number, seconds: number) {
  const time = dateOf(seconds);
  return time.getHours() * 60 + time.getMinutes() - (time < nightDate(sleepDate) ? 24 * 60 : 0);
}

/** By how many milliseconds night A's time is later than the same time of night B, by the clock. */
export const diffBedTime = (dateA: number, timeA: number, dateB: number, timeB: number) =>
  (clockMinutes(dateA, timeA) - clockMinutes(dateB, timeB)) * MINUTE;

/** A night beside the one before it. Without that one there is nothing to compare, without any night no difference. */
export function parseSleepCompareData([night, before]: readonly Partial<SleepStatistic>[]) {
  const minutesLater = (time: 'inBedStartTime' | 'inBedEndTime') =>
    night && before
      ? diffBedTime(night.sleepDate ?? 0, night[time] ?? 0, before.sleepDate ?? 0, before[time] ?? 0) / MINUTE
      : 0;
  const [bed, rise] = [minutesLater('inBedStartTime'), minutesLater('inBedEndTime')];
  const longer = night && before ? (night.inBedTotalTime ?? 0) - (before.inBedTotalTime ?? 0) : 0;
  const difference = (minutes: number) => (night ? Math.abs(minutes) : null);
  return {
    diffSleepText: I18n.t(bed > 0 ? 'healthRecord.sleeping.lateSleepTime' : 'healthRecord.sleeping.earlySleepTime'),
    diffGetUpText: I18n.t(rise < 0 ? 'healthRecord.sleeping.earlyGetUpTime' : 'healthRecord.sleeping.lateGetUpTime'),
    diffBedTotalText: I18n.t(
      longer < 0 ? 'healthRecord.sleeping.lessSleepTime' : 'healthRecord.sleeping.moreSleepTime',
    ),
    diffSleepTime: difference(bed),
    diffGetUpTime: difference(rise),
    diffBedTotalTime: difference(longer),
    sleepQuality: night?.quality ?? 0,
    sleepTime: night?.sleepTotalTime ?? 0,
    bedtime: night?.inBedTotalTime ?? 0,
    interruptionSleepTime: night?.awakeTotalTime ?? 0,
    /** Unix seconds. */
    bedStartTime: night?.inBedStartTime ?? 0,
    bedEndTime: night?.inBedEndTime ?? 0,
    sleepPreDate: before?.sleepDate === undefined ? null : nightDate(before.sleepDate),
  };
}

// Glucose

type GlucoseValue = Pick<GlucoseRecord, 'checkTime' | 'valueNum' | 'itemId'>;

/** Rounded shares seldom add up to 100: the one that stands out takes the missing or extra point. */
function adjustShares(shares: readonly [low: number, high: number, normal: number]) {
  const missing = Math.sign(100 - sum(shares));
  const greatest = Math.max(...shares);
  const isGreatest = (share: number) => share === greatest;
  const count = shares.filter(isGreatest).length;
  const at =
    count === 1 ? shares.findIndex(isGreatest) : count === 2 ? shares.findIndex((share) => !isGreatest(share)) : 2;
  return shares.map((share, index) => (index === at ? share + missing : share));
}

/** Rows come newest first. A value at a threshold is outside the normal ones. */
export function parseGlucoseData<Row extends GlucoseValue>(rows: readonly Row[]) {
  const { lowGlucose = -Infinity, heighGlucose = Infinity } = AppGlobal;
  const colorOf = (itemId: string) => GLUCOSE_COLORS[GLUCOSE_TYPES.findIndex((type) => type === itemId)];
  const values = rows.map(({ valueNum }) => valueNum);
  const high = values.filter((value) => value >= heighGlucose).length;
  const low = values.filter((value) => value < heighGlucose && value <= lowGlucose).length;
  const share = (count: number) => (rows.length ? round((count / rows.length) * 100) : 0);
  const shares = [share(low), share(high), share(rows.length - low - high)] as const;

  const pointsOf = (type: GlucoseType) =>
    rows
      .filter(({ itemId }) => itemId === type)
      .map(({ checkTime, valueNum }): ChartPoint => ({ x: new Date(checkTime), y: valueNum }));
  const glucoseData = Object.fromEntries(GLUCOSE_TYPES.map((type) => [type, pointsOf(type)])) as Record<
    GlucoseType,
    ChartPoint[]
  >;

  let lastKey = '';
  const glucoseRecords = rows.flatMap((row): (GlucoseDay | (Row & { color?: string }))[] => {
    const day = glucoseDayOf(row.checkTime);
    const record = { ...row, color: colorOf(row.itemId) };
    if (day.id === lastKey) return [record];
    lastKey = day.id;
    return [day, record];
  });

  const glucoseHigh = Math.max(0, ...values);
  const itemColors = new Set(rows.map(({ itemId }) => colorOf(itemId)));
  return {
    glucoseHigh,
    glucoseLow: values.length ? Math.min(...values) : 0,
    averageNum: mean(values),
    lowest: shares[0],
    highest: shares[1],
    average: shares[2],
    /** Low, high and normal, in percent. */
    pieData: (rows.length ? adjustShares(shares) : shares).map((y) => ({ x: `${y}%`, y })),
    glucoseData,
    glucoseRecords,
    colors: GLUCOSE_COLORS.filter((color) => itemColors.has(color)),
    /** What the scale of a chart has to reach. */
    maxYGlucose: rows.length ? Math.ceil(glucoseHigh / 10) * 10 + 10 : 0,
  };
}
