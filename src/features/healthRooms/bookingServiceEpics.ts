import { EmptyAnswer } from '../../core/http/appService';
import type { Sent } from '../../core/store/Action';
import { failedAs, requestEpic, stepEpic } from '../../core/store/requestEpic';
import { I18n } from '../../i18n/I18n';
import { getBookingServiceData } from '../reservations/visitReservation';
import type * as actions from './bookingServiceActions';
import * as service from './visitService';

/** The visits are read again as soon as one is cancelled. */
export const getBKServiceDataEpic = stepEpic(
  ['GET_BKSERVICE_DATA_REQUEST', 'CANCEL_BKSERVICE_SUCCESS'],
  async (_action: Sent<typeof actions.getBKServiceDataAction>) => {
    const payload = await getBookingServiceData();
    if (!payload) throw new EmptyAnswer();
    return { type: 'GET_BKSERVICE_DATA_SUCCESS' as const, payload };
  },
  failedAs('GET_BKSERVICE_DATA_FAILURE'),
  { renewedBy: ['CANCEL_BKSERVICE_SUCCESS', 'MAKE_BKSERVICE_SUCCESS'] },
);

export const getRoomDataEpic = requestEpic('GET_ROOM_DATA', service.getVisitMenu);

export const getBookingRoomResvInfoEpic = requestEpic(
  'GET_ROOM_RESERVE_INFO',
  async ({ roomTopic, parameters }: Sent<typeof actions.initBookingCalendarPage>) => {
    const [roomResvInfo, reserveEvents, lastContactInfo, roomSetting] = await Promise.all([
      service.getBookingRoomResvInfo(roomTopic),
      service.getResvQuantityForDate(parameters),
      service.getLastContactInfo(),
      service.getBookingRoomSetting(roomTopic),
    ]);
    return {
      roomResvInfo,
      reserveEvents: reserveEvents ?? [],
      lastContactInfo: lastContactInfo ?? {},
      roomSetting,
    };
  },
);

export const registerReservationDateEpic = requestEpic(
  'GET_RESERVE_DATE',
  ({ parameters }: Sent<typeof actions.getReserveDateAction>) => service.getResvQuantityForDate(parameters),
);

/** Each doctor is asked for; their slots follow one another in the doctors' order. */
export const registerReservationTimeEpic = requestEpic(
  'GET_RESERVE_TIME',
  async ({ parameters: { doctors, ...query } }: Sent<typeof actions.getReserveTimeAction>) => {
    const slots = await Promise.all(doctors.map((doctor) => service.getResvQuantityForTime({ doctor, ...query })));
    return slots.flat();
  },
);

/** Anything but "ok" is a refusal, and says why. */
export const saveBookingServiceDataEpic = stepEpic(
  'MAKE_BKSERVICE_REQUEST',
  async ({ parameters }: Sent<typeof actions.makeBKServiceAction>) => {
    const answer = await service.saveBookingServiceData(parameters);
    if (answer === 'ok') return { type: 'MAKE_BKSERVICE_SUCCESS' as const, payload: answer };
    const errorMsg = (typeof answer === 'string' && answer) || I18n.t('common.error_apply');
    return { type: 'MAKE_BKSERVICE_FAILURE' as const, payload: answer, errorMsg };
  },
  (payload) => ({ type: 'MAKE_BKSERVICE_FAILURE' as const, payload, errorMsg: I18n.t('common.error_apply') }),
);

export const cancelBKServiceEpic = requestEpic(
  'CANCEL_BKSERVICE',
  ({ parameters }: Sent<typeof actions.cancelBKServiceAction>) => service.doCancelResv(parameters),
  { empty: 'success' },
);
