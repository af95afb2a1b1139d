const GUARD_TIME = 2000;

/** A clock that was set back does not lock a button. */
export const isPressAccepted = (lastAccepted: number | undefined, now: number) =>
  lastAccepted === undefined || Math.abs(now - lastAccepted) > GUARD_TIME;
