/*
 * Covers the choice of days by `bookableDays` and what `BookableMonth` draws from it. The first
 * test passes a fixed time, whereas the second runs on the real clock and therefore uses days in
 * 2099.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import dayjs from 'dayjs';
import { Text } from '../text/Text';
import { bookableDays } from './bookableDays';
import { BookableMonth } from './BookableMonth';

test('a month offers each of its own days once, and none that is over', () => {
  const day = (date: string, isSpecial?: boolean) => ({ date, isSpecial });
  const days = [
    day('2026/12/21'),
    day('2026/12/22'),
    day('2026-12-24', true),
    day('2026-12-24'),
    day('2026-12-24', true),
    day('2026/12/30', true),
    day('2027/01/01'),
    day(''),
  ];
  // At 23:00 on the 22nd that day still counts, while the 21st is over. The 24th comes three times
  // and is offered once, as a plain day; the date in January and the empty one drop out.
  const offered = bookableDays(days, '2026-12', dayjs('2026-12-22T23:00'));
  expect(offered.map(({ number, isSpecial }) => [number, isSpecial])).toEqual([
    [22, false],
    [24, false],
    [30, true],
  ]);
  // The plain entry is handed back, not the special one listed before it.
  expect(offered[1]?.day).toBe(days[3]);
});

test('a month that could not be loaded offers nothing of the former one', () => {
  const onDay = jest.fn();
  const onRetry = jest.fn();
  const month = { onMonth: jest.fn(), onDay, onRetry, emptyText: 'No days', days: [{ date: '2099/03/05' }] };
  const slots = <Text>Slots</Text>;
  const show = (state: object) => (
    <BookableMonth {...month} month="2099-03" chosen="" {...state}>
      {slots}
    </BookableMonth>
  );
  const { rerender } = render(show({}));
  fireEvent.press(screen.getByRole('button', { name: '2099/03/05' }));
  expect(onDay).toHaveBeenCalledWith(month.days[0]);
  expect(screen.queryByText('Slots')).toBeNull();
  rerender(show({ chosen: '2099-03-05' }));
  screen.getByText('Slots');

  // The chosen day is in March, so April must show neither it nor its slots.
  rerender(show({ month: '2099-04', chosen: '2099-03-05' }));
  screen.getByText('No days');
  // The days are still passed in here, so the failure alone has to hide them.
  rerender(show({ chosen: '2099-03-05', hasFailed: true }));
  expect(screen.queryByText('Slots')).toBeNull();
  expect(screen.queryByText('No days')).toBeNull();
  fireEvent.press(screen.getByRole('button', { name: '再試一次' }));
  expect(onRetry).toHaveBeenCalled();
});
