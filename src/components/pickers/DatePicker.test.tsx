import { fireEvent, render, screen, within } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { I18n } from '../../i18n/I18n';
import { spoken } from '../../i18n/spokenNames';
import { DatePicker } from './DatePicker';
import { inApp } from '../overlay/inApp';

beforeEach(() => jest.useFakeTimers({ now: new Date(2026, 11, 22, 15, 20) }));
afterEach(() => jest.useRealTimers());

function open(props: ComponentProps<typeof DatePicker>) {
  const onDateChange = jest.fn();
  render(inApp(<DatePicker name="Birthday" onDateChange={onDateChange} {...props} />));
  fireEvent.press(screen.getByRole('button', { name: /^Birthday/ }));
  return onDateChange;
}
const wheelOf = (unit: Parameters<typeof spoken>[0]) => screen.getByRole('adjustable', { name: spoken(unit) });
const turn = (unit: Parameters<typeof spoken>[0], actionName: string) =>
  fireEvent(wheelOf(unit), 'accessibilityAction', { nativeEvent: { actionName } });
const confirm = () => fireEvent.press(screen.getByRole('button', { name: I18n.t('common.confirm2') }));

test.each<[string, ComponentProps<typeof DatePicker>, string]>([
  ['the format wins over the mode', { mode: 'dateUSCU', format: 'YYYY-MM-DD', date: '2026-03-31' }, '2026-02-28'],
  ['a date and time', { mode: 'datetimeUSCU', date: '03/31/2026 08:05' }, '02/28/2026 08:05'],
  ['what is no date counts as none', { date: '2026/02/31' }, '2026/11/22'],
  ['a later date than allowed', { date: '2027/06/10', maxDate: '2026/12/01' }, '2026/11/01'],
])('the month before is reported: %s', (_, props, text) => {
  const onDateChange = open(props);
  turn('month', 'decrement');
  expect(onDateChange).not.toHaveBeenCalled();
  confirm();
  expect(onDateChange.mock.calls).toEqual([[text, expect.any(Date)]]);
});

test('whoever steps a wheel on and confirms at once gets that step, not the place where the wheel was put', () => {
  const onDateChange = open({ date: '2026/03/31' });
  const [row] = within(wheelOf('date')).getAllByText('31', { includeHiddenElements: true });
  fireEvent.scroll(row!, { nativeEvent: { contentOffset: { y: 30 * 44 } } });
  turn('date', 'decrement');
  expect(wheelOf('date')).toHaveAccessibilityValue({ text: '30' });
  const button = screen.getByRole('button', { name: I18n.t('common.confirm2') });
  fireEvent(button, 'startShouldSetResponderCapture');
  fireEvent.press(button);
  expect(onDateChange.mock.calls).toEqual([['2026/03/30', expect.any(Date)]]);
});
