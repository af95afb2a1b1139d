/** The vital signs, by the numbers under which screens and records name them. */
export const TYPE_INDEX = { heartRate: 0, bloodPressure: 1, activity: 2, sleep: 3, glucose: 4 } as const;
export type VitalSign = keyof typeof TYPE_INDEX;
export type TypeIndex = (typeof TYPE_INDEX)[VitalSign];

/** The colour of each vital sign, by `TYPE_INDEX`. */
export const BACKGROUND_COLOR = ['#EB5677', '#EE6F6F', '#568BEB', '#7356EB', '#CA4B4B'] as const;
