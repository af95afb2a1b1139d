import { Image, StyleSheet, TouchableOpacity, View } from 'react-native';
import { showAlert } from '../../../components/dialogs/showAlert';
import { Text } from '../../../components/text/Text';
import { color, hairline, text } from '../../../components/theme';
import { I18n } from '../../../i18n/I18n';
import { images } from '../../../images/images';
import type { GeneResultRow } from '../../healthReport/healthReportService';
import type { GeneBlock } from '../geneBlocks';
import { setResultText } from '../geneTexts';
import { GeneLight } from './GeneLight';

/** One gene with its light, or several that share one. */
export const GeneBlockRow = ({ rows, isMerged }: GeneBlock) => (
  <View style={styles.block}>
    <View style={styles.rows}>
      {rows.map((row, index) => (
        <View key={index}>
          {index > 0 && <View style={styles.line} />}
          <GeneRow {...row} />
        </View>
      ))}
    </View>
    {isMerged && <View style={styles.bracket} />}
    <GeneLight light={rows.at(-1)?.light ?? ''} />
  </View>
);

const openSuggestModal = (desc: string) => showAlert({ title: I18n.t('healthReportGene.instructions'), content: desc });

const GeneRow = ({ gene, result, symptom, desc }: GeneResultRow) => (
  <View style={styles.row}>
    <Text style={styles.gene}>{gene}</Text>
    {desc !== '' && (
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityLabel={`${I18n.t('healthReportGene.instructions')} ${gene}`}
        onPress={() => openSuggestModal(desc)}
        style={styles.bulb}
      >
        <Image source={images.btn_suggest} style={styles.bulbIcon} />
      </TouchableOpacity>
    )}
    <View style={styles.result}>
      <Text style={styles.resultText}>{setResultText(result)}</Text>
      {symptom !== '' && <Text style={styles.symptom}>{symptom}</Text>}
    </View>
  </View>
);

const styles = StyleSheet.create({
  block: { flexDirection: 'row', alignItems: 'center', paddingRight: 16, backgroundColor: color.white },
  rows: { flex: 1, marginLeft: 16, marginRight: 18 },
  row: { minHeight: 48, flexDirection: 'row', alignItems: 'center', paddingVertical: 8 },
  gene: { ...text.body, flexShrink: 1, color: color.ink },
  // As large as a finger needs; the picture alone takes room.
  bulb: { width: 44, height: 44, marginVertical: -8, alignItems: 'center', justifyContent: 'center' },
  bulbIcon: { width: 20, height: 20 },
  result: { flex: 1, minWidth: '36%', marginLeft: 8 },
  resultText: { ...text.body, color: color.ink, textAlign: 'right' },
  symptom: { ...text.caption, color: color.inkMuted, textAlign: 'right' },
  line: { borderBottomWidth: hairline, borderBottomColor: color.line },
  // Ties the rows to their one light.
  bracket: {
    position: 'absolute',
    top: 12,
    bottom: 12,
    right: 36,
    width: 6,
    borderWidth: 1,
    borderLeftWidth: 0,
    borderTopRightRadius: 3,
    borderBottomRightRadius: 3,
    borderColor: color.off,
  },
});
