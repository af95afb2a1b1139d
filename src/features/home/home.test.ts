/** @jest-environment ./scripts/zoneEnvironment.js */
import dayjs from 'dayjs';
import { configureStore } from '../../app/store/configureStore';
import { waitFor } from '@testing-library/react-native';
import { dropped, playService, status } from '../../test/service';
import type { ActivityReservation } from '../reservations/activityReservation';
import type { HealthReservation } from '../reservations/healthReservation';
import type { VisitReservation } from '../reservations/visitReservation';
import { dayOf, parseCalendarItems, TYPES } from './calendarItems';
import { fetchBookCalendarList } from './homeActions';

const checkup = (id: string, state: string, resvDate: string) => ({ id, status: state, resvDate }) as HealthReservation;
const visit = (id: string, visitDate: string) => ({ id, visitDate }) as VisitReservation;
const joined = (defineId: string, endDate: number, relationship_type: string, more = {}) =>
  ({ defineId, endDate, relationship_type, statusName: 'ok', ...more }) as ActivityReservation;

declare const setTimeZone: (zone: string) => void;

test.each(['Asia/Taipei', 'America/New_York'])('what is coming up, in %s', (zone) => {
  setTimeZone(zone);
  const today = new Date(2026, 11, 20, 9).getTime();
  const items = parseCalendarItems(
    [
      checkup('past', 'CR-APPROVE', '2026/11/02'),
      checkup('done', 'CR-FINISH', '2026/12/21'),
      checkup('new', 'CR-APPLY', '2027/01/03'),
    ],
    [
      visit('yesterday', '2026-12-19'),
      visit('today', '2026-12-20'),
      visit('last', '2027-01-03'),
      visit('later', '2027-01-04'),
    ],
    [
      joined('over', new Date(2026, 11, 19, 22).getTime(), 'self'),
      joined('walk', new Date(2026, 11, 20, 8).getTime(), 'self'),
      joined('walk', new Date(2026, 11, 20, 8).getTime(), 'family', { relationship: '父親' }),
      joined('walk', new Date(2026, 11, 20, 8).getTime(), 'colleague', { status: 'ACTIVITY-INVITEX' }),
      joined('cancelled', new Date(2026, 11, 21).getTime(), 'self', { status: 'ACTIVITY-CANCEL' }),
      joined('refused', new Date(2026, 11, 21).getTime(), 'self', { status: 'ACTIVITY-REJECT' }),
    ],
    today,
  );
  expect(items.map(({ _id }) => _id).sort()).toEqual(['last', 'new', 'past', 'today', 'walk']);
  expect(items.find(({ _id }) => _id === 'walk')).toMatchObject({
    joins: ['self', '父親'],
    joinStatusNames: ['ok', 'ok'],
  });
  // Checkups come before visits of the same day, and both stand under their own date.
  expect(items.slice(-2).map((item) => [item._type, dayOf(item).format('YYYY-MM-DD')])).toEqual([
    [TYPES.HEALTH, '2027-01-03'],
    [TYPES.SERVICE, '2027-01-03'],
  ]);
});

test('what came is shown, whatever the other calls answered', async () => {
  const service = playService({
    'client/booking/userResvList': [{ id: 1, status: 'CR-APPLY', resvDate: dayjs().format('YYYY/MM/DD') }],
    'client/visit/resvInfoThisYear': status(500),
    'client/activity/getReservationBySysDate': null,
  });
  const store = configureStore();
  const home = () => store.getState().home;
  const fetched = async () => {
    store.dispatch(fetchBookCalendarList());
    await waitFor(() => expect(home().isLoadingCalendar).toBe(false));
  };
  await fetched();
  expect(home()).toMatchObject({
    calendarItems: [{ _id: '1' }],
    errorCalendar: expect.stringContaining('500') as unknown,
  });

  // When nothing comes at all, the list stays.
  for (const path of ['client/booking/userResvList', 'client/activity/getReservationBySysDate'])
    service.answer(path, dropped);
  await fetched();
  expect(home().calendarItems).toHaveLength(1);
  expect(store.getState().network.isShowNetInfo).toBe(true);
});
