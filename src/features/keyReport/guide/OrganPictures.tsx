import { Image, StyleSheet, View } from 'react-native';
import { at } from '../../../components/guide/GuidePicture';
import { Text } from '../../../components/text/Text';
import { color, hairline } from '../../../components/theme';
import { I18n } from '../../../i18n/I18n';
import { images } from '../../../images/images';
import { GuideBand, GuidePhone } from './GuidePhone';

const NARROW = 250;
const WIDE = 290;

interface TitleProps {
  /** The middle of the organ's sign. */
  x: number;
  y: number;
  left: number;
  width: number;
}

const Title = ({ x, y, left, width }: TitleProps) => (
  <>
    <Image source={images.ic_stroke} style={at(x - 20, y - 20, 40, 40)} />
    <View style={at(left, 71, width, 58)}>
      <Text numberOfLines={1} style={styles.name}>
        {I18n.t('keyReport.stroke')}
      </Text>
      <View style={styles.finding}>
        <Image source={images.ic_error} style={styles.sign} />
        <Text numberOfLines={1} style={styles.description}>
          {I18n.t('keyReportIntro.content2.desc')}
        </Text>
      </View>
    </View>
  </>
);

/** The top of an organ's page. */
export const OrganPicture = () => (
  <GuidePhone width={NARROW}>
    <Title x={90} y={102} left={113} width={181} />
    <GuideBand title={I18n.t('keyReport.defAndEffect')} fontSize={8} style={at(63, 133, NARROW, 28)} />
    <Text numberOfLines={8} style={[at(74, 168, NARROW - 22, 136), styles.text]}>
      {I18n.t('keyReportIntro.content2.def')}
    </Text>
    <GuideBand title={I18n.t('keyReport.ruleTitle')} fontSize={8} style={[at(63, 315, NARROW, 30), styles.line]} />
    <GuideBand title={I18n.t('keyReport.suggest')} fontSize={8} style={at(63, 345, NARROW, 30)} />
    <Text numberOfLines={3} style={[at(74, 380, NARROW - 22, 51), styles.text]}>
      {I18n.t('keyReportIntro.content2.suggestions')}
    </Text>
    <View style={[at(63, 435, NARROW, 41), styles.button]}>
      <Text style={styles.buttonText}>{I18n.t('keyReportSymptomDescription.riskBtn')}</Text>
    </View>
  </GuidePhone>
);

/** The rules on an organ, with a value behind them. */
export const RulesPicture = () => (
  <GuidePhone width={WIDE}>
    <Title x={92} y={100} left={123} width={145} />
    <GuideBand title={I18n.t('keyReport.ruleTitle')} fontSize={9} style={at(43, 129, WIDE, 34)} />
    <View style={[at(43, 163, WIDE, 24), styles.row, styles.line]}>
      <Text style={styles.small}>{I18n.t('keyReport.source')}</Text>
      <Text style={styles.small}>2016/02/26</Text>
    </View>
    <View style={[at(43, 187, WIDE, 49), styles.row, styles.line]}>
      <Text style={styles.text}>{I18n.t('healthRecord.bloodPressure.systolicType')}</Text>
      <View style={styles.value}>
        <Text style={styles.text}>145</Text>
        <Text style={styles.standard}>{'<120 mmHg'}</Text>
      </View>
    </View>
    <Text numberOfLines={12} style={[at(54, 243, WIDE - 22, 204), styles.text]}>
      {I18n.t('keyReportIntro.content2.rule')}
    </Text>
  </GuidePhone>
);

/** What to do for an organ. */
export const SuggestionsPicture = () => (
  <GuidePhone width={WIDE}>
    <Title x={92} y={104} left={123} width={145} />
    <GuideBand title={I18n.t('keyReport.suggest')} fontSize={11} style={at(43, 142, WIDE, 34)} />
    <Text numberOfLines={16} style={[at(54, 183, WIDE - 22, 272), styles.text]}>
      {I18n.t('keyReportIntro.content2.suggestions')}
    </Text>
  </GuidePhone>
);

const styles = StyleSheet.create({
  name: { marginTop: 14, fontSize: 12, lineHeight: 17, fontWeight: 'bold', color: color.ink },
  finding: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  sign: { width: 14, height: 14 },
  description: { flex: 1, fontSize: 11, lineHeight: 16, color: '#4D4D4D' },
  text: { fontSize: 13, lineHeight: 17, color: color.ink },
  line: { borderBottomWidth: hairline, borderBottomColor: color.line },
  row: { paddingHorizontal: 11, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  small: { fontSize: 9, lineHeight: 14, color: '#4D4D4D' },
  value: { alignItems: 'flex-end' },
  standard: { fontSize: 8, lineHeight: 12, color: '#4D4D4D' },
  button: { alignItems: 'center', justifyContent: 'center', backgroundColor: color.primary },
  buttonText: { fontSize: 10, lineHeight: 14, color: color.white },
});
