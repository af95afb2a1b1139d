const FOOT = 30.48;
const INCH = 2.54;

/** Centimetres of a height in feet and inches. */
export const calHeight = (feet: number, inches: number) => feet * FOOT + inches * INCH;

/** Whole feet and inches of a height in centimetres. */
export function parseHeight(centimetres: number) {
  const feet = Math.trunc(centimetres / FOOT);
  // Without the rounding a height that was picked in inches would often come back one short.
  const rest = Number((centimetres - feet * FOOT).toFixed(10));
  const inches = Math.trunc(rest / INCH);
  return { feet, inches, sHeight: `${feet}'${inches}"` };
}

/** Length of a text in half-width units: a Chinese character takes two. */
export const calStringLength = (value: string | number | null | undefined) =>
  String(value ?? '').replace(/[^\x00-\xff]/g, '..').length;
