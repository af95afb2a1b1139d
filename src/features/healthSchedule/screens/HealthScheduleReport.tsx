import { type RouteProp, useRoute } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { showDate } from '../../../components/dateFormat';
import { CardGround } from '../../../components/page/CardGround';
import { EmptyState } from '../../../components/page/EmptyState';
import { ScreenPage } from '../../../components/page/ScreenPage';
import { sharedStyles } from '../../../components/sharedStyles';
import { Text } from '../../../components/text/Text';
import { color, text } from '../../../components/theme';
import { AppGlobal } from '../../../core/AppGlobal';
import { useRequest } from '../../../core/store/useRequest';
import { I18n } from '../../../i18n/I18n';
import { images } from '../../../images/images';
import type { ScreenParamList } from '../../../navigation/params';
import { getHealthReportContent } from '../../healthReport/healthReportActions';
import type { getReportAllContentEpic, getReportFilterContentEpic } from '../../healthReport/healthReportEpics';
import type { ReportItem } from '../../healthReport/healthReportService';
import { CheckItemList } from '../../healthReport/shared/CheckItemList';
import { useCloseButton } from '../useCloseButton';

/** What a checkup has found. */
export function HealthScheduleReport() {
  const { id, formName, hospitalName, checkDate } =
    useRoute<RouteProp<ScreenParamList, 'HealthScheduleReport'>>().params;
  const [items, setItems] = useState<readonly ReportItem[] | null>(null);
  const [hasFailed, setFailed] = useState(false);
  useCloseButton();

  const request = useRequest<typeof getReportAllContentEpic | typeof getReportFilterContentEpic>((answer) => {
    if (answer.type === 'GET_REPORT_ALL_CONTENT_SUCCESS') setItems(answer.payload);
    else setFailed(true);
  });
  useEffect(() => {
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
    request(getHealthReportContent(report));
  }, [request, id, formName, hospitalName, checkDate]);

  const hasContent = items !== null && items.length > 0;
  return (
    <ScreenPage isLoading={items === null && !hasFailed}>
      <View style={styles.card}>
        <CardGround name="report" />
        <Text style={styles.checkup}>{`${showDate(checkDate, AppGlobal.formatDate)} ${formName}`}</Text>
        <Text style={styles.hospital}>{hospitalName}</Text>
      </View>
      {hasContent ? (
        <CheckItemList
          items={items}
          checkDate={checkDate}
          isNamedByValue
          nameLines={4}
          standardLines={2}
          hasEveryLine
        />
      ) : (
        <EmptyState
          picture={images.background_image_report}
          pictureStyle={sharedStyles.empty_square}
          hasFailed={hasFailed}
          text={items ? I18n.t('healthReport.noDetailData') : ''}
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
