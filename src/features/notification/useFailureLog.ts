import type { Action } from '../../core/store/Action';
import type { ActionType } from '../../core/store/actionTypes';
import { useAppStore } from '../../core/store/hooks';
import { useAnswers } from '../../core/store/useRequest';

/** Writes to the console what people aren't told. */
export function useFailureLog(screen: string, failures: readonly ActionType[]) {
  const store = useAppStore();
  useAnswers<Action>(failures, () => console.warn(`${screen}:`, store.getState().notification.errorMsg));
}
