import { File } from 'expo-file-system';
import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';
import { launchCameraAsync, launchImageLibraryAsync, requestCameraPermissionsAsync } from 'expo-image-picker';
import { CameraRefused, PHOTO_QUALITY, PHOTO_SIDE, type PhotoSource, type PickedPhoto } from './pickedPhoto';

/** Lets people take a photo or choose one, which becomes a small JPEG. Null when they change their mind. */
export async function pickPhoto(source: PhotoSource): Promise<PickedPhoto | null> {
  if (source === 'camera' && !(await requestCameraPermissionsAsync()).granted) throw new CameraRefused();
  const pick = source === 'camera' ? launchCameraAsync : launchImageLibraryAsync;
  const { assets } = await pick({ mediaTypes: ['images'] });
  const [chosen] = assets ?? [];
  if (!chosen) return null;
  const { uri, width, height } = chosen;
  const picture = ImageManipulator.manipulate(uri);
  if (Math.max(width, height) > PHOTO_SIDE) {
    picture.resize(width > height ? { width: PHOTO_SIDE } : { height: PHOTO_SIDE });
  }
  const small = await (await picture.renderAsync()).saveAsync({ format: SaveFormat.JPEG, compress: PHOTO_QUALITY });
  return { uri: small.uri, file: new File(small.uri) };
}
