import type { Action, RequestStem } from '../../core/store/Action';
import { countSent } from '../../core/store/countSent';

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

export const countSending = countSent([
  ...CHANGES,
  'CHECK_FAMILY',
  'CHECK_COLLEAGUES',
  'SET_RELATIONSHIP',
  'DEL_RELATIONSHIP',
]);
