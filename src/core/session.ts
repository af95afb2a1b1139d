import { AppGlobal } from './AppGlobal';

let number = 0;
let ended = { token: '', url: AppGlobal.url };

/** Tells work that was begun in a session from the work of whoever logs in next. */
export const currentSession = () => number;

/** Forgets a login that broke off, and what it still waits for. The next one may be somebody else's. */
export const beginSession = () => {
  number += 1;
  AppGlobal.setToken('');
  AppGlobal.resetUser(AppGlobal.url);
};

/** Empties the session object at once; what is still to be told to the service goes by `endedSession`. */
export const endSession = () => {
  number += 1;
  ended = { token: AppGlobal.token ?? '', url: AppGlobal.url };
  AppGlobal.setToken('');
  AppGlobal.resetUser();
};

/** Token and address of the session that ended last. */
export const endedSession = () => ended;
