import type { ImageSource } from 'expo-image';
import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { showDate } from '../../../components/dateFormat';
import { Text } from '../../../components/text/Text';
import { color, lift, radius, text } from '../../../components/theme';
import { TolvyTouchableOpacity } from '../../../components/touch/TolvyTouchableOpacity';
import { appendHeaders } from '../../../core/http/appendHeaders';
import { pictureAddress } from '../dicomService';
import { OwnImage } from './OwnImage';

interface Props {
  id: string;
  fileName: string;
  uploadDate: number | null;
  /** With the source of the picture, which the viewer shows without fetching it again. */
  onPress: (source: ImageSource) => void;
}

/** A picture with the day of its upload and its name. */
export function NewDicom({ id, fileName, uploadDate, onPress }: Props) {
  // A new source would be fetched again.
  const source = useMemo(() => appendHeaders({ uri: pictureAddress(id) }), [id]);
  return (
    <TolvyTouchableOpacity
      accessibilityRole="button"
      activeOpacity={0.6}
      onPress={() => onPress(source)}
      style={styles.tile}
    >
      <OwnImage source={source} contentFit="contain" style={styles.picture} />
      <View style={styles.texts}>
        <View style={styles.upload}>
          <Text style={styles.date}>上傳日期：</Text>
          <Text style={styles.date}>{showDate(uploadDate, 'YYYY-MM-DD')}</Text>
        </View>
        <Text numberOfLines={1} style={styles.name}>
          {fileName}
        </Text>
      </View>
    </TolvyTouchableOpacity>
  );
}

const styles = StyleSheet.create({
  tile: { ...lift, flex: 1, overflow: 'hidden', borderRadius: radius.card, backgroundColor: color.white },
  picture: { width: '100%', aspectRatio: 1, backgroundColor: color.ink },
  texts: { padding: 12 },
  upload: { flexDirection: 'row', flexWrap: 'wrap' },
  date: { ...text.small, color: color.inkMuted },
  name: { ...text.sub, color: color.ink },
});
