import type { Epic } from 'redux-observable';
import { of } from 'rxjs';
import { catchError, filter, map, mergeMap, startWith, switchMap, take, takeUntil } from 'rxjs/operators';
import { EmptyAnswer, refusePage } from '../http/appService';
import type { Action, Answer, Names, RequestStem, RequestTypeOf } from './Action';
import type { ActionType } from './actionTypes';
import type { RootState } from './RootState';

export type AppEpic = Epic<Action, Action, RootState>;

/** An epic that knows which requests it takes and how it answers them. */
export interface RequestEpic<Request, Given> extends AppEpic {
  /** For the compiler alone. */
  readonly carries?: (request: Request) => Given;
}

/** What an epic answers, and what all epics of a module do. */
export type AnswerOf<Given> =
  Given extends RequestEpic<never, infer Made> ? (unknown extends Made ? never : Made) : never;
export type AnswersOf<Module> = Module extends unknown
  ? { [Name in keyof Module]: AnswerOf<Module[Name]> }[keyof Module]
  : never;
export type RequestOf<Given> = Given extends RequestEpic<infer Request, unknown> ? Request : never;

interface StepOptions {
  /** Actions that drop a call under way; its answer then never comes. */
  abandonedBy?: readonly ActionType[];
  /** Changes that begin a reading under way anew: it may say what was there before them. */
  renewedBy?: readonly ActionType[];
}

/**
 * One step: answers each action of the given types with the action that `run` gives, or with that of `fail`. The answer
 * carries the request that began it all, however many steps lie between. A logout ends it, since the root epic then
 * starts all epics anew.
 */
export const stepEpic =
  <Request extends Action, Done extends Action, Failed extends Action>(
    types: ActionType | readonly ActionType[],
    run: (action: Request, state: RootState) => Promise<Done>,
    fail: (error: unknown, action: Request) => Failed,
    { abandonedBy = [], renewedBy = [] }: StepOptions = {},
  ): RequestEpic<Request, (Done | Failed) & { request: Action }> =>
  (action$, state$) => {
    const heard = (wanted: readonly ActionType[]) => action$.pipe(filter(({ type }) => wanted.includes(type)));
    return heard([types].flat()).pipe(
      mergeMap((given) => {
        const action = given as Request;
        return heard(renewedBy).pipe(
          startWith(null),
          switchMap(() => run(action, state$.value)),
          catchError((error: unknown) => of(fail(error, action))),
          take(1),
          map((answer) => ({ ...answer, request: action.request ?? action })),
          takeUntil(heard(abandonedBy)),
        );
      }),
    );
  };

interface Failed<Type extends ActionType> extends Action {
  type: Type;
}

/** How a step fails; after an empty answer with null. */
export const failedAs =
  <Type extends ActionType>(type: Type) =>
  (error: unknown): Failed<Type> => ({ type, payload: error instanceof EmptyAnswer ? null : error });

interface Options<Empty> extends StepOptions {
  /** What an empty answer means. */
  empty?: Empty;
  /** Lets a page count; usually it comes from something between the phone and the service. */
  plainText?: boolean;
}

type Emptiness = 'failure' | 'success';
type Full<Value, Empty extends Emptiness> = Empty extends 'success' ? Value : NonNullable<Value>;

const namesOf = (names: RequestStem | Names) =>
  typeof names === 'string'
    ? ({ request: `${names}_REQUEST`, success: `${names}_SUCCESS`, failure: `${names}_FAILURE` } as Names)
    : names;

/**
 * The way of every plain request: calls the service, and answers with the success or the failure. After an empty answer
 * the failure carries null.
 */
export function requestEpic<
  const Given extends RequestStem | Names,
  Value,
  Request extends { type: RequestTypeOf<Given> } = { type: RequestTypeOf<Given> },
  Empty extends Emptiness = 'failure',
>(
  names: Given,
  call: (request: Request, state: RootState) => Promise<Value>,
  { empty, plainText = false, ...step }: Options<Empty> = {},
): RequestEpic<Request, Answer<Given, Full<Value, Empty>, Request>> {
  const { request, success, failure } = namesOf(names);
  const epic = stepEpic(
    request,
    async (action: Action, state): Promise<Action> => {
      const answer = await call(action as unknown as Request, state);
      if ((answer === null || answer === undefined) && empty !== 'success') throw new EmptyAnswer();
      return { type: success, payload: plainText ? answer : refusePage(answer) };
    },
    failedAs(failure),
    step,
  );
  return epic as AppEpic;
}
