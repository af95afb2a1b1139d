import { Image, ScrollView, StyleSheet, TouchableOpacity, View } from 'react-native';
import { DEVICE_H } from '../../core/deviceConstants';
import { images } from '../../images/images';
import type { AttachmentFile } from './attachmentFile';
import { NAV_BAR_H } from '../sharedStyles';
import { Text } from '../text/Text';
import { color, lift, radius, text } from '../theme';
import { useBarTop } from '../banners/useBarTop';

interface Props {
  files: readonly AttachmentFile[];
  onSelect: (file: AttachmentFile) => void;
}

/** The other attachments, under an arrow that points at the button of the bar. */
export const AttachmentMenu = ({ files, onSelect }: Props) => (
  <View style={[styles.panel, { top: NAV_BAR_H + useBarTop() }]}>
    <Image source={images.drop_arrow_up} style={styles.arrow} />
    <ScrollView style={styles.box}>
      {files.map((file) => (
        <TouchableOpacity
          key={file.key}
          accessibilityRole="button"
          activeOpacity={0.6}
          onPress={() => onSelect(file)}
          style={styles.row}
        >
          <Text numberOfLines={1} style={styles.label}>
            {file.label}
          </Text>
        </TouchableOpacity>
      ))}
    </ScrollView>
  </View>
);

const styles = StyleSheet.create({
  panel: { position: 'absolute', left: 6, right: 6, maxWidth: 320, zIndex: 2 },
  arrow: { position: 'absolute', top: -6, left: 10, width: 36, height: 26 },
  box: {
    ...lift,
    maxHeight: DEVICE_H - 150,
    marginTop: 10,
    borderRadius: radius.card,
    backgroundColor: color.white,
  },
  row: { height: 44, justifyContent: 'center', borderBottomWidth: 1, borderBottomColor: color.bandLine },
  label: { ...text.body, marginHorizontal: 16, color: color.ink },
});
