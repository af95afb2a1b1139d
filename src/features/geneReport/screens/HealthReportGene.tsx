import { type RouteProp, useRoute } from '@react-navigation/native';
import { SectionList, StyleSheet, View } from 'react-native';
import { FailedLoad } from '../../../components/page/FailedLoad';
import { ScreenPage } from '../../../components/page/ScreenPage';
import { useLoaded } from '../../../components/page/useLoaded';
import { sharedStyles } from '../../../components/sharedStyles';
import { Text } from '../../../components/text/Text';
import { color, hairline } from '../../../components/theme';
import { I18n } from '../../../i18n/I18n';
import type { ScreenParamList } from '../../../navigation/params';
import { useHeader } from '../../../navigation/useHeader';
import { getGeneReportAction } from '../../healthReport/healthReportActions';
import type { getGeneReportEpic } from '../../healthReport/healthReportEpics';
import { ReportHead } from '../../healthReport/shared/ReportHead';
import { GeneBlockRow } from '../components/GeneBlockRow';
import { GeneLegend } from '../components/GeneLegend';
import { geneBlocks } from '../geneBlocks';

/** The gene results of one checkup. */
export function HealthReportGene() {
  const { id } = useRoute<RouteProp<ScreenParamList, 'HealthReportGene'>>().params.model;
  const { data: geneReport = [], ...load } = useLoaded<typeof getGeneReportEpic>(getGeneReportAction(id));
  useHeader({ right: <GeneLegend /> });

  const { info, list } = 'list' in geneReport ? geneReport : { info: [], list: [] };
  const [head] = info;
  return (
    <ScreenPage isLoading={load.isLoading}>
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
        ListEmptyComponent={load.hasFailed ? <FailedLoad onRetry={load.reload} /> : null}
        ListFooterComponent={<View style={styles.end} />}
        contentContainerStyle={styles.content}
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
  content: { flexGrow: 1 },
});
