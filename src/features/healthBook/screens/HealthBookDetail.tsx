import { type RouteProp, useRoute } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { ScrollView } from 'react-native';
import { FailedLoad } from '../../../components/page/FailedLoad';
import { ScreenPage } from '../../../components/page/ScreenPage';
import { WebPage } from '../../../components/web/WebPage';
import { useAppSelector } from '../../../core/store/hooks';
import { I18n } from '../../../i18n/I18n';
import type { ScreenParamList } from '../../../navigation/params';
import { queryNHIApplyFileById } from '../healthBookService';
import { RecordView } from '../shared/RecordView';

/** A record of the passbook, or the page of a whole file. */
export function HealthBookDetail() {
  const { selectedMainId, mhbType, dataType } = useRoute<RouteProp<ScreenParamList, 'HealthBookDetail'>>().params;
  const fileNameMap = useAppSelector(({ healthBook }) => healthBook.fileNameMap);
  if (dataType === 'HTML') return <ApplicationFile id={selectedMainId} />;
  return <RecordView selectedMainId={selectedMainId} mhbType={mhbType} fileNameMap={fileNameMap} separator="/" />;
}

/** The page comes from the insurance, so it is shown where it reaches nothing of the app. */
function ApplicationFile({ id }: { id: string }) {
  const [html, setHtml] = useState<string | null>(null);
  const [hasFailed, setFailed] = useState(false);
  const [tries, setTries] = useState(1);
  useEffect(() => {
    setFailed(false);
    const request = new AbortController();
    const fail = (error: unknown) => {
      if (request.signal.aborted) return;
      console.warn('[HealthBookDetail] error:', error);
      setFailed(true);
    };
    queryNHIApplyFileById(id, request.signal).then(setHtml, fail);
    return () => request.abort();
  }, [id, tries]);

  return (
    <ScreenPage isLoading={html === null && !hasFailed}>
      {hasFailed && <FailedLoad onRetry={() => setTries(tries + 1)} />}
      {html !== null && (
        <ScrollView tabIndex={0}>
          <WebPage html={html} title={I18n.t('recordContent')} />
        </ScrollView>
      )}
    </ScreenPage>
  );
}
