import * as Notifications from 'expo-notifications';
import type { PushNotice } from './PushNotice';

/** iPhones keep what our own service attached in the payload; `data` is for messages sent through Expo. */
const dataOf = ({ content, trigger }: Notifications.NotificationRequest): PushNotice['data'] =>
  content.data ?? (trigger && 'payload' in trigger ? trigger.payload : undefined);

const noticeOf = ({ request }: Notifications.Notification, userInteraction: boolean): PushNotice => ({
  message: request.content.body ?? undefined,
  data: dataOf(request),
  foreground: !userInteraction,
  userInteraction,
});

export const PushNotification = {
  /** A no is fine: the service tells phones apart by their token, which also those have that show no messages. */
  requestPermissions: async () => {
    // Android 13 and later ask the person only once the app has a channel.
    await Notifications.setNotificationChannelAsync('default', {
      name: 'TOLVY',
      importance: Notifications.AndroidImportance.HIGH,
    });
    await Notifications.requestPermissionsAsync();
  },
  /** Calls back with the token under which push messages reach this phone, now and when it changes. */
  doRegister: (onToken: (token: string) => void) => {
    const subscription = Notifications.addPushTokenListener(({ data }) => onToken(String(data)));
    void Notifications.getDevicePushTokenAsync().then(
      ({ data }) => onToken(String(data)),
      (error: unknown) => console.warn('Notification[doRegister] error:', error),
    );
    return () => subscription.remove();
  },
  /** The message by which the app was opened, if any. */
  popInitialNotification: (onNotice: (notice: PushNotice | null) => void) => {
    const response = Notifications.getLastNotificationResponse();
    onNotice(response ? noticeOf(response.notification, true) : null);
  },
  doNotification: (onNotice: (notice: PushNotice) => void) => {
    const subscriptions = [
      Notifications.addNotificationReceivedListener((notification) => onNotice(noticeOf(notification, false))),
      Notifications.addNotificationResponseReceivedListener(({ notification }) =>
        onNotice(noticeOf(notification, true)),
      ),
    ];
    return () => subscriptions.forEach((subscription) => subscription.remove());
  },
  setBadgesCount: (count: number) => void Notifications.setBadgeCountAsync(Math.max(0, count)),
  decreaseBadgesCount: () =>
    void Notifications.getBadgeCountAsync().then((count) => Notifications.setBadgeCountAsync(Math.max(0, count - 1))),
};
