/** @jest-environment ./scripts/zoneEnvironment.js */
import type { RangeType } from '../../../core/appConstants';
import { calDomainByStartDateAndEndDate } from '../chartSeriesHelpers';
import { plotOf } from '../kit/plot';
import { quarters, stepTop } from '../kit/scales';
import { tickLabelY } from './activity';
import { arrowCorners } from './ArrowRangeBar';
import { getDomain, tickValuesY } from './heartRate';
import { getCurrentBar, isLongPress, movedWindow, neighbourOf } from './selection';
import { getBarColor, highlightMonth } from './sleep';
import { dateLines, shownRange, tickLabelX, ticksX } from './timeAxis';

declare const setTimeZone: (zone: string) => void;
const at = (text: string) => new Date(text);
const day = (date: number) => new Date(2026, 10, date);

test.each([
  [194, 200, 50],
  [195, 260, 50],
  [240, 320, 50],
])('a highest rate of %d gives a scale up to %d', (highest, top, step) => {
  expect(getDomain([[{ x: day(1), y: 60, y0: highest }], [{ x: day(1), y: 400, y0: 500 }]])).toBe(top);
  expect(tickValuesY(top).slice(0, 2)).toEqual([0, step]);
});

test.each([
  [2000, true, '0 500 1,000 1,500 2,000'],
  [2001, true, '0 625 1,250 1,875 2,500'],
  [7250, true, '0 1,875 3,750 5,625 7,500'],
  [16_000, false, '0 4,000 8,000 12,000 16,000'],
  [16_001, false, '0 5,000 10,000 15,000 20,000'],
  [100_001, false, '0 26,000 52,000 78,000 10.4萬'],
])('%d steps (by the hour: %s) are read by %s', (steps, isHourly, labels) => {
  expect(quarters(stepTop(steps, isHourly)).map(tickLabelY).join(' ')).toBe(labels);
});

describe.each(['Asia/Taipei', 'America/New_York'])('times in %s', (zone) => {
  beforeEach(() => setTimeZone(zone));

  test.each([
    ['day', '2026-11-01', '2026-11-01', '0時 3時 6時 9時 12時 15時 18時 21時'],
    ['week', '2026-11-01', '2026-11-07', '週日 週一 週二 週三 週四 週五 週六'],
    ['month', '2026-11-01', '2026-11-30', '1日 8日 15日 22日 29日'],
    ['month', '2026-12-01', '2026-12-31', '6日 13日 20日 27日'],
    ['year', '2026-01-01', '2026-12-31', '1 2 3 4 5 6 7 8 9 10 11 12'],
  ] as const)('the ticks of a %s stand in the range alone', (rangeType, from, to, labels) => {
    const window = calDomainByStartDateAndEndDate(rangeType, at(`${from}T00:00`), at(`${to}T23:59:59.999`));
    const ticks = ticksX(rangeType, shownRange(rangeType, window));
    expect(ticks.map((tick) => tickLabelX(rangeType, tick).split('\r\n').at(-1)).join(' ')).toBe(labels);
  });
});

test.each([
  ['day', '2026-11-13T13:00', '11/13 下午13時至14時'],
  ['day', '2026-11-13T23:00', '11/13 下午23時至24時'],
  ['week', '2026-11-13T00:00', '11/13 2026'],
  ['month', '2026-11-13T00:00', '11/13 (五) 2026'],
  ['year', '2026-03-01T00:00', '03 2026'],
] as const)('a bar of a %s is named by its date', (rangeType: RangeType, date, lines) => {
  expect(dateLines(rangeType, at(date)).join(' ')).toBe(lines);
});

describe('selection', () => {
  const plot = plotOf(
    { width: 100, height: 100, margin: { top: 0, right: 0, bottom: 0, left: 0 } },
    [day(11), day(21)],
    [0, 100],
  );
  const points = [12, 13, 14].map((date) => ({ x: day(date), y: date }));
  const bars = { plot, series: [points, points.slice(1)], barSpace: 5 };

  test('two bars under one finger', () => {
    expect(getCurrentBar(bars, 25)).toEqual([points[1], points[1]]);
    expect(getCurrentBar({ ...bars, series: [points, []] }, 15)).toEqual([points[0], undefined]);
    expect(getCurrentBar({ ...bars, isLastPicked: true }, 15)?.[0]).toBe(points[1]);
    expect(getCurrentBar(bars, 36)).toBeNull();
    // The neighbour's second value doesn't stand in for a missing one.
    expect(getCurrentBar({ ...bars, series: [points.slice(0, 1), points.slice(1)] }, 15)).toEqual([
      points[0],
      undefined,
    ]);
    // Only a bar of the first kind can be selected.
    expect(getCurrentBar({ ...bars, series: [[], points] }, 15)).toBeNull();
  });

  test('a press is neither a tap nor a rest, and stays in its place', () => {
    const press = (after: number, aside: number) => isLongPress({ x: 50, time: 1000 }, 50 + aside, 1000 + after, 3);
    expect([press(200, 0), press(201, 2), press(4999, -2), press(5000, 0), press(300, 3)]).toEqual([
      ...[false, true, true, false, false],
    ]);
  });

  test('keys lead from bar to bar in time, whatever the order of the list', () => {
    const newestFirst = { ...bars, series: [[...points].reverse()] };
    const last = neighbourOf(null, -1, newestFirst);
    expect(last?.[0]).toBe(points[2]);
    expect(neighbourOf(last, 1, newestFirst)).toBe(last);
    expect(neighbourOf(last, -1, newestFirst)?.[0]).toBe(points[1]);
  });

  test('a window moves no further than there is data', () => {
    const hour = 3_600_000;
    expect(movedWindow([day(12), day(13)], [day(11), day(15)], 24 * hour)).toEqual([day(13), day(14)]);
    expect(movedWindow([day(12), day(13)], [day(11), day(15)], -48 * hour)).toEqual([day(11), day(12)]);
  });
});

test.each([
  ['2026-11-25', '2027-01-06', 11],
  ['2026-12-30', '2027-02-10', 0],
  ['2026-01-10', '2026-02-21', 1],
  ['2026-05-02', '2026-06-13', 4],
])('six weeks from %s to %s are about one month', (from, to, month) => {
  expect(highlightMonth([at(`${from}T00:00`), at(`${to}T23:59`)])).toBe(month);
});

test('a selected night colours its weekday, else the month stands out', () => {
  const night = { x: day(13), y: 80 };
  expect([getBarColor(night, 10), getBarColor(night, 11)]).toEqual(['#FFFFFF', 'rgba(255,255,255,0.3)']);
  expect([getBarColor(night, 11, day(20)), getBarColor(night, 11, day(21))]).toEqual(['#FF9500', '#FFFFFF']);
});

test.each([
  ['high', 50.5, 80.2, { y0: 51, y1: 80, y2: 54, y3: 83 }],
  ['low', 50.5, 80.2, { y0: 51, y1: 80, y2: 48, y3: 77 }],
  ['high', 60.2, 60.2, { y0: 60, y1: 61, y2: 63, y3: 64 }],
  ['low', 60.2, 60.2, { y0: 60, y1: 61, y2: 57, y3: 58 }],
] as const)('the arrows of a "%s" bar from %d to %d', (heart, high, low, corners) => {
  expect(arrowCorners({ x: 100.4, high, low }, heart, 6)).toEqual({ left: 97, middle: 100, right: 103, ...corners });
});
