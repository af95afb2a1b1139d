import { useState } from 'react';
import { type ImageSourcePropType, Linking } from 'react-native';
import { showAlert, tellFailure } from '../../components/dialogs/showAlert';
import { CameraRefused, type PhotoSource } from '../../core/ports/pickedPhoto';
import { pickPhoto } from '../../core/ports/photoPicker';
import { isFailure } from '../../core/store/Action';
import { useAppSelector } from '../../core/store/hooks';
import { useRequest } from '../../core/store/useRequest';
import { I18n } from '../../i18n/I18n';
import { deletePhoto, editPhoto } from './profileActions';
import type { deletePhotoEpic, editPhotoEpic } from './profileEpics';

/** The service takes less than a megabyte. */
const LIMIT = 1_048_576;

/** The person's photo, and how it is replaced or removed. One that was picked shows at once, until it is refused. */
export function usePhoto() {
  const [picked, setPicked] = useState<ImageSourcePropType | null>(null);
  const stored = useAppSelector(({ personProfile }) => personProfile.avatarSource);

  const send = useRequest<typeof editPhotoEpic | typeof deletePhotoEpic>((answer, hasLeft) => {
    setPicked(null);
    if (isFailure(answer)) tellFailure(answer, I18n.t('common.error_save'), hasLeft);
  });
  const ask = (title: string, content: string, onConfirm: () => void, onCancel?: () => void) =>
    showAlert({
      title,
      content,
      buttons: [
        { text: I18n.t('common.cancel'), onPress: onCancel },
        { text: I18n.t('common.confirm'), onPress: onConfirm },
      ],
    });

  const selectPhoto = async (source: PhotoSource) => {
    try {
      const photo = await pickPhoto(source);
      if (!photo) return;
      if (photo.file.size >= LIMIT) return showAlert({ content: I18n.t('warnMsg.limitPhotoSize') });
      setPicked({ uri: photo.uri });
      const form = new FormData();
      form.append('photo', photo.file, 'photo.jpg');
      form.append('title', 'avatar');
      ask(
        I18n.t('personalFile.confirmTitle'),
        I18n.t('personalFile.confirmMsg'),
        () => send(editPhoto(form)),
        () => setPicked(null),
      );
    } catch (error) {
      if (error instanceof CameraRefused) {
        return showAlert({
          content: I18n.t('warnMsg.cameraRefused'),
          buttons: [
            { text: I18n.t('common.cancel') },
            { text: I18n.t('warnMsg.toSettings'), onPress: () => void Linking.openSettings() },
          ],
        });
      }
      const reason = error instanceof Error ? error.message : String(error);
      showAlert({ content: I18n.t('warnMsg.imagePickerError') + reason });
    }
  };
  const remove = () =>
    ask(I18n.t('personalFile.deleteConfirmTitle'), I18n.t('personalFile.deleteConfirmMsg'), () => send(deletePhoto()));

  return { source: picked ?? stored, selectPhoto, remove };
}
