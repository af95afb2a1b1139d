import * as Notifications from 'expo-notifications';
import { keyValueStore } from './keyValueStore';
import type { PushNotice } from './PushNotice';

jest.mock('expo-notifications', () => ({
  addNotificationReceivedListener: jest.fn(),
  addNotificationResponseReceivedListener: jest.fn(),
  getLastNotificationResponse: jest.fn(),
  addPushTokenListener: jest.fn(),
  getDevicePushTokenAsync: () => Promise.resolve({ data: 'token' }),
  AndroidImportance: {},
  setNotificationChannelAsync: jest.fn(),
  requestPermissionsAsync: () => Promise.resolve({ granted: false }),
}));
const { PushNotification } = jest.requireActual<typeof import('./push')>('./push');

test.each([
  ['an Android phone', { content: { body: 'Hi', data: { pushId: '7' } }, trigger: { type: 'push' } }],
  ['an iPhone', { content: { body: 'Hi', data: null }, trigger: { type: 'push', payload: { aps: {}, pushId: '7' } } }],
])('%s hands over what the service attached', (_name, request) => {
  const notices: PushNotice[] = [];
  PushNotification.doNotification((notice) => notices.push(notice));
  const receive = jest.mocked(Notifications.addNotificationReceivedListener).mock.lastCall?.[0];
  receive?.({ date: 0, request } as unknown as Notifications.Notification);
  expect(notices).toMatchObject([{ message: 'Hi', data: { pushId: '7' }, foreground: true, userInteraction: false }]);
});

test('a phone whose owner wants no messages can be registered all the same', async () => {
  await expect(PushNotification.requestPermissions()).resolves.toBeUndefined();
});

test('a tap counts once, though the phone hands it over in two ways and old ones again at later starts', async () => {
  const opened: unknown[] = [];
  const onNotice = ({ data }: PushNotice) => void opened.push(data?.pushId);
  const responseTo = (pushId: string) =>
    ({ notification: { date: 1, request: { identifier: pushId, content: { data: { pushId } } } } }) as never;
  const tap = (pushId: string) => {
    jest.mocked(Notifications.addNotificationResponseReceivedListener).mock.lastCall?.[0](responseTo(pushId));
    return new Promise(setImmediate);
  };
  const start = (pushId: string) => {
    jest.mocked(Notifications.getLastNotificationResponse).mockReturnValue(responseTo(pushId));
    jest.isolateModules(() => {
      jest.doMock('expo-notifications', () => Notifications);
      jest.doMock('./keyValueStore', () => ({ keyValueStore }));
      const next = jest.requireActual<typeof import('./push')>('./push').PushNotification;
      next.doNotification(onNotice);
      next.popInitialNotification(onNotice);
    });
    return tap(pushId);
  };
  await start('first');
  await tap('second');
  await start('first');
  await start('second');
  expect(opened).toEqual(['first', 'second']);
});

test('a token that the phone tells twice is passed on once', async () => {
  const onToken = jest.fn();
  PushNotification.doRegister(onToken);
  const tell = jest.mocked(Notifications.addPushTokenListener).mock.lastCall?.[0];
  tell?.({ type: 'android', data: 'token' });
  await new Promise(setImmediate);
  expect(onToken.mock.calls).toEqual([['token']]);
  tell?.({ type: 'android', data: 'new' });
  expect(onToken).toHaveBeenLastCalledWith('new');
});
