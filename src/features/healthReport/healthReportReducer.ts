import type { ActionsOf } from '../../core/store/Action';
import type { ActionType } from '../../core/store/actionTypes';
import type { AnswersOf } from '../../core/store/requestEpic';
import { readAttachments } from './attachments';
import type * as actions from './healthReportActions';
import type * as epics from './healthReportEpics';
import type {
  BasicOrgan,
  CheckupReport,
  DicomStudy,
  GeneReport,
  ItemValue,
  ReportItem,
  SavedOrgan,
} from './healthReportService';

type Attachment = ReturnType<typeof readAttachments>[number];

export interface HealthReportState {
  /** The last action that was handled. */
  state: ActionType | null;
  /** From the start, so that a screen waits for its first answer. */
  isLoading: boolean;
  error: unknown;

  reports: readonly CheckupReport[];
  isExistReports: boolean;
  /** The report whose content is loaded. */
  selectedReport: CheckupReport | null;
  /** What is shown of it. */
  reportContentItems: readonly ReportItem[];
  /** The last content that came without a filter, and the report that it belongs to. */
  reportContentItemsAll: readonly ReportItem[];
  reportOfItemsAll: string | null;
  isEmptyContent: boolean;
  dicomList: readonly DicomStudy[];
  attachments: readonly Attachment[];
  isExistAttachments: boolean;
  selectedFile: Attachment | null;

  isFilterReport: boolean;
  /** Ids of organs joined by commas, "NA" for all of them; empty without a filter. */
  checkOrgans: string;
  abnormalOnly: boolean;
  basicOrganItems: readonly BasicOrgan[];
  restBasicOrganItems: readonly BasicOrgan[];
  /** As they were when the filter was last confirmed. */
  savedSelectedOrgans: readonly SavedOrgan[];

  /** A new list with each answer, so that a chart opens for the same item again. */
  itemValueList: readonly ItemValue[];
  item_id: string;

  geneReport: GeneReport;
  geneIsLoading: boolean;

  isLoadingHra: boolean;
  runId: string;
  /** The last answer of the risk engine, whatever the step. */
  hraRun: object;
}

declare module '../../core/store/RootState' {
  interface RootState {
    readonly healthReport: HealthReportState;
  }
}

type HealthReportAction = ActionsOf<typeof actions> | AnswersOf<typeof epics> | { type: 'SET_STATE'; payload: string };

const initial: HealthReportState = {
  state: null,
  isLoading: true,
  error: '',
  reports: [],
  isExistReports: false,
  selectedReport: null,
  reportContentItems: [],
  reportContentItemsAll: [],
  reportOfItemsAll: null,
  isEmptyContent: true,
  dicomList: [],
  attachments: [],
  isExistAttachments: false,
  selectedFile: null,
  isFilterReport: false,
  checkOrgans: '',
  abnormalOnly: false,
  basicOrganItems: [],
  restBasicOrganItems: [],
  savedSelectedOrgans: [],
  itemValueList: [],
  item_id: '',
  geneReport: [],
  geneIsLoading: false,
  isLoadingHra: false,
  runId: '',
  hraRun: {},
};

interface Content {
  payload: readonly ReportItem[];
  dicomList: readonly DicomStudy[];
  selectedReport: CheckupReport;
}

function withContent({ payload, dicomList, selectedReport }: Content, isEmptyContent: boolean) {
  const attachments = readAttachments(selectedReport.fileName);
  const [first] = payload;
  return {
    isLoading: false,
    reportContentItems: payload,
    isEmptyContent,
    // The rows know better than the list whether the report was assessed.
    selectedReport: first && !isEmptyContent ? { ...selectedReport, hraFlag: first.hraFlag } : selectedReport,
    dicomList,
    attachments,
    isExistAttachments: attachments.length > 0,
  };
}

