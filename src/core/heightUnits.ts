const upTo = (last: number) => Array.from({ length: last + 1 }, (_, value) => value);

/** The wheels of the height picker in US units. */
export const FEET = upTo(9);
export const INCHES = upTo(11);
