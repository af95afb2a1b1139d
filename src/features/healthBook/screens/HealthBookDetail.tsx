import { type RouteProp, useRoute } from '@react-navigation/native';
import { ScrollView } from 'react-native';
import { FailedLoad } from '../../../components/page/FailedLoad';
import { ScreenPage } from '../../../components/page/ScreenPage';
import { useLoaded } from '../../../components/page/useLoaded';
import { WebPage } from '../../../components/web/WebPage';
import { useAppSelector } from '../../../core/store/hooks';
import { I18n } from '../../../i18n/I18n';
import type { ScreenParamList } from '../../../navigation/params';
import { queryNHIApplyFileById } from '../healthBookActions';
import type { queryNHIApplyFileByIdEpic } from '../healthBookEpics';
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
  const { data, isLoading, hasFailed, reload } = useLoaded<typeof queryNHIApplyFileByIdEpic>(queryNHIApplyFileById(id));
  return (
    <ScreenPage isLoading={isLoading}>
      {hasFailed && <FailedLoad onRetry={reload} />}
      {data !== undefined && (
        <ScrollView tabIndex={0}>
          <WebPage html={data} title={I18n.t('recordContent')} />
        </ScrollView>
      )}
    </ScreenPage>
  );
}
