import { useState } from 'react';
import type { Action } from './Action';
import type { ActionType } from './actionTypes';
import { useAppSelector } from './hooks';
import type { RootState } from './RootState';
import { answeredBy } from './useRequest';

type Counts = Readonly<Partial<Record<ActionType, number>>>;

declare module './RootState' {
  interface RootState {
    /** How many requests of each type aren't answered yet. It outlives the screens that have sent them. */
    readonly underWay: Counts;
  }
}

export function underWayReducer(counts: Counts = {}, action: Action): Counts {
  const { type, request } = action;
  if (!request) return type.endsWith('_REQUEST') ? { ...counts, [type]: (counts[type] ?? 0) + 1 } : counts;
  const count = counts[request.type] ?? 0;
  // The save that ends the first setup is answered by the way home.
  const isAnswered = count > 0 && (answeredBy(request, action) || type === 'HOME');
  return isAnswered ? { ...counts, [request.type]: count - 1 } : counts;
}

/**
 * Whether anything of these types is on its way, whichever screen has sent it. Every request is answered, after a time-out
 * by its failure, but for those that a newer one abandons: never wait for them.
 */
export const isUnderWay = ({ underWay }: RootState, types: readonly ActionType[]) =>
  types.some((type) => (underWay[type] ?? 0) > 0);

export const useIsUnderWay = (...types: readonly ActionType[]) => useAppSelector((state) => isUnderWay(state, types));

/** True until what was on its way as the screen opened has been answered. */
export function useFormerChanges(types: readonly ActionType[]) {
  const isChanging = useIsUnderWay(...types);
  const [isWaiting, setWaiting] = useState(isChanging);
  if (isWaiting && !isChanging) setWaiting(false);
  return isWaiting;
}
