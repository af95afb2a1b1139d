import { act, screen, waitFor } from '@testing-library/react-native';
import dayjs from 'dayjs';
import { ask, renderScreen } from '../../test/app';
import { playService } from '../../test/service';
import { cancelActivityRegisterAction } from '../activities/activityActions';
import { BookCalendar } from './components/BookCalendar';

jest.mock('react-native-webview', () => ({ WebView: () => null }));

const LIST = 'client/activity/getReservationBySysDate';
const Calendar = () => <BookCalendar top={0}>{null}</BookCalendar>;

test('it is asked for again after a change of who takes part, and on another day', async () => {
  jest.useFakeTimers({ advanceTimers: true });
  const [startDate, endDate] = [0, 2].map((days) => dayjs().add(days, 'day').valueOf());
  const walk = { defineId: 1, name: 'A walk', startDate, endDate, relationship_type: 'self', status: 'ACTIVITY-WAIT' };
  const service = playService({ [LIST]: [walk], 'client/activity/doCancel/7': null });
  const { store } = renderScreen(Calendar);
  await screen.findByText('A walk');

  service.answer(LIST, [{ ...walk, status: 'ACTIVITY-CANCEL' }]);
  await act(async () => void (await ask(store, cancelActivityRegisterAction(7))));
  await waitFor(() => expect(screen.queryByText('A walk')).toBeNull());

  service.answer(LIST, [{ ...walk, name: 'A run' }]);
  jest.setSystemTime(dayjs().add(1, 'day').valueOf());
  await act(() => jest.advanceTimersByTimeAsync(60_000));
  await screen.findByText('A run');
  expect(service.count(LIST)).toBe(3);
});
