import { type RouteProp, useRoute } from '@react-navigation/native';
import { EmptyState } from '../../../components/page/EmptyState';
import { FailedLoad } from '../../../components/page/FailedLoad';
import { ScreenPage } from '../../../components/page/ScreenPage';
import { useLoaded } from '../../../components/page/useLoaded';
import { I18n } from '../../../i18n/I18n';
import type { ScreenParamList } from '../../../navigation/params';
import { LedReport } from '../components/LedReport';
import { getLastRunPreHRAReportPreAction } from '../keyReportActions';
import type { getLastRunPreHRAReportPreEpic } from '../keyReportEpics';
import { resultsOf } from '../keyReportRecords';

/** The last report on the answers that a person gave for an organ. */
export function KeyReportViewDetail() {
  const { keyCode } = useRoute<RouteProp<ScreenParamList, 'KeyReportViewDetail'>>().params;
  const { data, isLoading, hasFailed, reload } = useLoaded<typeof getLastRunPreHRAReportPreEpic>(
    getLastRunPreHRAReportPreAction('PRE', keyCode),
  );

  return (
    <ScreenPage isLoading={isLoading}>
      {data && <LedReport report={data} isLoose />}
      {data && resultsOf(data).length === 0 && <EmptyState text={I18n.t('keyReport.noData')} />}
      {hasFailed && <FailedLoad onRetry={reload} />}
    </ScreenPage>
  );
}
