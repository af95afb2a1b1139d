import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { showAlert } from '../../../components/dialogs/showAlert';
import { PdfViewer } from '../../../components/files/PdfViewer';
import { EmptyState } from '../../../components/page/EmptyState';
import { FailedLoad } from '../../../components/page/FailedLoad';
import { PageFooter, WideButton } from '../../../components/page/PageFooter';
import { ScreenPage } from '../../../components/page/ScreenPage';
import { useLoaded } from '../../../components/page/useLoaded';
import { addressOf, path } from '../../../core/http/service';
import { I18n } from '../../../i18n/I18n';
import { images } from '../../../images/images';
import { useAppNavigation } from '../../../navigation/useAppNavigation';
import { getMaternalRegulation } from '../pregnancyActions';
import type { getMaternalRegulationEpic } from '../pregnancyEpics';

/** The company's regulation, for whoever has reported nothing yet. The others go on to their reports. */
export function Pregnancy() {
  const { replaceStack } = useAppNavigation();
  const { data, isLoading, hasFailed, reload } = useLoaded<typeof getMaternalRegulationEpic>(getMaternalRegulation());
  const [isUnreadable, setUnreadable] = useState(false);

  const goToNextPage = () => replaceStack('PregnancyDetail');
  const hasReports = data !== undefined && data.pregnancyNum > 0;
  useEffect(() => {
    if (hasReports) replaceStack('PregnancyDetail');
  }, [hasReports, replaceStack]);

  const tellUnreadable = () => {
    console.warn('pregnancy render PDF Error!!');
    setUnreadable(true);
    showAlert({ title: I18n.t('bookingIndex.error.readPDFFile') });
  };

  if (hasFailed) {
    return (
      <ScreenPage>
        <FailedLoad text={I18n.t('pregnancy.error.fail')} onRetry={reload} />
      </ScreenPage>
    );
  }
  if (!data?.matRegulation.filename || hasReports) {
    const isRefused = data !== undefined && !hasReports;
    return (
      <ScreenPage isLoading={isLoading}>
        <EmptyState
          picture={images.bg_image_pregnancy_nodata}
          text={isRefused ? I18n.t('pregnancy.error.noRule') : ''}
        />
      </ScreenPage>
    );
  }
  return (
    <ScreenPage>
      <View style={styles.document}>
        {isUnreadable ? (
          <FailedLoad text={I18n.t('bookingIndex.error.readPDFFile')} onRetry={() => setUnreadable(false)} />
        ) : (
          <PdfViewer
            source={{ uri: `${addressOf(path`client/pregnancy/file`)}?booking.pdf` }}
            title={I18n.t('menu.label.PregnancyNavigator')}
            onError={tellUnreadable}
          />
        )}
      </View>
      <PageFooter>
        <WideButton label={I18n.t('pregnancy.starting')} onPress={goToNextPage} />
      </PageFooter>
    </ScreenPage>
  );
}

const styles = StyleSheet.create({ document: { flex: 1, marginHorizontal: 13 } });
