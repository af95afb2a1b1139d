import { useCallback, useEffect, useRef, useState } from 'react';
import { AppGlobal } from '../../core/AppGlobal';
import { PushNotification } from '../../core/ports/push';
import { type PushMessage, readNotice } from './pushNotice';
import { useAppDispatch } from '../../core/store/hooks';

const BANNER_TIME = 4000;

/** The message that the push banner shows, if any, and what a tap on it does. */
export function usePushMessages() {
  const dispatch = useAppDispatch();
  const [shown, setShown] = useState<PushMessage | null>(null);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);

  const doOpenNotification = useCallback(
    ({ pushId }: PushMessage) => {
      clearTimeout(timer.current);
      setShown(null);
      PushNotification.decreaseBadgesCount();
      dispatch({ type: 'NOTIFICATION_DETAIL', params: { pushId } });
    },
    [dispatch],
  );

  useEffect(() => {
    const handleNotification = (message: PushMessage) => {
      if (!AppGlobal.isLoggedIn) return;
      if (message.userInteraction) {
        doOpenNotification(message);
      } else if (message.foreground) {
        clearTimeout(timer.current);
        setShown(message);
        timer.current = setTimeout(() => setShown(null), BANNER_TIME);
      }
    };
    PushNotification.popInitialNotification((notice) =>
      console.log('Notification[popInitialNotification]', notice?.data?.pushId),
    );
    const stop = PushNotification.doNotification((notice) => {
      const message = readNotice(notice);
      if (!message) return;
      if (message.badge) PushNotification.setBadgesCount(message.badge);
      handleNotification(message);
    });
    return () => {
      stop();
      clearTimeout(timer.current);
    };
  }, [doOpenNotification]);

  return { shown, doOpenNotification };
}
