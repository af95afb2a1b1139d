import type { Dispatch, Middleware } from 'redux';
import { AppGlobal } from '../AppGlobal';
import { endSession } from '../session';
import type { NetworkEvent } from '../ports/network';
import type { Action } from './Action';
import type { ActionType } from './actionTypes';
import type { RootState } from './RootState';

/**
 * What actions change in the session object. An action of a session that has ended never comes this far, so nothing but
 * these tables may write the session: whatever an epic does after its first `await` may be too late.
 */
export type SessionEffects<Given extends { type: ActionType }> = {
  [Type in Given['type']]?: (action: Extract<Given, { type: Type }>, state: RootState) => void;
};

type GlobalAction =
  | { type: 'LOGOUT' }
  | { type: 'LOGIN_SUCCESS'; payload?: { photo?: string | null; companyPhoto?: string | null } }
  | { type: 'ALERT_NETWORK_ERROR'; payload?: NetworkEvent };

export const globalEffects: SessionEffects<GlobalAction> = {
  LOGOUT: endSession,
  LOGIN_SUCCESS: ({ payload }) => {
    AppGlobal.userPhoto(payload?.photo, payload?.companyPhoto);
  },
  ALERT_NETWORK_ERROR: ({ payload: event }, { network }) => {
    if (event?.type === 'none') AppGlobal.disconnectedNetwork();
    else if (event || network.isConnected) AppGlobal.connectedNetwork();
  },
};

type Table = Partial<Record<ActionType, (action: Action, state: RootState) => void>>;

/** Runs the tables before anything else sees the action: moves, reducers and screens find the session as it is now. */
export const createEffectsMiddleware =
  (tables: readonly object[]): Middleware<object, RootState, Dispatch<Action>> =>
  ({ getState }) =>
  (next) =>
  (incoming) => {
    const action = incoming as Action;
    for (const table of tables as readonly Table[]) {
      try {
        table[action.type]?.(action, getState());
      } catch (error) {
        console.error('[sessionEffects] error:', error);
      }
    }
    return next(action);
  };
