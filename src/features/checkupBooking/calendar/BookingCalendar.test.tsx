import { act, fireEvent, screen } from '@testing-library/react-native';
import { renderScreen } from '../../../test/app';
import { playService } from '../../../test/service';
import { BookingCalendar } from './screens/BookingCalendar';

const EVENTS = 'client/booking/reserveEvents';

test('how many days ahead people can book stays on show while the next month is loaded', async () => {
  const service = playService({
    [EVENTS]: { preDays: 10, list: [{ id: 1, resvDate: '2027/01/04', resvCnt: 2, resvNum: 1 }] },
  });
  const model = { program: { progYear: 2027 }, ruleId: 1, hospitalId: 2, progSubId: 3, isTour: false };
  renderScreen(BookingCalendar, { params: { model } });
  await screen.findByText(/10天/);
  service.answer(EVENTS, []);
  const release = service.hold(EVENTS);
  fireEvent.press(screen.getByRole('button', { name: '下一頁' }));
  expect(service.count(EVENTS)).toBe(2);
  // The overlay hides it from screen readers, but everybody else sees it.
  expect(screen.getByText(/10天/, { includeHiddenElements: true })).toBeOnTheScreen();
  release();
  await act(() => screen.findByText('本月沒有可預約的時段！'));
});
