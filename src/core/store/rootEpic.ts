import { merge } from 'rxjs';
import { catchError, filter, startWith, switchMap } from 'rxjs/operators';
import * as biometricsEpics from '../../features/biometrics/biometricsEpics';
import * as glucoseEpics from '../../features/glucose/glucoseEpics';
import * as keyReportEpics from '../../features/keyReport/keyReportEpics';
import * as geneReportEpics from '../../features/geneReport/geneReportEpics';
import * as healthReportEpics from '../../features/healthReport/healthReportEpics';
import * as languageEpics from '../../features/language/languageEpics';
import * as loginEpics from '../../features/login/loginEpics';
import * as logoutEpics from '../../features/login/logoutEpics';
import * as postLoginEpics from '../../features/login/postLoginEpics';
import * as sessionEpics from '../../features/login/sessionEpics';
import * as initSetupEpics from '../../features/login/setup/initSetupEpics';
import * as medicineEpics from '../../features/medicine/medicineEpics';
import * as profileEpics from '../../features/profile/profileEpics';
import type { AppEpic } from './requestEpic';
import { answersEpic } from './useRequest';

/** Each module of a feature takes part whole: whatever it exports is an epic. */
const featureEpics: readonly AppEpic[] = [
  loginEpics,
  postLoginEpics,
  sessionEpics,
  profileEpics,
  initSetupEpics,
  languageEpics,
  biometricsEpics,
  glucoseEpics,
  keyReportEpics,
  medicineEpics,
  healthReportEpics,
  geneReportEpics,
].flatMap((epics) => Object.values<AppEpic>(epics));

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
export const rootEpic = together([...Object.values(logoutEpics), endedByLogout(together(featureEpics)), answersEpic]);
