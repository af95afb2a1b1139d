// Twelve hours from Greenwich it can't be told to which date a midnight belongs.
const hoursWest = Math.max(((new Date().getUTCHours() + 16) % 24) - 12, -11);

/**
 * Where it is eight in the evening: in the night there are no readings of the day yet. The demo service counts its days
 * there, too, when it is set as `TZ`.
 */
export const EVENING = `Etc/GMT${hoursWest < 0 ? '' : '+'}${hoursWest}`;
