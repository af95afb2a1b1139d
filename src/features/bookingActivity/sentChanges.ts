import type { RequestStem } from '../../core/store/Action';

/** After these somebody may take part who didn't before, or no longer: also when they fail or aren't answered. */
const CHANGES: readonly string[] = [
  'MAKE_REGISTERSELF',
  'ACCEPT_COLLEAGUES',
  'REJECT_COLLEAGUES',
  'CANCEL_ACTIVITY_REGISTER',
  'CANCEL_ACTIVITY_INVITE',
  'MAKE_REGISTERFAMILY',
  'MAKE_REGISTERCOLLEAGUES',
] satisfies RequestStem[];
const SENT: readonly string[] = [
  ...CHANGES,
  ...(['CHECK_FAMILY', 'CHECK_COLLEAGUES', 'SET_RELATIONSHIP', 'DEL_RELATIONSHIP'] satisfies RequestStem[]),
];

const stemOf = (type: string) => type.replace(/_(REQUEST|SUCCESS|FAILURE)$/, '');

export const isChange = (type: string) => CHANGES.includes(stemOf(type));

/** Counts of what people send, for the screens they have gone to by the time it is answered. */
export interface SentCounts {
  /** What the service hasn't answered yet. */
  sending: number;
  /** The changes of who takes part that have ended. */
  changes: number;
}

export function countSent({ sending, changes }: SentCounts, type: string): SentCounts {
  if (!SENT.includes(stemOf(type))) return { sending, changes };
  if (type.endsWith('_REQUEST')) return { sending: sending + 1, changes };
  return { sending: sending - 1, changes: changes + Number(isChange(type)) };
}
