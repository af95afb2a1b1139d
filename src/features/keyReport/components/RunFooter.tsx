import { StyleSheet, View } from 'react-native';
import { sharedStyles } from '../../../components/sharedStyles';
import { Text } from '../../../components/text/Text';
import { color, text } from '../../../components/theme';
import { TolvyTouchableOpacity } from '../../../components/touch/TolvyTouchableOpacity';
import { I18n } from '../../../i18n/I18n';
import { type PreHraReport, resultsOf } from '../keyReportRecords';
import { lastRunOf } from '../reportRules';

interface Props {
  report: PreHraReport;
  onAssess: () => void;
}

/** Says how old a report is, and offers a fresh one where the organ has a questionnaire. */
export function RunFooter({ report, onAssess }: Props) {
  const lastRun = lastRunOf(report);
  const [lead] = resultsOf(report);
  const hasQuestionnaire = lead && lead.dnoteId !== '';
  return (
    <View style={sharedStyles.footerContainer}>
      <View style={sharedStyles.footerButtonContainer}>
        {lastRun !== '' && (
          <View style={[styles.run, !hasQuestionnaire && styles.alone]}>
            <Text style={styles.label}>{I18n.t('keyReportSymptomDescription.lastExecTime')}</Text>
            <Text style={styles.time}>{lastRun}</Text>
          </View>
        )}
        {hasQuestionnaire && (
          <TolvyTouchableOpacity
            accessibilityRole="button"
            activeOpacity={0.8}
            onPress={onAssess}
            style={sharedStyles.footerBtn}
          >
            <Text style={[sharedStyles.footerTxt, styles.bold]}>{I18n.t('keyReportSymptomDescription.riskBtn')}</Text>
          </TolvyTouchableOpacity>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  run: { flex: 1 },
  alone: { flexDirection: 'row', alignItems: 'baseline', gap: 8 },
  label: { ...text.caption, color: color.inkMuted },
  time: { fontSize: 15, lineHeight: 20, color: color.ink },
  bold: { fontWeight: 'bold' },
});
