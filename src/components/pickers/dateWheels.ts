import dayjs, { type Dayjs } from 'dayjs';

export type DateKind = 'date' | 'datetime' | 'time';
export type Unit = 'year' | 'month' | 'date' | 'hour' | 'minute';

export interface DateWheel {
  unit: Unit;
  values: number[];
}

export interface Bounds {
  min: Dayjs | null;
  max: Dayjs | null;
}

const YEARS_BACK = 120;
const YEARS_AHEAD = 10;

const range = (from: number, to: number, step = 1) =>
  Array.from({ length: Math.floor((to - from) / step) + 1 }, (_, at) => from + at * step);

const UNITS: Record<DateKind, readonly Unit[]> = {
  date: ['year', 'month', 'date'],
  datetime: ['year', 'month', 'date', 'hour', 'minute'],
  time: ['hour', 'minute'],
};

function years(value: Dayjs, { min, max }: Bounds) {
  const thisYear = dayjs().year();
  return range(
    Math.min(value.year(), min?.year() ?? thisYear - YEARS_BACK),
    Math.max(value.year(), max?.year() ?? thisYear + YEARS_AHEAD),
  );
}

/** The value, or the bound that it lies beyond. */
export function keepWithin(value: Dayjs, { min, max }: Bounds) {
  if (min && value.isBefore(min)) return min;
  return max && value.isAfter(max) ? max : value;
}

/**
 * The wheels for a value, each with what may be chosen while the wheels before it stand as they do. A bound counts for a
 * wheel only where all larger units lie on it.
 */
export function dateWheels(kind: DateKind, value: Dayjs, bounds: Bounds, minuteInterval = 1): DateWheel[] {
  const all: Record<Unit, number[]> = {
    year: years(value, bounds),
    month: range(0, 11),
    date: range(1, value.daysInMonth()),
    hour: range(0, 23),
    minute: range(0, 59, minuteInterval),
  };
  let { min, max } = bounds;
  return UNITS[kind].map((unit) => {
    const [from, to] = [min?.get(unit) ?? -Infinity, max?.get(unit) ?? Infinity];
    if (value.get(unit) !== from) min = null;
    if (value.get(unit) !== to) max = null;
    return { unit, values: all[unit].filter((entry) => entry >= from && entry <= to) };
  });
}
