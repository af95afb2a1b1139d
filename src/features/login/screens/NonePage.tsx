import { useIsFocused } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { GradientPage } from '../../../components/page/GradientPage';
import { Text } from '../../../components/text/Text';
import { color, text } from '../../../components/theme';
import { useAppContext } from '../../../core/AppContext';
import { useSystemBack } from '../../../core/ports/systemBack';
import { I18n } from '../../../i18n/I18n';

/** What people see who may open nothing. All they can do is leave, and that ends their session. */
export function NonePage() {
  const { doLogout } = useAppContext();
  useSystemBack(doLogout, useIsFocused());
  return (
    <GradientPage onBack={doLogout}>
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