export function healthReportReducer(state: HealthReportState = initial, action: HealthReportAction): HealthReportState {
  const { type } = action;
  const next = { ...state, state: type };
  switch (type) {
    case 'GET_REPORT_REQUEST':
    case 'GET_REPORT_ALL_CONTENT_REQUEST':
      return { ...next, itemValueList: [], isLoading: true };
    case 'GET_REPORT_FILTER_CONTENT_REQUEST':
    case 'GET_REPORT_ATTACHMENT_REQUEST':
    case 'GET_BASIC_ORGAN_LIST_REQUEST':
      return { ...next, isLoading: true };
    // Goes on loading: the content of the first report follows.
    case 'GET_REPORT_SUCCESS':
      return { ...next, reports: action.payload, isExistReports: true };
    case 'GET_REPORT_EMPTY':
    case 'GET_REPORT_FAILURE':
      return { ...next, reports: [], isExistReports: false, isLoading: false };
    case 'GET_REPORT_ALL_CONTENT_SUCCESS':
      return {
        ...next,
        ...withContent(action, action.payload.length === 0),
        reportContentItemsAll: action.payload,
        reportOfItemsAll: action.selectedReport.id,
        isFilterReport: false,
        checkOrgans: '',
        abnormalOnly: false,
      };
    case 'GET_REPORT_FILTER_CONTENT_SUCCESS': {
      const { payload, checkOrgans, abnormalOnly } = action;
      // A filter that finds nothing gives no rows or one without an item.
      const isEmptyContent = !payload[0]?.checkItemId;
      return { ...next, ...withContent(action, isEmptyContent), isFilterReport: true, checkOrgans, abnormalOnly };
    }
    case 'GET_REPORT_ATTACHMENT_SUCCESS':
      return { ...next, isLoading: false, selectedFile: action.request.selectedFile };
    case 'GET_BASIC_ORGAN_LIST_SUCCESS':
      return { ...next, isLoading: false, basicOrganItems: action.payload, restBasicOrganItems: action.payload };
    case 'CHOOSE_ORGANS':
      return { ...next, basicOrganItems: action.basicOrganItems };
    case 'DO_PASS_SAVED_ORGAN_REQUEST':
      return { ...next, isLoading: false, savedSelectedOrgans: action.payload.savedSelectedOrgans };
    case 'GET_REPORT_ITEM_VALUE_REQUEST':
      return { ...next, item_id: action.itemId };
    case 'GET_REPORT_ITEM_VALUE_SUCCESS':
      return { ...next, itemValueList: action.payload };
    case 'GET_BASIC_ORGAN_LIST_FAILURE':
    case 'GET_REPORT_ALL_CONTENT_FAILURE':
    case 'GET_REPORT_FILTER_CONTENT_FAILURE':
    case 'GET_REPORT_ATTACHMENT_FAILURE':
    case 'GET_REPORT_ITEM_VALUE_FAILURE':
      return { ...next, isLoading: false, error: action.payload };

    case 'GET_GENE_REPORT_REQUEST':
      return { ...next, geneIsLoading: true };
    case 'GET_GENE_REPORT_SUCCESS':
      return { ...next, geneIsLoading: false, geneReport: action.payload };
    case 'GET_GENE_REPORT_FAILURE':
      return { ...next, geneIsLoading: false, error: action.payload };

    case 'HRA_START_ENGINE_REQUEST':
    case 'HRA_GET_ENGINE_STATUS_REQUEST':
    case 'HRA_GET_RESULTS_GROUP_REQUEST':
    case 'HRA_GET_RUNID_BY_REPORT_REQUEST':
      return { ...next, isLoadingHra: true };
    case 'HRA_GET_ENGINE_STATUS_SUCCESS':
    case 'HRA_GET_RESULTS_GROUP_SUCCESS':
      return { ...next, isLoadingHra: false, runId: action.request.runId, hraRun: action.payload };
    case 'HRA_START_ENGINE_SUCCESS':
    case 'HRA_GET_RUNID_BY_REPORT_SUCCESS':
      return { ...next, isLoadingHra: false, hraRun: action.payload };
    case 'HRA_START_ENGINE_FAILURE':
    case 'HRA_GET_ENGINE_STATUS_FAILURE':
    case 'HRA_GET_RESULTS_GROUP_FAILURE':
    case 'HRA_GET_RUNID_BY_REPORT_FAILURE':
      return { ...next, isLoadingHra: false, error: action.payload };

    case 'SET_STATE': {
      const { healthReport } = JSON.parse(action.payload) as { healthReport: HealthReportState };
      const { basicOrganItems, reportContentItems, isLoading, reports, selectedReport } = healthReport;
      return { ...next, basicOrganItems, reportContentItems, isLoading, reports, selectedReport };
    }
    default:
      return state;
  }
}
