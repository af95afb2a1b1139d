import { isMissing } from '../../../core/http/HttpError';
import type { Sent } from '../../../core/store/Action';
import { requestEpic } from '../../../core/store/requestEpic';
import type * as actions from './bookingContentActions';
import * as service from './bookingContentService';

export const getReservContentEpic = requestEpic(
  'GET_BC_RESERV_CONTENT',
  ({ resvId }: Sent<typeof actions.getReservContentAction>) => service.getReservContentService(resvId),
);
export const doSaveEpic = requestEpic('BC_DO_TEMP_SAVE', ({ parameters }: Sent<typeof actions.doSaveAction>) =>
  service.doTempSaveService(parameters),
);
export const doApplyEpic = requestEpic(
  'BC_DO_APPLY',
  async ({ parameters: { param, resvId, type } }: Sent<typeof actions.doApplyAction>) => {
    const result = await service.doApplyService(param);
    if (!result.errorMsg && !result.isFull) {
      // The application stands whatever becomes of this, and nobody waits for it.
      service.updateAfterApplyService({ resvId, resvDate: param.resvDate, type }).catch(() => undefined);
    }
    return result;
  },
);
export const doRollbackEpic = requestEpic(
  'BC_DO_ROLLBACK',
  ({ parameters }: Sent<typeof actions.doRollbackAction>) => service.doRollbackService(parameters),
  { empty: 'success' },
);
export const updateStatusByResvIdEpic = requestEpic(
  'BC_UPDATE_STATUS_BY_RESV_ID',
  ({ parameters }: Sent<typeof actions.updateStatusByResvIdAction>) => service.updateStatusByResvIdService(parameters),
  { empty: 'success' },
);
export const doDeleteEpic = requestEpic(
  'BC_DO_DELETE',
  async ({ id }: Sent<typeof actions.doDeleteAction>) => {
    try {
      await service.doDeleteService(id);
    } catch (error) {
      // An earlier press whose answer never came has deleted it.
      if (!isMissing(error)) throw error;
    }
  },
  { empty: 'success' },
);
export const getHospitalSurveyEpic = requestEpic(
  'BC_GET_HOSPITAL_SURVEY',
  ({ resvId, hospitalId }: Sent<typeof actions.getHospitalSurveyAction>) =>
    service.getHospitalSurveyService(resvId, hospitalId),
  { empty: 'success' },
);
