import type { Sent } from '../../../core/store/Action';
import { requestEpic } from '../../../core/store/requestEpic';
import type * as actions from './bookingProposalActions';
import { getProgramListService } from './bookingProposalService';

export const getProgramListEpic = requestEpic(
  'GET_BOOKING_PROPOSAL_LIST',
  ({ ruleId, progType }: Sent<typeof actions.getProgramListAction>) => getProgramListService(ruleId, progType),
);
