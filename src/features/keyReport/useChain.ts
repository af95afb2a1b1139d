import { useCallback, useRef } from 'react';
import type { Action } from '../../core/store/Action';
import type { ActionType } from '../../core/store/actionTypes';
import { useAppDispatch } from '../../core/store/hooks';
import { hearAnswerTo } from '../../core/store/useRequest';
import { useLatest } from '../../core/useLatest';

/**
 * Gives the operation that begins a chain of requests, and calls `onEnd` with the action that ends it, also after the
 * screen has gone. Only the last chain counts.
 */
export function useChain<End extends Action>(ends: readonly (End['type'] & ActionType)[], onEnd: (end: End) => void) {
  const dispatch = useAppDispatch();
  const latest = useLatest(onEnd);
  const stop = useRef<() => void>(undefined);
  return useCallback(
    (request: Action) => {
      stop.current?.();
      stop.current = hearAnswerTo(
        request,
        (end) => latest.current(end as End),
        (_request, { type }) => (ends as readonly ActionType[]).includes(type),
      );
      dispatch(request);
    },
    [dispatch, ends, latest],
  );
}
