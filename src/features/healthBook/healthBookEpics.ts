import type { Sent } from '../../core/store/Action';
import type { ActionType } from '../../core/store/actionTypes';
import { type AnswerOf, requestEpic, stepEpic } from '../../core/store/requestEpic';
import type * as actions from './healthBookActions';
import {
  doQueryNHIApplyFile,
  doQueryXmlSingleDataByApp,
  doQueryXmlSingleDataCount,
  getBasicItem,
  getDiseaseCodeList,
  getHospitalList,
  type PassbookQuery,
  queryNHIApplyFileById,
  queryXmlDetail,
  queryXmlDetailM011data,
  uploadJsonData,
  type XmlRecords,
} from './healthBookService';

// A list is asked for in up to three steps: how many records there are, the records, and for people without any the
// insurance's files. A new query drops the steps of the one before.
const QUERIES: readonly ActionType[] = ['GET_HEALTH_BOOK_INIT_PAGE_REQUEST', 'QUERY_XML_SINGLE_DATA_REQUEST'];

type Opened = Extract<AnswerOf<typeof healthBookInitPageEpic>, { type: 'GET_HEALTH_BOOK_INIT_PAGE_SUCCESS' }>;

/** In the paths "d" stands for no date. */
const withoutMark = (date: string) => (date === 'd' ? '' : date);

export const healthBookInitPageEpic = stepEpic(
  'GET_HEALTH_BOOK_INIT_PAGE_REQUEST',
  async (action: Sent<typeof actions.getHealthBookInitPage>) => {
    const [singleXmlCount, items] = await Promise.all([doQueryXmlSingleDataCount(), getBasicItem()]);
    const searchRange = singleXmlCount === 0 ? 'M' : 'D';
    return {
      ...action,
      type: 'GET_HEALTH_BOOK_INIT_PAGE_SUCCESS' as const,
      searchRange,
      payload: { singleXmlCount, basicItems: items ?? [], searchRange },
    };
  },
  (error) => ({ type: 'GET_HEALTH_BOOK_INIT_PAGE_FAILURE' as const, payload: error }),
  { abandonedBy: QUERIES },
);

type Found = PassbookQuery & { payload: { xmlReports: XmlRecords; isEmptyXmlContent: boolean } };
type FilesWanted = Found & { type: 'QUERY_NHI_APPLY_FILE_REQUEST' };

export const queryXmlSingleDataEpic = stepEpic(
  ['GET_HEALTH_BOOK_INIT_PAGE_SUCCESS', 'QUERY_XML_SINGLE_DATA_REQUEST'],
  async (
    action: Opened | Sent<typeof actions.doQueryXmlSingleData>,
  ): Promise<FilesWanted | (Found & { type: 'QUERY_XML_SINGLE_DATA_SUCCESS' })> => {
    const { searchFilterStartDate, searchFilterEndDate } = action;
    const xmlReports = await doQueryXmlSingleDataByApp(
      searchFilterStartDate,
      searchFilterEndDate,
      action.selectedSearchTypes,
      action.selectedHospitalIds,
      action.selectedDiseases,
    );
    const payload = { xmlReports, isEmptyXmlContent: Array.isArray(xmlReports) };
    if (action.searchRange === 'M') return { ...action, type: 'QUERY_NHI_APPLY_FILE_REQUEST', payload };
    return {
      ...action,
      type: 'QUERY_XML_SINGLE_DATA_SUCCESS',
      searchFilterStartDate: withoutMark(searchFilterStartDate),
      searchFilterEndDate: withoutMark(searchFilterEndDate),
      payload,
    };
  },
  (error, action) => ({ ...action, type: 'QUERY_XML_SINGLE_DATA_FAILURE' as const, payload: error }),
  { abandonedBy: QUERIES },
);

export const getReportFilterContentEpic = stepEpic(
  'QUERY_NHI_APPLY_FILE_REQUEST',
  async (action: FilesWanted | Sent<typeof actions.doQueryNHIApplyFile>) => {
    const { searchFilterStartDate, searchFilterEndDate, searchFilterType, searchFilterRange } = action;
    const reports = await doQueryNHIApplyFile(
      searchFilterStartDate,
      searchFilterEndDate,
      searchFilterType,
      searchFilterRange,
    );
    return {
      ...action,
      type: 'QUERY_NHI_APPLY_FILE_SUCCESS' as const,
      payload: { reports, isEmptyContent: reports.list.length === 0 },
    };
  },
  (error, action) => ({ ...action, type: 'QUERY_NHI_APPLY_FILE_FAILURE' as const, payload: error }),
  { abandonedBy: QUERIES },
);

export const queryNHIApplyFileByIdEpic = requestEpic(
  'QUERY_NHI_APPLY_FILE_BY_ID',
  ({ id }: Sent<typeof actions.queryNHIApplyFileById>) => queryNHIApplyFileById(id),
);

// Of the records that are asked for one after another the last one is shown.
const DETAILS: readonly ActionType[] = ['QUERY_XML_DETAIL_DATA_REQUEST', 'QUERY_XML_M011_DETAIL_DATA_REQUEST'];

export const queryXmlDetaildataEpic = requestEpic(
  'QUERY_XML_DETAIL_DATA',
  ({ payload }: Sent<typeof actions.queryXmldetaildata>) => queryXmlDetail(payload),
  { abandonedBy: DETAILS },
);

export const queryXmlDetailM011dataEpic = requestEpic(
  'QUERY_XML_M011_DETAIL_DATA',
  ({ mainId }: Sent<typeof actions.queryXmlM011Detaildata>) => queryXmlDetailM011data(mainId),
  { abandonedBy: DETAILS },
);

export const getHospitalListEpic = requestEpic('GET_HEALTHBOOK_HOSPITAL_LIST', getHospitalList);

export const getDiseaseListEpic = requestEpic(
  'GET_HEALTHBOOK_DISEASE_LIST',
  ({ diseaseName }: Sent<typeof actions.getDiseaseList>) => getDiseaseCodeList(diseaseName),
  { abandonedBy: ['GET_HEALTHBOOK_DISEASE_LIST_REQUEST'] },
);

export const uploadJsonDataEpic = requestEpic(
  'POST_HEALTH_BOOK_UPLOAD',
  async (action: Sent<typeof actions.uploadHealthBookDataJson>) => {
    await uploadJsonData(action);
    // The client lets nothing else pass.
    return { code: 200, json: action.payload };
  },
);
