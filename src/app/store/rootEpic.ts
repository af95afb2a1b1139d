import { merge, Observable, Subject } from 'rxjs';
import { catchError, filter, first, startWith, switchMap } from 'rxjs/operators';
import * as loginEpics from '../../features/login/loginEpics';
import * as logoutEpics from '../../features/login/logoutEpics';
import * as postLoginEpics from '../../features/login/postLoginEpics';
import * as sessionEpics from '../../features/login/sessionEpics';
import type { Action } from '../../core/store/Action';
import type { AppEpic } from '../../core/store/requestEpic';
import { answersEpic } from '../../core/store/useRequest';
import { untilLoaded } from '../../core/untilLoaded';

/** Each module takes part whole: whatever it exports is an epic. */
const epicsOf = (modules: readonly object[]) =>
  modules.flatMap((epics) => Object.values(epics as Record<string, AppEpic>));

/** A fault in one epic is logged and that epic goes on; the others never notice. */
const guarded =
  (epic: AppEpic): AppEpic =>
  (...streams) =>
    epic(...streams).pipe(
      catchError((error: unknown, again) => {
        console.error('[rootEpic] error:', error);
        return again;
      }),
    );

const together =
  (epics: readonly AppEpic[]): AppEpic =>
  (...streams) =>
    merge(...epics.map((epic) => guarded(epic)(...streams)));

/** Ends what the epics are doing at each logout, and lets them listen on. */
const endedByLogout =
  (epic: AppEpic): AppEpic =>
  (action$, ...rest) =>
    action$.pipe(
      filter(({ type }) => type === 'LOGOUT'),
      startWith(null),
      switchMap(() => epic(action$, ...rest)),
    );

/**
 * Epics whose code is fetched when the first request comes that may be theirs. What is asked until they are there waits
 * for them.
 */
function later(load: () => Promise<readonly AppEpic[]>): AppEpic {
  let loaded: AppEpic | undefined;
  return (action$, ...rest) =>
    loaded?.(action$, ...rest) ??
    new Observable((listener) => {
      const heard$ = new Subject<Action>();
      const waiting: Action[] = [];
      let hear = (action: Action): void => void waiting.push(action);
      const running = action$.subscribe((action) => hear(action));
      const isRequest = ({ type }: Action) => type.endsWith('_REQUEST');
      running.add(
        action$
          .pipe(
            first(isRequest),
            switchMap(() => untilLoaded(load)),
          )
          .subscribe((epics) => {
            loaded = together(epics);
            running.add(loaded(heard$, ...rest).subscribe(listener));
            waiting.forEach((action) => heard$.next(action));
            hear = (action) => heard$.next(action);
          }),
      );
      return running;
    });
}

/** The login's own epics are at hand from the start, those of the features a moment later. */
const sessionEpic = together([
  ...epicsOf([loginEpics, postLoginEpics, sessionEpics]),
  later(() => import('./featureEpics').then((modules) => epicsOf(Object.values(modules)))),
]);

/** The logout outlives itself; all else ends with the session. */
export const rootEpic = together([...epicsOf([logoutEpics]), endedByLogout(sessionEpic), answersEpic]);
