import { act, renderHook } from '@testing-library/react-native';
import { useCountdown } from './useCountdown';

test('the wait goes on while the app sleeps', () => {
  jest.useFakeTimers();
  const { result } = renderHook(() => useCountdown(179));
  act(() => result.current.start());
  act(() => jest.advanceTimersByTime(2000));
  expect(result.current.left).toBe(177);

  jest.setSystemTime(Date.now() + 60_000);
  act(() => jest.advanceTimersByTime(1000));
  expect(result.current.left).toBe(116);
  act(() => jest.advanceTimersByTime(116_000));
  expect(result.current.left).toBe(0);
});
