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

const onNotice = jest.fn<void, [PushNotice]>();
const told = () => {
  const ids = onNotice.mock.calls.map(([{ data }]) => data?.pushId);
  onNotice.mockClear();
  return ids;
};
/** The phone hands over a tap in two ways. */
async function start(tapped?: string) {
  jest.isolateModules(() => {
    jest.doMock('expo-notifications', () => Notifications);
    jest.doMock('./keyValueStore', () => ({ keyValueStore }));
    next = jest.requireActual<typeof import('./push')>('./push').PushNotification;
  });
  jest.mocked(Notifications.getLastNotificationResponse).mockReturnValue(tapped ? responseTo(tapped) : null);
  next.doNotification(onNotice);
  void next.popInitialNotification(onNotice);
  if (tapped) await tap(tapped);
  await new Promise(setImmediate);
}
const responseTo = (pushId: string) =>
  ({ notification: { date: 1, request: { identifier: pushId, content: { data: { pushId } } } } }) as never;
function tap(pushId: string) {
  jest.mocked(Notifications.addNotificationResponseReceivedListener).mock.lastCall?.[0](responseTo(pushId));
  return new Promise(setImmediate);
}

test('a tap counts once, though the phone hands it over in two ways and again at later starts', async () => {
  await start('first');
  await tap('second');
  expect(told()).toEqual(['first', 'second']);
  await start('first');
  await start('second');
  expect(told()).toEqual([]);
});

test('a tap by which people come back outlives a new start of the app that follows at once, and no later one', async () => {
  await start();
  await tap('third');
  await next.keepTap();
  told();
  await start();
  expect(told()).toEqual(['third']);
  const clock = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 60_000);
  await next.keepTap();
  await start();
  clock.mockRestore();
  expect(told()).toEqual([]);
});

test('a tap that opens a window in which the app only starts anew counts in the next one, once', async () => {
  for (const expected of [['fourth'], []]) {
    await start();
    jest.mocked(Notifications.getLastNotificationResponse).mockReturnValue(responseTo('fourth'));
    await next.keepTap();
    await start();
    expect(told()).toEqual(expected);
  }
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
