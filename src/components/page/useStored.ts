import { useCallback, useEffect, useState } from 'react';
import { type Action, isFailure } from '../../core/store/Action';
import type { ActionType } from '../../core/store/actionTypes';
import { useAnswers } from '../../core/store/useRequest';
import { useLatest } from '../../core/useLatest';
import { tellFailure } from '../dialogs/showAlert';

/**
 * The twin of `useLoaded` for a slice that takes several calls, or that other screens load, too. Asks as the screen opens;
 * any answer that ends a load counts, whoever asked. Until the first one `isShown` is false: what the store still holds
 * belongs to an earlier visit. With null in place of `onFailure` a failure takes away what was on show.
 */
export function useStored(
  ask: () => void,
  ends: readonly ActionType[],
  onFailure: ((answer: Action) => void) | null = tellFailure,
) {
  const [stage, setStage] = useState<'opening' | 'failed' | 'shown'>('opening');
  const latest = useLatest(ask);

  useAnswers<Action>(ends, (answer) => {
    if (!isFailure(answer)) setStage('shown');
    else if (stage === 'shown' && onFailure) onFailure(answer);
    else setStage('failed');
  });

  const reload = useCallback(() => {
    setStage((before) => (before === 'shown' ? before : 'opening'));
    latest.current();
  }, [latest]);
  useEffect(reload, [reload]);

  return { isShown: stage === 'shown', hasFailed: stage === 'failed', reload };
}
