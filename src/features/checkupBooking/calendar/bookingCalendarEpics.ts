import type { Sent } from '../../../core/store/Action';
import { requestEpic } from '../../../core/store/requestEpic';
import type * as actions from './bookingCalendarActions';
import * as service from './bookingCalendarService';

export const getReserveEventsEpic = requestEpic(
  'GET_BC_RESERVE_EVENTS',
  ({ parameters }: Sent<typeof actions.getReserveEventsAction>) => service.getReserveEventsService(parameters),
);
export const getTourReserveEventsEpic = requestEpic(
  'GET_TOUR_RESERVE_EVENTS',
  ({ parameters }: Sent<typeof actions.getTourReserveEventsAction>) => service.getTourReserveEventsService(parameters),
);
export const getLocationReserveListEpic = requestEpic(
  'GET_LOCATION_RESERVE_LIST',
  ({ payload: { selectedDate, hospitalId, progSubId, checkupYear } }: Sent<typeof actions.getLocResvList>) =>
    service.getLocationReserveList(selectedDate, hospitalId, progSubId, checkupYear),
);
export const registerReservationEpic = requestEpic(
  'GET_BC_REGISTER_RESERVATION',
  ({ parameters }: Sent<typeof actions.registerReservationAction>) => service.registerReservationService(parameters),
);
export const saveOrUpdateQuestionnaireEpic = requestEpic(
  'GET_BC_SAVE_OR_UPDATE_QUESTIONNAIRE',
  ({ parameters }: Sent<typeof actions.saveOrUpdateQuestionnaireAction>) =>
    service.saveOrUpdateQuestionnaireService(parameters),
);
export const checkRunRuleEpic = requestEpic('CHECK_RUNRULE', ({ payload }: Sent<typeof actions.checkRunRuleAction>) =>
  service.checkRunRule(payload.locationCode),
);
