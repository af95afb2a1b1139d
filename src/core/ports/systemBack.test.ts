import { renderHook } from '@testing-library/react-native';
import { takeBackButton } from './backButton';
import { useSystemBack } from './systemBack';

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
