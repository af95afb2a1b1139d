import { act, renderHook } from '@testing-library/react-native';
import { takeBackButton } from './backButton';
import { useIsBackTaken, useSystemBack } from './systemBack';

jest.mock('./backButton', () => ({ takeBackButton: jest.fn() }));
const pressBack = () => jest.mocked(takeBackButton).mock.lastCall?.[0]();

test('back goes to what lies on top, then to the latest, and past everybody when nobody wants it', () => {
  const calls: string[] = [];
  const overlay = renderHook(() => useSystemBack(() => calls.push('overlay'), true, 'overlay'));
  const former = renderHook(() => useSystemBack(() => calls.push('former')));
  const latest = renderHook(
    ({ isActive }: { isActive: boolean }) => useSystemBack(() => calls.push('latest'), isActive),
    {
      initialProps: { isActive: true },
    },
  );
  const navigator = renderHook(() => useSystemBack(() => calls.push('navigator'), true, 'navigator'));

  expect(pressBack()).toBe(true);
  overlay.unmount();
  pressBack();
  latest.rerender({ isActive: false });
  pressBack();
  former.unmount();
  pressBack();
  navigator.unmount();
  expect(pressBack()).toBe(false);
  expect(calls).toEqual(['overlay', 'latest', 'former', 'navigator']);
});

test('an iPhone may swipe back unless the screen on top wants something else', () => {
  const swipe = renderHook(useIsBackTaken);
  renderHook(() => useSystemBack(() => undefined, true, 'navigator'));
  expect(swipe.result.current).toBe(false);
  const screen = renderHook(() => useSystemBack(() => undefined));
  expect(swipe.result.current).toBe(true);
  act(() => screen.unmount());
  expect(swipe.result.current).toBe(false);
});
