import { File } from 'expo-file-system';
import { launchCameraAsync, launchImageLibraryAsync, requestCameraPermissionsAsync } from 'expo-image-picker';
import type { PickedPhoto, PhotoSource } from './pickedPhoto';

/** Lets people take a photo or choose one, as small as it gets. Null when they change their mind. */
export async function pickPhoto(source: PhotoSource): Promise<PickedPhoto | null> {
  if (source === 'camera') await requestCameraPermissionsAsync();
  const pick = source === 'camera' ? launchCameraAsync : launchImageLibraryAsync;
  const { assets } = await pick({ mediaTypes: ['images'], quality: 0 });
  const uri = assets?.[0]?.uri;
  return uri ? { uri, file: new File(uri) } : null;
}
