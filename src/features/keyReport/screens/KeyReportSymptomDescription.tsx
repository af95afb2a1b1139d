import { type RouteProp, useRoute } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { FailedLoad } from '../../../components/page/FailedLoad';
import { ScreenPage } from '../../../components/page/ScreenPage';
import { Tabs } from '../../../components/page/Tabs';
import { useLoaded } from '../../../components/page/useLoaded';
import { Text } from '../../../components/text/Text';
import { color, hairline, size, text } from '../../../components/theme';
import { useAppDispatch } from '../../../core/store/hooks';
import { I18n } from '../../../i18n/I18n';
import type { ScreenParamList } from '../../../navigation/params';
import { useAppNavigation } from '../../../navigation/useAppNavigation';
import { ArticleList } from '../../healthKnowledge/shared/ArticleList';
import { PreLine } from '../components/PreLine';
import { ReportView } from '../components/ReportView';
import { RunFooter } from '../components/RunFooter';
import { TitledPage } from '../components/TitledPage';
import { getLastRunPreHRAReportAction, goToKeyReportSurveyAction } from '../keyReportActions';
import type { getLastRunPreHRAReportEpic } from '../keyReportEpics';
import { type LatestKeyReport, resultsOf } from '../keyReportRecords';
import { checkNoData } from '../reportRules';

/** One organ: what the last checkups say of it, and what there is to read. */
export function KeyReportSymptomDescription() {
  const { params: organ } = useRoute<RouteProp<ScreenParamList, 'KeyReportSymptomDescription'>>();
  // Whoever presses a second organ while the first one opens gets it on the same screen, where nothing may stay.
  return <OrganPage key={organ.keyCode} organ={organ} />;
}

function OrganPage({ organ }: { organ: LatestKeyReport }) {
  const { keyCode, severity, description, definition, effect } = organ;
  // A questionnaire puts a report of its own into the store, so the page keeps the one that it asked for.
  const { data, isLoading, reload } = useLoaded<typeof getLastRunPreHRAReportEpic>(
    getLastRunPreHRAReportAction('HRA', keyCode, true),
  );
  const [tabIndex, setTabIndex] = useState(0);
  const dispatch = useAppDispatch();
  const { navigate } = useAppNavigation();

  if (!data) {
    return <ScreenPage isLoading={isLoading}>{!isLoading && <FailedLoad onRetry={reload} />}</ScreenPage>;
  }

  const report = data.preHRAReport;
  const [lead] = resultsOf(report);
  const hasNoData = !report || checkNoData(organ, report);
  return (
    <ScreenPage isLoading={isLoading}>
      <TitledPage title={{ keyCode, severity, description, ruleName: lead?.ruleName ?? '' }}>
        <Tabs
          tabs={[I18n.t('keyReportSymptomDescription.tabItem.0'), I18n.t('keyReportSymptomDescription.tabItem.1')]}
          index={tabIndex}
          onChange={setTabIndex}
        />
        {tabIndex === 1 && data.articles && <ArticleList rows={data.articles} />}
        {tabIndex === 1 && !data.articles && <FailedLoad onRetry={reload} />}
        {tabIndex === 0 && !hasNoData && (
          <ReportView
            definition={definition}
            effect={effect}
            results={resultsOf(report)}
            footer={
              lead &&
              report?.pre && (
                <PreLine
                  riskRatio={report.pre.riskRatio === lead.description ? '' : report.pre.riskRatio}
                  onPress={() => navigate('KeyReportViewDetail', { keyCode: lead.keyCode })}
                />
              )
            }
          />
        )}
        {hasNoData && <Text style={[styles.noData, tabIndex === 1 && styles.below]}>{I18n.t('keyReport.noData')}</Text>}
        {tabIndex === 0 && hasNoData && <View style={styles.rest} />}
        {tabIndex === 0 && report && (
          <RunFooter report={report} onAssess={() => dispatch(goToKeyReportSurveyAction({ model: { keyCode } }))} />
        )}
      </TitledPage>
    </ScreenPage>
  );
}

const styles = StyleSheet.create({
  rest: { flex: 1 },
  below: { borderTopWidth: hairline, borderBottomWidth: 0 },
  noData: {
    ...text.sub,
    minHeight: size.row,
    paddingVertical: 11,
    paddingHorizontal: 16,
    borderBottomWidth: hairline,
    borderColor: color.line,
    color: color.inkSoft,
    backgroundColor: color.white,
  },
});
