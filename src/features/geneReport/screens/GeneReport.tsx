import { useEffect, useState } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { showAlert } from '../../../components/dialogs/showAlert';
import { ScreenPage } from '../../../components/page/ScreenPage';
import { Text } from '../../../components/text/Text';
import { color, size, text } from '../../../components/theme';
import { isFailure } from '../../../core/store/Action';
import { useAppSelector, useAppStore } from '../../../core/store/hooks';
import { useRequest } from '../../../core/store/useRequest';
import { I18n } from '../../../i18n/I18n';
import { useHeader } from '../../../navigation/useHeader';
import { GeneLegend } from '../components/GeneLegend';
import { GeneTable } from '../components/GeneTable';
import { SymptomTable } from '../components/SymptomTable';
import { getGeneAnalysisAction, getSymptomAnalysisAction } from '../geneReportActions';
import type { getGeneAnalysisEpic, getSymptomAnalysisEpic } from '../geneReportEpics';

/** What is known of the person's genes over all reports: gene by gene, or by symptom. */
export function GeneReport() {
  const store = useAppStore();
  const isLoading = useAppSelector(({ geneReport }) => geneReport.isLoading);
  const [indicatorIndex, setIndex] = useState(0);
  // Those of the last visit, until new ones come.
  const [geneData, setGeneData] = useState(() => store.getState().geneReport.geneData);
  const [symptomData, setSymptomData] = useState(() => store.getState().geneReport.symptomData);

  const [hasFailed, setFailed] = useState(false);

  const openErrorModal = () => {
    setFailed(true);
    const { errorMsg } = store.getState().geneReport;
    if (errorMsg) showAlert({ content: errorMsg });
  };
  const loadGenes = useRequest<typeof getGeneAnalysisEpic>((answer) => {
    if (isFailure(answer)) openErrorModal();
    else if (indicatorIndex === 0) setGeneData(answer.payload);
  });
  const loadSymptoms = useRequest<typeof getSymptomAnalysisEpic>((answer) => {
    if (isFailure(answer)) openErrorModal();
    else if (indicatorIndex === 1) setSymptomData(answer.payload);
  });
  useEffect(() => loadGenes(getGeneAnalysisAction()), [loadGenes]);
  useHeader({ right: <GeneLegend /> });

  const setIndicator = (index: number) => {
    setIndex(index);
    setFailed(false);
    if (index === 0) {
      setSymptomData([]);
      loadGenes(getGeneAnalysisAction());
    } else {
      setGeneData([]);
      loadSymptoms(getSymptomAnalysisAction());
    }
  };
  return (
    <ScreenPage isLoading={isLoading}>
      <View role="tablist" style={styles.tabs}>
        {[I18n.t('geneReport.geneTitle'), I18n.t('geneReport.symptomTitle')].map((title, index) => {
          const isChosen = index === indicatorIndex;
          return (
            <TouchableOpacity
              key={title}
              accessibilityRole="tab"
              aria-selected={isChosen}
              activeOpacity={0.6}
              onPress={() => setIndicator(index)}
              style={styles.tab}
            >
              <Text style={[styles.title, isChosen && styles.chosen]}>{title}</Text>
              <View style={[styles.bar, isChosen && styles.chosenBar]} />
            </TouchableOpacity>
          );
        })}
      </View>
      {indicatorIndex === 0 ? (
        <GeneTable rows={geneData} hasFailed={hasFailed} />
      ) : (
        <SymptomTable rows={symptomData} hasFailed={hasFailed} />
      )}
    </ScreenPage>
  );
}

const styles = StyleSheet.create({
  tabs: { flexDirection: 'row', backgroundColor: color.white },
  tab: { flex: 1, height: size.tab, alignItems: 'center', justifyContent: 'flex-end' },
  title: { ...text.body, color: color.inkSoft },
  chosen: { fontWeight: 'bold', color: color.ink },
  bar: { width: 40, height: 3, marginTop: 10, backgroundColor: color.white },
  chosenBar: { backgroundColor: color.inkSoft },
});
