type Time = number | Date;

/** The points whose `x` lies within the range, both ends included. */
export const filterRecords = <Point extends { x: Time }>(
  points: readonly Point[] | null | undefined,
  [from, to]: readonly [Time, Time],
): Point[] => (points ?? []).filter(({ x }) => Number(x) >= Number(from) && Number(x) <= Number(to));
