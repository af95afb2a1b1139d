import { StyleSheet, View } from 'react-native';
import { hairline } from '../../../components/theme';

/** A grey strip between two parts of a white page. */
export const Gap = ({ lineColor }: { lineColor: string }) => <View style={[styles.gap, { borderColor: lineColor }]} />;

const styles = StyleSheet.create({
  gap: { height: 35.5, borderTopWidth: hairline, borderBottomWidth: hairline, backgroundColor: '#F7F7F7' },
});
