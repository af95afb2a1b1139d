import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { dropped, playService } from '../../test/service';
import type { NetworkEvent } from '../../core/ports/network';
import { configureStore } from '../store/configureStore';
import { useNetworkState } from './useNetworkState';

let report: (event: NetworkEvent) => void = () => undefined;
jest.mock('../../core/ports/network', () => ({
  listenToNetwork: (onChange: typeof report) => {
    report = onChange;
    return jest.fn();
  },
  readNetwork: () => Promise.resolve({ type: 'wifi' }),
}));

test('an offline session goes online once, and tries again while the service is out of reach', async () => {
  jest.useFakeTimers();
  const service = playService({ 'api/authenticate/type': dropped });
  const tries = () => service.count('api/authenticate/type');
  const store = configureStore();
  const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;
  renderHook(useNetworkState, { wrapper });
  act(() => report({ type: 'wifi' }));
  act(() => void store.dispatch({ type: 'OFFLINE_AUTO_LOGIN_SUCCESS', accountUID: 'amy' }));
  act(() => report({ type: 'none' }));
  expect(store.getState().auth.isOfflineLogin).toBe(true);

  act(() => report({ type: 'wifi' }));
  act(() => report({ type: 'cellular' }));
  for (const [seconds, count] of [
    [4, 1],
    [2, 2],
    [8, 2],
    [2, 3],
  ] as const) {
    await act(() => jest.advanceTimersByTimeAsync(seconds * 1000));
    expect(tries()).toBe(count);
  }
});
