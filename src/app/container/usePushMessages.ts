import { useCallback, useEffect, useRef, useState } from 'react';
import { PushNotification } from '../../core/ports/push';
import { currentSession } from '../../core/session';
import { useAppDispatch, useAppSelector } from '../../core/store/hooks';
import { fetchUnReadMessageCount } from '../../features/home/homeActions';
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

  useEffect(() => {
    const handleNotification = (message: PushMessage) => {
      if (!isPastSetup()) return;
      if (message.userInteraction) {
        doOpenNotification(message);
      } else if (message.foreground) {
        clearTimeout(timer.current);
        setBanner({ message, session: currentSession() });
        timer.current = setTimeout(() => setBanner(null), BANNER_TIME);
        // Home's bell outlives the banner.
        dispatch(fetchUnReadMessageCount());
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
  }, [dispatch, doOpenNotification]);

  return { shown: banner?.session === session ? banner.message : null, doOpenNotification };
}
