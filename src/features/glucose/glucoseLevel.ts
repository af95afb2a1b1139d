export type Level = 'low' | 'normal' | 'high';

/** On a threshold a value is beyond it. Without thresholds every value is normal. */
export function levelOf(value: number, low?: number, high?: number): Level {
  if (high !== undefined && value >= high) return 'high';
  return low !== undefined && value <= low ? 'low' : 'normal';
}
