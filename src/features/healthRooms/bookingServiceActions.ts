import type { DayQuery, TimeQuery, VisitRegistration, VisitTimeSlot } from './visitService';

export const getBKServiceDataAction = () => ({ type: 'GET_BKSERVICE_DATA_REQUEST' }) as const;
export const getRoomDataAction = () => ({ type: 'GET_ROOM_DATA_REQUEST' }) as const;

/** Keeps which subject of which room people want to book. */
export const getBKServiceFactoryAction = (factory: string | number, groupName: string, subName: string) =>
  ({ type: 'BKSERVICE_FACTORY', factory, groupName, subName }) as const;

/** Asks for all that the calendar of a subject goes by. */
export const initBookingCalendarPage = (roomTopic: string | number, parameters: DayQuery) =>
  ({ type: 'GET_ROOM_RESERVE_INFO_REQUEST', roomTopic, parameters }) as const;
export const getReserveDateAction = (parameters: DayQuery) =>
  ({ type: 'GET_RESERVE_DATE_REQUEST', parameters }) as const;
export const getReserveTimeAction = (parameters: TimeQuery) =>
  ({ type: 'GET_RESERVE_TIME_REQUEST', parameters }) as const;

/** Keeps the slot that people want to book. */
export const getBKServiceDetailAction = (data: VisitTimeSlot) => ({ type: 'BKSERVICE_DETAIL', data }) as const;
export const makeBKServiceAction = (parameters: VisitRegistration) =>
  ({ type: 'MAKE_BKSERVICE_REQUEST', parameters }) as const;
export const cancelBKServiceAction = (id: string | number) =>
  ({ type: 'CANCEL_BKSERVICE_REQUEST', parameters: id }) as const;
