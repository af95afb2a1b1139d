import { Image, StyleSheet, View } from 'react-native';
import { sharedStyles } from '../../../components/sharedStyles';
import { Text } from '../../../components/text/Text';
import { color, hairline, size, text } from '../../../components/theme';
import { TolvyTouchableOpacity } from '../../../components/touch/TolvyTouchableOpacity';
import { I18n } from '../../../i18n/I18n';
import { images } from '../../../images/images';
import type { MaternalQuestionnaireItem } from '../reports';

interface Props {
  forms: readonly MaternalQuestionnaireItem[];
  onOpen: (form: MaternalQuestionnaireItem) => void;
}

/** The forms that were filled for a report, to be read again. */
export const FilledForms = ({ forms, onOpen }: Props) => (
  <>
    <View style={sharedStyles.th}>
      <Text accessibilityRole="header" style={sharedStyles.thTxt}>
        {I18n.t('pregnancy.questionnaire.header')}
      </Text>
    </View>
    {forms.map((form, index) => (
      <View key={form.id} style={styles.row}>
        <TolvyTouchableOpacity
          accessibilityRole="button"
          accessibilityLabel={`${form.evalDateTxt} ${form.recordL1Desc}`}
          activeOpacity={0.6}
          onPress={() => onOpen(form)}
          style={styles.sign}
        >
          <Image source={images.btn_content_preview} tintColor={color.primary} style={styles.icon} />
        </TolvyTouchableOpacity>
        <View style={[styles.texts, index > 0 && styles.line]}>
          <Text style={styles.date}>{form.evalDateTxt}</Text>
          <Text style={styles.name}>{form.recordL1Desc}</Text>
        </View>
      </View>
    ))}
    {forms.length > 0 ? (
      <View style={styles.end} />
    ) : (
      <Text style={styles.none}>{I18n.t('pregnancy.questionnaire.noData')}</Text>
    )}
  </>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', paddingLeft: 6, backgroundColor: color.white },
  sign: { width: size.row, height: size.row, alignItems: 'center', justifyContent: 'center' },
  icon: { width: size.icon, height: size.icon },
  texts: { flex: 1, marginLeft: 6, paddingVertical: 10, paddingRight: 16, borderColor: color.line },
  line: { borderTopWidth: hairline },
  date: { ...text.caption, color: color.inkMuted },
  name: { ...text.body, color: color.ink },
  // The footer has a line of its own.
  end: { ...sharedStyles.th, minHeight: 26, borderBottomWidth: 0 },
  none: {
    ...text.sub,
    padding: 16,
    color: color.inkSoft,
    borderBottomWidth: hairline,
    borderBottomColor: color.bandLine,
    backgroundColor: color.white,
  },
});
