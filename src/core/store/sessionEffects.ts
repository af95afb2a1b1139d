import { AppGlobal } from '../AppGlobal';
import { endSession } from '../session';
import type { NetworkEvent } from '../ports/network';
import type { Action } from './Action';
import type { ActionType } from './actionTypes';
import type { RootState } from './rootReducer';

/** What an action changes in the session object, done right before the reducers see it. */
export type SessionEffects = Partial<Record<ActionType, (action: Action, state: RootState) => void>>;

interface Photos {
  photo?: string | null;
  companyPhoto?: string | null;
}

export const globalEffects: SessionEffects = {
  LOGOUT: endSession,
  LOGIN_SUCCESS: ({ payload }) => {
    const { photo, companyPhoto } = (payload ?? {}) as Photos;
    AppGlobal.userPhoto(photo, companyPhoto);
  },
  ALERT_NETWORK_ERROR: ({ payload }, { network }) => {
    const event = payload as NetworkEvent | undefined;
    if (event?.type === 'none') AppGlobal.disconnectedNetwork();
    else if (event || network.isConnected) AppGlobal.connectedNetwork();
  },
};
