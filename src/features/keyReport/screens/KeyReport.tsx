import { ScrollView, StyleSheet } from 'react-native';
import { FailedLoad } from '../../../components/page/FailedLoad';
import { HeaderButton } from '../../../components/page/HeaderButton';
import { ScreenPage } from '../../../components/page/ScreenPage';
import { useLoaded } from '../../../components/page/useLoaded';
import { color } from '../../../components/theme';
import { useAppSelector } from '../../../core/store/hooks';
import { I18n } from '../../../i18n/I18n';
import { images } from '../../../images/images';
import { useAppNavigation } from '../../../navigation/useAppNavigation';
import { useHeader } from '../../../navigation/useHeader';
import { BodyMap } from '../components/BodyMap';
import { findAllLatestKeyReportAction } from '../keyReportActions';
import type { findAllLatestKeyReportEpic } from '../keyReportEpics';

const none = {};

/** Shows at a glance for which organs a risk was found. */
export function KeyReport() {
  const reports = useAppSelector(({ keyReport }) => keyReport.allLatestKeyReportMap);
  const { navigate } = useAppNavigation();
  const { isLoading, hasFailed, reload } = useLoaded<typeof findAllLatestKeyReportEpic>(
    findAllLatestKeyReportAction('HRA'),
  );

  useHeader({
    right: (
      <HeaderButton
        side="right"
        name={I18n.t('menu.label.FeaturesIntroduceNavigator')}
        icon={images.btn_nv_tutorial}
        onPress={() => navigate('KeyReportIntro')}
      />
    ),
  });

  return (
    <ScreenPage isLoading={isLoading} style={styles.page}>
      {/* Grey organs mean that nothing was found, which nobody knows after a failure. */}
      {hasFailed && !reports ? (
        <FailedLoad onRetry={reload} />
      ) : (
        <ScrollView>
          <BodyMap reports={reports ?? none} onOpen={(report) => navigate('KeyReportSymptomDescription', report)} />
        </ScrollView>
      )}
    </ScreenPage>
  );
}

const styles = StyleSheet.create({ page: { backgroundColor: color.white } });
