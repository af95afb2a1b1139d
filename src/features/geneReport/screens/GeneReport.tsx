import { useState } from 'react';
import { FailedLoad } from '../../../components/page/FailedLoad';
import { ScreenPage } from '../../../components/page/ScreenPage';
import { Tabs } from '../../../components/page/Tabs';
import { useLoaded } from '../../../components/page/useLoaded';
import { color } from '../../../components/theme';
import { I18n } from '../../../i18n/I18n';
import { useHeader } from '../../../navigation/useHeader';
import { GeneLegend } from '../components/GeneLegend';
import { GeneTable } from '../components/GeneTable';
import { SymptomTable } from '../components/SymptomTable';
import { getGeneAnalysisAction, getSymptomAnalysisAction } from '../geneReportActions';
import type { getGeneAnalysisEpic, getSymptomAnalysisEpic } from '../geneReportEpics';

/** What is known of the person's genes over all reports: gene by gene, or by symptom. */
export function GeneReport() {
  const [indicatorIndex, setIndicator] = useState(0);
  const isByGene = indicatorIndex === 0;
  const genes = useLoaded<typeof getGeneAnalysisEpic>(isByGene ? getGeneAnalysisAction() : null);
  const symptoms = useLoaded<typeof getSymptomAnalysisEpic>(isByGene ? null : getSymptomAnalysisAction());
  const { isLoading, hasFailed, reload } = isByGene ? genes : symptoms;
  useHeader({ right: <GeneLegend /> });

  return (
    <ScreenPage isLoading={isLoading}>
      <Tabs
        tabs={[I18n.t('geneReport.geneTitle'), I18n.t('geneReport.symptomTitle')]}
        index={indicatorIndex}
        barColor={color.inkSoft}
        onChange={(index) => (index === indicatorIndex ? reload() : setIndicator(index))}
      />
      {hasFailed && <FailedLoad onRetry={reload} />}
      {genes.data && <GeneTable rows={genes.data} />}
      {symptoms.data && <SymptomTable rows={symptoms.data} />}
    </ScreenPage>
  );
}
