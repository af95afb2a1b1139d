import type { MedicineRow } from './medicineRow';
import type { MedicineNames } from './medicineService';

export const queryMedicine = (body: MedicineNames) => ({ type: 'GET_MEDICINE_REQUEST', payload: { body } }) as const;

/** Asks for one page; its rows come after the given ones. */
export const queryMedicineHistory = (page: number, size: number, previousData: readonly MedicineRow[]) =>
  ({ type: 'GET_MEDICINE_HISTORY_REQUEST', page, size, previousData }) as const;

export const queryMedicineDetailImage = (drugAppearanceId: string | number) =>
  ({ type: 'GET_MEDICINE_IMAGE_REQUEST', payload: { drugAppearanceId } }) as const;
