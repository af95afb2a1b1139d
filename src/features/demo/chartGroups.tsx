import dayjs from 'dayjs';
import type { ReactNode } from 'react';
import { AppGlobal } from '../../core/AppGlobal';
import type { RangeType } from '../../core/appConstants';
import * as queries from '../../core/database/healthDataQueries';
import { chartRegistry } from '../charts/chartRegistry';
import * as helpers from '../charts/chartSeriesHelpers';
import type { ChartPoint, DateRange } from '../charts/chartTypes';
import { rangeCharts } from '../charts/rangeCharts';
import { type TypeIndex, TYPE_INDEX } from '../charts/vitalSigns';

/** Charts on the colour of a vital sign, or on white. */
export interface Sheet {
  typeIndex?: TypeIndex;
  charts: ReactNode[];
}

/** Reads a range from the local database and draws it in every size. */
type Group = (rangeType: RangeType, range: DateRange) => Promise<Sheet[]>;

const norm = (text: number | string | undefined) => Number.parseInt(String(text), 10) || 0;
const supplierOf =
  (points: readonly ChartPoint[]) =>
  ([start, end]: DateRange) =>
    points.filter(({ x }) => start <= x && x <= end);

const windowOf = (rangeType: RangeType, [from, to]: DateRange) => {
  const x = helpers.calDomainByStartDateAndEndDate(rangeType, from, to);
  return { currentDomain: { x }, entireDomainX: helpers.calEntireDomainX(rangeType, x) };
};

const heartRate: Group = async (rangeType, range) => {
  const rows = await queries.fetchHeartRateByRange(...helpers.calSearchDateRange(rangeType, ...range), rangeType);
  const Chart = chartRegistry[rangeCharts.heartRate[rangeType]];
  const props = {
    ...windowOf(rangeType, range),
    getData: supplierOf(helpers.parseHeartRateData(rangeType, rows, ...range).result),
    averageAreaLow: norm(AppGlobal.userStandard?.heartRateLow),
    averageAreaHigh: norm(AppGlobal.userStandard?.heartRateHigh),
  };
  return [{ typeIndex: TYPE_INDEX.heartRate, charts: [<Chart {...props} />, <Chart {...props} isSmall />] }];
};

const bloodPressure: Group = async (rangeType, range) => {
  const rows = await queries.fetchBloodPressureByRange(...helpers.calSearchDateRange(rangeType, ...range), rangeType);
  const Chart = chartRegistry[rangeCharts.bloodPressure[rangeType]];
  const [systolic, diastolic] = helpers.parseBloodPressureData(rangeType, rows, ...range).result;
  const standard = AppGlobal.userStandard;
  const props = {
    ...windowOf(rangeType, range),
    getData: supplierOf(systolic),
    getData2: supplierOf(diastolic),
    averageAreaSystolicLow: norm(standard?.systolicLow),
    averageAreaSystolicHigh: norm(standard?.systolicHigh),
    averageAreaDiastolicLow: norm(standard?.diastolicLow),
    averageAreaDiastolicHigh: norm(standard?.diastolicHigh),
  };
  return [{ typeIndex: TYPE_INDEX.bloodPressure, charts: [<Chart {...props} />, <Chart {...props} isSmall />] }];
};

const activity: Group = async (rangeType, range) => {
  const rows = await queries.fetchActivityByRange(...helpers.calSearchDateRange(rangeType, ...range), rangeType);
  const Chart = chartRegistry[rangeCharts.activity[rangeType]];
  const props = {
    ...windowOf(rangeType, range),
    getData: supplierOf(helpers.parseActivityData(rangeType, rows, ...range).result),
    averageLineData: norm(AppGlobal.userStandard?.dailyStep) || 10_000,
  };
  return [{ typeIndex: TYPE_INDEX.activity, charts: [<Chart {...props} />, <Chart {...props} isSmall />] }];
};

const sleep: Group = async (rangeType, range) => {
  if (rangeType === 'day') return [];
  const rows = await queries.fetchSleepByRange(...helpers.calSearchDateRange(rangeType, ...range), rangeType);
  const Chart = chartRegistry[rangeCharts.sleep[rangeType]];
  const { result, averageSleepQuality } = helpers.parseSleepData(rangeType, rows, ...range);
  return [
    {
      typeIndex: TYPE_INDEX.sleep,
      charts: [
        <Chart {...windowOf(rangeType, range)} getData={supplierOf(result)} averageLineData={averageSleepQuality} />,
      ],
    },
  ];
};

export const groups = { 心率: heartRate, 血壓: bloodPressure, 活動: activity, 睡眠: sleep };
export type GroupName = keyof typeof groups;

/** The period that a date lies in. A month of sleep is six weeks. */
export function periodOf(group: GroupName, rangeType: RangeType, date: Date): DateRange {
  const start = dayjs(date).startOf(rangeType);
  if (group !== '睡眠' || rangeType !== 'month') return [start.toDate(), start.endOf(rangeType).toDate()];
  const sunday = start.startOf('week');
  return [sunday.toDate(), sunday.add(41, 'day').endOf('day').toDate()];
}
