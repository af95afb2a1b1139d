import * as Notifications from 'expo-notifications';
import type { PushNotice } from './PushNotice';

jest.mock('expo-notifications', () => ({
  addNotificationReceivedListener: jest.fn(),
  addNotificationResponseReceivedListener: jest.fn(),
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
