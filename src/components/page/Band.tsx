import { Image, StyleSheet, TouchableOpacity, View } from 'react-native';
import { Text } from '../text/Text';
import { color, hairline, size, text } from '../theme';
import { images } from '../../images/images';

interface Props {
  title: string;
  /** A band that opens and closes what stands below it. */
  isOpen?: boolean;
  onToggle?: () => void;
}

/** Heads a part of a report. */
export function Band({ title, isOpen, onToggle }: Props) {
  const name = <Text style={styles.title}>{title}</Text>;
  if (!onToggle) {
    return (
      <View accessible accessibilityRole="header" style={styles.band}>
        {name}
      </View>
    );
  }
  return (
    <TouchableOpacity
      accessibilityRole="button"
      aria-expanded={isOpen}
      activeOpacity={1}
      onPress={onToggle}
      style={styles.band}
    >
      {name}
      <Image
        source={isOpen ? images.ic_tablecell_arrow_blue_close : images.ic_tablecell_arrow_blue_open}
        style={styles.arrow}
      />
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  band: {
    height: size.row,
    paddingHorizontal: 16,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    borderBottomWidth: hairline,
    borderBottomColor: color.bandLine,
    backgroundColor: color.band,
  },
  title: { ...text.sub, color: color.inkMuted },
  arrow: { width: 13, height: 9 },
});
