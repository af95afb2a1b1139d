/*
 * Turns the dates in a nested value into milliseconds, and back again. The way back needs a
 * function for each shape, because a number no longer tells whether it was a date.
 */
import type { ChartPoint, DateRange, GlucoseData } from './chartTypes';

/** A record with milliseconds in place of dates. */
export type Sent<Value> = Value extends Date
  ? number
  : Value extends object
    ? { [Key in keyof Value]: Sent<Value[Key]> }
    : Value;

/** Makes route params of a summary: they hold no dates. */
export const withoutDates = <Value>(value: Value): Sent<Value> => {
  const convert = (part: unknown): unknown => {
    // Must come before the test for objects: a date has no entries of its own, and would end as an
    // empty object.
    if (part instanceof Date) return part.getTime();
    if (Array.isArray(part)) return part.map(convert);
    if (typeof part !== 'object' || part === null) return part;
    return Object.fromEntries(Object.entries(part).map(([key, entry]) => [key, convert(entry)]));
  };
  return convert(value) as Sent<Value>;
};

export const dateRangeOf = ([from, to]: Sent<DateRange>): DateRange => [new Date(from), new Date(to)];
export const pointsOf = (points: Sent<readonly ChartPoint[]>): ChartPoint[] =>
  points.map((point) => ({ ...point, x: new Date(point.x) }));
export const glucoseDataOf = (data: Sent<GlucoseData>): GlucoseData =>
  Object.fromEntries(Object.entries(data).map(([type, points]) => [type, pointsOf(points)]));
