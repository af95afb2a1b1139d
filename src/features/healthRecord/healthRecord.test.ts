import { completeSummary } from '../charts/completeSummary';
import { moveRow, prepareOrder, settingOf, shownNames } from './cardOrder';
import { buildAnew, NO_REPORTS, takeReport } from './cardReports';
import { cardValues } from './cardValues';
import { filterDayRecord, textOf } from './dayRecords';
import { nightSeries } from './nightSeries';
import { calPieRatio } from './pressureClasses';

describe('the order of the cards', () => {
  test.each([
    [
      'by position',
      { Glucose: 1, Heartrate: 7, BloodPressure: 3, Exercise: -1 },
      true,
      'Glucose BloodPressure Heartrate',
    ],
    ['without the glucose feature', { Glucose: 1, BloodPressure: 3 }, false, 'BloodPressure'],
    ['all hidden', { Glucose: -1, BloodPressure: -1 }, true, ''],
    ['an empty setting', {}, true, ''],
    ['no setting', undefined, true, 'Heartrate BloodPressure Exercise Sleep Glucose'],
  ])('%s', (_case, setting, hasGlucose, expected) => {
    expect(shownNames(setting, hasGlucose).join(' ')).toBe(expected);
  });

  test('is edited as one list, which keeps what it does not know', () => {
    const setting = { Glucose: 2, Weight: -1, Pulse: 3, BloodPressure: 1, Sleep: -1 };
    expect(prepareOrder(setting, true)).toEqual(['show', 'BloodPressure', 'Glucose', 'Pulse', 'unShow', 'Sleep']);
    expect(setting).toHaveProperty('Weight');
    expect(prepareOrder({ ...setting, Weight: 0 }, false)).toContain('Weight');
    expect(settingOf(['show', 'Glucose', 'Pulse', 'BloodPressure', 'unShow', 'Sleep'])).toEqual({
      Glucose: 1,
      BloodPressure: 2,
      Heartrate: -1,
      Exercise: -1,
      Sleep: -1,
    });
  });

  test.each([
    ['the last shown card stays', 'show A unShow B', 1, 3, 'show A unShow B'],
    ['and another one may come before it', 'show A unShow B', 3, 1, 'show B A unShow'],
    ['a card is hidden', 'show A B unShow C', 2, 4, 'show A unShow C B'],
    ['nothing gets above the heading', 'show A B unShow', 2, 0, 'show A B unShow'],
  ])('%s', (_case, order, from, to, expected) => {
    expect(moveRow(order.split(' '), from, to).join(' ')).toBe(expected);
  });
});

test('the cards are empty once the last of them has nothing either, until they are built anew', () => {
  const first = takeReport(NO_REPORTS, null, 1, 2);
  const empty = takeReport(first, null, 4, 2);
  expect([first.isEmpty, empty.isEmpty, buildAnew(empty).isEmpty]).toEqual([false, true, false]);

  const filled = takeReport(buildAnew(empty), { dataSize: 1, sysMax: 120 }, 1, 2);
  expect(takeReport(filled, null, 4, 2).isEmpty).toBe(false);
  // A vital sign whose last value was deleted.
  expect(takeReport(buildAnew(filled), null, 1, 2).summaries[1]).toBeUndefined();
});

test.each([
  [{ sysMin: 110, sysMax: 135, diasMin: 80, diasMax: 80 }, ['110-135', '80']],
  [{ diasMin: 70, diasMax: 80 }, ['- -', '70-80']],
  [{ sysMin: 110, sysMax: 110 }, ['110', '- -']],
  [{}, ['- -']],
])('the card of blood pressure leaves out only what is missing: %j', (known, expected) => {
  expect(cardValues(1, completeSummary(known))).toEqual(expected);
});

describe('the days of a range', () => {
  const at = (time: string) => new Date(`2026-12-${time}`);
  const hour = (time: string, low: number | null, high: number | null) => ({
    x: at(time),
    spans: [[low, high]] as const,
  });
  const show = (records: ReturnType<typeof filterDayRecord>) =>
    records.map(({ x, spans }) => `${x.getDate()} ${x.getHours()}: ${spans.map(textOf).join(' ')}`);

  test('put the hours of a day together, and leave out those beside it', () => {
    const hours = [
      hour('18T23:00', 40, 200),
      hour('19T08:00', 58, 90),
      hour('19T09:00', null, null),
      hour('19T10:00', 61, 120),
      hour('19T11:00', 55, 99),
    ];
    expect(show(filterDayRecord(hours, [at('19T00:00'), at('19T23:59')], 'day'))).toEqual(['19 0: 55-120']);
  });

  test('come newest first, with one number where lowest and highest are the same', () => {
    const days = [hour('13T00:00', 60, 60), hour('14T00:00', 58, 90), hour('15T00:00', null, null)];
    expect(show(filterDayRecord(days, [at('13T00:00'), at('19T23:59')], 'week'))).toEqual([
      '15 0: - -',
      '14 0: 58-90',
      '13 0: 60',
    ]);
  });
});

test.each([
  ['Normal Normal First', [0, 67, 0, 33, 0, 0]],
  ['Lower Normal Third', [33, 33, 0, 0, 0, 33]],
  ['Unheard', [0, 100, 0, 0, 0, 0]],
  ['', [0, 0, 0, 0, 0, 0]],
])('readings of the classes "%s" are shared out', (results, shares) => {
  const rows = results
    .split(' ')
    .filter(Boolean)
    .map((result) => ({ result }));
  expect(calPieRatio(rows).pie1.map(({ y }) => y)).toEqual(shares);
});

test('a night without hours or quality has a bedtime all the same, and one outside the range none', () => {
  const night = (day: number, sleepTotalTime: number | null, quality: number | null) => ({
    sleepDate: Date.UTC(2026, 11, day) / 1000,
    inBedStartTime: Date.UTC(2026, 11, day) / 1000,
    inBedTotalTime: 480,
    sleepTotalTime,
    quality,
  });
  const range = [new Date(Date.UTC(2026, 11, 13)), new Date(Date.UTC(2026, 11, 20) - 1)] as [Date, Date];
  const { bedTimes, hours, qualities } = nightSeries(
    [night(12, 400, 80), night(13, 450, 90), night(14, null, null), night(20, 400, 80)],
    range,
  );
  expect([bedTimes.length, hours.map(({ y }) => y), qualities.map(({ y }) => y)]).toEqual([2, [7.5], [90]]);
});
