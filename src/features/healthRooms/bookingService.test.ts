import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import dayjs from 'dayjs';
import { configureStore } from '../../app/store/configureStore';
import { ask, renderScreen } from '../../test/app';
import { playService, status } from '../../test/service';
import type { VisitReservation } from '../reservations/visitReservation';
import { refusalOfSlot } from './bookingLock';
import {
  cancelBKServiceAction,
  getBKServiceDataAction,
  getBKServiceFactoryAction,
  initBookingCalendarPage,
  makeBKServiceAction,
} from './bookingServiceActions';
import { isWaitingForVisits } from './bookingServiceReducer';
import { BookingNewCase } from './screens/BookingNewCase';
import { BookingService } from './screens/BookingService';
import { BookingServiceCalendar } from './screens/BookingServiceCalendar';
import { daysOfMonth, firstDays } from './visitQuery';
import type { EarlierVisit, RoomSetting, VisitTimeSlot } from './visitService';
import { stageOf } from './visitStage';

// No midnight falls into these tests.
jest.useFakeTimers({ now: new Date().setHours(12), advanceTimers: true });

const slot: VisitTimeSlot = {
  id: 7,
  visitDate: '2026-06-10',
  startTime: '18:00',
  endTime: '18:30',
  period: '3',
  doctorName: '王醫師',
  remainCnt: 1,
};
const open: RoomSetting = {
  isResvCheck: false,
  isWriteRecord: true,
  lockTimes: 3,
  lockDays: '7',
  resvFinalTime: '',
  notice: '',
  contact: '',
};
const strict = { ...open, isResvCheck: true };
const visit = (status: string, isFinished: boolean | null = null): EarlierVisit => ({ status, isFinished });
const missed = visit('VISIT-NONFINISH');

const UNCHECKED = /未報到的預約/;
const SURVEY = /滿意度問卷/;

test.each<[string, EarlierVisit[], RoomSetting, RegExp | null]>([
  ['nothing counts where earlier visits are not looked at', [visit('VISIT-APPLY'), missed, missed, missed], open, null],
  ['an open visit speaks before a survey', [visit('VISIT-CHECKED', false), visit('VISIT-APPLY')], strict, UNCHECKED],
  ['a survey is owed after a recorded visit', [visit('VISIT-CHECKED', false)], strict, SURVEY],
  ['but not after one that only took place', [visit('VISIT-FINISH', false)], strict, null],
  ['where nothing is recorded it is', [visit('VISIT-FINISH', false)], { ...strict, isWriteRecord: false }, SURVEY],
  ['an answered or missing survey is none', [visit('VISIT-CHECKED', true), visit('VISIT-CHECKED')], strict, null],
  ['two missed visits pass', [missed, missed], strict, null],
  ['three lock', [missed, missed, missed], strict, /^您已有3次失約.*7天後/],
])('%s', (_name, visits, setting, expected) => {
  const refusal = refusalOfSlot(slot, visits, setting, new Date(2026, 5, 9, 12));
  if (expected) expect(refusal).toMatch(expected);
  else expect(refusal).toBeNull();
});

test('a slot has to be chosen, and of today only until the time at which booking ends', () => {
  const until17 = { ...open, resvFinalTime: '17:00' };
  expect(refusalOfSlot(undefined, [], open, new Date())).toBe('請選擇預約時段');
  expect(refusalOfSlot(slot, [], until17, new Date(2026, 5, 10, 17, 0, 0))).toBeNull();
  expect(refusalOfSlot(slot, [], until17, new Date(2026, 5, 10, 17, 0, 30))).toMatch(/^17:00/);
  expect(refusalOfSlot(slot, [], until17, new Date(2026, 5, 9, 17, 0, 30))).toBeNull();
});

test('a visit can be cancelled until its last hours, then it is near, runs, and is over', () => {
  const booked = {
    visitDate: '2026-05-10',
    startTime: '09:00',
    endTime: '09:30',
    status: 'VISIT-APPLY',
    statusName: '已預約',
    preCancelHour: 24,
  } as VisitReservation;
  const at = (day: number, hour: number, minute = 0, given = booked) =>
    stageOf(given, new Date(2026, 4, day, hour, minute).getTime());
  expect(at(9, 8, 59)).toEqual({ canCancel: true });
  expect(at(9, 9)).toMatchObject({ text: '預約時間前24小時內無法取消' });
  expect(at(10, 9)).toMatchObject({ text: '服務已開始' });
  expect(at(10, 9, 30)).toEqual({ text: '已預約（逾期）' });
  expect(at(10, 8, 59, { ...booked, preCancelHour: 0 })).toEqual({ canCancel: true });
  expect(at(1, 8, 0, { ...booked, status: 'VISIT-FINISH', statusName: '已完成' })).toEqual({ text: '已完成' });
});

