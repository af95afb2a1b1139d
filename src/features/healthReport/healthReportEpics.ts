import { I18n } from '../../i18n/I18n';
import type { Sent } from '../../core/store/Action';
import { requestEpic, stepEpic } from '../../core/store/requestEpic';
import type * as actions from './healthReportActions';
import * as service from './healthReportService';
import type { BasicOrgan, CheckupReport } from './healthReportService';

type AllContentRequest = { selectedReport: CheckupReport } & (
  | Extract<Sent<typeof actions.getHealthReportContent>, { type: 'GET_REPORT_ALL_CONTENT_REQUEST' }>
  | { type: 'GET_REPORT_SUCCESS' }
);
type FilterRequest = Extract<
  Sent<typeof actions.getHealthReportContent>,
  { type: 'GET_REPORT_FILTER_CONTENT_REQUEST' }
>;

/**
 * Several screens show the content of a report, each under its own head: what was asked for before must not come after.
 */
const abandonedBy = [
  'GET_REPORT_REQUEST',
  'GET_REPORT_ALL_CONTENT_REQUEST',
  'GET_REPORT_FILTER_CONTENT_REQUEST',
] as const;

export const getHealthReportEpic = stepEpic(
  'GET_REPORT_REQUEST',
  async () => {
    const payload = await service.getReportList();
    const [selectedReport] = payload;
    return selectedReport
      ? ({ type: 'GET_REPORT_SUCCESS', payload, selectedReport } as const)
      : ({ type: 'GET_REPORT_EMPTY', payload } as const);
  },
  (payload) => ({ type: 'GET_REPORT_FAILURE', payload }) as const,
  { abandonedBy },
);

/** The list of reports asks for the content of its first one. */
export const getReportAllContentEpic = stepEpic(
  ['GET_REPORT_ALL_CONTENT_REQUEST', 'GET_REPORT_SUCCESS'],
  async ({ selectedReport }: AllContentRequest) => {
    const [payload, { dicomList }] = await Promise.all([
      service.getReportAllContent(selectedReport.id),
      service.getReportOthers(selectedReport.id),
    ]);
    return { type: 'GET_REPORT_ALL_CONTENT_SUCCESS', payload, dicomList, selectedReport } as const;
  },
  (payload, { selectedReport }) => ({ type: 'GET_REPORT_ALL_CONTENT_FAILURE', payload, selectedReport }) as const,
  { abandonedBy },
);

export const getReportFilterContentEpic = stepEpic(
  'GET_REPORT_FILTER_CONTENT_REQUEST',
  async ({ selectedReport, checkOrgans, abnormalOnly }: FilterRequest) => {
    const [payload, { dicomList }] = await Promise.all([
      service.getReportFilterContent(selectedReport.id, checkOrgans, abnormalOnly),
      service.getReportOthers(selectedReport.id),
    ]);
    const type = 'GET_REPORT_FILTER_CONTENT_SUCCESS';
    return { type, payload, dicomList, selectedReport, abnormalOnly, checkOrgans } as const;
  },
  (payload, { selectedReport, abnormalOnly, checkOrgans }) =>
    ({ type: 'GET_REPORT_FILTER_CONTENT_FAILURE', payload, selectedReport, abnormalOnly, checkOrgans }) as const,
  { abandonedBy },
);

/** Organs begin unchosen. What belongs to none of them comes last. */
export const getBasicOrganLisEpic = requestEpic('GET_BASIC_ORGAN_LIST', async (): Promise<BasicOrgan[]> => {
  const organs = await service.getBasicOrganList();
  const other = { id: '_Other', organ_name: I18n.t('healthReport.other'), organ_code: '_Other', seq: 999, sex: null };
  return [...organs, other].map(({ id, organ_name, organ_code, seq, sex }) => ({
    id,
    organ_name,
    organ_code,
    seq,
    sex,
    checked: false,
  }));
});

export const getItemValueListEpic = requestEpic(
  'GET_REPORT_ITEM_VALUE',
  ({ itemId }: Sent<typeof actions.getItemValues>) => service.getItemValueList(itemId),
);
export const getReportAttachmentEpic = requestEpic(
  'GET_REPORT_ATTACHMENT',
  ({ selectedFile }: Sent<typeof actions.getHealthReportAttachment>) => service.viewFile(selectedFile.key),
  { plainText: true },
);
export const getGeneReportEpic = requestEpic(
  'GET_GENE_REPORT',
  ({ reportId }: Sent<typeof actions.getGeneReportAction>) => service.getGeneReport(reportId),
);

export const getRiskItemsEpic = requestEpic('GET_RISK_ITEMS', ({ reportId }: Sent<typeof actions.getRiskItems>) =>
  service.getReportAllContent(reportId),
);
export const startHraEngineEpic = requestEpic(
  'HRA_START_ENGINE',
  ({ selectedReport }: Sent<typeof actions.startHraEngine>) => service.startHraEngine(selectedReport.id),
);
export const getHraEngineStatusEpic = requestEpic(
  'HRA_GET_ENGINE_STATUS',
  ({ runId }: Sent<typeof actions.getEngineStatus>) => service.getEngineStatus(runId),
);
export const getHraResultsGroupByReportEpic = requestEpic(
  'HRA_GET_RESULTS_GROUP',
  ({ runId }: Sent<typeof actions.getResultsGroupByReport>) => service.getResultsGroupByReport(runId),
);
export const getHraRunIdByReportEpic = requestEpic(
  'HRA_GET_RUNID_BY_REPORT',
  ({ selectedReport }: Sent<typeof actions.getRunIdByReport>) => service.getRunIdByReport(selectedReport.id),
);
