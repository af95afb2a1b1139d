import type { Dispatch, Middleware } from 'redux';
import { I18n } from '../../i18n/I18n';
import { AppGlobal } from '../AppGlobal';
import { openingNotice } from '../database/openingNotice';
import { HttpError } from '../http/HttpError';
import { currentSession } from '../session';
import type { Action } from './Action';
import { closeNetInfo, showNetInfo } from './netInfoActions';
import type { RootState } from './RootState';

const BANNER_TITLES: Record<string, (failure: unknown) => string | undefined> = {
  NetworkTimeout: () => I18n.t('Network.notConnectedServerMsg'),
  timeout: () => I18n.t('Network.timeout'),
  NetworkDisconnect: () => undefined,
  DatabaseClosed: openingNotice,
};

const messageOf = (payload: unknown) => (payload instanceof Error ? payload.message : undefined);

/**
 * The last step before the reducers, and the one place that treats failures: one that the banner explains is marked and
 * announced, a rejected token ends the session, and an error in a reducer never reaches whoever dispatched.
 */
export const errorHandleMiddleware: Middleware<object, RootState, Dispatch<Action>> =
  ({ dispatch, getState }) =>
  (next) =>
  (incoming) => {
    const action = incoming as Action;
    const { payload } = action;

    const handOn = (kind: string) => {
      try {
        next(action);
      } catch (error) {
        console.error(`[errorHandleMiddleware] (${kind}) Next Action Error:`, error);
      }
    };

    const bannerTitle = BANNER_TITLES[messageOf(payload) ?? ''];
    if (bannerTitle) {
      action.isTimeout = true;
      AppGlobal.disconnectedNetwork();
      if (!action.type) console.warn('[errorHandleMiddleware] Action No Defined Type:', messageOf(payload));
      handOn('timeout or NetworkTimeout');
      dispatch(showNetInfo(bannerTitle(payload)));
      return;
    }

    if (AppGlobal.token && payload instanceof HttpError) {
      console.warn(`type: ${action.type}, errorResponse:`, payload.message);
      AppGlobal.connectedNetwork();
      const { auth } = getState();
      const isRejected = payload.status === 401 && payload.session === currentSession();
      if (isRejected && auth.state !== 'LOGOUT' && auth.state !== 'LOGIN_REQUEST') {
        dispatch({ type: 'LOGOUT', isForcedLogout: true });
      } else {
        handOn('Http Request');
      }
      return;
    }

    handOn('Not Http Request');
    const isNetworkAction = !action.type || action.type === 'ALERT_NETWORK_ERROR';
    if (!isNetworkAction && AppGlobal.isNetworkConnected && getState().network.isShowNetInfo) dispatch(closeNetInfo());
  };
