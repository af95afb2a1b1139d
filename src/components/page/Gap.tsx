import { StyleSheet, View } from 'react-native';
import { color, hairline } from '../theme';

/** Stands between groups of rows. */
export const Gap = () => <View style={styles.gap} />;

const styles = StyleSheet.create({
  gap: {
    height: 12,
    borderTopWidth: hairline,
    borderBottomWidth: hairline,
    borderColor: color.line,
    backgroundColor: color.band,
  },
});
