import { bytesToHex, randomBytes } from '@noble/hashes/utils.js';
import * as ExpoDevice from 'expo-device';

const KEY = 'deviceId';

/** Browsers have no id of their own, so each keeps a random one: the stored login belongs to it. */
export function getUniqueId(): Promise<string> {
  const id = localStorage.getItem(KEY) ?? bytesToHex(randomBytes(16));
  localStorage.setItem(KEY, id);
  return Promise.resolve(id);
}

export const readDevice = async () => ({
  osVersion: ExpoDevice.osVersion,
  platformId: await getUniqueId(),
  manufacturer: ExpoDevice.manufacturer,
  model: ExpoDevice.modelName,
});
