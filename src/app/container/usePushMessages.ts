import { useCallback, useEffect, useRef, useState } from 'react';
import { AppGlobal } from '../../core/AppGlobal';
import { PushNotification } from '../../core/ports/push';
import type { PushNotice } from '../../core/ports/PushNotice';
import { currentSession } from '../../core/session';
import { useAppDispatch, useAppSelector } from '../../core/store/hooks';
import { useAnswers } from '../../core/store/useRequest';
import { fetchUnReadMessageCount } from '../../features/home/homeActions';
import { findReader } from '../../features/login/storedLogin';
import { isPastSetup } from './isPastSetup';
import { type PushMessage, readNotice } from './pushNotice';

const BANNER_TIME = 4000;

/** The message that the push banner shows, if any, and what a tap on it does. */
export function usePushMessages() {
  const dispatch = useAppDispatch();
  // A logout changes the store, and whoever comes next must not see what was meant for somebody else.
  const session = useAppSelector(currentSession);
  const [banner, setBanner] = useState<{ message: PushMessage; session: number } | null>(null);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);

  const doOpenNotification = useCallback(
    ({ pushId }: PushMessage) => {
      clearTimeout(timer.current);
      setBanner(null);
      PushNotification.decreaseBadgesCount();
      dispatch({ type: 'NOTIFICATION_DETAIL', params: { pushId } });
    },
    [dispatch],
  );

  // A tap also opens the app. Its message waits for the end of the login, and is for nobody else.
  const early = useRef<{ message: PushMessage; reader: Promise<string | null> }>(undefined);
  useAnswers(['HOME', 'OFFLINE_AUTO_LOGIN_SUCCESS'], () => {
    const tap = early.current;
    early.current = undefined;
    const { uid } = AppGlobal;
    void tap?.reader.then((reader) => {
      if (reader === uid && uid === AppGlobal.uid) doOpenNotification(tap.message);
    });
  });

  useEffect(() => {
    const handleNotification = (message: PushMessage) => {
      if (message.userInteraction) {
        if (isPastSetup()) doOpenNotification(message);
        else early.current = { message, reader: findReader() };
      } else if (message.foreground && isPastSetup()) {
        clearTimeout(timer.current);
        setBanner({ message, session: currentSession() });
        timer.current = setTimeout(() => setBanner(null), BANNER_TIME);
        // Home's bell outlives the banner.
        dispatch(fetchUnReadMessageCount());
      }
    };
    const receive = (notice: PushNotice) => {
      const message = readNotice(notice);
      if (!message) return;
      if (message.badge) PushNotification.setBadgesCount(message.badge);
      handleNotification(message);
    };
    const stop = PushNotification.doNotification(receive);
    PushNotification.popInitialNotification(receive);
    return () => {
      stop();
      clearTimeout(timer.current);
    };
  }, [dispatch, doOpenNotification]);

  return { shown: banner?.session === session ? banner.message : null, doOpenNotification };
}
