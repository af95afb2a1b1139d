import * as v from 'valibot';
import { dayAsWritten, flag, flagOrNull, listOf, number, orNothing, text, time, value } from '../../core/http/fields';
import { get, path, post } from '../../core/http/service';

const searchItem = v.object({
  licenseId: text,
  /** One licence can come with several looks. */
  drug_appearanceId: value,
  cName: text,
  eName: text,
  fileId: text,
  typeList: text,
});
export type MedicineSearchItem = v.InferOutput<typeof searchItem>;

const historyItem = v.object({ id: text, cname: text, ename: text, datetime: time, file: text, type: text });
export type MedicineHistoryItem = v.InferOutput<typeof historyItem>;

const historyPage = v.object({ content: listOf(historyItem), last: flag });
export type MedicineHistoryPage = v.InferOutput<typeof historyPage>;

/** Names the manufacturers "name1", "name2" and so on. */
const manufacturers = v.objectWithRest({ count: number }, text);
export type MedicineManufacturers = v.InferOutput<typeof manufacturers>;

const info = v.object({
  /** Whether the part has nothing to show; only a no shows it. */
  allBlank: flagOrNull,
  name: text,
  name_en: text,
  license_id: text,
  effective_date: dayAsWritten,
  dosage_forms: text,
  drug_type: text,
  manufacturer: v.nullish(manufacturers),
});
export type MedicineInfo = v.InferOutput<typeof info>;

const outward = v.object({
  allBlank: flagOrNull,
  outward: text,
  color: text,
  shape: text,
  carve: text,
  spec_dosage_forms: text,
  odor: text,
  remark1: text,
  remark2: text,
});
export type MedicineOutward = v.InferOutput<typeof outward>;

const usage = v.object({ allBlank: flagOrNull, usage: text, indications: text, main_ingredient_resume: text });
export type MedicineUsage = v.InferOutput<typeof usage>;

const detail = v.object({
  info: v.nullish(info),
  outward: v.nullish(outward),
  usage: v.nullish(usage),
  fileId: text,
  typeList: text,
  imgCount: number,
  drugAppearanceId: value,
});
export type MedicineDetailAnswer = v.InferOutput<typeof detail>;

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
  post(path`api/medicineDictionary/queryMedicine`, body, orNothing(v.object({ list: listOf(searchItem) })));

/** What the person looked up before, the latest first. Pages are counted from 0. */
export const queryMedicineHistoryService = (page: number, size: number) =>
  get(path`api/drug/history`, historyPage, { page, size });

export const queryMedicineItem = (body: MedicineKey) =>
  post(path`api/medicineDictionary/queryMedicineItem`, body, detail);
