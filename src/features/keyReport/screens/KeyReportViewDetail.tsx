import { type RouteProp, useRoute } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { ScreenPage } from '../../../components/page/ScreenPage';
import { isFailure } from '../../../core/store/Action';
import { useRequest } from '../../../core/store/useRequest';
import type { ScreenParamList } from '../../../navigation/params';
import { LedReport } from '../components/LedReport';
import { getLastRunPreHRAReportPreAction } from '../keyReportActions';
import type { getLastRunPreHRAReportPreEpic } from '../keyReportEpics';
import type { PreHraReport } from '../keyReportRecords';

/** The last report on the answers that a person gave for an organ. */
export function KeyReportViewDetail() {
  const { keyCode } = useRoute<RouteProp<ScreenParamList, 'KeyReportViewDetail'>>().params;
  const [report, setReport] = useState<PreHraReport | null>(null);
  const [isLoading, setLoading] = useState(true);

  const load = useRequest<typeof getLastRunPreHRAReportPreEpic>((answer) => {
    setLoading(false);
    if (!isFailure(answer)) setReport(answer.payload);
  });
  useEffect(() => load(getLastRunPreHRAReportPreAction('PRE', keyCode)), [load, keyCode]);

  return (
    <ScreenPage isLoading={isLoading}>
      <LedReport report={report} isLoose />
    </ScreenPage>
  );
}
