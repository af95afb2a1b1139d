import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { alerts } from '../../components/dialogs/showAlert';
import { AppGlobal } from '../../core/AppGlobal';
import { configureStore } from '../../app/store/configureStore';
import { renderScreen } from '../../test/app';
import { dropped, page, playService, status } from '../../test/service';
import { getActivityContent } from '../reservations/activityReservation';
import { activityContentRows, checkupRows, serviceRows } from './bookingRows';
import { resetReportType } from './healthScheduleActions';
import { getHealthService, getServiceService } from './healthScheduleService';
import { HealthSchedule } from './screens/HealthSchedule';
import { HealthScheduleFilter } from './screens/HealthScheduleFilter';
import { HealthScheduleReport } from './screens/HealthScheduleReport';
import { HealthScheduleResv } from './screens/HealthScheduleResv';

jest.mock('react-native-webview', () => ({ WebView: () => null }));

const TYPES = 'api/getFileNameBasicByType/MHB_TYPE';
const YEARS = 'calendar/dataYears';
const DATES = 'calendar/dataList';
const FAILED = '取得資料失敗';

const allow = (...navigators: string[]) => AppGlobal.userOnlineLogin({}, navigators, { tfaFlag: false });
const days = (year: number, count: number) =>
  Array.from({ length: count }, (_day, index) => `${year}-03-${String(index + 1).padStart(2, '0')}`);
const inSlashes = (day: string) => day.replaceAll('-', '/');
const entriesOf = ({ body }: { body: unknown }) => {
  const { startDate, endDate } = body as { startDate: string; endDate: string };
  const dates = days(Number(startDate.slice(0, 4)), 31).filter((date) => startDate <= date && date <= endDate);
  return Response.json(
    Object.fromEntries(dates.map((date) => [inSlashes(date), [{ id: 1, name: date, dataType: 'healthReport' }]])),
  );
};

beforeEach(() => {
  alerts.set([]);
  allow('HealthBookNavigator');
});

const openCalendar = (more: Record<string, unknown> = {}) => {
  const service = playService({
    [TYPES]: [{ key: 'M001', name: 'Visit' }],
    [YEARS]: { 2024: days(2024, 3), 2026: days(2026, 25).reverse().map(inSlashes) },
    [DATES]: entriesOf,
    ...more,
  });
  return { service, ...renderScreen(HealthSchedule) };
};
const asked = ({ calls }: ReturnType<typeof playService>) =>
  calls
    .filter(({ path }) => path === DATES)
    .map(({ body }) => body as { startDate: string; endDate: string })
    .map(({ startDate, endDate }) => `${startDate} ${endDate.slice(-2)}`);
const scrollToEnd = () =>
  fireEvent.scroll(screen.getAllByText(/^\d\d\/\d\d$/)[0]!, {
    nativeEvent: { contentOffset: { y: 900 }, contentSize: { height: 1500 }, layoutMeasurement: { height: 600 } },
  });
const pressMore = async () => {
  scrollToEnd();
  fireEvent.press(await screen.findByText('看更多'));
};

test('a year comes ten dates at a time; a page that fails is asked for again', async () => {
  const { service, store } = openCalendar();
  await screen.findByText('03/01');
  expect(service.calls.map(({ path }) => path)).toEqual([TYPES, YEARS, DATES]);
  const all = { bookingHealth: true, bookingService: true, bookingActivity: true, healthReport: true };
  const codes = Array.from({ length: 11 }, (_code, index) => `M0${String(index + 1).padStart(2, '0')}`);
  expect(service.calls[1]?.body).toEqual({ ...all, healthBook: codes });
  expect(service.calls[2]?.body).toEqual({
    startDate: '2026-03-01',
    endDate: '2026-03-10',
    ...all,
    healthBook: ['M001'],
  });

  service.answer(DATES, status(500));
  await pressMore();
  await screen.findByText(FAILED);
  fireEvent.press(screen.getByText('確認'));
  service.answer(DATES, entriesOf);
  fireEvent.press(await screen.findByText('看更多'));
  await waitFor(() => expect(store.getState().healthSchedule.dataItems[0]?.date).toBe('2026-03-11'));
  await pressMore();
  await waitFor(() => expect(asked(service)).toHaveLength(4));
  expect(asked(service)).toEqual(['2026-03-01 10', '2026-03-11 20', '2026-03-11 20', '2026-03-21 25']);
  scrollToEnd();
  await act(() => new Promise((resolve) => setTimeout(resolve, 200)));
  expect(screen.queryByText('看更多')).toBeNull();
});

