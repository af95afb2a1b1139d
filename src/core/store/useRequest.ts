import { useCallback, useEffect, useRef } from 'react';
import { Subject } from 'rxjs';
import { ignoreElements, tap } from 'rxjs/operators';
import { currentSession } from '../session';
import { useLatest } from '../useLatest';
import type { Action } from './Action';
import type { ActionType } from './actionTypes';
import { useAppDispatch } from './hooks';
import type { AnswerOf, AppEpic, RequestEpic, RequestOf } from './requestEpic';

const answers = new Subject<Action>();

/** Tells the screens of the answers that have passed the reducers. */
export const answersEpic: AppEpic = (action$) =>
  action$.pipe(
    tap((action) => {
      if (action.request) answers.next(action);
    }),
    ignoreElements(),
  );

/** Calls back with each answer until it is told to stop. */
export const hearAnswers = (listener: (answer: Action) => void) => {
  const subscription = answers.subscribe(listener);
  return () => subscription.unsubscribe();
};

export const answeredBy = (request: Action, { type }: Action) => {
  const stem = request.type.replace(/_REQUEST$/, '');
  return ['SUCCESS', 'FAILURE', 'CANCEL'].some((end) => type === `${stem}_${end}`);
};

type AnyRequestEpic = RequestEpic<never, unknown>;

interface Options {
  /** For saves: people learn how they ended though they have left the screen; `onAnswer` is told that they have. */
  outlivesScreen?: boolean;
}

/**
 * Gives the operation that sends a request, and calls `onAnswer` once with the answer to each of them. Nothing comes
 * after the screen has gone or the person has logged out. The epic that answers gives the types:
 * `useRequest<typeof getThingsEpic>(…)`.
 */
export function useRequest<Sender extends AnyRequestEpic>(
  onAnswer: (answer: AnswerOf<Sender>, hasLeft: boolean) => void,
  { outlivesScreen = false }: Options = {},
) {
  const dispatch = useAppDispatch();
  const sent = useRef(new Map<Action, number>());
  const latest = useLatest(onAnswer);

  useEffect(() => {
    const waiting = sent.current;
    let isGone = false;
    const stop = hearAnswers((answer) => {
      const { request } = answer;
      if (request && answeredBy(request, answer) && waiting.has(request)) {
        const session = waiting.get(request);
        waiting.delete(request);
        if (session === currentSession()) latest.current(answer as AnswerOf<Sender>, isGone);
      }
      // A logout leaves requests without an answer.
      if (isGone && ![...waiting.values()].includes(currentSession())) stop();
    });
    return () => {
      isGone = true;
      if (!outlivesScreen || waiting.size === 0) stop();
    };
  }, [latest, outlivesScreen]);

  return useCallback(
    (request: RequestOf<Sender>) => {
      const action = request as Action;
      sent.current.set(action, currentSession());
      dispatch(action);
    },
    [dispatch],
  );
}

/**
 * Hears the answers of the given types, whoever asked: what other screens have changed, and the end of chains whose last
 * action has another name. `request` of an answer tells which question it belongs to.
 */
export function useAnswers<Given extends Action>(
  types: readonly (Given['type'] & ActionType)[],
  onAnswer: (answer: Given) => void,
) {
  const heard = useLatest({ types, onAnswer });
  useEffect(
    () =>
      hearAnswers((answer) => {
        const { types: wanted, onAnswer: tell } = heard.current;
        if ((wanted as readonly ActionType[]).includes(answer.type)) tell(answer as Given);
      }),
    [heard],
  );
}
