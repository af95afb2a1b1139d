import type { RangeType } from '../../core/appConstants';
import { filterRecords } from '../../core/filterRecords';
import type { DateRange } from '../charts/chartTypes';
import { spanText } from '../charts/describeChart';

type Value = number | null;
/** The lowest and the highest value. */
export type Span = readonly [low: Value, high: Value];

/** An hour, a day or a month. Heart rate has one span, blood pressure two. */
export interface DayRecord {
  x: Date;
  spans: readonly Span[];
}

/** Of two values the one to pick; null and 0 are none. */
const pick = (one: Value, other: Value, choose: typeof Math.min) => (one && other ? choose(one, other) : one || other);
const join = ([low, high]: Span, [otherLow, otherHigh]: Span): Span => [
  pick(low, otherLow, Math.min),
  pick(high, otherHigh, Math.max),
];

const dayOf = (time: Date) => new Date(time.getFullYear(), time.getMonth(), time.getDate());

/** The records within a range, newest first. Those of a day come by hour, and are put together. */
export function filterDayRecord(records: readonly DayRecord[], range: DateRange, rangeType: RangeType): DayRecord[] {
  const inside = filterRecords(records, range).reverse();
  if (rangeType !== 'day') return inside;
  const days: DayRecord[] = [];
  for (const { x: hour, spans } of inside) {
    const x = dayOf(hour);
    const last = days.at(-1);
    if (last?.x.getTime() !== x.getTime()) days.push({ x, spans });
    else last.spans = last.spans.map((span, index) => join(span, spans[index] ?? span));
  }
  return days;
}

export const NO_VALUE = '- -';
export const textOf = (span: Span) => {
  const values = span.filter((value) => value !== null);
  return values.length ? spanText(values) : NO_VALUE;
};
