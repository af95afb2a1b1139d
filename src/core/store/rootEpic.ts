import { merge } from 'rxjs';
import { catchError, filter, startWith, switchMap } from 'rxjs/operators';
import { languageEpics } from '../../features/language/languageEpics';
import { biometricsEpics } from '../../features/biometrics/biometricsEpics';
import { loginEpics } from '../../features/login/loginEpics';
import { logoutEpics } from '../../features/login/logoutEpics';
import { postLoginEpics } from '../../features/login/postLoginEpics';
import { sessionEpics } from '../../features/login/sessionEpics';
import { initSetupEpics } from '../../features/login/setup/initSetupEpics';
import { profileEpics } from '../../features/profile/profileEpics';
import type { AppEpic } from './requestEpic';
import { answersEpic } from './useRequest';

/** All epics of the features, in the order in which they hear of an action. */
const featureEpics: readonly AppEpic[] = [
  ...loginEpics,
  ...postLoginEpics,
  ...sessionEpics,
  ...profileEpics,
  ...initSetupEpics,
  ...languageEpics,
  ...biometricsEpics,
];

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
export const endedByLogout =
  (epic: AppEpic): AppEpic =>
  (action$, ...rest) =>
    action$.pipe(
      filter(({ type }) => type === 'LOGOUT'),
      startWith(null),
      switchMap(() => epic(action$, ...rest)),
    );

/** The logout outlives itself; all else ends with the session. */
export const rootEpic = together([...logoutEpics, endedByLogout(together(featureEpics)), answersEpic]);
