import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { AccessibilityInfo } from 'react-native';
import { I18n } from '../../i18n/I18n';
import { askFirst } from '../dialogs/showAlert';
import { DatePicker } from '../pickers/DatePicker';
import { inApp } from './inApp';

const send = jest.spyOn(AccessibilityInfo, 'sendAccessibilityEvent').mockImplementation();
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/** What the screen reader was led to since the last time. */
function ledTo() {
  act(() => void jest.advanceTimersByTime(1000));
  const names = send.mock.calls.map(([view]) => {
    const { props } = view as unknown as { props: Record<string, string> };
    return props['aria-label'] ?? props.accessibilityLabel;
  });
  send.mockClear();
  return names;
}
const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));

test('whoever can’t see is led into what a button opens, and back to the button', () => {
  render(inApp(<DatePicker name="Birthday" date="2026/03/31" />));
  expect(ledTo()).toEqual([]);
  press('Birthday 2026/03/31');
  expect(ledTo()).toEqual(['Birthday']);
  act(() => askFirst('Sure?', () => {}));
  expect(ledTo()).toEqual(['Sure?']);
  press(I18n.t('common.confirm'));
  expect(ledTo()).toEqual(['Birthday']);
  press(I18n.t('common.cancel'));
  expect(ledTo()).toEqual(['Birthday 2026/03/31']);
});
