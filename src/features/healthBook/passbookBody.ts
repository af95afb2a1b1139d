import type { HealthBookState } from './healthBookReducer';
import type { NhiApplyFile, XmlSingleRecord } from './healthBookService';

/** What the list shows: records, whole files, that a filter left nothing, or how to bring in a passbook. */
export type PassbookBody = {
  /** The service has left out what doesn't meet some conditions. */
  isFiltered: boolean;
} & (
  | { kind: 'records'; rows: readonly XmlSingleRecord[] }
  | { kind: 'files'; rows: readonly NhiApplyFile[] }
  | { kind: 'filteredOut' }
  | { kind: 'guide' }
);

type Answered = Pick<HealthBookState, 'searchRange' | 'xmlReports' | 'reports' | 'startDate' | 'endDate'>;

export function passbookBody({ xmlReports, reports, searchRange, startDate, endDate }: Answered): PassbookBody {
  const { isFilter, dataList } = Array.isArray(xmlReports) ? { isFilter: false, dataList: null } : xmlReports;
  const hasFilesOnly = searchRange === 'M';
  const files = reports?.list ?? [];
  const isFiltered = isFilter || (hasFilesOnly && files.length === 0 && Boolean(startDate || endDate));

  if (hasFilesOnly && files.length > 0) return { isFiltered, kind: 'files', rows: files };
  if (!hasFilesOnly && dataList && dataList.length > 0) return { isFiltered, kind: 'records', rows: dataList };
  return { isFiltered, kind: isFiltered ? 'filteredOut' : 'guide' };
}
