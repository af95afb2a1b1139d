import { type RouteProp, useRoute } from '@react-navigation/native';
import { ScreenPage } from '../../../components/page/ScreenPage';
import type { ScreenParamList } from '../../../navigation/params';
import { LedReport } from '../components/LedReport';

/** What came of the answers to a questionnaire. */
export function KeyReportRiskAssessment() {
  const { params } = useRoute<RouteProp<ScreenParamList, 'KeyReportRiskAssessment'>>();
  return (
    <ScreenPage>
      <LedReport report={params} hasCheckValues={false} />
    </ScreenPage>
  );
}
