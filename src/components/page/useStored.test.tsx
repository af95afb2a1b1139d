import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { configureStore } from '../../app/store/configureStore';
import { alerts } from '../dialogs/showAlert';
import { useStored } from './useStored';

const ENDS = ['GET_REPORT_ALL_CONTENT_SUCCESS', 'GET_REPORT_FAILURE'] as const;

const hook = (onFailure?: null) => {
  const store = configureStore();
  const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;
  const ask = jest.fn();
  const { result } = renderHook(() => useStored(ask, ENDS, onFailure), { wrapper });
  // Another screen may have asked.
  const answer = (type: string, more = {}) =>
    act(() => void store.dispatch({ type, request: { type: 'GET_REPORT_REQUEST' }, ...more } as never));
  return { result, ask, answer };
};

test('a failure stands in place of what was never read, and speaks once something is on show', () => {
  const { result, ask, answer } = hook();
  expect(result.current).toMatchObject({ isShown: false, hasFailed: false });
  answer('GET_REPORT_FAILURE');
  expect(result.current).toMatchObject({ isShown: false, hasFailed: true });
  act(result.current.reload);
  expect(result.current).toMatchObject({ isShown: false, hasFailed: false });
  expect(ask).toHaveBeenCalledTimes(2);
  expect(alerts.get()).toHaveLength(0);

  answer('GET_REPORT_ALL_CONTENT_SUCCESS', { payload: {} });
  answer('GET_REPORT_FAILURE', { isTimeout: true });
  expect(alerts.get()).toHaveLength(0);
  answer('GET_REPORT_FAILURE');
  expect(alerts.get()).toHaveLength(1);
  expect(result.current).toMatchObject({ isShown: true, hasFailed: false });
});

test('where a failure empties the store, it stands in place of what was on show', () => {
  const { result, answer } = hook(null);
  answer('GET_REPORT_ALL_CONTENT_SUCCESS', { payload: {} });
  answer('GET_REPORT_FAILURE');
  expect(result.current).toMatchObject({ isShown: false, hasFailed: true });
});
