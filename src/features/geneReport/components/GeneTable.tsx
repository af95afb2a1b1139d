import { FlatList, StyleSheet, View } from 'react-native';
import { ListEnd } from '../../../components/page/ListEnd';
import { sharedStyles } from '../../../components/sharedStyles';
import { BalancedText } from '../../../components/text/BalancedText';
import { Text } from '../../../components/text/Text';
import { color, text } from '../../../components/theme';
import { I18n } from '../../../i18n/I18n';
import type { GeneAnalysisRow } from '../geneReportService';
import { setResultText } from '../geneTexts';
import { AnalysisEmpty, tableStyles } from './analysisTable';
import { GeneLight } from './GeneLight';

interface Props {
  rows: readonly GeneAnalysisRow[];
}

/** The genes with their latest results and the symptoms that go with them. */
export const GeneTable = ({ rows }: Props) => (
  <>
    <View style={[sharedStyles.th3, tableStyles.titles]}>
      <Text style={[sharedStyles.thTxt3, styles.geneTitle]}>{I18n.t('geneReport.gene')}</Text>
      <Text style={[sharedStyles.thTxt3, styles.resultTitle]}>{I18n.t('geneReport.result')}</Text>
      <Text style={[sharedStyles.thTxt3, styles.symptomTitle]}>{I18n.t('geneReport.symptomRelate')}</Text>
    </View>
    <FlatList
      ListFooterComponent={ListEnd}
      // Lets the arrow keys scroll what holds no button.
      tabIndex={0}
      data={rows}
      keyExtractor={({ gene }, index) => `${gene} ${index}`}
      renderItem={({ item }) => <GeneRow {...item} />}
      ListEmptyComponent={<AnalysisEmpty />}
    />
  </>
);

const GeneRow = ({ gene, result, light, symptom, lastCheckDate, hospital_name, name }: GeneAnalysisRow) => {
  const isTested = lastCheckDate !== '';
  return (
    <View style={tableStyles.row}>
      <View style={styles.half}>
        <Text style={[styles.gene, !isTested && styles.faint]}>{gene}</Text>
        {isTested && (
          <>
            <Text style={styles.result}>{setResultText(result)}</Text>
            <GeneLight light={light} />
          </>
        )}
      </View>
      <View style={styles.symptom}>
        <Text style={[styles.symptomText, !isTested && styles.faint]}>{symptom}</Text>
        {isTested && (
          <>
            <BalancedText style={styles.test}>{`${lastCheckDate}(${hospital_name})`}</BalancedText>
            <Text style={styles.test}>{name}</Text>
          </>
        )}
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  geneTitle: { flex: 1, marginRight: 4 },
  resultTitle: { marginHorizontal: 0 },
  symptomTitle: { width: '50%', marginLeft: 0, paddingRight: 16, marginRight: 0, textAlign: 'right' },
  half: { width: '50%', flexDirection: 'row', alignItems: 'center' },
  gene: { ...text.body, flex: 1, color: color.ink },
  result: { ...text.sub, marginHorizontal: 8, color: color.ink },
  symptom: { flex: 1, marginLeft: 16 },
  symptomText: { ...text.sub, color: color.ink, textAlign: 'right' },
  test: { ...text.small, marginTop: 2, color: color.inkMuted, textAlign: 'right' },
  faint: { color: 'rgba(0,0,0,0.2)' },
});
