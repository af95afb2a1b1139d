import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { LOGIN_ACCOUNTS } from '../../core/appConstants';
import { AppGlobal } from '../../core/AppGlobal';
import type { PushNotice } from '../../core/ports/PushNotice';
import { setParamsFromStorage } from '../../core/storage/storage';
import { configureStore } from '../store/configureStore';
import { usePushMessages } from './usePushMessages';

jest.mock('../../core/ports/push', () => ({
  PushNotification: {
    doNotification: () => jest.fn(),
    popInitialNotification: (onNotice: (notice: PushNotice) => void) =>
      onNotice({ data: { pushId: 7 }, foreground: false, userInteraction: true }),
    decreaseBadgesCount: jest.fn(),
  },
}));

afterEach(() => AppGlobal.resetUser());

test.each([
  ['the one who was logged in', 'token of amy', 'amy', [{ pushId: 7 }]],
  ['nobody else', 'token of amy', 'ben', []],
  ['nobody after a logout', '', 'amy', []],
])('a tap that opened the app leads %s to the message once they are in', async (_who, token, uid, opened) => {
  await setParamsFromStorage(LOGIN_ACCOUNTS, { accountUID: 'amy', uniqueId: 'this-phone', token });
  const store = configureStore();
  const dispatch = jest.spyOn(store, 'dispatch');
  const messages = () =>
    dispatch.mock.calls.flatMap(([{ type, params }]) => (type === 'NOTIFICATION_DETAIL' ? [params] : []));
  renderHook(usePushMessages, {
    wrapper: ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>,
  });
  const reachHome = () =>
    act(async () => {
      AppGlobal.setUser({ uid });
      store.dispatch({ type: 'HOME', request: { type: 'AUTO_LOGIN' } });
      await new Promise(setImmediate);
    });
  expect(messages()).toEqual([]);
  await reachHome();
  await reachHome();
  expect(messages()).toEqual(opened);
});
