import { bytesToHex, randomBytes } from '@noble/hashes/utils.js';

const KEY = 'deviceId';

/** Browsers have no id of their own, so each keeps a random one: the stored login belongs to it. */
export function getUniqueId(): Promise<string> {
  const id = localStorage.getItem(KEY) ?? bytesToHex(randomBytes(16));
  localStorage.setItem(KEY, id);
  return Promise.resolve(id);
}

/** Browsers tell little of the device: "Android 14", "iPhone OS 17_2". */
export const readDevice = async () => {
  const { userAgent } = navigator;
  const [model = null] = /iPhone|iPad|Macintosh/.exec(userAgent) ?? [];
  return {
    osVersion: /(?:Android|OS|OS X|Windows NT) ([\d._]+)/.exec(userAgent)?.[1]?.replaceAll('_', '.') ?? null,
    platformId: await getUniqueId(),
    manufacturer: model && 'Apple',
    model,
  };
};
