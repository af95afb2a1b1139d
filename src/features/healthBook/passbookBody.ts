import type { HealthBookState } from './healthBookReducer';
import type { NhiApplyFile, XmlSingleRecord } from './healthBookService';

/** What the list shows: records, whole files, that a filter left nothing, or how to bring in a passbook. */
export type PassbookBody =
  | { kind: 'records'; rows: readonly XmlSingleRecord[] }
  | { kind: 'files'; rows: readonly NhiApplyFile[] }
  | { kind: 'filteredOut' }
  | { kind: 'guide' };

type Answered = Pick<HealthBookState, 'searchRange' | 'xmlReports' | 'reports' | 'startDate' | 'endDate'>;

/** Whether the answer holds only what meets some conditions. */
export const isFiltered = ({ xmlReports, reports, searchRange, startDate, endDate }: Answered) => {
  if (!Array.isArray(xmlReports) && xmlReports.isFilter) return true;
  return searchRange === 'M' && reports?.list.length === 0 && Boolean(startDate || endDate);
};

export function passbookBody(state: Answered): PassbookBody {
  const { xmlReports, reports, searchRange } = state;
  if (searchRange === 'M') {
    if (reports && reports.list.length > 0) return { kind: 'files', rows: reports.list };
  } else if (!Array.isArray(xmlReports) && xmlReports.dataList && xmlReports.dataList.length > 0) {
    return { kind: 'records', rows: xmlReports.dataList };
  }
  return { kind: isFiltered(state) ? 'filteredOut' : 'guide' };
}
