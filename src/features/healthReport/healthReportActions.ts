import type { BasicOrgan, CheckupReport, SavedOrgan } from './healthReportService';

/** Asks for all reports of the person; the content of the first one follows by itself. */
export const getHealthReport = () => ({ type: 'GET_REPORT_REQUEST' }) as const;

/** Asks for what a report says: all of it, or only what concerns some organs or is abnormal. */
export const getHealthReportContent = (
  selectedReport: CheckupReport,
  isFilterReport = false,
  checkOrgans = '',
  abnormalOnly = false,
) =>
  isFilterReport
    ? ({
        type: 'GET_REPORT_FILTER_CONTENT_REQUEST',
        selectedReport,
        checkOrgans,
        isFilterReport,
        abnormalOnly,
      } as const)
    : ({ type: 'GET_REPORT_ALL_CONTENT_REQUEST', selectedReport, isFilterReport } as const);

export const getBasicOrgans = () => ({ type: 'GET_BASIC_ORGAN_LIST_REQUEST' }) as const;
/** Marks organs in the filter, confirmed or not. */
export const chooseOrgans = (basicOrganItems: readonly BasicOrgan[]) =>
  ({ type: 'CHOOSE_ORGANS', basicOrganItems }) as const;
/** Keeps which organs were chosen when the filter was confirmed. */
export const doPassSavedOrgans = (savedSelectedOrgans: readonly SavedOrgan[]) =>
  ({ type: 'DO_PASS_SAVED_ORGAN_REQUEST', payload: { savedSelectedOrgans } }) as const;

/** Asks how the values of a check item have changed over the years. */
export const getItemValues = (itemId: string) => ({ type: 'GET_REPORT_ITEM_VALUE_REQUEST', itemId }) as const;
export const getHealthReportAttachment = (selectedFile: { label: string; key: string }) =>
  ({ type: 'GET_REPORT_ATTACHMENT_REQUEST', selectedFile }) as const;
export const getGeneReportAction = (reportId: string) => ({ type: 'GET_GENE_REPORT_REQUEST', reportId }) as const;

/** Asks for the rows on which the findings of a report rest. What the report screen shows stays. */
export const getRiskItems = (reportId: string) => ({ type: 'GET_RISK_ITEMS_REQUEST', reportId }) as const;
// The steps of the risk engine
export const startHraEngine = (selectedReport: CheckupReport) =>
  ({ type: 'HRA_START_ENGINE_REQUEST', selectedReport }) as const;
export const getEngineStatus = (runId: string, selectedReport: CheckupReport) =>
  ({ type: 'HRA_GET_ENGINE_STATUS_REQUEST', runId, selectedReport }) as const;
export const getResultsGroupByReport = (runId: string, selectedReport: CheckupReport) =>
  ({ type: 'HRA_GET_RESULTS_GROUP_REQUEST', runId, selectedReport }) as const;
export const getRunIdByReport = (selectedReport: CheckupReport) =>
  ({ type: 'HRA_GET_RUNID_BY_REPORT_REQUEST', selectedReport }) as const;
