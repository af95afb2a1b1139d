import type { StoredQuestionnaire } from '../../surveyPage/surveyService';
import type { LinkedQuestionnaire, MonthQuery, Registration } from './bookingCalendarService';

export const getReserveEventsAction = (parameters: MonthQuery) =>
  ({ type: 'GET_BC_RESERVE_EVENTS_REQUEST', parameters }) as const;
export const getTourReserveEventsAction = (parameters: MonthQuery) =>
  ({ type: 'GET_TOUR_RESERVE_EVENTS_REQUEST', parameters }) as const;
export const getLocResvList = (
  selectedDate: string,
  hospitalId: string | number,
  progSubId: string | number,
  checkupYear: string | number,
) =>
  ({
    type: 'GET_LOCATION_RESERVE_LIST_REQUEST',
    payload: { selectedDate, hospitalId, progSubId, checkupYear },
  }) as const;
export const registerReservationAction = (
  parameters: Registration,
  /** The questionnaires that belong to the reservation. */
  records: readonly StoredQuestionnaire[] = [],
  /** The same was asked before, and never answered. */
  isRepeated = false,
) => ({ type: 'GET_BC_REGISTER_RESERVATION_REQUEST', parameters, records, isRepeated }) as const;
export const saveOrUpdateQuestionnaireAction = (parameters: LinkedQuestionnaire) =>
  ({ type: 'GET_BC_SAVE_OR_UPDATE_QUESTIONNAIRE_REQUEST', parameters }) as const;
export const checkRunRuleAction = (locationCode: string) =>
  ({ type: 'CHECK_RUNRULE_REQUEST', payload: { locationCode } }) as const;