test('the calendar asks for midnights in UTC, but never for another month than that of the phone', () => {
  const days = ({ startDate, endDate }: { startDate: number; endDate: number }) =>
    [startDate, endDate].map((time) => new Date(time).toISOString().slice(0, 10));
  const phone = (local: [number, number, number], utc: string) => {
    const now = new Date(utc);
    jest.spyOn(now, 'getFullYear').mockReturnValue(local[0]);
    jest.spyOn(now, 'getMonth').mockReturnValue(local[1] - 1);
    jest.spyOn(now, 'getDate').mockReturnValue(local[2]);
    return days(firstDays(11, now));
  };
  expect(phone([2026, 6, 10], '2026-06-09T18:00:00Z')).toEqual(['2026-06-09', '2026-07-01']);
  expect(phone([2026, 6, 1], '2026-05-31T18:00:00Z')).toEqual(['2026-06-01', '2026-07-01']);
  expect(phone([2026, 12, 31], '2027-01-01T01:00:00Z')).toEqual(['2026-12-31', '2027-01-01']);
  expect(days(daysOfMonth(11, '2026-12'))).toEqual(['2026-12-01', '2027-01-01']);
});

const VISITS = 'client/visit/resvInfoThisYear';
const CANCEL = 'client/visit/doCancel/7';

test('visits that come after a cancellation know of it, whenever they were asked for', async () => {
  const service = playService({ [VISITS]: [{ id: 7 }], [CANCEL]: null });
  const release = service.hold(VISITS);
  const store = configureStore();
  const late = ask(store, getBKServiceDataAction());
  await waitFor(() => expect(service.count(VISITS)).toBe(1));
  service.answer(VISITS, []);
  await ask(store, cancelBKServiceAction(7));
  release();
  expect(await late).toMatchObject({ type: 'GET_BKSERVICE_DATA_SUCCESS', payload: [] });
});

test('whoever comes back to the visits waits for the one that is being cancelled, and cancels none twice', async () => {
  const service = playService({ [VISITS]: [], [CANCEL]: null });
  const release = service.hold(CANCEL);
  const store = configureStore();
  const isLoading = () => isWaitingForVisits(store.getState());
  store.dispatch(cancelBKServiceAction(7));
  await ask(store, getBKServiceDataAction());
  expect(isLoading()).toBe(true);
  release();
  await waitFor(() => expect(isLoading()).toBe(false));
  expect(service.count(VISITS)).toBe(2);
});

const BOOK = 'client/visit/registerResv';
const registration = { id: 5, phone: '', cellMobile: '', email: '' };
const tomorrow = dayjs().add(1, 'day').format('YYYY-MM-DD');
const booked = (id: number, typeName: string) => ({ id, typeName, visitDate: tomorrow });

test('a visit whose booking was never answered is in the list once people are back at it', async () => {
  const service = playService({ [VISITS]: [booked(1, 'Family')], [BOOK]: status(503) });
  const { store, cover, comeBack } = renderScreen(BookingService);
  await screen.findByText(/Family/);
  cover();
  service.answer(VISITS, [booked(1, 'Family'), booked(2, 'Dentist')]);
  await act(() => ask(store, makeBKServiceAction(registration)));
  expect(service.count(VISITS)).toBe(1);
  comeBack();
  await screen.findByText(/Dentist/);
});

test.each(['still looks at them', 'looks at something else'])(
  'whoever cancels a visit, hears nothing and %s is told, and sees what became of it',
  async (where) => {
    const coming = { ...booked(7, 'Dentist'), status: 'VISIT-APPLY', startTime: '09:00', endTime: '09:30' };
    const service = playService({ [VISITS]: [booked(1, 'Family'), coming], [CANCEL]: status(503) });
    const { cover, comeBack } = renderScreen(BookingService);
    const release = service.hold(CANCEL);
    await press(/^取消 Dentist/);
    await press('確定');
    if (where.endsWith('else')) cover();
    service.answer(VISITS, [booked(1, 'Family')]);
    release();
    await press('確認');
    if (where.endsWith('else')) comeBack();
    await waitFor(() => expect(screen.queryByText(/Dentist/)).toBeNull());
    await screen.findByText(/Family/);
  },
);

