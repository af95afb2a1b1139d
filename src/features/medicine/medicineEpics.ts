import type { Sent } from '../../core/store/Action';
import { requestEpic } from '../../core/store/requestEpic';
import type * as medicineActions from './medicineActions';
import type { queryMedicineDetail } from './medicineDetailActions';
import { queryMedicine, queryMedicineHistoryService, queryMedicineItem } from './medicineService';

// A later question drops the earlier one of its kind, so that no late answer takes the place of a newer one.

export const queryMedicineEpic = requestEpic(
  'GET_MEDICINE',
  async ({ payload }: Sent<typeof medicineActions.queryMedicine>) => (await queryMedicine(payload.body)).list,
  { abandonedBy: ['GET_MEDICINE_REQUEST'] },
);

export const queryMedicineHistoryEpic = requestEpic(
  'GET_MEDICINE_HISTORY',
  ({ page, size }: Sent<typeof medicineActions.queryMedicineHistory>) => queryMedicineHistoryService(page, size),
  { abandonedBy: ['GET_MEDICINE_HISTORY_REQUEST'] },
);

export const queryMedicineItemEpic = requestEpic(
  'GET_MEDICINE_DETAIL',
  ({ payload }: Sent<typeof queryMedicineDetail>) => queryMedicineItem(payload.body),
  { abandonedBy: ['GET_MEDICINE_DETAIL_REQUEST'] },
);
