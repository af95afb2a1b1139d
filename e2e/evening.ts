const hoursWest = ((new Date().getUTCHours() + 16) % 24) - 12;

/**
 * Where it is eight in the evening: in the night there are no readings of the day yet. The demo service counts its days
 * there, too, when it is set as `TZ`.
 */
export const EVENING = `Etc/GMT${hoursWest < 0 ? '' : '+'}${hoursWest}`;
