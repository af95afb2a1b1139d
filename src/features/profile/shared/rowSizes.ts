/** Leaves room for every unit, so that the figures of all rows end in one column. */
export const UNIT_WIDTH = 40;
