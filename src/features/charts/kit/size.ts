import { ChartH, ChartW } from '../../../core/appConstants';
import { DEVICE_W } from '../../../core/deviceConstants';

/** The two forms of a range chart. */
export const chartSize = {
  full: { width: DEVICE_W, height: 300 },
  card: { width: ChartW, height: ChartH },
} as const;

/** With the room for labels: hours have a second row. */
export const sizeOf = (isSmall: boolean, hasHours: boolean, [left, right]: readonly [number, number]) =>
  isSmall
    ? { ...chartSize.card, margin: { top: 10, right, bottom: hasHours ? 45 : 25, left } }
    : { ...chartSize.full, margin: { top: 60, right, bottom: 50, left } };