test('another filter begins with the first ten dates again, whatever was still under way', async () => {
  const { service, store } = openCalendar();
  await screen.findByText('03/01');
  const release = service.hold(DATES);
  await pressMore();
  await waitFor(() => expect(service.count(DATES)).toBe(2));
  const { bookType, checkType, resvType } = store.getState().healthSchedule;
  const off = resvType.map((item) => ({ ...item, show: false }));
  act(() => void store.dispatch(resetReportType(bookType, checkType, off, true, true, false)));
  await waitFor(() => expect(service.count(DATES)).toBe(3));
  release();
  await screen.findByText('2026-03-01');
  expect(screen.queryByText('2026-03-11')).toBeNull();
  expect(service.count(YEARS)).toBe(2);
  expect(service.calls.at(-1)?.body).toMatchObject({
    startDate: '2026-03-01',
    bookingService: false,
    bookingActivity: false,
    healthReport: true,
  });
});

test('dates whose records have gone lead on to the next ones', async () => {
  const { service } = openCalendar({
    [DATES]: (call: { body: unknown }) =>
      JSON.stringify(call.body).includes('2026-03-10') ? Response.json([]) : entriesOf(call),
  });
  await screen.findByText('2026-03-11');
  expect(asked(service)).toEqual(['2026-03-01 10', '2026-03-11 20']);
});

test('another year takes the place of the one before', async () => {
  const { service } = openCalendar();
  await screen.findByText('2026-03-01');
  fireEvent.press(screen.getByText('2024'));
  await screen.findByText('2024-03-01');
  expect(screen.queryByText(/^2026-/)).toBeNull();
  expect(asked(service).at(-1)).toBe('2024-03-01 03');
});

test.each([
  ['no record', { [YEARS]: {} }, '目前沒有紀錄'],
  ['no record, told by an empty list', { [YEARS]: [] }, '目前沒有紀錄'],
  ['no types', { [TYPES]: status(500) }, FAILED],
  ['an empty answer, which would hide the passbook', { [TYPES]: null }, FAILED],
  ['no years', { [YEARS]: page }, FAILED],
  ['no dates', { [DATES]: null }, FAILED],
  ['no network', { [DATES]: dropped }, FAILED],
])('people read what is the matter: %s', async (_case, answers, text) => {
  openCalendar(answers);
  await screen.findByText(text);
});

test('people without a passbook are not asked about it', async () => {
  allow();
  const { service } = openCalendar();
  await screen.findByText('03/01');
  expect(service.calls.slice(1).map(({ body }) => body)).toMatchObject([{ healthBook: [] }, { healthBook: [] }]);
});

