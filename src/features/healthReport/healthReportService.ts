import * as v from 'valibot';
import { appService } from '../../core/http/appService';
import {
  anything,
  day,
  dayAsWritten,
  flag,
  givenList,
  hasId,
  listOf,
  nothing,
  number,
  orNothing,
  text,
  time,
} from '../../core/http/fields';
import { addressOf, get, path } from '../../core/http/service';

const checkupReport = v.looseObject({
  id: text,
  /** "YYYY-MM-DD" */
  checkDate: day,
  formName: text,
  hospitalName: text,
  /** It has gene results. */
  gene: flag,
  /** Files as "label||key,label||key". */
  fileName: text,
  /** More files, which people should look at. */
  fileNameELevel: text,
  /** Its risks were assessed before. */
  hraFlag: flag,
});
export type CheckupReport = v.InferOutput<typeof checkupReport>;

const reportItem = v.looseObject({
  /** Missing in the one row that says that a filter has found nothing. */
  checkItemId: text,
  reportDetailId: text,
  groupCode: text,
  groupName: text,
  itemName: text,
  item_value_txt: text,
  /** Stands for a result that has no text. */
  item_value_err: text,
  unit: text,
  std_value_desc: text,
  /** Set when the result is abnormal. */
  outlier_id: hasId,
  sug_desc: text,
  item_type: text,
  /** How many results of this item there are by now. */
  count: number,
  hraFlag: flag,
});
export type ReportItem = v.InferOutput<typeof reportItem>;

const dicomStudy = v.looseObject({ studyUID: text, studyDesc: text });
/** The medical images of one examination. */
export type DicomStudy = v.InferOutput<typeof dicomStudy>;

const itemValue = v.looseObject({ id: text, name: text, date: day, value: number });
/** One result of a check item, in one of the reports. */
export type ItemValue = v.InferOutput<typeof itemValue> & { value: number };

const organ = v.looseObject({ id: text, organ_name: text, organ_code: text, seq: anything, sex: anything });
export type Organ = v.InferOutput<typeof organ>;
export type BasicOrgan = Pick<Organ, 'id' | 'organ_name' | 'organ_code' | 'seq' | 'sex'> & { checked: boolean };
export type SavedOrgan = Pick<BasicOrgan, 'id' | 'checked'>;

const geneResultRow = v.looseObject({
  gene: text,
  result: text,
  result_id: text,
  light: text,
  symptom: text,
  desc: text,
  /** Belongs to a block of rows that share one light; the block ends where index and count are the same. */
  merge: flag,
  mergeCount: anything,
  mergeIndex: anything,
});
export type GeneResultRow = v.InferOutput<typeof geneResultRow>;
const geneReportGroup = v.looseObject({ id: text, name: text, array: listOf(geneResultRow) });
export type GeneReportGroup = v.InferOutput<typeof geneReportGroup>;
const geneReportContent = v.looseObject({
  info: listOf(v.looseObject({ check_Date: dayAsWritten, form_name: text, hospital_name: text })),
  list: listOf(geneReportGroup),
});
export type GeneReportContent = v.InferOutput<typeof geneReportContent>;
/** An empty list says that there is no content. */
const geneReport = v.union([nothing, geneReportContent]);
export type GeneReport = Readonly<v.InferOutput<typeof geneReport>>;

const hraResult = v.looseObject({
  id: text,
  runId: text,
  description: text,
  severity: text,
  sugMsg: text,
  sugDept: text,
  sugExam: text,
  /** The rows of the report on which the finding rests, as ids joined by commas. */
  reportDetailIds: text,
});
export type HraResult = v.InferOutput<typeof hraResult>;
const hraRun = v.looseObject({
  endStatus: text,
  runEnd: time,
  countOfResults: number,
  hraResults: listOf(hraResult),
});
/** One run of the risk engine over a report. */
export type HraRun = v.InferOutput<typeof hraRun>;
const hraEngineStatus = v.looseObject({ runId: text, running: flag, logDate: time });
const hraRunLookup = orNothing(v.looseObject({ runId: text, results: v.nullish(hraRun), hraRun: v.nullish(hraRun) }));

export const getReportList = () => get(path`api/chkReport/reportList`, givenList(checkupReport));
export const getReportAllContent = (reportId: string) =>
  get(path`api/healthReport/reportContent/${reportId}`, givenList(reportItem));
/** `checkOrgans` holds ids joined by commas, or "NA" for all organs. */
export const getReportFilterContent = (reportId: string, checkOrgans: string, abnormalOnly: boolean) =>
  get(
    path`api/healthReport/reportContent/${reportId}/${checkOrgans.split(',')}/${String(abnormalOnly)}`,
    givenList(reportItem),
  );
export const getReportOthers = (reportId: string) =>
  get(path`api/healthReport/reportOthers/${reportId}`, orNothing(v.looseObject({ dicomList: listOf(dicomStudy) })));
export const getBasicOrganList = () => get(path`api/healthReport/basicOrgan`, givenList(organ));
/** What is no number can't stand in a chart. */
export const getItemValueList = async (itemId: string) => {
  const values = await get(path`api/healthReport/itemValueList/${itemId}`, givenList(itemValue));
  return values.filter((item): item is ItemValue => item.value !== null);
};
export const viewFile = (key: string) => appService.get(addressOf(path`api/chkReport/viewFile/${key}`));
export const getGeneReport = (reportId: string) =>
  get(path`api/healthReport/geneReportContent/${reportId}`, geneReport);

export const startHraEngine = (reportId: string) =>
  get(path`api/hraapi/startHraEngine/${reportId}`, v.looseObject({ id: text }));
export const getEngineStatus = (runId: string) => get(path`api/hraapi/getEngineStatus/${runId}`, hraEngineStatus);
export const getResultsGroupByReport = (runId: string) =>
  get(path`api/hraapi/getResultsGroupByReport/${runId}`, givenList(hraRun));
export const getRunIdByReport = (reportId: string) => get(path`api/hraapi/runId/${reportId}`, hraRunLookup);
