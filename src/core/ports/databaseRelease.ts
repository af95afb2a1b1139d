/** Phones let go of a file with the app that had it open. */
export const untilReleased = () => Promise.resolve();
