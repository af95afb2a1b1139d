import { type PreHraReport, resultsOf } from '../keyReportRecords';
import { ReportView } from './ReportView';
import { TitledPage } from './TitledPage';

interface Props {
  report: PreHraReport | null;
  hasCheckValues?: boolean;
  isLoose?: boolean;
}

/** A report whose first result says all that stands above the rules. */
export function LedReport({ report, ...looks }: Props) {
  const results = resultsOf(report);
  const [lead] = results;
  if (!lead) return null;
  return (
    <TitledPage title={lead} hasLine>
      <ReportView definition={lead.definition} effect={lead.effect} results={results} {...looks} />
    </TitledPage>
  );
}
