import { defer, of, timer } from 'rxjs';
import { catchError, exhaustMap, filter, map, mergeMap } from 'rxjs/operators';
import type { Action } from '../../core/store/Action';
import { type AppEpic, requestEpic } from '../../core/store/requestEpic';
import { doLogout } from './authService';
import { blankStoredToken } from './storedRecords';

const PAUSE = 200;

/** Forgets the stored token first. A logout that the service forced needs no word to it; another one while this runs is none. */
export const deleteTokenFromStorageEpic: AppEpic = (action$) =>
  action$.pipe(
    filter(({ type }) => type === 'LOGOUT'),
    exhaustMap(({ isForcedLogout }) =>
      defer(blankStoredToken).pipe(
        mergeMap(() => timer(PAUSE)),
        map((): Action => ({ type: isForcedLogout ? 'LOGOUT_SUCCESS' : 'LOGOUT_REQUEST' })),
        catchError((error: unknown) => {
          console.error('[deleteTokenFromStorageEpic] error:', error);
          return of<Action>({ type: 'LOGOUT_REQUEST' });
        }),
      ),
    ),
  );

export const logoutEpic = requestEpic('LOGOUT', doLogout);

export const logoutEpics = [deleteTokenFromStorageEpic, logoutEpic];
