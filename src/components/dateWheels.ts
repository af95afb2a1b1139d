import type { Dayjs } from 'dayjs';

export type DateKind = 'date' | 'datetime' | 'time';
export type Unit = 'year' | 'month' | 'date' | 'hour' | 'minute';

export interface DateWheel {
  unit: Unit;
  values: number[];
}

interface Bounds {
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

const ends = (value: Dayjs, unit: Unit, minuteInterval: number): [number, number, number] => {
  if (unit === 'year') return [value.year() - YEARS_BACK, value.year() + YEARS_AHEAD, 1];
  if (unit === 'month') return [0, 11, 1];
  if (unit === 'date') return [1, value.daysInMonth(), 1];
  return unit === 'hour' ? [0, 23, 1] : [0, 59, minuteInterval];
};

/**
 * The wheels for a value, each with what may be chosen while the wheels before it stand as they do. A bound counts for a
 * wheel only where all larger units lie on it.
 */
export function dateWheels(kind: DateKind, value: Dayjs, { min, max }: Bounds, minuteInterval = 1): DateWheel[] {
  let isOnMin = min !== null && kind !== 'time';
  let isOnMax = max !== null && kind !== 'time';
  return UNITS[kind].map((unit) => {
    const [from, to, step] = ends(unit === 'year' ? (max ?? value) : value, unit, minuteInterval);
    const all = range(unit === 'year' && min ? Math.min(from, min.year()) : from, to, step);
    const values = all.filter(
      (entry) => !(isOnMin && min && entry < min.get(unit)) && !(isOnMax && max && entry > max.get(unit)),
    );
    isOnMin = isOnMin && value.get(unit) === min?.get(unit);
    isOnMax = isOnMax && value.get(unit) === max?.get(unit);
    return { unit, values };
  });
}

/** Turns one wheel. A day that the new month lacks becomes its last, and nothing leaves the bounds. */
export function turnWheel(value: Dayjs, unit: Unit, entry: number, { min, max }: Bounds): Dayjs {
  const turned =
    unit === 'year' || unit === 'month'
      ? value
          .date(1)
          .set(unit, entry)
          .date(Math.min(value.date(), value.date(1).set(unit, entry).daysInMonth()))
      : value.set(unit, entry);
  if (min && turned.isBefore(min)) return min;
  return max && turned.isAfter(max) ? max : turned;
}
