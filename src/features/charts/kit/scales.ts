/** The end of a scale: the smallest multiple of a step that reaches a value, but at least the floor. */
export const topOf = (value: number, floor: number, step: number) => Math.ceil(Math.max(value, floor) / step) * step;

export const quarters = (top: number) => [0, 1, 2, 3, 4].map((quarter) => (quarter * top) / 4);

/** The end of a scale of steps: by the hour, or by the day. */
export const stepTop = (steps: number, isHourly: boolean) =>
  isHourly ? topOf(steps, 2000, 500) : topOf(steps, 16_000, 4000);
