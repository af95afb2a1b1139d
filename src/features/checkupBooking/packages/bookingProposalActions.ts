import type { ProgramType } from './bookingProposalService';

export const getProgramListAction = (ruleId: string | number, progType: ProgramType) =>
  ({ type: 'GET_BOOKING_PROPOSAL_LIST_REQUEST', ruleId, progType }) as const;
