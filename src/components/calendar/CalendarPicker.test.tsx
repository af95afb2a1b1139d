/*
 * Walks the picker through one week's choice, from opening to confirming, and then through a
 * second showing that is cancelled. The callbacks are mocks, so the test can tell a choice that
 * was merely pressed from one that was reported.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { I18n } from '../../i18n/I18n';
import { spoken } from '../../i18n/spokenNames';
import { CalendarPicker } from './CalendarPicker';
import { inApp } from '../overlay/inApp';

// Months count from 0, so this is 22 December 2026, a Tuesday.
beforeEach(() => jest.useFakeTimers({ now: new Date(2026, 11, 22, 15) }));
afterEach(() => jest.useRealTimers());

const button = (name: string | RegExp) => screen.getByRole('button', { name });
const press = (name: string | RegExp) => fireEvent.press(button(name));

test('a period is reported when it is confirmed, and the next showing starts anew', () => {
  const onSelectDate = jest.fn();
  const onClose = jest.fn();
  const inHost = (props: Partial<ComponentProps<typeof CalendarPicker>>) =>
    inApp(
      <CalendarPicker
        isVisible
        rangeType="week"
        dateRange={[new Date(2026, 11, 6), new Date(2026, 11, 12)]}
        onSelectDate={onSelectDate}
        onClose={onClose}
        {...props}
      />,
    );
  const { rerender } = render(inHost({}));
  const done = I18n.t('common.done');
  // The given `dateRange` sets the page but is no choice yet, so there is nothing to confirm.
  expect(button(done)).toBeDisabled();
  expect(button(spoken('next'))).toBeDisabled();
  expect(button('2026/12/23')).toBeDisabled();

  // A pattern, because the name of today's cell goes on after the date.
  press(/^2026\/12\/22/);
  // The 26th has yet to come, but it belongs to the chosen week of the 20th to the 26th.
  expect(button('2026/12/26')).toBeSelected();
  press(spoken('previous'));
  screen.getByText('2026/11');
  expect(onSelectDate).not.toHaveBeenCalled();
  press(done);
  expect(onSelectDate.mock.calls).toEqual([[[new Date(2026, 11, 20), new Date(2026, 11, 26, 23, 59, 59, 999)]]]);
  expect(onClose).toHaveBeenCalledTimes(1);

  rerender(inHost({ isVisible: false }));
  rerender(inHost({}));
  // The page had been turned to November, so December shows that the state was thrown away.
  screen.getByText('2026/12');
  expect(button(done)).toBeDisabled();
  press(I18n.t('common.cancel'));
  expect(onClose).toHaveBeenCalledTimes(2);
  expect(onSelectDate).toHaveBeenCalledTimes(1);
});
