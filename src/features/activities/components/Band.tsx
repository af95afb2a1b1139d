import { StyleSheet, View } from 'react-native';
import { sharedStyles } from '../../../components/sharedStyles';
import { Text } from '../../../components/text/Text';
import { hairline } from '../../../components/theme';

/** Heads a group of rows. Its upper line lies on that of whatever is above it. */
export const Band = ({ text, more }: { text: string; more?: string | false }) => (
  <View style={[sharedStyles.th, styles.band]}>
    <Text accessibilityRole="header" style={[sharedStyles.thTxt, styles.text]}>
      {text}
    </Text>
    {more && <Text style={sharedStyles.thTxt}>{more}</Text>}
  </View>
);

const styles = StyleSheet.create({ band: { marginTop: -hairline }, text: { flex: 1 } });
