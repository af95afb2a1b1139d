import { type RouteProp, useRoute } from '@react-navigation/native';
import { FailedLoad } from '../../../components/page/FailedLoad';
import { ScreenPage } from '../../../components/page/ScreenPage';
import { useLoaded } from '../../../components/page/useLoaded';
import type { ScreenParamList } from '../../../navigation/params';
import { LedReport } from '../components/LedReport';
import { getLastRunPreHRAReportPreAction } from '../keyReportActions';
import type { getLastRunPreHRAReportPreEpic } from '../keyReportEpics';

/** The last report on the answers that a person gave for an organ. */
export function KeyReportViewDetail() {
  const { keyCode } = useRoute<RouteProp<ScreenParamList, 'KeyReportViewDetail'>>().params;
  const { data, isLoading, hasFailed, reload } = useLoaded<typeof getLastRunPreHRAReportPreEpic>(
    getLastRunPreHRAReportPreAction('PRE', keyCode),
  );

  return (
    <ScreenPage isLoading={isLoading}>
      {data && <LedReport report={data} isLoose />}
      {hasFailed && <FailedLoad onRetry={reload} />}
    </ScreenPage>
  );
}
