import { useRoute } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { Text } from '../../components/text/Text';
import { color, text } from '../../components/theme';
import { titleOf } from '../../navigation/titleOf';
import type { ScreenName } from '../../navigation/routes';

/** Stands where a screen will be. */
export const ComingScreen = () => (
  <View style={styles.page}>
    <Text style={styles.title}>{titleOf(useRoute().name as ScreenName)}</Text>
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: color.ground, padding: 32 },
  title: { ...text.heading, color: color.inkSoft, textAlign: 'center' },
});
