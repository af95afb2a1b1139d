/** @jest-environment ./scripts/zoneEnvironment.js */
import { parse } from '../parse';
import { day, dayAsWritten } from './fields';
import { readTime } from './readTime';

declare const setTimeZone: (zone: string) => void;
beforeEach(() => setTimeZone('Asia/Taipei'));

const MOMENT = Date.parse('2026-11-13T00:00:00+08:00');

test.each([
  MOMENT,
  String(MOMENT),
  '2026-11-13',
  '2026/11/13',
  '20261113',
  '2026/11/13 00:00',
  '2026-11-13T00:00:00.000123',
  '2026-11-12T16:00:00Z',
  '2026-11-12T16:00:00.000+0000',
  '2026-11-12T10:30:00-05:30',
  'Thu, 12 Nov 2026 16:00:00 GMT',
  'Nov 13, 2026 12:00:00 AM',
  'Nov 13, 2026, 12:00:00\u202fAM',
  '2026-11-12T16:00:00Z[UTC]',
  '2026-11-13T00:00+08:00[Asia/Taipei]',
])('%j is the same moment, and the same day', (given) => {
  expect(readTime(given)).toBe(MOMENT);
  expect(parse(day, given)).toBe('2026-11-13');
});

test.each([
  null,
  undefined,
  '',
  ' ',
  0,
  NaN,
  8.7e15,
  true,
  {},
  'room 5',
  '待定 3',
  '1151113',
  '2026-02-31',
  '2026-13-01',
  'Nov 31, 2026 10:00:00 PM',
  'Fri, 13 Nil 2026 10:00:00 GMT',
])('%j is no time', (given) => {
  expect(readTime(given)).toBeNull();
});

test.each([
  ['2026-11-13', '2026-11-13'],
  ['2026/11/13', '2026/11/13'],
  [MOMENT, '2026-11-13'],
  [2_592_000_000, '1970-01-31'],
  ['2026-11-12T16:00:00Z', '2026-11-13'],
  ['not known yet', 'not known yet'],
  [null, ''],
])('the day of %j is "%s"', (given, expected) => {
  expect(parse(dayAsWritten, given)).toBe(expected);
});

test.each(['2026-11-13T00:00:00Z', Date.parse('2026-11-13'), '2026-11-13'])(
  'the date of %j is the same where people live behind the service',
  (given) => {
    setTimeZone('America/New_York');
    expect(parse(day, given)).toBe('2026-11-13');
  },
);
