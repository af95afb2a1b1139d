import { type RouteProp, useRoute } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { SectionList, StyleSheet, View } from 'react-native';
import { showAlert } from '../../../components/dialogs/showAlert';
import { ScreenPage } from '../../../components/page/ScreenPage';
import { sharedStyles } from '../../../components/sharedStyles';
import { Text } from '../../../components/text/Text';
import { color, hairline } from '../../../components/theme';
import { isFailure } from '../../../core/store/Action';
import { useAppSelector } from '../../../core/store/hooks';
import { useRequest } from '../../../core/store/useRequest';
import { I18n } from '../../../i18n/I18n';
import type { ScreenParamList } from '../../../navigation/params';
import { useHeader } from '../../../navigation/useHeader';
import { getGeneReportAction } from '../../healthReport/healthReportActions';
import type { getGeneReportEpic } from '../../healthReport/healthReportEpics';
import type { GeneReport } from '../../healthReport/healthReportService';
import { ReportHead } from '../../healthReport/shared/ReportHead';
import { AnalysisEmpty } from '../components/analysisTable';
import { GeneBlockRow } from '../components/GeneBlockRow';
import { GeneLegend } from '../components/GeneLegend';
import { geneBlocks } from '../geneBlocks';

/** The gene results of one checkup. */
export function HealthReportGene() {
  const { id } = useRoute<RouteProp<ScreenParamList, 'HealthReportGene'>>().params.model;
  const isLoading = useAppSelector(({ healthReport }) => healthReport.geneIsLoading);
  const [geneReport, setGeneReport] = useState<GeneReport>([]);

  const [hasFailed, setFailed] = useState(false);
  const load = useRequest<typeof getGeneReportEpic>((answer) => {
    setFailed(isFailure(answer));
    if (isFailure(answer)) showAlert({ content: I18n.t('common.error_getData') });
    else setGeneReport(answer.payload);
  });
  useEffect(() => load(getGeneReportAction(id)), [load, id]);
  useHeader({ right: <GeneLegend /> });

  const { info, list } = 'list' in geneReport ? geneReport : { info: [], list: [] };
  const [head] = info;
  return (
    <ScreenPage isLoading={isLoading}>
      <ReportHead checkup={head ? `${head.check_Date}  ${head.form_name}` : ''} hospital={head?.hospital_name ?? ''} />
      <View style={[sharedStyles.th3, styles.titles]}>
        <Text style={sharedStyles.thTxt3}>{I18n.t('healthReportGene.gene')}</Text>
        <Text style={[sharedStyles.thTxt3, styles.result]}>{I18n.t('healthReportGene.result')}</Text>
      </View>
      <SectionList
        sections={list.map(({ id: key, name, array }) => ({ key, name, data: geneBlocks(array) }))}
        keyExtractor={(_block, index) => String(index)}
        stickySectionHeadersEnabled={false}
        renderSectionHeader={({ section }) => (
          <View style={sharedStyles.th}>
            <Text accessibilityRole="header" style={sharedStyles.thTxt}>
              {section.name}
            </Text>
          </View>
        )}
        renderItem={({ item }) => <GeneBlockRow {...item} />}
        ItemSeparatorComponent={Line}
        ListEmptyComponent={hasFailed ? <AnalysisEmpty hasFailed /> : null}
        ListFooterComponent={<View style={styles.end} />}
      />
    </ScreenPage>
  );
}

const Line = () => (
  <View style={styles.ground}>
    <View style={styles.line} />
  </View>
);

const styles = StyleSheet.create({
  titles: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    // The band of the first group brings the line.
    borderBottomWidth: 0,
    backgroundColor: color.ground,
  },
  // Ends where the results do.
  result: { marginRight: 48 },
  ground: { backgroundColor: color.white },
  line: { marginLeft: 16, borderBottomWidth: hairline, borderBottomColor: color.line },
  end: { height: 32 },
});
