import { StyleSheet, View } from 'react-native';
import { Text } from '../text/Text';
import { useAnnouncement } from '../text/useAnnouncement';
import { color, hairline, text } from '../theme';

interface Props {
  title: string;
  /** What is wrong with the rows below. */
  fault?: string;
  /** Nothing white lies above it, whose line it could share. */
  isTop?: boolean;
}

/** The grey band over a group of rows. */
export function SectionBand({ title, fault, isTop = false }: Props) {
  useAnnouncement(fault && `${title} ${fault}`, 'fault');
  return (
    <View style={[styles.band, isTop && styles.top]}>
      <Text accessibilityRole="header" style={styles.title}>
        {title}
      </Text>
      {fault && (
        <Text accessibilityRole="alert" style={styles.fault}>
          {fault}
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  band: {
    minHeight: 40,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 8,
    paddingVertical: 8,
    paddingHorizontal: 16,
    borderBottomWidth: hairline,
    borderColor: color.line,
    backgroundColor: color.band,
  },
  top: { borderTopWidth: hairline },
  title: { ...text.sub, flexShrink: 1, color: color.inkMuted },
  fault: { ...text.caption, color: color.redText },
});
