import type { Sent } from '../../../core/store/Action';
import { requestEpic } from '../../../core/store/requestEpic';
import type * as actions from './bookingProgramActions';
import { getProgramSubListService } from './bookingProgramService';

export const getProgramSubListEpic = requestEpic(
  'GET_BG_PROGRAM_SUB_LIST',
  ({ progId }: Sent<typeof actions.getProgramSubListAction>) => getProgramSubListService(progId),
);
