import { range } from 'd3-array';

// Bedtimes lie on an axis of hours around midnight: the evening above it, the morning below.

/** 22 o'clock is 2, midnight 0, 1 o'clock −1, noon −12. */
const tranYValue = (hour: number) => (hour <= 12 ? -hour : 24 - hour);

/** The minutes after noon already belong to the evening. */
export function tranS(bedtime: Date) {
  const [hour, minute] = [bedtime.getHours(), bedtime.getMinutes()];
  return (hour === 12 && minute > 0 ? 12 : tranYValue(hour)) - minute / 60;
}

/** From 4 to 21 o'clock, and with an hour of room as far beyond as the bedtimes lie. */
export function getTickAndDomain(values: readonly number[]) {
  const hours = values.map(Math.ceil);
  const lower = Math.max(-12, Math.min(-4, ...hours.map((hour) => hour - 1)));
  const upper = Math.min(12, Math.max(3, ...hours.map((hour) => hour + 1)));
  return { domain: [lower, upper] as const, ticks: range(lower, upper + 1, upper - lower < 10 ? 1 : 2) };
}

/** "23:00" for 1, "04:00" for −4. */
export const createYTickFormat = (value: number) => `${String((24 - value) % 24).padStart(2, '0')}:00`;

/** Where a target bedtime lies. It goes by its hour alone; without one it is midnight. */
export const getTickAndSleep = (definedSleepTime: string | null | undefined) =>
  tranYValue(Number.parseInt(definedSleepTime?.slice(0, 2) ?? '', 10) || 0);
