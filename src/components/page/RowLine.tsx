import { StyleSheet, View } from 'react-native';
import { color, hairline } from '../theme';

/** Ends a row of a list. It begins where the texts do, and is the last thing in its row. */
export const RowLine = ({ isWhite = false }) => <View style={[styles.line, isWhite && styles.white]} />;

const styles = StyleSheet.create({
  line: {
    position: 'absolute',
    left: 16,
    right: 0,
    bottom: 0,
    borderBottomWidth: hairline,
    borderBottomColor: color.line,
  },
  white: { borderBottomColor: 'rgba(255,255,255,0.4)' },
});
