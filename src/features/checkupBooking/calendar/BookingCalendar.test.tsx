import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import dayjs from 'dayjs';
import { renderScreen } from '../../../test/app';
import { playService, status } from '../../../test/service';
import { BookingCalendar } from './screens/BookingCalendar';

const EVENTS = 'client/booking/reserveEvents';
const REGISTER = 'client/booking/registerReservation';
const TIE = 'client/questionnaire/saveOrUpdateQuestionnaire';
const model = { program: { progYear: 2027 }, ruleId: 1, hospitalId: 2, progSubId: 3, isTour: false };

const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));

test('how many days ahead people can book stays on show while the next month is loaded', async () => {
  const service = playService({
    [EVENTS]: { preDays: 10, list: [{ id: 1, resvDate: '2027/01/04', resvCnt: 2, resvNum: 1 }] },
  });
  renderScreen(BookingCalendar, { params: { model } });
  await screen.findByText(/10天/);
  service.answer(EVENTS, []);
  const release = service.hold(EVENTS);
  press('下一頁');
  expect(service.count(EVENTS)).toBe(2);
  // The overlay hides it from screen readers, but everybody else sees it.
  expect(screen.getByText(/10天/, { includeHiddenElements: true })).toBeOnTheScreen();
  release();
  await act(() => screen.findByText('本月沒有可預約的時段！'));
});

test.each(['before the day is booked', 'once the questionnaire has failed'])(
  'whoever looks at something else %s finds the day booked, and books no other one',
  async (when) => {
    const [first = '', second = ''] = [15, 18].map((date) => dayjs().add(1, 'month').date(date).format('YYYY/MM/DD'));
    const list = [first, second].map((resvDate) => ({ id: resvDate, resvDate, resvCnt: 2, resvNum: 1 }));
    const service = playService({ [EVENTS]: { list }, [REGISTER]: { id: 7, resvDate: first }, [TIE]: status(500) });
    const params = { model: { ...model, companySurvey: { dnoteId: 'D1' } } };
    const { leave, comeBack } = renderScreen(BookingCalendar, { params });
    const choose = async (date: string) => {
      fireEvent.press(await screen.findByRole('button', { name: '下一頁' }));
      fireEvent.press(await screen.findByRole('button', { name: date }));
      press('確認');
    };
    const lookAway = () => {
      leave();
      comeBack();
    };
    const release = service.hold(REGISTER);
    await choose(first);
    if (when.startsWith('before')) lookAway();
    release();
    await screen.findByText('儲存失敗');
    press('確認');
    if (when.startsWith('once')) lookAway();
    await screen.findByText(new RegExp(`^${first}\\s+未送出`));
    await choose(second);
    await waitFor(() => expect(service.count(TIE)).toBe(2));
    expect(service.count(REGISTER)).toBe(1);
  },
);
