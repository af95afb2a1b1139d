import * as Application from 'expo-application';
import * as ExpoDevice from 'expo-device';
import { Platform } from 'react-native';

/** The id that this installation keeps; the stored login belongs to it. */
export async function getUniqueId(): Promise<string> {
  const id = Platform.OS === 'ios' ? await Application.getIosIdForVendorAsync() : Application.getAndroidId();
  if (!id) throw new Error('The phone gives no device id');
  return id;
}

export const readDevice = async () => ({
  osVersion: ExpoDevice.osVersion,
  platformId: await getUniqueId(),
  manufacturer: ExpoDevice.manufacturer,
  model: ExpoDevice.modelName,
});
