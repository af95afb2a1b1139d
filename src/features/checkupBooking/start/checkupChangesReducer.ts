import type { Action } from '../../../core/store/Action';
import { countSent } from '../../../core/store/countSent';

declare module '../../../core/store/RootState' {
  interface RootState {
    /** How much of what changes the person's checkups is under way. It outlives the screens that have sent it. */
    readonly checkupChanges: number;
  }
}

const count = countSent([
  'CREATE_BS_QUESTIONNAIRE',
  'GET_BC_REGISTER_RESERVATION',
  'GET_BC_SAVE_OR_UPDATE_QUESTIONNAIRE',
  'BC_DO_TEMP_SAVE',
  'BC_DO_APPLY',
  'BC_DO_ROLLBACK',
  'BC_UPDATE_STATUS_BY_RESV_ID',
  'BC_DO_DELETE',
]);

export const checkupChangesReducer = (state = 0, action: Action) => count(state, action);
