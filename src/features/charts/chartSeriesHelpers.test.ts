/** @jest-environment ./scripts/zoneEnvironment.js */
import { AppGlobal } from '../../core/AppGlobal';
import { I18n } from '../../i18n/I18n';
import * as helpers from './chartSeriesHelpers';

declare const setTimeZone: (zone: string) => void;

beforeEach(() => {
  setTimeZone('Asia/Taipei');
  AppGlobal.setUser({ lowGlucose: 70, heighGlucose: 180 });
});

const at = (text: string) => new Date(text);
const unix = (text: string) => at(text).getTime() / 1000;
const night = (date: string) => Date.parse(`${date}T00:00Z`) / 1000;
const endOf = (date: string) => at(`${date}T23:59:59.999`);

describe('windows', () => {
  test.each([
    // The newest value lies on a Wednesday.
    ['2026-12-16T08:00', '2026-12-16T20:00', 'day', '2026-12-16', '2026-12-16'],
    ['2026-12-08T21:00', '2026-12-16T20:00', 'week', '2026-12-13', '2026-12-19'],
    ['2026-12-08T20:00', '2026-12-16T20:00', 'month', '2026-12-01', '2026-12-31'],
    ['2026-11-15T20:00', '2026-12-16T20:00', 'month', '2026-12-01', '2026-12-31'],
    ['2026-11-14T20:00', '2026-12-16T20:00', 'year', '2026-01-01', '2026-12-31'],
  ])('values from %s to %s open a %s', (oldest, newest, rangeType, from, to) => {
    expect(helpers.calRangeTypeByStartDateAndEndDate(at(oldest), at(newest))).toEqual({
      rangeType,
      dateRange: [at(`${from}T00:00`), endOf(to)],
    });
  });

  test.each([
    ['day', '2026-05-04T10:00', '2026-05-04T20:15', '2026-05-04T10:00', '2026-05-04T20:59:59.999'],
    ['day', '2026-05-04T10:00:00.001', '2026-05-04T20:15', '2026-05-04T11:00', '2026-05-04T20:59:59.999'],
    ['week', '2026-05-04T10:00', '2026-05-11T09:00', '2026-05-05T00:00', '2026-05-11T23:59:59.999'],
    ['year', '2026-05-14T10:00', '2027-05-14T09:00', '2026-06-01T00:00', '2027-04-30T23:59:59.999'],
    ['year', '2026-05-15T10:00', '2027-05-15T09:00', '2026-05-01T00:00', '2027-05-31T23:59:59.999'],
  ] as const)('a moved %s from %s snaps', (rangeType, from, to, start, end) => {
    expect(helpers.getCorrectDateRange(rangeType, at(from), at(to))).toEqual([at(start), at(end)]);
  });

  test('have room for the first bar', () => {
    const [from, to] = [at('2026-03-01T00:00'), endOf('2026-03-07')];
    expect(helpers.calDomainByStartDateAndEndDate('week', from, to)).toEqual([at('2026-02-28T00:00'), to]);
    expect(helpers.calDomainByStartDateAndEndDate('year', from, to)).toEqual([at('2026-02-01T00:00'), to]);
    expect(helpers.calGlucoseDomainByStartDateAndEndDate(0, from, to)).toEqual([
      at('2026-02-28T23:00'),
      at('2026-03-08T00:00:00.999'),
    ]);
  });

  test('the bars beside a range are read whole', () => {
    const search = (rangeType: 'week' | 'year', from: string, to: string) =>
      helpers.calSearchDateRange(rangeType, at(`${from}T00:00`), endOf(to));
    expect(search('week', '2026-03-01', '2026-03-07')).toEqual([at('2026-02-28T00:00'), endOf('2026-03-08')]);
    expect(search('year', '2026-01-01', '2026-12-31')).toEqual([at('2025-12-01T00:00'), endOf('2027-01-31')]);
  });

  test('end after today, or after a day to come', () => {
    jest.useFakeTimers({ now: at('2026-12-19T15:00') });
    const entire = (rangeType: 'day' | 'week', end: string) => helpers.calEntireDomainX(rangeType, [at(end), at(end)]);
    expect(entire('week', '2026-12-01T00:00')).toEqual([at('2021-01-01T00:00'), at('2026-12-20T00:00')]);
    expect(entire('week', '2026-12-31T23:00')[1]).toEqual(at('2027-01-01T00:00'));
    expect(entire('day', '2026-12-20T00:59')[1]).toEqual(at('2026-12-21T00:59:59.999'));
    expect(helpers.checkIsOverYear(at('2025-12-19T00:00'), helpers.yearAgo())).toBe(true);
    expect(helpers.checkIsOverYear(at('2025-12-19T00:01'), helpers.yearAgo())).toBe(false);
    jest.useRealTimers();
  });
});

