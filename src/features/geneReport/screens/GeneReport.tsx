import { useEffect, useState } from 'react';
import { showAlert } from '../../../components/dialogs/showAlert';
import { ScreenPage } from '../../../components/page/ScreenPage';
import { Tabs } from '../../../components/page/Tabs';
import { color } from '../../../components/theme';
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
    const { errorMsg } = store.getState().geneReport;
    if (errorMsg) showAlert({ content: errorMsg });
  };
  // Once people have gone on to the other tab, neither data nor failure of this one concern what is on show.
  const loadGenes = useRequest<typeof getGeneAnalysisEpic>((answer) => {
    if (indicatorIndex !== 0) return;
    setFailed(isFailure(answer));
    if (isFailure(answer)) openErrorModal();
    else setGeneData(answer.payload);
  });
  const loadSymptoms = useRequest<typeof getSymptomAnalysisEpic>((answer) => {
    if (indicatorIndex !== 1) return;
    setFailed(isFailure(answer));
    if (isFailure(answer)) openErrorModal();
    else setSymptomData(answer.payload);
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
      <Tabs
        tabs={[I18n.t('geneReport.geneTitle'), I18n.t('geneReport.symptomTitle')]}
        index={indicatorIndex}
        barColor={color.inkSoft}
        onChange={setIndicator}
      />
      {indicatorIndex === 0 ? (
        <GeneTable rows={geneData} hasFailed={hasFailed} />
      ) : (
        <SymptomTable rows={symptomData} hasFailed={hasFailed} />
      )}
    </ScreenPage>
  );
}
