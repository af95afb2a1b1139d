import { defer, of, timer } from 'rxjs';
import { catchError, exhaustMap, filter, map, mergeMap } from 'rxjs/operators';
import { endedSession } from '../../core/session';
import type { Action } from '../../core/store/Action';
import { type AppEpic, requestEpic } from '../../core/store/requestEpic';
import { doLogout, type EndedSession } from './authService';
import { blankStoredToken } from './storedRecords';

const PAUSE = 200;

interface LogoutRequest extends Action {
  type: 'LOGOUT_REQUEST';
  session: EndedSession;
}

/** Forgets the stored token first. A logout that the service forced needs no word to it; another one while this runs is none. */
export const deleteTokenFromStorageEpic: AppEpic = (action$) =>
  action$.pipe(
    filter(({ type }) => type === 'LOGOUT'),
    exhaustMap(({ isForcedLogout }) => {
      const request: LogoutRequest = { type: 'LOGOUT_REQUEST', session: endedSession() };
      return defer(blankStoredToken).pipe(
        mergeMap(() => timer(PAUSE)),
        map((): Action => (isForcedLogout ? { type: 'LOGOUT_SUCCESS' } : request)),
        catchError((error: unknown) => {
          console.error('[deleteTokenFromStorageEpic] error:', error);
          return of(request);
        }),
      );
    }),
  );

export const logoutEpic = requestEpic('LOGOUT', ({ session }: LogoutRequest) => doLogout(session));
