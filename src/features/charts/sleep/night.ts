import { scaleLinear } from 'd3-scale';
import type { DateRange } from '../chartTypes';
import { timesIn } from '../range/timeAxis';

/** The stages of a night in the order of drawing: each covers those before it. */
export const STAGES = [
  { bands: 'bedTime', color: '#FFFFFF', name: 'healthRecord.sleeping.bedtime' },
  { bands: 'sleepTime', color: '#3C259C', name: 'healthRecord.sleeping.sleepTime' },
  { bands: 'wakeTime', color: '#5AC8FA', name: 'healthRecord.sleeping.interruptionSleepTime' },
] as const;

/** The ground of the 24 hours. */
export const WHOLE_WINDOW = 'rgba(88,63,190,0.5)';

/** Lays a window along an axis. What lies outside stands at its ends. */
export const nightScale = (window: DateRange, [from, to]: readonly [number, number]) =>
  scaleLinear(window, [from, to]).clamp(true);

const HOUR = 3_600_000;

/** The start of the window, midnight, and every third hour of the clock that doesn't touch the start. */
export const nightTicks = (window: DateRange) => [
  window[0],
  ...timesIn(window, 3, 'hour').filter((time) => {
    const hours = (time.getTime() - window[0].getTime()) / HOUR;
    return hours >= 2 || (hours > 0 && time.getHours() === 0);
  }),
];