describe('the filter', () => {
  const kind = (title: string) => ({ title, show: true });
  const openFilter = (bookType = [{ ...kind('Visit'), key: 'M001' }]) => {
    const model = { checkType: [kind('Plan'), kind('Report')], resvType: [kind('Room'), kind('Event')], bookType };
    const { store } = renderScreen(HealthScheduleFilter, { params: { model } });
    return () => store.getState().healthSchedule;
  };
  const toggle = (name: string, isOn: boolean) => fireEvent(screen.getByLabelText(name), 'valueChange', isOn);

  test('gives up the changes of one list at its back, and keeps the others', () => {
    const slice = openFilter();
    fireEvent.press(screen.getByText('預約項目'));
    fireEvent.press(screen.getByText('Event'));
    fireEvent.press(screen.getByText('確認'));
    screen.getByText('Room');
    fireEvent.press(screen.getByText('健檢'));
    fireEvent.press(screen.getByText('Plan'));
    fireEvent.press(screen.getByLabelText('返回'));
    fireEvent.press(screen.getByText('確定'));
    expect(slice().checkType.map(({ show }) => show)).toEqual([true, true]);
    expect(slice().resvType.map(({ show }) => show)).toEqual([true, false]);
  });

  test('needs one kind; the passbook counts where there is one', () => {
    for (const [bookType, isEnough] of [
      [undefined, true],
      [[], false],
    ] as const) {
      const slice = openFilter(bookType && [...bookType]);
      toggle('健檢', false);
      toggle('預約項目', false);
      fireEvent.press(screen.getByText('確定'));
      expect(slice().state === 'SCHEDULE_RESET_REPORT_TYPE').toBe(isEnough);
      expect(alerts.get()).toHaveLength(isEnough ? 0 : 1);
      screen.unmount();
    }
  });
});

describe('a record', () => {
  const RESERVATION = 'calendar/chkReservation/7';
  const CONTENT = 'api/healthReport/reportContent/7';
  const report = { id: '7', formName: 'Yearly', hospitalName: 'Hospital', checkDate: '2026-03-05' };

  test('whose call fails never looks empty', async () => {
    playService({ [RESERVATION]: status(503), [CONTENT]: [], 'api/healthReport/reportOthers/7': status(500) });
    renderScreen(HealthScheduleResv, { params: { model: { id: '7', dataType: 'bookingHealth' } } });
    await screen.findByText(FAILED);
    screen.unmount();
    renderScreen(HealthScheduleReport, { params: report });
    await screen.findByText(FAILED);
    screen.getByText('2026/03/05 Yearly');
  });

  test('shows nothing of the one before', async () => {
    const service = playService({
      [CONTENT]: [{ checkItemId: 'A', itemName: 'Sugar' }],
      'api/healthReport/reportOthers/7': {},
      'api/healthReport/reportContent/8': [],
      'api/healthReport/reportOthers/8': {},
    });
    const store = configureStore();
    const release = service.hold(CONTENT);
    renderScreen(HealthScheduleReport, { store, params: report });
    screen.unmount();
    renderScreen(HealthScheduleReport, { store, params: { ...report, id: '8' } });
    release();
    await screen.findByText('查無健檢報告明細');
    expect(screen.queryByText('Sugar')).toBeNull();
  });
});

test('what was booked reads from top to bottom, whatever the service leaves out', async () => {
  const read = (rows: readonly { value?: string }[]) => rows.map(({ value }) => value);
  const reservations = [
    { rType: 'self', status: 'ACTIVITY-CANCEL' },
    { rType: 'father', name: '父親', status: 'ACTIVITY-WAIT' },
    { rType: 'colleague', status: 'ACTIVITY-INVITE' },
  ];
  playService({
    'client/activity/activeContent/1': {
      actDefine: { name: 'Walk', startDate: '2026-03-05T08:30:00', endDate: 'soon' },
      reservations,
    },
    'client/activity/activeContent/2': {},
    'calendar/visitData/3': {
      visitDate: '2026-03-05',
      period: 1,
      startTime: '09:00',
      endTime: '09:30',
      groupName: 'A',
    },
    'calendar/chkReservation/4': { progName: 'Plan', status: 'CR-CANCEL', subSeq: 2 },
  });
  expect(read(activityContentRows(await getActivityContent('1')))).toEqual([
    'Walk',
    '',
    '2026/03/05 08:30',
    '',
    '同仁邀請本人 - 邀請中\n父親 - 申請中',
  ]);
  expect(read(activityContentRows(await getActivityContent('2')))).toEqual(['', '', '', '', '']);
  expect(read(serviceRows(await getServiceService('3'))).slice(0, 2)).toEqual(['2026/03/05', '早上 (09:00-09:30)']);
  expect(read(checkupRows(await getHealthService('4')))).toEqual(['Plan', '未報到', '', '']);
});
