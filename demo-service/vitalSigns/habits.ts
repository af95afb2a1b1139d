import { chance } from './random';

export const HOUR = 3600;
export const DAY = 86_400;

export interface Person {
  uid: string;
  /** Kilograms */
  weight: number;
}

/** What is usual for one person. Times are minutes after midnight, negative before it. */
export function habitsOf({ uid }: Person) {
  const { between } = chance(uid, 'habits');
  return {
    restingRate: between(57, 68),
    bedTime: between(-70, 15),
    sleep: between(420, 470),
    steps: between(6500, 9500),
    systolic: between(108, 124),
    diastolic: between(69, 80),
  };
}

/** Days are counted since 1970; the first one was a Thursday. */
export const isWeekend = (day: number) => [0, 6].includes((day + 4) % 7);

const PERIOD = 45;

/** Now and then the wristband lies in a drawer for a few days. */
export function isBandWorn({ uid }: Person, day: number) {
  const { between } = chance(uid, 'drawer', Math.floor(day / PERIOD));
  const first = Math.floor(between(0, PERIOD - 4));
  const days = Math.ceil(between(0, 4));
  return day % PERIOD < first || day % PERIOD >= first + days;
}
