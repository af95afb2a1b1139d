import type { MedicineKey } from './medicineService';

export const queryMedicineDetail = (body: MedicineKey) =>
  ({ type: 'GET_MEDICINE_DETAIL_REQUEST', payload: { body } }) as const;
