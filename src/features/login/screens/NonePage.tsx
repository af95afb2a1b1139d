import { StyleSheet, View } from 'react-native';
import { GradientPage } from '../../../components/page/GradientPage';
import { Text } from '../../../components/text/Text';
import { color, text } from '../../../components/theme';
import { I18n } from '../../../i18n/I18n';
import { useAppNavigation } from '../../../navigation/useAppNavigation';

/** What people see who may open nothing. */
export function NonePage() {
  const { goBack } = useAppNavigation();
  return (
    <GradientPage onBack={goBack}>
      <View style={styles.content}>
        <Text style={styles.text}>{I18n.t('common.warn.nonePage')}</Text>
      </View>
    </GradientPage>
  );
}

const styles = StyleSheet.create({
  content: { padding: 32 },
  text: { ...text.reading, color: color.white, textAlign: 'center' },
});
