import { type RouteProp, useRoute } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { showDate } from '../../../components/dateFormat';
import { CardGround } from '../../../components/page/CardGround';
import { EmptyState } from '../../../components/page/EmptyState';
import { FailedLoad } from '../../../components/page/FailedLoad';
import { ScreenPage } from '../../../components/page/ScreenPage';
import { useLoaded } from '../../../components/page/useLoaded';
import { sharedStyles } from '../../../components/sharedStyles';
import { Text } from '../../../components/text/Text';
import { color, text } from '../../../components/theme';
import { AppGlobal } from '../../../core/AppGlobal';
import { I18n } from '../../../i18n/I18n';
import { images } from '../../../images/images';
import type { ScreenParamList } from '../../../navigation/params';
import { getHealthReportContent } from '../../healthReport/healthReportActions';
import type { getReportAllContentEpic, getReportFilterContentEpic } from '../../healthReport/healthReportEpics';
import { CheckItemList } from '../../healthReport/shared/CheckItemList';
import { useCloseButton } from '../useCloseButton';

/** What a checkup has found. */
export function HealthScheduleReport() {
  const { id, formName, hospitalName, checkDate } =
    useRoute<RouteProp<ScreenParamList, 'HealthScheduleReport'>>().params;
  const report = {
    id,
    formName,
    hospitalName,
    checkDate,
    gene: false,
    fileName: '',
    fileNameELevel: '',
    hraFlag: true,
  };
  const load = useLoaded<typeof getReportAllContentEpic | typeof getReportFilterContentEpic>(
    getHealthReportContent(report),
  );
  const { data: items = [], isLoading, hasFailed, reload } = load;
  useCloseButton();

  return (
    <ScreenPage isLoading={isLoading}>
      <View style={styles.card}>
        <CardGround name="report" />
        <Text style={styles.checkup}>{`${showDate(checkDate, AppGlobal.formatDate)} ${formName}`}</Text>
        <Text style={styles.hospital}>{hospitalName}</Text>
      </View>
      {hasFailed && <FailedLoad onRetry={reload} />}
      {items.length > 0 && (
        <CheckItemList
          items={items}
          checkDate={checkDate}
          isNamedByValue
          nameLines={4}
          standardLines={2}
          hasEveryLine
        />
      )}
      {load.data?.length === 0 && (
        <EmptyState
          picture={images.background_image_report}
          pictureStyle={sharedStyles.empty_square}
          text={I18n.t('healthReport.noDetailData')}
        />
      )}
    </ScreenPage>
  );
}

const styles = StyleSheet.create({
  card: { minHeight: 68, justifyContent: 'center', margin: 10, paddingVertical: 12, paddingHorizontal: 16 },
  checkup: { ...text.caption, color: color.white },
  hospital: { ...text.body, color: color.white },
});
