import { StyleSheet, View } from 'react-native';
import { FOOTER_EMPTY } from '../../core/deviceConstants';
import { color, hairline } from '../theme';

interface Props {
  /** Closes white rows that have no lines below them. */
  hasLine?: boolean;
}

/** Keeps the last row of a page clear of an iPhone's home indicator. */
export const ListEnd = ({ hasLine = false }: Props) => <View style={[styles.room, hasLine && styles.line]} />;

const styles = StyleSheet.create({
  room: { minHeight: FOOTER_EMPTY },
  line: { borderTopWidth: hairline, borderTopColor: color.bandLine },
});
