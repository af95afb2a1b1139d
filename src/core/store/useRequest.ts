import { useCallback, useEffect, useRef } from 'react';
import { Subject } from 'rxjs';
import { ignoreElements, tap } from 'rxjs/operators';
import { currentSession } from '../session';
import { useIsSeen } from '../useIsSeen';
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

/** Hears the one answer to a request, or the end of the chain that it begins, unless the person logs out before. */
export function hearAnswerTo(request: Action, onAnswer: (answer: Action) => void, isEnd = answeredBy) {
  const session = currentSession();
  const stop = hearAnswers((answer) => {
    const isOver = session !== currentSession();
    const isAnswered = answer.request === request && isEnd(request, answer);
    if (isOver || isAnswered) stop();
    if (isAnswered && !isOver) onAnswer(answer);
  });
  return stop;
}

/**
 * For what changes something. Gives the operation that sends a request, one at a time: a press while one is under way
 * sends nothing. `onAnswer` hears how each ended, also after the screen has gone, and whether people look at something else
 * by then. The epic that answers gives the types: `useRequest<typeof saveThingEpic>(…)`.
 */
export function useRequest<Sender extends AnyRequestEpic>(
  onAnswer: (answer: AnswerOf<Sender>, hasLeft: boolean) => void,
) {
  const dispatch = useAppDispatch();
  const latest = useLatest(onAnswer);
  const isSeen = useIsSeen();
  // A logout leaves requests without an answer.
  const waitingIn = useRef<number>(null);
  return useCallback(
    (request: RequestOf<Sender>) => {
      if (waitingIn.current === currentSession()) return;
      waitingIn.current = currentSession();
      hearAnswerTo(request as Action, (answer) => {
        waitingIn.current = null;
        latest.current(answer as AnswerOf<Sender>, !isSeen());
      });
      dispatch(request as Action);
    },
    [dispatch, latest, isSeen],
  );
}

/**
 * For what is only read: hears the answer to the last question, and none once the screen has gone. Null asks nothing, and
 * wants no answer any more.
 */
export function useQuestion<Sender extends AnyRequestEpic>(onAnswer: (answer: AnswerOf<Sender>) => void) {
  const dispatch = useAppDispatch();
  const latest = useLatest(onAnswer);
  const stop = useRef<() => void>(undefined);
  useEffect(() => () => stop.current?.(), []);
  return useCallback(
    (question: RequestOf<Sender> | null) => {
      stop.current?.();
      if (question === null) return;
      stop.current = hearAnswerTo(question as Action, (answer) => latest.current(answer as AnswerOf<Sender>));
      dispatch(question as Action);
    },
    [dispatch, latest],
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
