import type { ActionsOf } from '../../core/store/Action';
import type { AnswersOf } from '../../core/store/requestEpic';
import type * as actions from './bookingCalendarActions';
import type * as epics from './bookingCalendarEpics';
import type { LinkedQuestionnaire } from './bookingCalendarService';

/** Questionnaires that the service hasn't tied to their reservation yet. They outlive the calendar. */
type Untied = readonly LinkedQuestionnaire[];

declare module '../../core/store/RootState' {
  interface RootState {
    readonly untiedQuestionnaires: Untied;
  }
}

export function untiedReducer(state: Untied = [], action: ActionsOf<typeof actions> | AnswersOf<typeof epics>): Untied {
  switch (action.type) {
    case 'BC_KEEP_UNTIED':
      return [...state, ...action.records];
    case 'GET_BC_SAVE_OR_UPDATE_QUESTIONNAIRE_SUCCESS':
      return state.filter((record) => record !== action.request.parameters);
    default:
      return state;
  }
}
