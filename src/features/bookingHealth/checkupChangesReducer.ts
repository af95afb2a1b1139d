import type { Action, RequestStem } from '../../core/store/Action';

declare module '../../core/store/RootState' {
  interface RootState {
    /** How much of what changes the person's checkups is under way. It outlives the screens that have sent it. */
    readonly checkupChanges: number;
  }
}

const CHANGES: readonly RequestStem[] = [
  'CREATE_BS_QUESTIONNAIRE',
  'GET_BC_REGISTER_RESERVATION',
  'GET_BC_SAVE_OR_UPDATE_QUESTIONNAIRE',
  'BC_DO_TEMP_SAVE',
  'BC_DO_APPLY',
  'BC_DO_ROLLBACK',
  'BC_UPDATE_STATUS_BY_RESV_ID',
  'BC_DO_DELETE',
];

export function checkupChangesReducer(state = 0, { type }: Action) {
  const stem = CHANGES.find((change) => type.startsWith(`${change}_`));
  if (!stem) return state;
  return type === `${stem}_REQUEST` ? state + 1 : state - 1;
}
