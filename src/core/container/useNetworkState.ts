import { useEffect, useRef } from 'react';
import { listenToNetwork } from '../ports/network';
import { loginInfoOf } from '../../features/login/authState';
import { useAppDispatch, useAppStore } from '../store/hooks';

/** Follows the network, and makes an offline session an online one as soon as there is a connection. */
export function useNetworkState() {
  const dispatch = useAppDispatch();
  const { getState, subscribe } = useAppStore();
  const isGoingOnline = useRef(false);

  // The way back has ended when the session is online, or when one of its steps has failed. Nothing is drawn by it, so
  // it listens to the store: a selector of the session would draw the whole app anew with each key of the login.
  useEffect(() => {
    let { auth } = getState();
    return subscribe(() => {
      if (auth === getState().auth) return;
      ({ auth } = getState());
      if (!auth.isOfflineLogin || auth.state?.endsWith('_FAILURE')) isGoingOnline.current = false;
    });
  }, [getState, subscribe]);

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
