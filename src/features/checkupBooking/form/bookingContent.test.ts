import { configureStore } from '../../../app/store/configureStore';
import type { FormRow } from '../../../components/form/formRows';
import { ask } from '../../../test/app';
import { playService, status } from '../../../test/service';
import { doApplyAction, doDeleteAction, doRollbackAction, getReservContentAction } from './bookingContentActions';
import { getHospitalSurveyService, type ReservationContent, type ReservationForm } from './bookingContentService';
import { movedTo } from './formValues';
import { getNormalFields, getTourFields } from './reservationFields';

const CONTENT = 'client/booking/reservContent/7';
const APPLY = 'client/booking/apply';
const AFTER = 'client/questionnaire/updateAfterApply';

async function load(sent: object) {
  playService({ [CONTENT]: { id: 7, status: 'CR-PENDING', resvDate: '2027/01/15', ...sent } });
  const { payload } = await ask(configureStore(), getReservContentAction(7));
  return payload as ReservationContent;
}
const open = { isRead: false, hasWrongEmail: false, doOpenBookingDatePage: () => undefined };
const rowOf = (rows: readonly FormRow[], label: string) =>
  rows.find((row) => 'label' in row && row.label?.startsWith(label));

test('what a record lacks has no row, except for what people fill in', async () => {
  const record = await load({ statusDesc: '未送出 (A)', accountName: null });
  const rows = getNormalFields({ ...open, record });
  expect(rowOf(rows, '醫療機構')).toBeUndefined();
  expect(rowOf(rows, '姓名')).toMatchObject({ kind: 'value', value: '' });
  expect(rowOf(rows, '到職日期')).toMatchObject({ kind: 'value', value: '' });
  expect(rowOf(rows, '預約狀態')).toMatchObject({ value: '未送出 A', color: '#FF362B' });
  expect(rowOf(rows, '郵寄地址')).toMatchObject({ kind: 'input', isRequired: true });
  expect(record.contactAddr).toBe('');
  expect(getNormalFields({ ...open, record, isRead: true }).some((row) => 'id' in row)).toBe(false);
});

test('a tour names its special checks, and shows at once where it was moved', async () => {
  const record = await load({ specialCheckName: ['噪音.聽力.左耳', '粉塵'], startTime: '08:00', endTime: '10:00' });
  const selectedDay = { id: 'D', resvDate: '2027/01/18', resvCnt: 9, resvNum: 1, specialDesc: '' };
  const slot = {
    ...selectedDay,
    id: 'S',
    locationName: '南港',
    startTime: '13:30',
    endTime: '15:30',
    chkLocation: 'N',
  };
  const moved = movedTo(record, { selectedDay, slot });
  const rows = getTourFields({ ...open, record: moved });
  expect(rowOf(rows, '噪音')).toMatchObject({ value: '聽力' });
  expect(rowOf(rows, '粉塵')).toBeUndefined();
  expect(rowOf(rows, '預約時段')).toMatchObject({ value: '13:30 ~ 15:30' });
  expect(moved).toMatchObject({ resvDate: '2027/01/18', resvCntId: 'S', location: '南港' });
  expect(movedTo({ ...record, status: 'CR-APPLY' }, { selectedDay, slot }).resvDate).toBe('2027/01/15');
});

test.each([
  [{ perDays: 5 }, 'SUCCESS', 1],
  [[], 'SUCCESS', 1],
  [{ isFull: true }, 'SUCCESS', 0],
  [{ errorMsg: 'leave' }, 'SUCCESS', 0],
  [null, 'FAILURE', 0],
])('an application answered with %j tells the questionnaires only if it stands', async (answer, end, times) => {
  const service = playService({ [APPLY]: answer, [AFTER]: status(500) });
  const param = { id: 7, resvDate: '2027/01/18' } as ReservationForm;
  const { type } = await ask(configureStore(), doApplyAction({ param, resvId: 7, type: 'YEAR' }));
  expect(type).toBe(`BC_DO_APPLY_${end}`);
  expect(service.count(AFTER)).toBe(times);
});

test('a rollback has worked also when the service has nothing to say', async () => {
  playService({ 'client/booking/rollback': null });
  expect((await ask(configureStore(), doRollbackAction({ id: 7 }))).type).toBe('BC_DO_ROLLBACK_SUCCESS');
});

test.each([
  [404, 'SUCCESS'],
  [500, 'FAILURE'],
])('a reservation that the service no longer knows is deleted: %d', async (code, end) => {
  playService({ 'client/booking/reservation/7': status(code) });
  expect((await ask(configureStore(), doDeleteAction(7))).type).toBe(`BC_DO_DELETE_${end}`);
});

test.each([[null], [[]], [{ dnoteId: null }]])('a hospital that answers %j has no questionnaire', async (answer) => {
  playService({ 'client/questionnaire/hospitalSurvey/7/3': answer });
  expect((await getHospitalSurveyService(7, 3))?.dnoteId ?? '').toBe('');
});
