/*
 * Checks which hours get a tick when a window of 24 hours starts at different times of day.
 */
import { nightTicks } from './night';

test.each([
  ['18:00', '18 21 0 3 6 9 12 15 18'],
  ['16:00', '16 18 21 0 3 6 9 12 15'],
  ['22:00', '22 0 3 6 9 12 15 18 21'],
  // Midnight always stands there, however near.
  ['23:00', '23 0 3 6 9 12 15 18 21'],
  ['17:00', '17 21 0 3 6 9 12 15'],
])('a night that is shown from %s on', (start, hours) => {
  // Without a zone the text is read as local time, which getHours gives back.
  const from = new Date(`2026-12-18T${start}`);
  const ticks = nightTicks([from, new Date(from.getTime() + 86_400_000)]);
  expect(ticks.map((time) => time.getHours()).join(' ')).toBe(hours);
});
