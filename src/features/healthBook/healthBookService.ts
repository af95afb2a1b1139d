import dayjs from 'dayjs';
import * as v from 'valibot';
import { AppGlobal } from '../../core/AppGlobal';
import { fetchFile } from '../../core/http/fetchFile';
import { dayAsWritten, flag, givenList, listOf, nothing, number, orNothing, text, time } from '../../core/http/fields';
import { addressOf, get, path, post } from '../../core/http/service';

/** One choice of a filter: a type, an institution or a diagnosis. */
export interface FilterOption {
  value: string;
  label: string;
  checked: boolean;
}

/** The conditions of a query as its path takes them: dates "YYYY-MM-DD" or "d", lists joined by commas or "NA". */
export type PassbookQuery = {
  searchFilterStartDate: string;
  searchFilterEndDate: string;
  selectedSearchTypes: string;
  selectedHospitalIds: string;
  selectedDiseases: string;
  searchFilterType: string;
  searchFilterRange: string;
};

const basicItem = v.object({ key: text, name: text });
export type BasicItem = v.InferOutput<typeof basicItem>;

const recordRow = v.object({
  id: text,
  mhbType: text,
  hospitalName: text,
  dataTime1: time,
  diseaseCode: text,
  diseaseName: text,
  otherName: text,
});
export type XmlSingleRecord = v.InferOutput<typeof recordRow>;

const recordList = v.union([nothing, v.object({ isFilter: flag, dataList: v.nullish(givenList(recordRow)) })]);
export type XmlRecords = v.InferOutput<typeof recordList>;

const applicationFile = v.object({ id: text, mhbType: text, dataTime: text, applyDate: time });
export type NhiApplyFile = v.InferOutput<typeof applicationFile>;

const applicationFiles = v.object({ list: givenList(applicationFile) });
export type NhiApplyFiles = v.InferOutput<typeof applicationFiles>;

const detailRow = v.object({
  orderCode: text,
  orderName: text,
  totalCount: text,
  medDays: text,
  teethName: text,
  seq: number,
  beginDate: dayAsWritten,
  endDate: dayAsWritten,
  itemName: text,
  itemValue: text,
  itemStd: text,
  gname: text,
  fname: text,
  valueTxt: text,
  /** Takes the place of the value where there is one. */
  memo: text,
  unit: text,
});
export type DetailRow = v.InferOutput<typeof detailRow>;

const detail = v.object({
  mainId: text,
  mhbType: text,
  hospName: text,
  dataDate1: time,
  dataDate2: time,
  diseaseCode: text,
  diseaseName: text,
  procedureCode: text,
  procedureName: text,
  otherName: text,
  // Records that belong to this one.
  refM005: text,
  refM006: text,
  hosRec: text,
  list: listOf(detailRow),
});
/** One record of the passbook with all its rows. */
export type PassbookRecord = v.InferOutput<typeof detail>;

/** An empty list says that there is no such record. */
const detailAnswer = v.union([nothing, detail]);
export type DetailAnswer = v.InferOutput<typeof detailAnswer>;

export interface DetailQuery {
  mainId: string;
  orderCodes: string;
  refFlag: string;
  /** False for the record that was opened, true for one that belongs to it. */
  fromRef: boolean;
}

/** The types of records. What an empty answer means is up to who asks. */
export const getBasicItem = () => get(path`api/getFileNameBasicByType/MHB_TYPE`, v.nullable(givenList(basicItem)));

/** How many records there are, null when the service doesn't say. */
export const doQueryXmlSingleDataCount = () => get(path`api/queryXmlSingleDataCount`, number);

const segments = (joined: string) => joined.split(',');

export const doQueryXmlSingleDataByApp = (
  start: string,
  end: string,
  types: string,
  hospitals: string,
  diseases: string,
) =>
  get(
    path`api/queryXmlSingleDataWithHTMLByApp/${start}/${end}/${segments(types)}/${segments(hospitals)}/${segments(diseases)}`,
    recordList,
  );

export const doQueryNHIApplyFile = (start: string, end: string, type: string, range: string) =>
  get(path`api/queryNHIApplyFile/${AppGlobal.uid ?? ''}/${start}/${end}/${type}/${range}`, applicationFiles);

/** The page of one application file, as the insurance made it. */
export const queryNHIApplyFileById = async (id: string) =>
  new TextDecoder().decode(await fetchFile(addressOf(path`api/queryNHIApplyFileById/${id}`)));

export const queryXmlDetail = (body: DetailQuery) => post(path`api/queryXmlDetaildata2`, body, detailAnswer);

export const queryXmlDetailM011data = (mainId: string) =>
  get(path`api/queryXmlDetaildata/${mainId}/M011`, detailAnswer);

export const getHospitalList = () =>
  get(
    path`api/getHospitalListByApp`,
    orNothing(v.object({ dataList: listOf(v.object({ hospitalId: text, hospitalName: text })) })),
  );

/** "null" finds the diagnoses of any name. */
export const getDiseaseCodeList = (name: string) =>
  get(
    path`api/getDiseaseCodeListByApp/${name}`,
    orNothing(v.object({ dataList: listOf(v.object({ diseaseCode: text, displayName: text })) })),
  );

/** The years of the Republic of China are counted from 1911. */
export const uploadName = (time: Date) =>
  `健康存摺醫療類_${time.getFullYear() - 1911}${dayjs(time).format('MMDDHHmmss')}_1.json`;

/** Hands in a passbook as its file. What the service answers doesn't matter. */
export function uploadJsonData({ payload, rewrite }: { payload: unknown; rewrite: string }) {
  const form = new FormData();
  form.append('file', new Blob([JSON.stringify(payload)], { type: 'application/json' }), uploadName(new Date()));
  return post(path`api/uploadJsonByApp`, form, undefined, { rewrite });
}
