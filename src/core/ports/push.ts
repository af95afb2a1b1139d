import * as Notifications from 'expo-notifications';
import { keyValueStore } from './keyValueStore';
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

// Android hands over old taps again with each new window of the app, also after a start. A line for each tap.
const TAPS = '@taps';
const MOST_TAPS = 50;
let taps: Promise<string> | undefined;

/** Calls back with a message that was tapped, once. */
async function tellOnce({ notification }: Notifications.NotificationResponse, onNotice: (notice: PushNotice) => void) {
  const tap = `${notification.request.identifier} ${notification.date}`;
  const former = taps ?? keyValueStore.getItem(TAPS).catch(() => null);
  taps = former.then((lines) => [...(lines?.split('\n') ?? []), tap].slice(-MOST_TAPS).join('\n'));
  if ((await former)?.split('\n').includes(tap)) return;
  onNotice(noticeOf(notification, true));
  await keyValueStore
    .setItem(TAPS, await taps)
    .catch((error: unknown) => console.warn('Notification[tap] error:', error));
}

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
    let known: unknown;
    // Whoever asks for the token hears of it as of a new one as well.
    const tell = ({ data }: Notifications.DevicePushToken) => {
      if (data !== known) onToken(String(data));
      known = data;
    };
    const subscription = Notifications.addPushTokenListener(tell);
    void Notifications.getDevicePushTokenAsync().then(tell, (error: unknown) =>
      console.warn('Notification[doRegister] error:', error),
    );
    return () => subscription.remove();
  },
  /** Calls back with the message by which the app was opened, if any. */
  popInitialNotification: (onNotice: (notice: PushNotice) => void) => {
    const response = Notifications.getLastNotificationResponse();
    if (response) void tellOnce(response, onNotice);
  },
  doNotification: (onNotice: (notice: PushNotice) => void) => {
    const subscriptions = [
      Notifications.addNotificationReceivedListener((notification) => onNotice(noticeOf(notification, false))),
      Notifications.addNotificationResponseReceivedListener((response) => void tellOnce(response, onNotice)),
    ];
    return () => subscriptions.forEach((subscription) => subscription.remove());
  },
  setBadgesCount: (count: number) => void Notifications.setBadgeCountAsync(Math.max(0, count)),
  decreaseBadgesCount: () =>
    void Notifications.getBadgeCountAsync().then((count) => Notifications.setBadgeCountAsync(Math.max(0, count - 1))),
};
