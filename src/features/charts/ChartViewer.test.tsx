import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { inApp } from '../../components/overlay/inApp';
import { TAB_ROLE } from '../../components/touch/tabRole';
import { AppContext } from '../../core/AppContext';
import { ChartViewer } from './ChartViewer';
import { rangeOf } from './viewer/rangeSteps';
import { signs } from './viewer/readings';
import { TYPE_INDEX, type TypeIndex } from './vitalSigns';

jest.mock('../../core/ports/sqlite');

const viewer = (typeIndex: TypeIndex, isSyncing = false) => (
  <AppContext.Provider
    value={{ doLogout: () => undefined, getSyncStatus: () => isSyncing, hasSyncFailed: () => false }}
  >
    <ChartViewer typeIndex={typeIndex} />
  </AppContext.Provider>
);

beforeEach(() => jest.useFakeTimers({ now: new Date(2026, 11, 23, 22), advanceTimers: true }));
afterEach(() => jest.useRealTimers());

test('the last days of glucose go on with the days, and days of the past stay', async () => {
  const beginDay = (day: number) => {
    jest.setSystemTime(new Date(2026, 11, day, 8));
    return act(() => jest.advanceTimersByTimeAsync(60_000));
  };
  render(viewer(TYPE_INDEX.glucose));
  await screen.findByText('2026/12/21 ~ 2026/12/23');
  await beginDay(24);
  await screen.findByText('2026/12/22 ~ 2026/12/24');

  fireEvent.press(screen.getByRole('button', { name: '上一頁' }));
  await screen.findByText('2026/12/19 ~ 2026/12/21');
  await beginDay(25);
  screen.getByText('2026/12/19 ~ 2026/12/21');
});

test('the calendar opens on the year of a month, though its nights begin in the year before', async () => {
  jest.setSystemTime(new Date(2027, 0, 15));
  render(inApp(viewer(TYPE_INDEX.sleep)));
  fireEvent.press(screen.getByRole(TAB_ROLE, { name: '月' }));
  fireEvent.press(await screen.findByText('2026/12/27 ~ 2027/02/06'));
  screen.getByText('2027');
});

test('a range that is chosen as a sync ends is not lost', async () => {
  const { bloodPressure } = TYPE_INDEX;
  const dateRange = rangeOf('day', new Date(), bloodPressure);
  const newest = { date: Date.now(), range: { rangeType: 'day', dateRange } as const };
  jest.spyOn(signs[bloodPressure], 'findNewest').mockResolvedValue(newest);
  const { rerender } = render(viewer(bloodPressure, true));
  await screen.findByText('2026/12/23');
  fireEvent.press(screen.getByRole(TAB_ROLE, { name: '年' }));
  rerender(viewer(bloodPressure));
  await screen.findByText('2026/01 ~ 2026/12');
  await act(() => jest.advanceTimersByTimeAsync(100));
  screen.getByText('2026/01 ~ 2026/12');
});
