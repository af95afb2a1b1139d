/*
 * Fills in a partial range summary so that screens can read each figure without asking whether it
 * is known. Defaults are built anew on every call, and the known figures are spread over them.
 */
import dayjs from 'dayjs';
import { parseSleepCompareData } from './chartSeriesHelpers';
import type { DateRange } from './chartTypes';
import type { RangeSummary } from './rangeSummary';
import { stepGoal } from './viewer/norms';

/** What a vital sign shows before anything is known of it. */
function emptySummary() {
  // Taken at call time, so the defaults follow the current day; both range fields hold this same
  // array.
  const today: DateRange = [dayjs().startOf('day').toDate(), dayjs().endOf('day').toDate()];
  // The empty comparison leaves the differences in sleep times null and the totals 0.
  return {
    rangeType: 'day',
    dateRange: today,
    dataSize: 0,
    records: [],
    hrMax: 0,
    hrMin: 0,
    records2: [],
    sysMax: 0,
    sysMin: 0,
    diasMax: 0,
    diasMin: 0,
    bpData: [],
    stepCount: 0,
    calories: 0,
    averageStep: 0,
    averageCalories: 0,
    activityTargetNumber: stepGoal(),
    averageSleepQuality: 0,
    averageSleepTime: 0,
    bedRecords: [],
    sleepRecords: [],
    wakeRecords: [],
    ...parseSleepCompareData([]),
    dateRange2: today,
    glucoseSearchKey: 0,
    glucoseSearchType: 0,
    glucoseData: {},
    glucoseResult: { glucoseHigh: 0, glucoseLow: 0 },
    isOverYear: false,
  } as const;
}

/** All figures that screens show, whatever is known of them. */
export const completeSummary = (known?: RangeSummary) => ({ ...emptySummary(), ...known });
export type CompleteSummary = ReturnType<typeof completeSummary>;
