import type { Action, RequestStem } from '../../core/store/Action';
import type { RootState } from '../../core/store/RootState';
import { isUnderWay } from '../../core/store/underWay';

/** After these somebody may take part who didn't before, or no longer: also when they fail or aren't answered. */
const CHANGES = [
  'MAKE_REGISTERSELF',
  'ACCEPT_COLLEAGUES',
  'REJECT_COLLEAGUES',
  'CANCEL_ACTIVITY_REGISTER',
  'CANCEL_ACTIVITY_INVITE',
  'MAKE_REGISTERFAMILY',
  'MAKE_REGISTERCOLLEAGUES',
] as const satisfies RequestStem[];
const ENDS: readonly string[] = CHANGES.flatMap((name) => [`${name}_SUCCESS`, `${name}_FAILURE`]);

/** Whether somebody's taking part has changed with this answer, as far as anybody knows. */
export const isChange = ({ type }: Action) => ENDS.includes(type);

const SENDING = [
  ...CHANGES.map((name) => `${name}_REQUEST` as const),
  'CHECK_FAMILY_REQUEST',
  'CHECK_COLLEAGUES_REQUEST',
  'SET_RELATIONSHIP_REQUEST',
  'DEL_RELATIONSHIP_REQUEST',
] as const;

/** Screens wait for whatever was sent, also from one that people have left: so nothing is sent twice. */
export const isSending = (state: RootState) => isUnderWay(state, SENDING);
