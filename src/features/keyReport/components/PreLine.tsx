import { StyleSheet } from 'react-native';
import { Text } from '../../../components/text/Text';
import { color, hairline, text } from '../../../components/theme';
import { TolvyTouchableOpacity } from '../../../components/touch/TolvyTouchableOpacity';
import { I18n } from '../../../i18n/I18n';
import { BLANK } from '../../../i18n/localeUtils';

interface Props {
  /** Empty when the page has said it already. */
  riskRatio: string;
  onPress: () => void;
}

/** Leads to the report on the answers to the questionnaire. */
export const PreLine = ({ riskRatio, onPress }: Props) => (
  <TolvyTouchableOpacity accessibilityRole="link" activeOpacity={0.6} onPress={onPress} style={styles.row}>
    <Text style={styles.ratio}>
      {riskRatio !== '' && `${I18n.t('keyReportRiskAssessment.riskRate')}${BLANK}${riskRatio}，`}
      <Text style={styles.link}>{I18n.t('keyReportRiskAssessment.viewDetail')}</Text>
    </Text>
  </TolvyTouchableOpacity>
);

const styles = StyleSheet.create({
  row: {
    minHeight: 48,
    paddingVertical: 12,
    paddingHorizontal: 16,
    borderBottomWidth: hairline,
    borderBottomColor: color.bandLine,
    backgroundColor: color.white,
  },
  ratio: { ...text.body, color: color.ink },
  link: { color: color.primary },
});
