import { showDate } from '../../components/dateFormat';
import type { FieldOption } from '../../components/fields/fieldLines';
import { AppGlobal } from '../../core/AppGlobal';
import type { FilledForm, ListedReport, SeqNo } from './pregnancyService';

/** The types of report that name a date of the child. A company may have more. */
export const PREGNANCY = 'MatInfType01';
export const DELIVERY = 'MatInfType02';

const WEEK = 7 * 24 * 60 * 60 * 1000;

/** The week of the pregnancy, counted back from the day on which the child is due. */
export const weeksOf = (deliveryExpDate: number, now: number) => 40 - Math.floor((deliveryExpDate - now) / WEEK);

const showDay = (time: number | null) => showDate(time, AppGlobal.formatDate, '');

/** A report with its dates and its type in words. */
export interface MaternalRecord extends ListedReport {
  informDateTxt: string;
  deliveryExpDateTxt: string;
  deliveryDateTxt: string;
  pregnantWeeks: number | null;
  type: string;
}

/** A form that was filled for a report. */
export interface MaternalQuestionnaireItem extends FilledForm {
  evalDateTxt: string;
}

const describe = (report: ListedReport, types: readonly FieldOption[], now: number): MaternalRecord => {
  const { informDate, informType, deliveryExpDate, deliveryDate } = report;
  return {
    ...report,
    informDateTxt: showDay(informDate),
    deliveryExpDateTxt: showDay(deliveryExpDate),
    deliveryDateTxt: showDay(deliveryDate),
    pregnantWeeks: deliveryExpDate === null ? null : weeksOf(deliveryExpDate, now),
    type: types.find(({ key }) => key === informType)?.label ?? informType,
  };
};

/** A day on which reports were filed. Two of them may read the same, since they are told apart to the millisecond. */
export interface InformDate {
  key: number;
  label: string;
}

const informDatesOf = (reports: readonly MaternalRecord[]): InformDate[] =>
  [...new Map(reports.map(({ informDate, informDateTxt }) => [informDate, informDateTxt]))]
    .map(([key, label]) => ({ key, label }))
    .sort((one, other) => other.key - one.key);

/** A report as people choose it. */
export interface InformType {
  key: SeqNo;
  label: string;
  /** By these the reports of a day are in order. */
  sort1: string;
  sort2: string;
}

const compare = (one: string, other: string) => Number(one > other) - Number(one < other);

/** The reports of a day that can be chosen; the first one is the choice to begin with. */
export const informTypesOf = (reports: readonly MaternalRecord[], informDate: number | null): InformType[] =>
  reports
    .filter((report) => report.informDate === informDate && report.seqNo !== '')
    .filter(({ informType }) => informType === PREGNANCY || informType === DELIVERY)
    .map(({ seqNo, type, informType, deliveryExpDateTxt, deliveryDateTxt }) => {
      const date = informType === PREGNANCY ? deliveryExpDateTxt : deliveryDateTxt;
      return { key: seqNo, label: `${type} (${date})`, sort1: informType, sort2: date };
    })
    .sort((one, other) => compare(one.sort1, other.sort1) || compare(other.sort2, one.sort2));

export const findReport = (reports: readonly MaternalRecord[], seqNo: SeqNo | null) =>
  reports.find((report) => report.seqNo === seqNo);

/** Which report is on show first: one of the latest day. Where none can be chosen, there is nothing to load for it. */
export function getPregnancyListHandler(answer: readonly ListedReport[], matInfTypeList: readonly FieldOption[]) {
  const now = Date.now();
  const pregnancyList = answer.map((report) => describe(report, matInfTypeList, now));
  const informDateList = informDatesOf(pregnancyList);
  const informDate = informDateList[0]?.key ?? null;
  const informTypeList = informTypesOf(pregnancyList, informDate);
  const seqNo = informTypeList[0]?.key ?? null;
  const selectData = findReport(pregnancyList, seqNo);
  const payload = { pregnancyList, informDate, informDateList, informTypeList };
  return selectData
    ? {
        type: 'GET_PREGNANCY_LIST_SUCCESS' as const,
        payload: { ...payload, seqNo, selectData },
        seqNo: selectData.seqNo,
        informDate,
      }
    : {
        type: 'GET_PREGNANCY_EMPTY_LIST_SUCCESS' as const,
        payload: { ...payload, seqNo: null },
        seqNo: null,
        informDate,
      };
}

export const getPregnancyQuestionnaireListHandler = (answer: readonly FilledForm[]): MaternalQuestionnaireItem[] =>
  answer.map((form) => ({ ...form, evalDateTxt: showDay(form.evalDate) }));
