let number = 0;

/** Counts the logouts, so that work begun before one can be told from the work of whoever logs in next. */
export const currentSession = () => number;
export const endSession = () => {
  number += 1;
};
