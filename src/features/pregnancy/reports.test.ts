/*
 * Tests how the week of pregnancy is counted and which report is shown first. Reports are made
 * with only the fields that matter to a case, then passed through getPregnancyListHandler, whose
 * lists, chosen number and action type are checked.
 */
import { getPregnancyListHandler, informTypesOf, weeksOf } from './reports';

const DAY = 24 * 60 * 60 * 1000;
const TYPES = [
  { key: 'MatInfType01', label: '妊娠' },
  { key: 'MatInfType02', label: '分娩' },
];
/**
 * With a time but no offset the text is read as local time; a date alone would be read as UTC.
 */
const day = (text: string) => new Date(`${text}T00:00`).getTime();

interface Given {
  informType?: string;
  informDate?: string;
  due?: string;
  born?: string;
}
const report = (seqNo: number, { informType = 'MatInfType01', informDate = '2024-03-01', due, born }: Given) => ({
  seqNo,
  informDate: day(informDate),
  informType,
  deliveryExpDate: due ? day(due) : null,
  deliveryDate: born ? day(born) : null,
  shift: '',
  age: '',
  officeTel: '',
  supervisor: '',
  supervisorOffTel: '',
  supervisorEmail: '',
  email: '',
});

// Only full weeks left are taken from 40. 13.5 days hold one, giving 39, and 1 ms overdue rounds
// down to -1, giving 41. 300 days hold 42, so the result can fall below zero.
test.each([
  [14 * DAY, 38],
  [13.5 * DAY, 39],
  [0, 40],
  [-1, 41],
  [300 * DAY, -2],
])('a child due in %d ms comes in week %d', (left, weeks) => {
  const now = day('2024-03-01');
  expect(weeksOf(now + left, now)).toBe(weeks);
});

test('of the latest day a pregnancy comes before a birth, and the later date first', () => {
  const { payload, seqNo } = getPregnancyListHandler(
    [
      report(1, { informDate: '2024-02-01', due: '2024-09-01' }),
      report(2, { informType: 'MatInfType02', born: '2024-07-01' }),
      report(3, { due: '2024-05-01' }),
      report(4, { informType: 'MatInfType09' }),
      report(5, { due: '2024-06-01' }),
    ],
    TYPES,
  );
  // Type counts before date, so the birth comes last despite its later day. Report 4 has a type
  // without a date, and report 1 is of an earlier day.
  expect(payload.informTypeList.map(({ label }) => label)).toEqual([
    '妊娠 (2024/06/01)',
    '妊娠 (2024/05/01)',
    '分娩 (2024/07/01)',
  ]);
  expect(seqNo).toBe(5);
  expect(payload.informDateList.map(({ label }) => label)).toEqual(['2024/03/01', '2024/02/01']);
  expect(informTypesOf(payload.pregnancyList, day('2024-02-01'))).toMatchObject([{ key: 1 }]);
});

test.each([
  ['there is no report', []],
  [
    'the latest one is of a type without a date',
    [report(1, { informType: 'X' }), report(2, { informDate: '2023-01-01' })],
  ],
])('where %s, none is on show', (_, reports) => {
  // In the second case report 2 could be chosen, but it is of an older day, and the handler does
  // not fall back to it.
  expect(getPregnancyListHandler(reports, TYPES)).toMatchObject({
    type: 'GET_PREGNANCY_EMPTY_LIST_SUCCESS',
    seqNo: null,
    payload: { pregnancyList: reports.map(({ seqNo }) => ({ seqNo })), informTypeList: [] },
  });
});
