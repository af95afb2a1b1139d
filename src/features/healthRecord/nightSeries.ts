import dayjs from 'dayjs';
import type { RangeType } from '../../core/appConstants';
import type { DateRange } from '../charts/chartTypes';
import { fetchSleepRateByRange, type SleepRateRow } from '../charts/sleep/sleepQueries';

/** The nights of a range: when somebody went to bed, the hours asleep and the quality. */
export const nightSeries = (rows: readonly SleepRateRow[], [start, end]: DateRange) => {
  const nights = rows
    .map((row) => ({ ...row, x: new Date(row.sleepDate * 1000) }))
    .filter(({ x }) => start <= x && x <= end);
  return {
    bedTimes: nights.map(({ x, inBedStartTime }) => ({ x, y: new Date(inBedStartTime * 1000) })),
    hours: nights.flatMap(({ x, sleepTotalTime }) => (sleepTotalTime === null ? [] : [{ x, y: sleepTotalTime / 60 }])),
    qualities: nights.flatMap(({ x, quality }) => (quality === null ? [] : [{ x, y: quality }])),
  };
};

/** Nights are kept by another midnight than the local one: the query reaches further than the range. */
export async function readNights(rangeType: RangeType, range: DateRange) {
  const [from, to] = [dayjs(range[0]).subtract(1, rangeType), dayjs(range[1]).add(1, rangeType)];
  return nightSeries(await fetchSleepRateByRange(from.toDate(), to.toDate(), rangeType), range);
}
