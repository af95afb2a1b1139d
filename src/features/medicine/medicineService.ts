import { z } from 'zod';
import { anything, flag, listOf, number, text, value } from '../../core/http/fields';
import { get, path, post } from '../../core/http/service';

const searchItem = z.object({
  licenseId: text,
  /** One licence can come with several looks. */
  drug_appearanceId: value,
  cName: text,
  eName: text,
  fileId: text,
  typeList: text,
});
export type MedicineSearchItem = z.infer<typeof searchItem>;

const historyItem = z.object({ id: text, cname: text, ename: text, datetime: value, file: text, type: text });
export type MedicineHistoryItem = z.infer<typeof historyItem>;

const historyPage = z.object({ content: listOf(historyItem), last: flag, totalElements: number });
export type MedicineHistoryPage = z.infer<typeof historyPage>;

/** Names the manufacturers "name1", "name2" and so on. */
const manufacturers = z.object({ count: number }).catchall(text);
export type MedicineManufacturers = z.infer<typeof manufacturers>;

const info = z.object({
  /** Whether the part has nothing to show; only an exact false shows it. */
  allBlank: anything,
  name: text,
  name_en: text,
  license_id: text,
  effective_date: text,
  dosage_forms: text,
  drug_type: text,
  manufacturer: manufacturers.nullish(),
});
export type MedicineInfo = z.infer<typeof info>;

const outward = z.object({
  allBlank: anything,
  outward: text,
  color: text,
  shape: text,
  carve: text,
  spec_dosage_forms: text,
  odor: text,
  remark1: text,
  remark2: text,
});
export type MedicineOutward = z.infer<typeof outward>;

const usage = z.object({ allBlank: anything, usage: text, indications: text, main_ingredient_resume: text });
export type MedicineUsage = z.infer<typeof usage>;

const detail = z.object({
  info: info.nullish(),
  outward: outward.nullish(),
  usage: usage.nullish(),
  fileId: text,
  typeList: text,
  imgCount: number,
  drugAppearanceId: value,
});
export type MedicineDetailAnswer = z.infer<typeof detail>;

export interface MedicineNames {
  cName: string;
  eName: string;
}

/** By its licence, or by the code under which the health passbook orders it. */
export interface MedicineKey {
  licenseId?: string;
  orderCode?: string;
}

export const queryMedicine = (body: MedicineNames) =>
  post(path`api/medicineDictionary/queryMedicine`, body, z.object({ list: listOf(searchItem) }));

/** What the person looked up before, the latest first. Pages are counted from 0. */
export const queryMedicineHistoryService = (page: number, size: number) =>
  get(path`api/drug/history`, historyPage, { page, size });

export const queryMedicineItem = (body: MedicineKey) =>
  post(path`api/medicineDictionary/queryMedicineItem`, body, detail);
