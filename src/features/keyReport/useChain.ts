import { useCallback, useRef } from 'react';
import type { Action } from '../../core/store/Action';
import type { ActionType } from '../../core/store/actionTypes';
import { useAppDispatch } from '../../core/store/hooks';
import { useAnswers } from '../../core/store/useRequest';

/**
 * Gives the operation that begins a chain of requests, and calls `onEnd` with the action that ends it. The end of an
 * earlier chain, or of one that another screen began, is none of its business.
 */
export function useChain<End extends Action>(ends: readonly (End['type'] & ActionType)[], onEnd: (end: End) => void) {
  const dispatch = useAppDispatch();
  const begun = useRef<Action>(undefined);
  useAnswers<End>(ends, (end) => {
    if (end.request !== begun.current) return;
    begun.current = undefined;
    onEnd(end);
  });
  return useCallback(
    (request: Action) => {
      begun.current = request;
      dispatch(request);
    },
    [dispatch],
  );
}
