import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { AccessibilityInfo } from 'react-native';
import { I18n } from '../../i18n/I18n';
import { SuccessToast } from '../banners/SuccessToast';
import { Loading } from '../dialogs/Loading';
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

test('news that a wait has brought is told once the reader is back from a dialog, and nothing leads it away again', () => {
  const page = (isLoading: boolean, isSaved: boolean) =>
    inApp(
      <>
        <DatePicker name="Birthday" date="2026/03/31" />
        <SuccessToast isShown={isSaved} text="Saved" />
        <Loading show={isLoading} />
      </>,
    );
  const { rerender } = render(page(false, false));
  press('Birthday 2026/03/31');
  ledTo();
  const heard: string[] = [];
  send.mockImplementation(() => void heard.push('the button'));
  const tell = jest.spyOn(AccessibilityInfo, 'announceForAccessibilityWithOptions');
  tell.mockImplementation((text) => void heard.push(text));
  press(I18n.t('common.cancel'));
  rerender(page(true, false));
  act(() => void jest.advanceTimersByTime(100));
  rerender(page(false, true));
  act(() => void jest.advanceTimersByTime(2000));
  expect(heard).toEqual(['the button', 'Saved']);
});
