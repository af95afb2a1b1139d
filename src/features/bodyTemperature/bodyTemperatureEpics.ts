import type { Sent } from '../../core/store/Action';
import { requestEpic } from '../../core/store/requestEpic';
import type * as actions from './bodyTemperatureActions';
import * as service from './bodyTemperatureService';

export const getBodyTempInfoEpic = requestEpic(
  'GET_BODY_TEMPERATURE_INFO',
  ({ params }: Sent<typeof actions.getBodyTempInfo>) => service.getBodyTempInfo(params),
);

export const saveTemperatureEpic = requestEpic(
  'SAVE_TEMPERATURE_INFO',
  ({ params }: Sent<typeof actions.saveTemperature>) => service.saveTemperature(params),
);

export const saveHealthStatementEpic = requestEpic(
  'SAVE_HEALTH_STATEMENT',
  ({ params }: Sent<typeof actions.saveHealthStatement>) => service.saveHealthStatement(params),
);
