/*
 * Tests a new report from its first values to what is sent. Each form starts from newReport, is
 * changed through changeReport as typing would do, and then goes to isComplete and noticeOf. The
 * clock and the user are set before each test, since the day, age, phone and mail are taken from
 * them.
 */
import { AppGlobal } from '../../core/AppGlobal';
import { changeReport, isComplete, newReport, noticeOf, type ReportForm } from './reportForm';

const TYPES = [
  { key: 'MatInfType01', label: '妊娠' },
  { key: 'MatInfType02', label: '分娩' },
];

/**
 * Goes through changeReport one field at a time, so that the weeks are worked out from the due
 * date.
 */
const fill = (form: ReportForm, values: Partial<ReportForm>) =>
  Object.entries(values).reduce((former, [id, input]) => changeReport(former, id as keyof ReportForm, input), form);
const supervisor = { supervisor: '許文彬', supervisorOffTel: '2108', supervisorEmail: 'wenbin@qingchuan.example' };

beforeEach(() => {
  // Months count from 0, so this is 1 March 2024, 10:00.
  jest.useFakeTimers({ now: new Date(2024, 2, 1, 10) });
  AppGlobal.setUser({ birthday: '1990/12/31', officeTelExt: '2101', mail: 'lin@qingchuan.example' });
});
afterEach(() => jest.useRealTimers());

test('a report is complete once all that its type asks for is there, and sends nothing else', () => {
  const begun = fill(newReport(TYPES), supervisor);
  // The age is 2024 - 1990 = 34, although the birthday is still to come that year.
  expect(begun).toMatchObject({ informDate: '2024/03/01', age: '34', officeTel: '2101' });
  expect(isComplete(begun)).toBe(false);

  // From 10:00 on 1 March less than two full weeks are left, so one counts: 40 - 1 = 39.
  const pregnancy = fill(begun, { deliveryExpDate: '2024/03/15' });
  expect(pregnancy.pregnantWeeks).toBe('39');
  expect(isComplete(pregnancy)).toBe(true);
  expect(isComplete(fill(pregnancy, { supervisorEmail: 'wenbin' }))).toBe(false);
  expect(noticeOf(pregnancy)).toEqual([
    {
      informDate: '2024/03/01',
      informType: 'MatInfType01',
      deliveryExpDate: '2024/03/15',
      shift: '',
      age: 34,
      officeTel: '2101',
      ...supervisor,
      email: 'lin@qingchuan.example',
    },
    Date.UTC(2024, 2, 1),
  ]);

  // The due date stays in the form when the type changes. It is not sent with a birth, yet it
  // makes the pregnancy complete again on changing back.
  const birth = fill(pregnancy, { informType: 'MatInfType02' });
  expect(isComplete(birth)).toBe(false);
  const [notice] = noticeOf(fill(birth, { deliveryDate: '2024/02/20' }));
  expect(notice).toMatchObject({ deliveryDate: '2024/02/20' });
  expect(notice).not.toHaveProperty('deliveryExpDate');
  expect(isComplete(fill(birth, { informType: 'MatInfType01' }))).toBe(true);
});

test('without types nothing can be reported, and without a birthday no age is sent', () => {
  AppGlobal.setUser({ birthday: '' });
  const form = fill(newReport([]), { ...supervisor, deliveryExpDate: '2024/03/15' });
  expect(isComplete(form)).toBe(false);
  // Number would turn an empty text into 0, so the age is left out instead.
  expect(noticeOf(form)[0]).not.toHaveProperty('age');
});
