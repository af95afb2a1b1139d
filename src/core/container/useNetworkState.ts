import { useEffect, useRef } from 'react';
import { useDispatch, useSelector, useStore } from 'react-redux';
import type { Dispatch } from 'redux';
import { listenToNetwork } from '../ports/network';
import { loginInfoOf } from '../../features/login/authState';
import type { Action } from '../store/Action';
import type { RootState } from '../store/rootReducer';

/** Follows the network, and makes an offline session an online one as soon as there is a connection. */
export function useNetworkState() {
  const dispatch = useDispatch<Dispatch<Action>>();
  const { getState } = useStore<RootState>();
  const auth = useSelector((state: RootState) => state.auth);
  const isGoingOnline = useRef(false);

  // The way back has ended when the session is online, or when one of its steps has failed.
  useEffect(() => {
    if (!auth.isOfflineLogin || auth.state?.endsWith('_FAILURE')) isGoingOnline.current = false;
  }, [auth]);

  useEffect(
    () =>
      listenToNetwork((event) => {
        console.log('[handleConnectivityChange], type: ', event.type, ', details: ', event.details);
        dispatch({ type: 'ALERT_NETWORK_ERROR', payload: event });

        const { auth: now } = getState();
        if (event.type === 'none' || !now.isOfflineLogin || isGoingOnline.current) return;
        isGoingOnline.current = true;
        dispatch({ type: 'OFFLINE_TO_ONLINE_LOGIN', loginInfo: loginInfoOf(now) });
      }),
    [dispatch, getState],
  );
}
