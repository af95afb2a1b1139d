import { act, renderHook } from '@testing-library/react-native';
import type { OnChangeRange } from '../rangeSummary';
import { TYPE_INDEX } from '../vitalSigns';
import { type AskedRange, signs } from './readings';
import { useReadings } from './useReadings';

jest.mock('../../../core/ports/sqlite');

const { heartRate, glucose } = TYPE_INDEX;
const day = (date: number): AskedRange => ({
  rangeType: 'day',
  dateRange: [new Date(2026, 0, date), new Date(2026, 0, date, 23, 59)],
});
const read = jest.spyOn(signs[heartRate], 'read');
const reports: Parameters<OnChangeRange>[] = [];
const report: OnChangeRange = (...given) => void reports.push(given);
const start = () => renderHook(() => useReadings(heartRate, null, report));

beforeEach(() => {
  reports.length = 0;
});

test('a late answer for an earlier range changes nothing, nor does one for a chart that is gone', async () => {
  const answers: (() => void)[] = [];
  read.mockImplementation(
    (range) => new Promise((resolve) => answers.push(() => resolve(signs[heartRate].empty(range)))),
  );
  const { result, unmount } = start();
  await act(async () => {
    void result.current.load(heartRate, day(1));
    void result.current.load(heartRate, day(2));
    answers[1]?.();
    await Promise.resolve();
    answers[0]?.();
  });
  expect(result.current.readings[heartRate]?.range).toEqual(day(2));
  expect(reports).toHaveLength(1);

  void result.current.load(heartRate, day(3));
  unmount();
  await act(async () => answers[2]?.());
  expect(reports).toHaveLength(1);
});

test('once the last value is deleted its range is an empty one, and known to be', async () => {
  const newest = jest.spyOn(signs[heartRate], 'findNewest').mockResolvedValue({ date: Date.now(), range: day(1) });
  read.mockImplementation((range) => Promise.resolve({ ...signs[heartRate].empty(range), figures: { hrMax: 120 } }));
  const { result } = start();
  await act(() => result.current.open(heartRate, day(2)));
  newest.mockResolvedValue(null);
  await act(() => result.current.open(heartRate, day(2)));
  expect(reports.map(([summary]) => [summary?.hrMax, summary?.dataSize])).toEqual([
    [120, 1],
    [0, 0],
  ]);
  expect(result.current.readings[heartRate]?.range).toEqual(day(2));
});

test('a range that can not be read is empty; of a sign in the background it names no range on show', async () => {
  jest.spyOn(console, 'error').mockImplementation();
  read.mockRejectedValue(new Error('no such table'));
  jest.spyOn(signs[glucose], 'read').mockRejectedValue(new Error('no such table'));
  const { result } = start();
  await act(() => result.current.load(heartRate, day(1)));
  await act(() =>
    result.current.load(glucose, {
      glucoseSearchKey: 3,
      glucoseSearchType: 3,
      dateRange2: [new Date(2026, 0, 1), new Date(2026, 0, 3, 23, 59)],
    }),
  );
  expect(reports).toEqual([
    [expect.objectContaining({ ...day(1), records: [], hrMax: 0, dataSize: 0 }), heartRate],
    [expect.not.objectContaining({ dateRange2: expect.anything() as unknown }), glucose],
  ]);
});
