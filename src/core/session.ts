import { AppGlobal } from './AppGlobal';

let number = 0;
let ended = { token: '', url: AppGlobal.url };

/** Counts the logouts, so that work begun before one can be told from the work of whoever logs in next. */
export const currentSession = () => number;

/** Empties the session object at once; what is still to be told to the service goes by `endedSession`. */
export const endSession = () => {
  number += 1;
  ended = { token: AppGlobal.token ?? '', url: AppGlobal.url };
  AppGlobal.setToken('');
  AppGlobal.resetUser();
};

/** Token and address of the session that ended last. */
export const endedSession = () => ended;
