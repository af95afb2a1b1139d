import { useCallback, useEffect, useRef } from 'react';
import { useDispatch } from 'react-redux';
import type { Dispatch } from 'redux';
import { Subject } from 'rxjs';
import { ignoreElements, tap } from 'rxjs/operators';
import { currentSession } from '../session';
import type { Action } from './Action';
import type { AppEpic } from './requestEpic';

const answers = new Subject<Action>();

/** Tells the screens of the answers that have passed the reducers. */
export const answersEpic: AppEpic = (action$) =>
  action$.pipe(
    tap((action) => {
      if (action.request) answers.next(action);
    }),
    ignoreElements(),
  );

const answeredBy = (request: Action, { type }: Action) => {
  const stem = request.type.replace(/_REQUEST$/, '');
  return ['SUCCESS', 'FAILURE', 'CANCEL'].some((end) => type === `${stem}_${end}`);
};

/**
 * Gives the operation that sends a request, and calls `onAnswer` once with the answer to each of them. Nothing comes
 * after the screen has gone or the person has logged out.
 */
export function useRequest(onAnswer: (answer: Action) => void) {
  const dispatch = useDispatch<Dispatch<Action>>();
  const sent = useRef(new Map<Action, number>());
  const latest = useRef(onAnswer);

  useEffect(() => {
    latest.current = onAnswer;
  });
  useEffect(() => {
    const subscription = answers.subscribe((answer) => {
      const { request } = answer;
      if (!request || !answeredBy(request, answer) || !sent.current.has(request)) return;
      const session = sent.current.get(request);
      sent.current.delete(request);
      if (session === currentSession()) latest.current(answer);
    });
    return () => subscription.unsubscribe();
  }, []);

  return useCallback(
    (request: Action) => {
      sent.current.set(request, currentSession());
      dispatch(request);
    },
    [dispatch],
  );
}
