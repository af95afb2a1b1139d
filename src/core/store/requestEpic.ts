import type { Epic } from 'redux-observable';
import { defer, from, of } from 'rxjs';
import { catchError, filter, map, mergeMap } from 'rxjs/operators';
import { refusePage } from '../http/appService';
import type { Action, RequestStem } from './Action';
import { ActionTypes, type ActionType } from './actionTypes';
import type { RootState } from './rootReducer';

export type AppEpic = Epic<Action, Action, RootState>;

/**
 * One step: answers each action of the given types with the action that `run` gives, or with that of `fail`. The answer
 * carries the request that began it all, however many steps lie between. A logout ends it, since the root epic then
 * starts all epics anew.
 */
export const stepEpic =
  <Request extends Action>(
    types: ActionType | readonly ActionType[],
    run: (action: Request, state: RootState) => Promise<Action>,
    fail: (error: unknown, action: Request) => Action,
  ): AppEpic =>
  (action$, state$) =>
    action$.pipe(
      filter((action): action is Request => [types].flat().includes(action.type)),
      mergeMap((action) =>
        defer(() => from(run(action, state$.value))).pipe(
          catchError((error: unknown) => of(fail(error, action))),
          map((answer): Action => ({ ...answer, request: action.request ?? action })),
        ),
      ),
    );

/** The types of a request whose names are no plain triple. */
interface Names {
  request: ActionType;
  success: ActionType;
  failure: ActionType;
}

interface Options {
  /** What an empty answer means. */
  empty?: 'failure' | 'success';
  /** Lets an answer that is no JSON count; usually it is an error page. */
  plainText?: boolean;
}

const triple = (stem: RequestStem): Names => ({
  request: ActionTypes[`${stem}_REQUEST`],
  success: ActionTypes[`${stem}_SUCCESS`],
  failure: ActionTypes[`${stem}_FAILURE`],
});

const check = (answer: unknown, { empty = 'failure', plainText = false }: Options) => {
  if ((answer === null || answer === undefined) && empty === 'failure') throw new Error('The answer is empty');
  return plainText ? answer : refusePage(answer);
};

/** The way of every plain request: calls the service, and answers with the success or the failure. */
export const requestEpic = <Request extends Action>(
  names: RequestStem | Names,
  call: (request: Request, state: RootState) => Promise<unknown>,
  options: Options = {},
): AppEpic => {
  const { request, success, failure } = typeof names === 'string' ? triple(names) : names;
  return stepEpic<Request>(
    request,
    async (action, state) => ({ type: success, payload: check(await call(action, state), options) }),
    (payload) => ({ type: failure, payload }),
  );
};
