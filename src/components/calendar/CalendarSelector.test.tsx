/*
 * Tests the calendar without `checkDate`, so that it keeps the choice itself. The month is turned
 * by rendering again with another `month`, as an owner would do it.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { spoken } from '../../i18n/spokenNames';
import { CalendarSelector } from './CalendarSelector';

const day = (name: string) => screen.getByRole('button', { name });

test('only listed days can be chosen, and the chosen one keeps its month', () => {
  const getCurrentDate = jest.fn();
  const inMonth = (month: number) => (
    <CalendarSelector
      year={2026}
      month={month}
      validDays={[5, 15]}
      specialValidDays={[15, 20]}
      selectDate={5}
      resvDate="2026/04/01"
      getCurrentDate={getCurrentDate}
    />
  );
  const { rerender } = render(inMonth(3));
  expect(day('2026/03/05')).toBeSelected();
  expect(day('2026/03/06')).toBeDisabled();
  // The last row belongs to April, whose first day is booked.
  expect(day(`2026/04/01 ${spoken('reserved')}`)).toBeDisabled();

  // Three presses make one report: the 5th is chosen from the start, and the second press on the
  // 15th changes nothing. That day is in both lists and counts as a plain one.
  fireEvent.press(day('2026/03/05'));
  fireEvent.press(day('2026/03/15'));
  fireEvent.press(day('2026/03/15'));
  expect(getCurrentDate.mock.calls).toEqual([[{ year: 2026, month: 3, selectDate: 15, isSpecial: false }]]);

  // The choice is kept with its month, as "2026-3-15", so April's 15th stays unmarked and March's
  // is found again.
  rerender(inMonth(4));
  expect(day('2026/04/15')).not.toBeSelected();
  rerender(inMonth(3));
  expect(day('2026/03/15')).toBeSelected();

  fireEvent.press(day(`2026/03/20 ${spoken('special')}`));
  expect(getCurrentDate).toHaveBeenLastCalledWith({ year: 2026, month: 3, selectDate: 20, isSpecial: true });
  expect(day('2026/03/15')).not.toBeSelected();
});
