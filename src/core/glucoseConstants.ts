/** When a glucose value was measured. The lists below go by the same order. */
export const GLUCOSE_TYPES = [
  'Glucose_WakeUp',
  'Glucose_Bed',
  'Glucose_MidNight',
  'Glucose_MealBefore',
  'Glucose_MealAfter',
  'Glucose_ExerciseBefore',
  'Glucose_ExerciseAfter',
  'Glucose_Other',
] as const;
export type GlucoseType = (typeof GLUCOSE_TYPES)[number];

/** The settings that say whether a type is shown. */
export const GLUCOSE_SHOW_TYPES = [
  'ShowSchedule_Wakeup',
  'ShowSchedule_Bed',
  'ShowSchedule_MidNight',
  'ShowSchedule_MealBefore',
  'ShowSchedule_MealAfter',
  'ShowSchedule_ExerciseBefore',
  'ShowSchedule_ExerciseAfter',
  'ShowSchedule_Other',
] as const;

export const GLUCOSE_COLORS = [
  '#FFCC00',
  '#9013FE',
  '#610AAD',
  '#60C2AD',
  '#126B65',
  '#0080D9',
  '#114CC4',
  '#7ED321',
] as const;

/** The items of the glucose settings, by group. */
export const GLUCOSE_DISPLAY_ITEMS = {
  Memo: GLUCOSE_SHOW_TYPES,
  DailySchedule: ['Wakeup', 'Bed', 'Breakfast', 'Lunch', 'Dinner'],
  BloodThreshold: ['LowGlucose', 'HighGlucose'],
} as const;
