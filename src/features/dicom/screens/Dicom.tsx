import { useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import type { ImageSource } from 'expo-image';
import { EmptyState } from '../../../components/page/EmptyState';
import { FailedLoad } from '../../../components/page/FailedLoad';
import { ScreenPage } from '../../../components/page/ScreenPage';
import { useLoaded } from '../../../components/page/useLoaded';
import { sharedStyles } from '../../../components/sharedStyles';
import { I18n } from '../../../i18n/I18n';
import { images } from '../../../images/images';
import { NewDicom } from '../components/NewDicom';
import { PictureViewer } from '../components/PictureViewer';
import { getDicomList } from '../dicomActions';
import type { queryDicomListEpic } from '../dicomEpics';

/** The medical pictures that the service keeps for the person. */
export function Dicom() {
  const { data: dicomList, isLoading, hasFailed, reload } = useLoaded<typeof queryDicomListEpic>(getDicomList());
  const [image, setImage] = useState<{ name: string; source: ImageSource } | null>(null);

  return (
    <ScreenPage isLoading={isLoading}>
      {hasFailed && <FailedLoad onRetry={reload} />}
      {dicomList?.length === 0 && (
        <EmptyState
          picture={images.bg_image_dicom_nodata}
          pictureStyle={sharedStyles.empty_square}
          text={I18n.t('dicom.noData')}
        />
      )}
      {dicomList && dicomList.length > 0 && (
        <FlatList
          data={dicomList}
          numColumns={2}
          keyExtractor={({ id }) => id}
          initialNumToRender={5}
          renderItem={({ item, index }) => (
            <>
              <NewDicom
                id={item.id}
                fileName={item.name}
                uploadDate={item.date}
                onPress={(source) => setImage({ name: item.name, source })}
              />
              {/* The last one without a neighbour keeps its width. */}
              {index === dicomList.length - 1 && index % 2 === 0 && <View style={styles.gap} />}
            </>
          )}
          columnWrapperStyle={styles.row}
          contentContainerStyle={styles.tiles}
        />
      )}
      {image && <PictureViewer {...image} onClose={() => setImage(null)} />}
    </ScreenPage>
  );
}

const styles = StyleSheet.create({
  tiles: { gap: 16, padding: 16 },
  row: { gap: 16 },
  gap: { flex: 1 },
});
