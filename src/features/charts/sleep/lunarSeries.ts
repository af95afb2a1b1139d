import { range } from 'd3-array';
import type { ChartPoint } from '../chartTypes';
import type { LunarDayRow } from './sleepQueries';

/** January 2018 stands for a lunar month: its moon was dark on the first day. */
export const lunarDate = (day: number) => new Date(2018, 0, day);

const sum = (numbers: readonly number[]) => numbers.reduce((total, number) => total + number, 0);

/** How the quality of the nights of each lunar day differs from the mean of all. */
export function lunarSeries(rows: readonly LunarDayRow[]) {
  const totalNight = sum(rows.map(({ days }) => days));
  const mean = totalNight ? sum(rows.map(({ sumQuality }) => sumQuality ?? 0)) / totalNight : 0;
  const differences = rows.map(({ lunarDay, sumQuality, days }) => ({
    lunarDay,
    y: (sumQuality ?? 0) / days - mean,
  }));
  // A lunar day without nights counts as one without quality.
  const data = range(1, 31).map((day): ChartPoint => {
    return { x: lunarDate(day), y: differences.findLast(({ lunarDay }) => lunarDay === day)?.y ?? -mean };
  });

  const values = differences.map(({ y }) => y);
  const lowest = data.some(({ y }) => y === -mean) ? -mean : Math.min(-10, ...values);
  const highest = Math.max(10, ...values);
  const span = highest - lowest;
  const step = span < 50 ? 5 : span < 70 ? 10 : 20;
  const [lower, upper] = [Math.floor(lowest / step) * step, Math.ceil(highest / step) * step];
  return {
    data,
    tickValues: range(lower, upper + 1, step),
    averageQuality: Math.trunc(mean),
    totalNight,
    /** Minutes in bed. */
    totalSleepTime: sum(rows.map(({ inBedTotalTime }) => inBedTotalTime)),
  };
}
