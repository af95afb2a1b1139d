import type { Sent } from '../../../core/store/Action';
import { requestEpic } from '../../../core/store/requestEpic';
import { getProgramListService } from '../packages/bookingProposalService';
import type * as actions from './bookingHealthActions';
import { getCheckResvRuleService, getReservationNumService } from './bookingHealthService';

export const getCheckResvRuleEpic = requestEpic('GET_BH_CHECK_RESV_RULE', getCheckResvRuleService);
export const getReservationNumEpic = requestEpic('GET_BH_RESERVATION_NUM', getReservationNumService);
export const getProgramListEpic = requestEpic(
  'GET_BH_PROGRAM_LIST',
  ({ ruleId, progType }: Sent<typeof actions.getProgramListAction>) => getProgramListService(ruleId, progType),
);
