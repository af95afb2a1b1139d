import { configureStore } from '../../../app/store/configureStore';
import { ask } from '../../../test/app';
import { playService, status } from '../../../test/service';
import { getReservContentAction } from '../form/bookingContentActions';
import { getUserResvListAction } from '../list/bookingListActions';
import { getReservationNumAction } from '../start/bookingHealthActions';
import { registerReservationAction } from './bookingCalendarActions';

const REGISTER = 'client/booking/registerReservation';
const records = [{ dnoteId: 'CK-company' }];
const day = { resvCntId: 'D1', dataFrom: 'TOLVY-APP', type: '', progYear: 2027, locationCode: '' } as const;
const tied = [{ dnoteId: 'CK-company', resvId: 7, resvDate: '2027/01/18', specialSeqNo: [] }];
const booked = { id: 7, resvDate: '2027/01/18' };

test.each([
  ['a reservation that was made', { id: 7, resvDate: '2027/01/18' }, false, tied, booked],
  ['one made by a press without an answer', { id: 7, resvDate: '2027/01/18', duplicated: true }, true, tied, booked],
  ['one made long ago', { id: 7, resvDate: '2027/01/18', duplicated: true }, false, [], null],
  ['none', { errMsg: 2 }, false, [], null],
])('the questionnaires are to be tied to %s', async (_of, answer, isRepeated, questionnaires, expected) => {
  playService({ [REGISTER]: answer });
  const store = configureStore();
  await ask(store, registerReservationAction(day, records, isRepeated));
  expect(store.getState().untied).toEqual({ questionnaires, unanswered: [], booked: expected });
});

test('what stands in the way of another day is the one whose booking was never answered', async () => {
  const service = playService({ [REGISTER]: status(500) });
  const store = configureStore();
  await ask(store, registerReservationAction(day, records));
  service.answer(REGISTER, { id: 7, resvDate: '2027/01/18', duplicated: true });
  await ask(store, registerReservationAction({ ...day, resvCntId: 'D2' }, records));
  expect(store.getState().untied).toEqual({ questionnaires: [], unanswered: [{ resvCntId: 'D1', records }], booked });
});

test.each([
  [getReservContentAction(7), null],
  [getReservContentAction(8), booked],
  [getUserResvListAction(), null],
  [getReservationNumAction(), null],
])(
  'another checkup can be booked once the service has told what became of the last one: %j',
  async (question, expected) => {
    playService({
      [REGISTER]: { id: 7, resvDate: '2027/01/18' },
      'client/booking/reservContent/7': { id: 7, status: 'CR-REJECT' },
      'client/booking/reservContent/8': { id: 8 },
      'client/booking/userResvList': [],
      'client/booking/reservationNum': { num: 0 },
    });
    const store = configureStore();
    await ask(store, registerReservationAction(day, records));
    await ask(store, question);
    expect(store.getState().untied.booked).toEqual(expected);
  },
);

test.each([
  ['D1', 'CR-PENDING', tied],
  ['D2', 'CR-PENDING', []],
  ['D1', 'CR-APPLY', []],
])(
  'a booking whose answer never came is known by its day when it is opened: %s, %s',
  async (resvCntId, state, expected) => {
    playService({
      [REGISTER]: status(500),
      'client/booking/reservContent/7': { id: 7, status: state, resvDate: '2027/01/18', resvCntId },
    });
    const store = configureStore();
    await ask(store, registerReservationAction(day, records));
    await ask(store, getReservContentAction(7));
    expect(store.getState().untied.questionnaires).toEqual(expected);
  },
);
