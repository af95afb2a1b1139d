import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import dayjs from 'dayjs';
import { renderScreen } from '../../../test/app';
import { playService, status } from '../../../test/service';
import { BookingCalendar } from './screens/BookingCalendar';

// No midnight falls into these tests.
jest.useFakeTimers({ now: new Date().setHours(12), advanceTimers: true });

const mockOpenStep = jest.fn<void, [step: string, params: object]>();
jest.mock('../useBookingSteps', () => ({
  useBookingSteps: () => mockOpenStep,
  useStepBack: jest.fn(),
  goToStep: (...step: [string, object]) => mockOpenStep(...step),
}));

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

test('whoever has booked a checkup before reads which one, and gets there', async () => {
  const [day, former] = [15, 18].map((date) => dayjs().add(1, 'month').date(date).format('YYYY/MM/DD'));
  playService({
    [EVENTS]: { list: [{ id: 1, resvDate: day, resvCnt: 2, resvNum: 1 }] },
    [REGISTER]: { id: 7, resvDate: former, duplicated: true },
  });
  renderScreen(BookingCalendar, { params: { model } });
  fireEvent.press(await screen.findByRole('button', { name: '下一頁' }));
  fireEvent.press(await screen.findByRole('button', { name: day }));
  press('確認');
  await screen.findByText('重複預約');
  await screen.findByText(new RegExp(`^${former}`));
  press('預約單內容');
  expect(mockOpenStep.mock.lastCall).toMatchObject(['BookingContent', { model: { companySurvey: { resvId: 7 } } }, {}]);
});

describe('a day that is booked while its questionnaire cannot be tied', () => {
  const [first = '', second = ''] = [15, 18].map((date) => dayjs().add(1, 'month').date(date).format('YYYY/MM/DD'));
  const open = () => {
    const list = [first, second].map((resvDate) => ({ id: resvDate, resvDate, resvCnt: 2, resvNum: 1 }));
    const service = playService({ [EVENTS]: { list }, [REGISTER]: { id: 7, resvDate: first }, [TIE]: status(500) });
    const params = { model: { ...model, companySurvey: { dnoteId: 'D1' } } };
    return { service, ...renderScreen(BookingCalendar, { params }) };
  };
  const book = async () => {
    fireEvent.press(await screen.findByRole('button', { name: '下一頁' }));
    fireEvent.press(await screen.findByRole('button', { name: first }));
    press('確認');
  };

  test('is named in the calendar, which offers no other one', async () => {
    open();
    await book();
    await screen.findByText('儲存失敗');
    press('確認');
    await screen.findByText(new RegExp(`^${first}\\s+未送出`));
    expect(screen.getByRole('button', { name: second })).toBeDisabled();
    expect(screen.getByRole('button', { name: '確認' })).toBeEnabled();
  });

  test.each(['before it is booked', 'once the questionnaire has failed'])(
    'is shown in the list to whoever looks at something else %s, and comes back for another one',
    async (when) => {
      const { service, leave, comeBack } = open();
      const lookAway = () => {
        leave();
        comeBack();
      };
      const release = service.hold(REGISTER);
      await book();
      if (when.startsWith('before')) lookAway();
      release();
      await screen.findByText('儲存失敗');
      if (when.startsWith('once')) lookAway();
      await waitFor(() => expect(mockOpenStep.mock.lastCall?.[0]).toBe('BookingList'));
    },
  );
});
