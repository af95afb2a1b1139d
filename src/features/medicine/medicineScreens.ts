import type { MedicineRow } from './medicineRow';

export { MedicineDictionary as Medicine } from './screens/MedicineDictionary';
export { MedicineDictionaryDetail as MedicineDetail } from './screens/MedicineDictionaryDetail';
export { QueryMedicine } from './screens/QueryMedicine';
export { QueryMedicineRecord } from './screens/QueryMedicineRecord';

declare module '../../navigation/params' {
  interface RouteParams {
    /** A drug of the dictionary comes with its row, one of the passbook with the code of its order. */
    MedicineDetail: { licenseId?: string; appearanceId?: string | number; item?: MedicineRow; orderCode?: string };
  }
}
