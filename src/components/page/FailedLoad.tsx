import { StyleSheet, View } from 'react-native';
import { I18n } from '../../i18n/I18n';
import { Text } from '../text/Text';
import { useAnnouncement } from '../text/useAnnouncement';
import { color, radius, size, text } from '../theme';
import { TolvyTouchableOpacity } from '../touch/TolvyTouchableOpacity';

interface Props {
  text?: string;
  /** For pages on a coloured ground. */
  isWhite?: boolean;
  onRetry: () => void;
}

/** Stands in the place of what could not be loaded, and offers another try. */
export function FailedLoad({ text: words = I18n.t('common.error_getData'), isWhite = false, onRetry }: Props) {
  useAnnouncement(words);
  return (
    <View accessibilityRole="alert" style={styles.area}>
      <Text style={[styles.text, isWhite && styles.white]}>{words}</Text>
      <TolvyTouchableOpacity
        accessibilityRole="button"
        onPress={onRetry}
        style={[styles.button, isWhite && styles.whiteLine]}
      >
        <Text style={[styles.buttonText, isWhite && styles.white]}>{I18n.t('keyReportSurvey.tryAgain')}</Text>
      </TolvyTouchableOpacity>
    </View>
  );
}

const styles = StyleSheet.create({
  area: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: 16, gap: 16 },
  text: { ...text.sub, color: color.inkSoft, textAlign: 'center' },
  button: {
    minWidth: 120,
    minHeight: size.button,
    paddingHorizontal: 24,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: color.primary,
    borderRadius: radius.button,
  },
  buttonText: { ...text.sub, color: color.primary },
  white: { color: color.white },
  whiteLine: { borderColor: color.white },
});