describe('series', () => {
  const week = () => [at('2026-12-13T00:00'), endOf('2026-12-19')] as const;

  test('a neighbour outside the range is drawn but not counted', () => {
    const row = (date: string, y: number, y0: number) => ({ recordDateTime: unix(`${date}T00:00`), y, y0 });
    const rows = [row('2026-12-14', 60, 110), row('2026-12-13', 55, 120), row('2026-12-12', 40, 180)];
    const { result, ...rest } = helpers.parseHeartRateData('week', rows, ...week());
    expect(rest).toEqual({ isExistData: true, maxNum: 120, minNum: 55 });
    expect(result.map(({ x }) => x.getDate())).toEqual([12, 13, 14]);
    expect(rows[0]).not.toHaveProperty('x');
    expect(helpers.parseHeartRateData('week', rows.slice(2), ...week())).toMatchObject({
      isExistData: false,
      maxNum: null,
      minNum: null,
    });
  });

  test('half a blood pressure gives half a pair of bars', () => {
    const row = (hour: number, systolicMin: number | null, systolicMax: number | null, diastolic: number | null) => ({
      recordDateTime: unix('2026-12-13T00:00') + hour * 3600,
      ...{ systolicMin, systolicMax, diastolicMin: diastolic, diastolicMax: diastolic },
    });
    const rows = [row(1, 110, 130, null), row(2, null, null, 75), row(3, 105, null, null)];
    const { result, ...rest } = helpers.parseBloodPressureData('day', rows, ...week());
    expect(result.map((points) => points.map(({ y, y0 }) => [y, y0]))).toEqual([[[110, 130]], [[75, 75]]]);
    expect(rest).toMatchObject({ bpData: rows, sysMax: 130, sysMin: 105, diasMax: 75, diasMin: 75 });
    expect(helpers.parseBloodPressureData('day', [], ...week())).toMatchObject({ sysMax: 0, diasMin: 0 });
  });

  test('the means of steps count days with data, those of a year whole months', () => {
    const row = (date: string, count: number, total = 0) => ({
      ...{ recordDateTime: unix(`${date}T00:00`), count, calorie: count / 10 },
      ...{ countTotal: total, calorieTotal: total / 10 },
    });
    const days = [row('2026-12-15', 300), row('2026-12-14', 0), row('2026-12-13', 600), row('2026-12-12', 9000)];
    expect(helpers.parseActivityData('week', days, ...week())).toMatchObject({
      ...{ stepCount: 900, averageStep: 300, calories: 90, averageCalories: 30 },
    });
    const year = [at('2026-01-01T00:00'), endOf('2026-12-31')] as const;
    const months = [row('2026-02-01', 8000, 200_000), row('2026-01-01', 7000, 100_001)];
    expect(helpers.parseActivityData('year', months, ...year)).toMatchObject({
      averageStep: 150_001,
      stepCount: 300_001,
    });
  });

  test.each(['Asia/Taipei', 'America/New_York', 'Pacific/Auckland'])('nights and months of sleep in %s', (zone) => {
    setTimeZone(zone);
    const row = (sleepDate: number, quality: number | null) => ({ sleepDate, quality, inBedTotalTime: 450 });
    const nights = [row(night('2026-12-19'), 90), row(night('2026-12-15'), null), row(night('2026-12-13'), 81)];
    const { result, ...rest } = helpers.parseSleepData('week', [...nights, row(night('2026-12-12'), 10)], ...week());
    expect(result.map(({ x }) => [x.getDate(), x.getHours()])).toEqual([
      [19, 0],
      [13, 0],
      [12, 0],
    ]);
    expect(rest).toEqual({ isExistData: true, averageSleepQuality: 86, averageSleepTime: 450 });

    const months = [row(unix('2026-12-01T00:00'), 80), row(unix('2026-01-01T00:00'), 60)];
    const year = helpers.parseSleepData('year', months, at('2026-01-01T00:00'), endOf('2026-12-31'));
    expect(year.averageSleepQuality).toBe(70);
    expect(year.result.map(({ x }) => x.getMonth())).toEqual([0, 11]);
  });
});

