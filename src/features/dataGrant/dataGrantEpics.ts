import type { Sent } from '../../core/store/Action';
import { requestEpic } from '../../core/store/requestEpic';
import type * as actions from './dataGrantActions';
import * as service from './dataGrantService';

export const getDataGrantPersonalDefineEpic = requestEpic(
  'GET_DATA_GRANT_PERSONAL_DEFINE',
  service.getDataGrantPersonalDefine,
  { abandonedBy: ['GET_DATA_GRANT_PERSONAL_DEFINE_REQUEST'] },
);

export const updateDataGrantPersonalDefineDefValueEpic = requestEpic(
  'UPDATE_DATA_GRANT_PERSONAL_DEFINE_DEF_VALUE',
  ({ params }: Sent<typeof actions.updateDataGrantPersonalDefineDefValue>) =>
    service.updateDataGrantPersonalDefineDefValue(params),
);

export const getICDListEpic = requestEpic('GET_DATA_GRANT_IDC', service.getICDList);
