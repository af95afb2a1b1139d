import { Fragment } from 'react';
import { FlatList, Image, StyleSheet, View } from 'react-native';
import { ListEnd } from '../../../components/page/ListEnd';
import { sharedStyles } from '../../../components/sharedStyles';
import { saidAs } from '../../../components/text/saidAs';
import { Text } from '../../../components/text/Text';
import { color, text } from '../../../components/theme';
import { I18n } from '../../../i18n/I18n';
import { spoken } from '../../../i18n/spokenNames';
import { images } from '../../../images/images';
import type { SymptomAnalysisRow } from '../geneReportService';
import { setSubDataColor } from '../geneTexts';
import { AnalysisEmpty, tableStyles } from './analysisTable';
import { lightName } from './GeneLight';

interface Props {
  rows: readonly SymptomAnalysisRow[];
}

/** The symptoms with the genes that go with them, each gene in the colour of its light. */
export const SymptomTable = ({ rows }: Props) => (
  <>
    <View style={[sharedStyles.th3, tableStyles.titles]}>
      <Text style={[sharedStyles.thTxt3, styles.symptomTitle]}>{I18n.t('geneReport.symptom')}</Text>
      <Text style={[sharedStyles.thTxt3, styles.geneTitle]}>{I18n.t('geneReport.geneRelate')}</Text>
    </View>
    <FlatList
      ListFooterComponent={ListEnd}
      // Lets the arrow keys scroll what holds no button.
      tabIndex={0}
      data={rows}
      keyExtractor={({ symptomName }, index) => `${symptomName} ${index}`}
      renderItem={({ item }) => <SymptomRow {...item} />}
      ListEmptyComponent={<AnalysisEmpty />}
    />
  </>
);

const SymptomRow = ({ symptomName, warning, array }: SymptomAnalysisRow) => (
  <View style={tableStyles.row}>
    <View style={styles.symptom}>
      <Text style={styles.name}>{symptomName}</Text>
      {warning && (
        <Image source={images.ic_info_red} accessible accessibilityLabel={spoken('abnormal')} style={styles.warning} />
      )}
    </View>
    <Text {...saidAs(...array.flatMap(({ gene, light }) => [gene, lightName(light)]))} style={styles.genes}>
      {array.map((row, index) => (
        <Fragment key={index}>
          {index > 0 && '、'}
          <Text style={{ color: setSubDataColor(row) }}>{row.gene}</Text>
        </Fragment>
      ))}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  symptomTitle: { flex: 1 },
  geneTitle: { width: '50%', marginHorizontal: 0 },
  symptom: { width: '50%', flexDirection: 'row', alignItems: 'center', paddingRight: 8 },
  name: { ...text.body, flexShrink: 1, color: color.ink },
  warning: { width: 20, height: 20, marginLeft: 8 },
  genes: { ...text.body, flex: 1, color: color.inkSoft },
});
