import type { Sent } from '../../core/store/Action';
import { requestEpic } from '../../core/store/requestEpic';
import { getBasicItem } from '../healthBook/healthBookService';
import { getActivityContent } from '../reservations/activityReservation';
import type * as actions from './healthScheduleActions';
import { getDataListService, getDataYearsService, getHealthService, getServiceService } from './healthScheduleService';

// Types lead to years, and years to records: whoever asks for one again wants nothing of what followed before.
const TYPES = ['SCHEDULE_GET_REPORT_TYPE_REQUEST'] as const;
const YEARS = [...TYPES, 'SCHEDULE_GET_DATA_YEARS_REQUEST'] as const;
const RECORDS = [...YEARS, 'SCHEDULE_GET_DATA_LIST_REQUEST'] as const;

export const getFileNameBasicByTypeEpic = requestEpic('SCHEDULE_GET_REPORT_TYPE', getBasicItem, {
  abandonedBy: TYPES,
});
export const getDataYearsEpic = requestEpic(
  'SCHEDULE_GET_DATA_YEARS',
  ({ body }: Sent<typeof actions.getDataYearsAction>) => getDataYearsService(body),
  { abandonedBy: YEARS },
);
export const getDataListEpic = requestEpic(
  'SCHEDULE_GET_DATA_LIST',
  ({ body }: Sent<typeof actions.getDataListAction>) => getDataListService(body),
  { abandonedBy: RECORDS },
);

export const getActivityEpic = requestEpic('SCHEDULE_GET_ACTIVITY', ({ id }: Sent<typeof actions.getActivityAction>) =>
  getActivityContent(id),
);
export const getServiceEpic = requestEpic('SCHEDULE_GET_SERVICE', ({ id }: Sent<typeof actions.getServiceAction>) =>
  getServiceService(id),
);
export const getHealthEpic = requestEpic('SCHEDULE_GET_HEALTH', ({ id }: Sent<typeof actions.getHealthAction>) =>
  getHealthService(id),
);
