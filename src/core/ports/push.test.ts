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
let next: typeof PushNotification;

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

test('a tap counts once, though the phone hands it over in two ways and again at the next start', async () => {
  const response = { notification: { date: 1, request: { identifier: 'a', content: { data: { pushId: '7' } } } } };
  jest.mocked(Notifications.getLastNotificationResponse).mockReturnValue(response as never);
  const onNotice = jest.fn();
  const start = ({ doNotification, popInitialNotification }: typeof PushNotification) => {
    doNotification(onNotice);
    popInitialNotification(onNotice);
    jest.mocked(Notifications.addNotificationResponseReceivedListener).mock.lastCall?.[0](response as never);
    return new Promise(setImmediate);
  };
  await start(PushNotification);
  expect(onNotice).toHaveBeenCalledTimes(1);
  jest.isolateModules(() => {
    jest.doMock('expo-notifications', () => Notifications);
    jest.doMock('./keyValueStore', () => ({ keyValueStore }));
    next = jest.requireActual<typeof import('./push')>('./push').PushNotification;
  });
  await start(next);
  expect(onNotice).toHaveBeenCalledTimes(1);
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
