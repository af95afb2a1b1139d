import { useEffect } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { showAlert } from '../../../components/dialogs/showAlert';
import { HeaderButton } from '../../../components/page/HeaderButton';
import { ScreenPage } from '../../../components/page/ScreenPage';
import { color } from '../../../components/theme';
import { isFailure } from '../../../core/store/Action';
import { useAppSelector } from '../../../core/store/hooks';
import { useRequest } from '../../../core/store/useRequest';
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
  const isLoading = useAppSelector(({ keyReport }) => keyReport.isLoading);
  const reports = useAppSelector(({ keyReport }) => keyReport.allLatestKeyReportMap) ?? none;
  const { navigate } = useAppNavigation();

  // Grey organs mean that nothing was found, which nobody knows after a failure.
  const load = useRequest<typeof findAllLatestKeyReportEpic>((answer) => {
    if (isFailure(answer) && !answer.isTimeout && reports === none)
      showAlert({ content: I18n.t('common.error_getData') });
  });
  useEffect(() => load(findAllLatestKeyReportAction('HRA')), [load]);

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
      <ScrollView>
        <BodyMap reports={reports} onOpen={(report) => navigate('KeyReportSymptomDescription', report)} />
      </ScrollView>
    </ScreenPage>
  );
}

const styles = StyleSheet.create({ page: { backgroundColor: color.white } });
