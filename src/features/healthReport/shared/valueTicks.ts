/** Keeps what adds up in fractions, such as 0.1 + 0.2, from passing a bound by a hair. */
const round = (value: number) => Number(value.toFixed(12));

/** A step that gives about ten ticks, from the whole numbers around the values. */
function stepOf(range: number) {
  if (range === 0) return 1;
  if (range <= 5) return range / 10;
  if (range < 10) return 1;
  const tens = 10 ** (String(range).length - 1);
  const rounded = Math.ceil(range / tens);
  return ((rounded <= 2 ? rounded : rounded <= 5 ? 5 : 10) * tens) / 10;
}

/** The marks of a chart's value axis, one more than needed at each end. The largest value counts from `leastHigh`. */
export function valueTicks(values: readonly number[], leastHigh = -10_000): number[] {
  const high = Math.ceil(Math.max(leastHigh, ...values));
  const low = Math.floor(Math.min(10_000, ...values));
  const step = stepOf(high - low);
  const ticks = [];
  for (let tick = low - step; round(tick) <= round(high + step); tick = low - step + ticks.length * step) {
    ticks.push(round(tick));
  }
  return ticks;
}

/** The room that the axis covers; it reaches down or up to 0 for values below it. */
export function valueDomain(values: readonly number[]): [number, number] {
  const ticks = valueTicks(values, 0);
  return [ticks[0] ?? 0, ticks.at(-1) ?? 0];
}

/** How far down a value's figure moves from its place over the dot, so that it stays inside the chart. */
export function labelShift(value: number, ticks: readonly number[]) {
  const count = ticks.length;
  const isUpTo = (index: number) => value <= (ticks[index] ?? 0);
  if (value >= (ticks[count - 3] ?? 0)) return 60;
  if (count > 3 ? isUpTo(2) : value <= 0) return -30;
  return isUpTo(Math.round(count / 2)) ? -10 : 0;
}
