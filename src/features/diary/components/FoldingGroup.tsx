/*
 * Draws a titled row that shows its children only while open. It keeps no state: the parent passes
 * whether it is open and must change that when the toggle is called.
 */
import type { ReactNode } from 'react';
import { Image, StyleSheet, TouchableOpacity, View } from 'react-native';
import { Text } from '../../../components/text/Text';
import { color, hairline, size, text } from '../../../components/theme';
import { images } from '../../../images/images';

interface Props {
  title?: string;
  isOpen: boolean;
  onToggle: () => void;
  /**
   * Removed from the tree while closed, not just hidden, so state kept inside them is lost on
   * folding.
   */
  children: ReactNode;
}

/** A row that a press unfolds. */
export const FoldingGroup = ({ title, isOpen, onToggle, children }: Props) => (
  <View style={[styles.group, isOpen && styles.line]}>
    <View style={[styles.row, !isOpen && styles.line]}>
      <TouchableOpacity
        accessibilityRole="button"
        aria-expanded={isOpen}
        activeOpacity={0.6}
        onPress={onToggle}
        style={styles.head}
      >
        <Text style={styles.title}>{title}</Text>
        <Image
          source={isOpen ? images.ic_tablecell_arrow_blue_close : images.ic_tablecell_arrow_blue_open}
          style={styles.arrow}
        />
      </TouchableOpacity>
    </View>
    {isOpen && children}
  </View>
);

/**
 * The line changes places: closed, it belongs to the row and starts 16 from the left; open, it
 * closes off the whole group below the children at full width.
 */
const styles = StyleSheet.create({
  group: { backgroundColor: color.white },
  row: { marginLeft: 16 },
  // The ring of the keyboard's focus lies along the inner edge: it gets room without moving the title.
  head: {
    minHeight: size.row,
    marginLeft: -6,
    paddingLeft: 6,
    paddingRight: 16,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 8,
  },
  title: { ...text.body, flexShrink: 1, color: color.ink },
  arrow: { width: 13, height: 9 },
  line: { borderBottomWidth: hairline, borderBottomColor: color.line },
});
