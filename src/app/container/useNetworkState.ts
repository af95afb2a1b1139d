import { useEffect, useRef } from 'react';
import { listenToNetwork, type NetworkEvent, readNetwork } from '../../core/ports/network';
import { changeOfflineToOnlineLogin } from '../../features/login/authActions';
import { loginInfoOf } from '../../features/login/authState';
import { useAppDispatch, useAppSelector, useAppStore } from '../../core/store/hooks';
import { hearAnswers } from '../../core/store/useRequest';

/** A network often shows up before the service can be reached through it. Each try waits twice as long as the last. */
const FIRST_PAUSE = 5000;

/** Follows the network, and makes an offline session an online one as soon as there is a connection. */
export function useNetworkState() {
  const dispatch = useAppDispatch();
  const { getState } = useAppStore();
  const isOfflineLogin = useAppSelector(({ auth }) => auth.isOfflineLogin);
  const isGoingOnline = useRef(false);

  useEffect(() => {
    isGoingOnline.current = false;
  }, [isOfflineLogin]);

  useEffect(() => {
    let timer: ReturnType<typeof setTimeout> | undefined;
    let pause = FIRST_PAUSE;
    const goOnline = ({ type }: NetworkEvent) => {
      const { auth } = getState();
      if (type === 'none' || !auth.isOfflineLogin || isGoingOnline.current) return;
      isGoingOnline.current = true;
      dispatch(changeOfflineToOnlineLogin(loginInfoOf(auth)));
    };
    const stopListening = listenToNetwork((event) => {
      console.log('[handleConnectivityChange], type: ', event.type, ', details: ', event.details);
      dispatch({ type: 'ALERT_NETWORK_ERROR', payload: event });
      pause = FIRST_PAUSE;
      goOnline(event);
    });
    const stopHearing = hearAnswers(({ type, request }) => {
      if (request?.type !== 'OFFLINE_TO_ONLINE_LOGIN' || !type.endsWith('_FAILURE')) return;
      isGoingOnline.current = false;
      clearTimeout(timer);
      timer = setTimeout(() => void readNetwork().then(goOnline), pause);
      pause *= 2;
    });
    return () => {
      clearTimeout(timer);
      stopListening();
      stopHearing();
    };
  }, [dispatch, getState]);
}
