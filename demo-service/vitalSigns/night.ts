/*
 * Draws a person's night from chance seeded by the person and the day: its start, its end and the
 * stages between. The order of the draws is part of the result, so a draw added or moved changes
 * the numbers that come after it.
 */
import { chance } from './random';
import { DAY, habitsOf, isWeekend, type Person } from './habits';

export interface Stage {
  start: number;
  end: number;
  isAwake: boolean;
}

/** The night that ends on a day, whose local midnight is given in seconds. */
export function nightOf(person: Person, day: number, midnight: number) {
  const { between, about, happens } = chance(person.uid, 'night', day);
  const { bedTime, sleep } = habitsOf(person);
  const isLate = happens(0.05);
  const free = isWeekend(day) ? 45 : 0;
  const bed = Math.round(bedTime + about(40) + free + (isLate ? 100 : 0));
  const length = Math.round(sleep + about(50) + free - (isLate ? 80 : 0));
  const start = midnight + bed * 60;
  const end = start + length * 60;

  const stages: Stage[] = [];
  // A stage begins where the last one ended and is cut at the end of the night, so there are no
  // gaps; one without length is dropped.
  const add = (minutes: number, isAwake: boolean) => {
    const from = stages.at(-1)?.end ?? start;
    const to = Math.min(from + Math.round(minutes) * 60, end);
    if (to > from) stages.push({ start: from, end: to, isAwake });
  };
  add(between(5, 25), true);
  for (let times = Math.floor(between(1, 4)); times > 0; times--) {
    add(between(80, 170), false);
    add(between(3, 15), true);
  }
  // Asks for the whole length and lets the cut in `add` fill just what is left.
  add(length, false);
  return { start, end, stages };
}

const lunarCalendar = new Intl.DateTimeFormat('en-u-ca-chinese', { day: 'numeric', timeZone: 'UTC' });
export const lunarDay = (day: number) => lunarCalendar.format(day * DAY * 1000);
