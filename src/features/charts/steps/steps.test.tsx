/*
 * Checks the tick labels, the filling of empty hours, and how the charts read and report. The
 * chart tests run their queries through Database, on rows that beforeEach puts into two
 * neighbouring weeks with different values, so that a mixed-up range shows in the figures. They
 * render, wait in settle, then compare the accessible names or the reports that were collected.
 */
import { act, render, screen } from '@testing-library/react-native';
import { Database } from '../../../core/database/Database';
import type { DateRange } from '../chartTypes';
import { BloodPressureStepChart } from './BloodPressureStepChart';
import { CaloriesStepChart } from './CaloriesStepChart';
import { withRest } from './DayCompareChart';
import { HeartStepChart } from './HeartStepChart';
import { SleepStepChart } from './SleepStepChart';
import { buildTickLabel } from './stepAxis';
import type { StepReport } from './stepTypes';

jest.mock('../../../core/ports/sqlite');

/**
 * Without a zone the texts are read as local time. The end is the last millisecond of its day,
 * because pointsIn counts both ends as inside.
 */
const rangeOf = (from: string, to: string): DateRange => [new Date(`${from}T00:00`), new Date(`${to}T23:59:59.999`)];
/**
 * Each call makes a new record. useRangeData and fetchSteps tell ranges apart by identity, so a
 * test that needs one range has to keep the result.
 */
const week = () => rangeOf('2026-12-13', '2026-12-19');
/**
 * The tables count in seconds, Date in milliseconds.
 */
const unix = (text: string) => new Date(text).getTime() / 1000;

const names = () => screen.getAllByRole('image').map((chart) => String(chart.props['aria-label']));
/** The database answers in turn: what was asked before is answered by then, and drawn. */
const settle = () =>
  act(async () => {
    // Several turns leave room for the promises between an answer and the new state: attempt,
    // Promise.all and the then in useRangeData.
    for (let turn = 0; turn < 5; turn++) await Database.selectQuery('SELECT 1');
  });

beforeEach(async () => {
  jest.spyOn(console, 'log').mockImplementation();
  await Database.reset('me');
  // The first row lies in week(), the second in the week before it.
  await Database.modifyQuery(
    `INSERT INTO StepCountStatistic (recordDateTime, count, calorie, source) VALUES (?, ?, ?, '2')`,
    [
      [unix('2026-12-14T10:00'), 17_000, 500],
      [unix('2026-12-07T10:00'), 3000, 100],
    ],
  );
  // In week() the middle is (60 + 71) / 2 = 65.5, which the charts round to 66; the week before
  // would give 85.
  await Database.modifyQuery('INSERT INTO HeartRateStatistic (recordDateTime, minimum, maximum) VALUES (?, ?, ?)', [
    [unix('2026-12-14T10:00'), 60, 71],
    [unix('2026-12-07T10:00'), 80, 90],
  ]);
});

// In the expected texts a bar parts the ticks and a plus stands for the break between two rows.
// The third and fourth cases step by seven days, so 27 December is followed by 3 January, which
// names its month again.
test.each([
  ['day', rangeOf('2026-12-13', '2026-12-13'), '上午+0時| +3時| +6時| +9時|下午+12時| +15時| +18時| +21時'],
  ['week', week(), '週日+12/13|週一|週二|週三|週四|週五|週六'],
  ['month', rangeOf('2026-02-01', '2026-02-28'), '01+2月|08|15|22'],
  ['month', rangeOf('2026-12-20', '2027-01-10'), '20+12月|27|03+1月|10'],
  ['year', rangeOf('2026-11-01', '2027-02-28'), '11+2026年|12|1+2027|2'],
] as const)('the labels of a %s', (rangeType, range, labels) => {
  expect(buildTickLabel(range, rangeType).join('|').replaceAll('\r\n\r\n', '+')).toBe(labels);
});

