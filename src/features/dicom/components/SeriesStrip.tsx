import { Image } from 'expo-image';
import { useMemo, useState } from 'react';
import { ScrollView, StyleSheet, TouchableOpacity, View } from 'react-native';
import { Text } from '../../../components/text/Text';
import { color, text } from '../../../components/theme';
import { appendHeaders } from '../../../core/http/appendHeaders';
import { images } from '../../../images/images';
import { thumbnailAddress } from '../dicomCache';
import type { DicomSeries } from '../dicomReducer';
import { OwnImage } from './OwnImage';

interface Props {
  studyUID: string;
  dicomInfos: readonly DicomSeries[];
  seriesUID?: string;
  onPressThumbnailItem: (series: DicomSeries) => void;
}

export const STRIP_HEIGHT = 85;

/** A small picture of each series of the study. */
export const SeriesStrip = ({ studyUID, dicomInfos, seriesUID, onPressThumbnailItem }: Props) => (
  <View style={styles.strip}>
    <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.items}>
      {dicomInfos.map((series) => (
        <Thumbnail
          key={series.key}
          studyUID={studyUID}
          series={series}
          isChosen={series.seriesUID === seriesUID}
          onPress={onPressThumbnailItem}
        />
      ))}
    </ScrollView>
  </View>
);

interface ThumbnailProps {
  studyUID: string;
  series: DicomSeries;
  isChosen: boolean;
  onPress: (series: DicomSeries) => void;
}

function Thumbnail({ studyUID, series, isChosen, onPress }: ThumbnailProps) {
  const { key, seriesUID, imagesCount } = series;
  const count = imagesCount > 0 ? `(${imagesCount})` : '';
  // A new source would be fetched again.
  const source = useMemo(() => appendHeaders({ uri: thumbnailAddress(studyUID, seriesUID) }), [studyUID, seriesUID]);
  const [hasFailed, setFailed] = useState(false);
  const look = [styles.picture, isChosen && styles.chosen];
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={`${key + 1} ${count}`}
      accessibilityState={{ selected: isChosen }}
      aria-pressed={isChosen}
      onPress={() => onPress(series)}
    >
      {hasFailed ? (
        <Image accessibilityLabel="" source={images.ic_dicom_noimg} style={look} />
      ) : (
        <OwnImage source={source} onError={() => setFailed(true)} style={look} />
      )}
      <Text style={[styles.count, isChosen && styles.chosenCount]}>{count}</Text>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  strip: { height: STRIP_HEIGHT },
  items: { gap: 12, paddingHorizontal: 16 },
  picture: { width: 60, height: 60, borderWidth: 1, borderRadius: 4, borderColor: color.inkSoft },
  chosen: { borderWidth: 2, borderColor: color.white },
  count: { ...text.small, marginTop: 2, color: color.note, textAlign: 'center' },
  chosenCount: { color: color.white },
});