test.each([
  // This night against the one before it: bed, rise, minutes in bed.
  ['00:30 07:00 400', '23:00 07:45 420', 'lateSleepTime 90, earlyGetUpTime 45, lessSleepTime 20'],
  ['23:00 07:45 420', '00:30 07:00 400', 'earlySleepTime 90, lateGetUpTime 45, moreSleepTime 20'],
  ['01:10 08:00 400', '00:40 08:00 400', 'lateSleepTime 30, lateGetUpTime 0, moreSleepTime 0'],
  ['22:00 06:00 400', '23:15 06:00 400', 'earlySleepTime 75, lateGetUpTime 0, moreSleepTime 0'],
])('a night of %s after one of %s', (later, earlier, expected) => {
  // The clocks go forward between the two.
  setTimeZone('America/New_York');
  const record = (text: string, date: string, eve: string) => {
    const [bed = '', rise = '', minutes] = text.split(' ');
    return {
      sleepDate: night(date),
      inBedStartTime: unix(`${bed < '12' ? date : eve}T${bed}`),
      inBedEndTime: unix(`${date}T${rise}`),
      inBedTotalTime: Number(minutes),
    };
  };
  const result = helpers.parseSleepCompareData([
    record(later, '2026-03-08', '2026-03-07'),
    record(earlier, '2026-03-07', '2026-03-06'),
  ]);
  const words = expected.split(', ').map((part) => {
    const [key = '', minutes] = part.split(' ');
    return [I18n.find(`healthRecord.sleeping.${key}`, key), Number(minutes)];
  });
  expect([
    [result.diffSleepText, result.diffSleepTime],
    [result.diffGetUpText, result.diffGetUpTime],
    [result.diffBedTotalText, result.diffBedTotalTime],
  ]).toEqual(words);
  expect(result.sleepPreDate).toEqual(at('2026-03-07T00:00'));
});

describe('glucose', () => {
  const reading = (valueNum: number, index = 0) => ({
    ...{ id: String(index), checkTime: at('2026-12-19T20:00').getTime() - index * 60_000, valueNum },
    itemId: 'Glucose_Bed',
  });
  const readings = ([low = 0, high = 0, normal = 0]: readonly number[]) =>
    [...Array<number>(low).fill(70), ...Array<number>(high).fill(180), ...Array<number>(normal).fill(100)].map(reading);

  test.each([
    [
      [1, 1, 1],
      [33, 33, 33],
      [33, 33, 34],
    ],
    [
      [1, 1, 4],
      [17, 17, 67],
      [17, 17, 66],
    ],
    [
      [3, 3, 2],
      [38, 38, 25],
      [38, 38, 24],
    ],
    [
      [5, 5, 1],
      [45, 45, 9],
      [45, 45, 10],
    ],
    [
      [0, 0, 0],
      [0, 0, 0],
      [0, 0, 0],
    ],
  ] as const)('%j readings have shares that add up', (counts, shares, pie) => {
    const result = helpers.parseGlucoseData(readings(counts));
    expect([result.lowest, result.highest, result.average]).toEqual(shares);
    expect(result.pieData).toEqual(pie.map((y) => ({ x: `${y}%`, y })));
  });

  test('a value at two equal thresholds counts once', () => {
    AppGlobal.setUser({ lowGlucose: 100, heighGlucose: 100 });
    expect(helpers.parseGlucoseData([reading(100)]).pieData.map(({ y }) => y)).toEqual([0, 100, 0]);
  });

  test('days stand before their readings; a strange type is listed without a series', () => {
    const rows = [reading(123), { ...reading(90, 1), itemId: 'strange' }, reading(97, 24 * 60)];
    const result = helpers.parseGlucoseData(rows);
    expect(result.glucoseRecords.map(({ id }) => id)).toEqual(['2026/12/19', '0', '1', '2026/12/18', '1440']);
    expect(result.glucoseRecords[0]).toMatchObject({ dateOfWeek: '(六)' });
    expect(result).toMatchObject({ colors: ['#9013FE'], averageNum: 103, maxYGlucose: 140 });
    expect(result.glucoseData.Glucose_Bed).toHaveLength(2);
    expect([120, 97].map((value) => helpers.parseGlucoseData([reading(value)]).maxYGlucose)).toEqual([130, 110]);
  });
});
