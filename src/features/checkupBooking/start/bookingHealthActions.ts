import type { ProgramType } from '../packages/bookingProposalService';

export const getCheckResvRuleAction = () => ({ type: 'GET_BH_CHECK_RESV_RULE_REQUEST' }) as const;
export const getReservationNumAction = () => ({ type: 'GET_BH_RESERVATION_NUM_REQUEST' }) as const;
export const getProgramListAction = (ruleId: string | number, progType: ProgramType) =>
  ({ type: 'GET_BH_PROGRAM_LIST_REQUEST', ruleId, progType }) as const;