const MENU = 'client/visit/visitMenu';
const menu = { groupMenu: [{ key: 1, name: 'Room' }], subMenu: { 1: [{ key: 11, name: 'Family' }] } };

test('nobody goes on to a first visit before it is known that there is none', async () => {
  const service = playService({ [VISITS]: [], [MENU]: menu, [BOOK]: status(503) });
  const release = service.hold(VISITS);
  const { store, cover, comeBack } = renderScreen(BookingNewCase, { name: 'BookingNewCase' });
  await screen.findByText('Family', { includeHiddenElements: true });
  const next = () => screen.getByRole('button', { name: '下一步' });
  expect(next()).toBeDisabled();
  release();
  await waitFor(() => expect(next()).toBeEnabled());

  cover();
  await act(() => ask(store, makeBKServiceAction(registration)));
  const releaseAgain = service.hold(VISITS);
  comeBack();
  await waitFor(() => expect(next()).toBeDisabled());
  releaseAgain();
  await waitFor(() => expect(next()).toBeEnabled());
});

test('a visit that was found while people looked at something else stands in the way of a first one', async () => {
  const service = playService({ [VISITS]: [], [MENU]: menu });
  const { store, leave, comeBack } = renderScreen(BookingNewCase, { name: 'BookingNewCase' });
  await waitFor(() => expect(screen.getByRole('button', { name: '下一步' })).toBeEnabled());
  leave();
  service.answer(VISITS, [booked(1, 'Family')]);
  await act(() => ask(store, getBKServiceDataAction()));
  comeBack();
  expect(await screen.findByRole('button', { name: '下一步' })).toBeDisabled();
});

const DAYS = 'client/visit/resvQuantityForDay';
const visitDate = dayjs().add(1, 'month').date(15).format('YYYY-MM-DD');
const dayName = dayjs(visitDate).format('YYYY/MM/DD');
const press = async (name: string | RegExp) => fireEvent.press(await screen.findByRole('button', { name }));
const openCalendar = () => {
  const store = configureStore();
  store.dispatch(getBKServiceFactoryAction(11, 'Room', 'Subject'));
  return renderScreen(BookingServiceCalendar, { store });
};

test.each([[null], [[]]])(
  'a room of which the service has only %j to say shows other months, but is not booked without its rules',
  async (nothing) => {
    const service = playService({
      'client/visit/resvInfo/11': nothing,
      [DAYS]: nothing,
      'client/visit/lastContactInfo': nothing,
      'client/visit/visitSetting/11': nothing,
      'client/visit/resvQuantityForTime': [{ ...slot, visitDate }],
    });
    const { store } = openCalendar();
    await screen.findByText('本月沒有可預約的時段！');
    service.answer(DAYS, [{ visitDate: dayName, doctor: 1, remainCnt: 1 }]);
    await press('下一頁');
    await press(dayName);
    await press(/王醫師/);
    await press('下一步');
    await screen.findByText('取得資料失敗');
    expect(store.getState().bookingService.data).toBe('');
  },
);

test('a booking that was never answered stands in the way of another one', async () => {
  const service = playService({
    'client/visit/resvInfo/11': [],
    [DAYS]: [{ visitDate, doctor: 1, remainCnt: 1 }],
    'client/visit/lastContactInfo': {},
    'client/visit/visitSetting/11': strict,
    'client/visit/resvQuantityForTime': [{ ...slot, visitDate }],
    [BOOK]: status(503),
  });
  const { store, cover, comeBack } = openCalendar();
  await press('下一頁');
  await press(dayName);
  await press(/王醫師/);
  cover();
  await act(() => ask(store, makeBKServiceAction(registration)));
  service.answer('client/visit/resvInfo/11', [visit('VISIT-APPLY')]);
  comeBack();
  await waitFor(() => expect(screen.getByRole('button', { name: '下一步' })).toBeEnabled());
  await press('下一步');
  await screen.findByText(UNCHECKED);
});

test('no visit that cannot be read is left out of those that stand in the way of a new one', async () => {
  playService({
    'client/visit/resvInfo/11': [{ status: ['VISIT-APPLY'] }, { status: 'VISIT-FINISH' }],
    'client/visit/resvQuantityForDay': [],
    'client/visit/lastContactInfo': {},
    'client/visit/visitSetting/11': strict,
  });
  const { type } = await ask(configureStore(), initBookingCalendarPage(11, firstDays(11, new Date())));
  expect(type).toBe('GET_ROOM_RESERVE_INFO_FAILURE');
});
