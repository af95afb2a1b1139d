import type { Dispatch, Middleware, Reducer } from 'redux';
import type { Action } from './Action';

let reset: ((keys: unknown) => void) | undefined;
let snapshot: Record<string, unknown> = {};

/** Remembers how the slices began, and lets screens put some of them back to that. Changes no action. */
export const resetMiddleware: Middleware<object, object, Dispatch<Action>> = ({ dispatch, getState }) => {
  snapshot = getState() as Record<string, unknown>;
  reset = (payload) => dispatch({ type: 'RESET_STATE', payload });
  return (next) => (action) => next(action);
};

/** Puts slices back to their start values, given their keys. */
export const resetReduxState = (keys: readonly string[] | { stateKeys: readonly string[] }) => reset?.(keys);

const keysOf = (payload: unknown): string[] => {
  const keys = Array.isArray(payload) ? payload : (payload as { stateKeys?: unknown } | null | undefined)?.stateKeys;
  if (Array.isArray(keys)) return keys.map(String);
  throw new Error('Expected the arg to be a array or an object which has a array-type property named `stateKeys`');
};

/** Handles the reset itself and leaves all else to the given reducer. */
export const composeRootReducer =
  <State extends object>(reducer: Reducer<State, Action>): Reducer<State, Action> =>
  (state, action) => {
    if (action.type !== 'RESET_STATE' || !state) return reducer(state, action);
    const keys = keysOf(action.payload).filter((key) => Object.hasOwn(snapshot, key));
    return { ...state, ...Object.fromEntries(keys.map((key) => [key, snapshot[key]])) };
  };
