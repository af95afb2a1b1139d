import type { ActionsOf } from '../../../core/store/Action';
import type { AnswersOf } from '../../../core/store/requestEpic';
import type { getReservContentEpic } from '../form/bookingContentEpics';
import type { getUserResvListEpic } from '../list/bookingListEpics';
import type { getReservationNumEpic } from '../start/bookingHealthEpics';
import type { StoredQuestionnaire } from '../../surveyPage/surveyService';
import type * as actions from './bookingCalendarActions';
import type * as epics from './bookingCalendarEpics';
import type { LinkedQuestionnaire, Registration } from './bookingCalendarService';
import { outcomeOf } from './outcomeOf';

/** What the service still has to tie to a reservation. It outlives the calendar. */
interface Untied {
  questionnaires: readonly LinkedQuestionnaire[];
  /**
   * The days and slots of which nobody knows whether they were booked, each with the questionnaires that would belong to it.
   * A reservation that came of one shows by its day or slot as soon as it is loaded.
   */
  unanswered: readonly { resvCntId: Registration['resvCntId']; records: readonly StoredQuestionnaire[] }[];
  /** What was booked last, until the service tells what has become of it. Nothing else is booked before. */
  booked: { id: string | number; resvDate: string } | null;
}

declare module '../../../core/store/RootState' {
  interface RootState {
    readonly untied: Untied;
  }
}

type UntiedAction =
  | ActionsOf<typeof actions>
  | AnswersOf<typeof epics>
  | AnswersOf<{
      getReservContentEpic: typeof getReservContentEpic;
      getUserResvListEpic: typeof getUserResvListEpic;
      getReservationNumEpic: typeof getReservationNumEpic;
    }>;

const initial: Untied = { questionnaires: [], unanswered: [], booked: null };

export function untiedReducer(state: Untied = initial, action: UntiedAction): Untied {
  const { questionnaires, unanswered, booked } = state;
  const without = (resvCntId: Registration['resvCntId']) =>
    unanswered.filter((registration) => registration.resvCntId !== resvCntId);
  const tieTo = (resvId: string | number, resvDate: string, records: readonly StoredQuestionnaire[]): Untied => ({
    questionnaires: [
      ...questionnaires,
      ...records.map((record) => ({ ...record, resvId, resvDate, specialSeqNo: [] })),
    ],
    unanswered: [],
    booked: null,
  });
  switch (action.type) {
    case 'GET_BC_REGISTER_RESERVATION_REQUEST': {
      const { parameters, records } = action;
      const { resvCntId } = parameters;
      return { ...state, unanswered: [...without(resvCntId), { resvCntId, records }] };
    }
    case 'GET_BC_REGISTER_RESERVATION_SUCCESS': {
      const { payload, request } = action;
      const outcome = outcomeOf(action);
      const { id, resvDate } = payload;
      if (outcome === 'booked') return { ...tieTo(id, resvDate, request.records), booked: { id, resvDate } };
      if (outcome === 'unknown') return state;
      const others = without(request.parameters.resvCntId);
      // What stands in the way is the fruit of another press, whose answer never came.
      const isOther = outcome === 'duplicate' && others.length > 0;
      return { ...state, unanswered: others, booked: isOther ? { id, resvDate } : booked };
    }
    case 'GET_BC_RESERV_CONTENT_SUCCESS': {
      const { id, resvDate, resvCntId, status } = action.payload;
      const found = unanswered.find((registration) => String(registration.resvCntId) === String(resvCntId));
      if (found && status === 'CR-PENDING') return tieTo(id, resvDate, found.records);
      return String(booked?.id) === String(id) ? { ...state, booked: null } : state;
    }
    case 'GET_BL_USER_RESV_LIST_SUCCESS':
    case 'GET_BH_RESERVATION_NUM_SUCCESS':
      return { ...state, booked: null };
    case 'GET_BC_SAVE_OR_UPDATE_QUESTIONNAIRE_SUCCESS':
      return { ...state, questionnaires: questionnaires.filter((record) => record !== action.request.parameters) };
    default:
      return state;
  }
}
