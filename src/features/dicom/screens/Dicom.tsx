import { useEffect, useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import type { ImageSource } from 'expo-image';
import { EmptyState } from '../../../components/page/EmptyState';
import { ScreenPage } from '../../../components/page/ScreenPage';
import { sharedStyles } from '../../../components/sharedStyles';
import { isFailure } from '../../../core/store/Action';
import { useAppSelector } from '../../../core/store/hooks';
import { useRequest } from '../../../core/store/useRequest';
import { I18n } from '../../../i18n/I18n';
import { images } from '../../../images/images';
import { NewDicom } from '../components/NewDicom';
import { PictureViewer } from '../components/PictureViewer';
import { getDicomList } from '../dicomActions';
import type { queryDicomListEpic } from '../dicomEpics';
import type { DicomListRow } from '../dicomService';

/** The medical pictures that the service keeps for the person. */
export function Dicom() {
  const isLoading = useAppSelector(({ dicom }) => dicom.isLoading);
  const isEmptyContent = useAppSelector(({ dicom }) => dicom.isEmptyContent);
  // Nothing is known of this visit before its first answer.
  const [dicomList, setList] = useState<readonly DicomListRow[]>([]);
  const [outcome, setOutcome] = useState<'loading' | 'failed' | 'done'>('loading');
  const [image, setImage] = useState<{ name: string; source: ImageSource } | null>(null);

  const load = useRequest<typeof queryDicomListEpic>((answer) => {
    if (isFailure(answer)) return setOutcome('failed');
    setList(answer.payload);
    setOutcome('done');
  });
  useEffect(() => load(getDicomList()), [load]);

  const hasPicture = outcome === 'loading' ? isEmptyContent === true : dicomList.length === 0;
  return (
    <ScreenPage isLoading={isLoading}>
      {hasPicture ? (
        <EmptyState
          picture={images.bg_image_dicom_nodata}
          pictureStyle={sharedStyles.empty_square}
          hasFailed={outcome === 'failed'}
          text={outcome === 'loading' ? '' : I18n.t('dicom.noData')}
        />
      ) : (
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