test('hours without steps lie on the axis, but not those to come', () => {
  const at = (hour: number) => new Date(2026, 11, 14, hour);
  const points = [2, 4].map((hour) => ({ x: at(hour), y: hour }));
  const hours = withRest(points).map(({ x, y }) => [x.getHours(), y]);
  // Sorted first, as the order of the filled hours is not what counts here. Hours 0, 1 and 3 are
  // expected at 0, hours 2 and 4 keep their values, and nothing follows 4.
  expect(hours.sort(([a = 0], [b = 0]) => a - b)).toEqual(
    [0, 1, 2, 3, 4].map((hour) => [hour, hour % 2 || !hour ? 0 : hour]),
  );
  // A single point comes back alone, without zeros before it.
  expect(withRest(points.slice(1))).toEqual([points[1]]);
});

test('four charts of one range read their steps once', async () => {
  // The spy only counts; the queries still run.
  const select = jest.spyOn(Database, 'selectQuery');
  // All four need this same record, as fetchSteps shares a running read only for an identical
  // range object.
  const props = { rangeType: 'week', dateRange: week() } as const;
  render(
    <>
      <HeartStepChart {...props} />
      <CaloriesStepChart {...props} />
      <BloodPressureStepChart {...props} />
      <SleepStepChart {...props} />
    </>,
  );
  await settle();
  // The average is taken over the points there are, here one, and not over seven days: 17000 / 1.
  expect(names()[0]).toBe('心率與步數，2026/12/13 ~ 2026/12/19，66 下/分，每日平均 17000 步');
  expect(select.mock.calls.filter(([sql]) => sql.includes('StepCountStatistic'))).toHaveLength(1);
  select.mockRestore();
});

test('a range that is left before its answer changes and reports nothing', async () => {
  const reports: StepReport[] = [];
  const onChangeRange = (report: StepReport) => reports.push(report);
  const before = rangeOf('2026-12-06', '2026-12-12');
  const { rerender, unmount } = render(
    <HeartStepChart rangeType="week" dateRange={before} onChangeRange={onChangeRange} />,
  );
  const range = week();
  // Comes before the first answer, so the cleanup of the old effect has already marked that read
  // as unwanted.
  rerender(<HeartStepChart rangeType="week" dateRange={range} onChangeRange={onChangeRange} />);
  await settle();
  // Two reports, one for the heart rate and one for the steps, both for the later range.
  expect(reports.map(({ dateRange }) => dateRange)).toEqual([range, range]);
  expect(reports.find(({ hrData }) => hrData)).toMatchObject({ hrMax: 71, hrMin: 60, hrExistData: true, dataSize: 1 });
  expect(reports.find(({ activityData }) => activityData)).toMatchObject({ stepCount: 17_000, averageStep: 17_000 });

  // Starts one more read and leaves at once; the number of reports must stay at two.
  rerender(<HeartStepChart rangeType="week" dateRange={before} onChangeRange={onChangeRange} />);
  unmount();
  await settle();
  expect(reports).toHaveLength(2);
});

test('without one table the other series still stands, and only the console tells', async () => {
  const error = jest.spyOn(console, 'error').mockImplementation();
  // Makes the query for steps reject while the one for the heart rate still works.
  await Database.executeQueries(['DROP TABLE StepCountStatistic']);
  const reports: StepReport[] = [];
  render(<HeartStepChart rangeType="week" dateRange={week()} onChangeRange={(report) => reports.push(report)} />);
  await settle();
  // stepFigure gives nothing without steps, so the name ends after the rate instead of telling of
  // 0 steps.
  expect(names()).toEqual(['心率與步數，2026/12/13 ~ 2026/12/19，66 下/分']);
  expect(reports).toContainEqual(expect.objectContaining({ records: [], stepCount: 0, activityExistData: false }));
  expect(error).toHaveBeenCalledWith('db queryActivityDataByRange error: ', expect.anything());
});
