/** Leaves room for every unit, so that the figures of all rows end in one column. */
export const UNIT_WIDTH = 40;

/** The limit is for typing: a longer value from the service, as 55.5, shows whole. */
export const lengthOf = (value: string | number, limit: number) => Math.max(limit, String(value).length);
