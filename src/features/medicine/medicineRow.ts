import type { AttachmentFile } from '../../components/files/attachmentFile';
import { drugPhotos } from './drugPhotos';
import type { MedicineHistoryItem, MedicineSearchItem } from './medicineService';

/** A drug in the results or in the history. */
export interface MedicineRow {
  licenseId: string;
  appearanceId?: string | number;
  cName: string;
  eName: string;
  /** When it was looked up. */
  datetime?: number | null;
  /** Its photos. */
  data: readonly AttachmentFile[];
  count: number;
}

const withPhotos = <Row extends object>(row: Row, fileIds: string, kinds: string) => {
  const data = drugPhotos(fileIds, kinds);
  return { ...row, data, count: data.length };
};

export const foundRow = ({
  licenseId,
  drug_appearanceId,
  cName,
  eName,
  fileId,
  typeList,
}: MedicineSearchItem): MedicineRow =>
  withPhotos({ licenseId, appearanceId: drug_appearanceId, cName, eName }, fileId, typeList);

export const pastRow = ({ id, cname, ename, datetime, file, type }: MedicineHistoryItem): MedicineRow =>
  withPhotos({ licenseId: id, cName: cname, eName: ename, datetime }, file, type);
