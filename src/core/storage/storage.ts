import { appConfig } from '../appConfig';
import type { StorageEntry } from '../appConstants';
import { keyValueStore } from '../ports/keyValueStore';
import { decrypt, encrypt } from './cipher';

const nameOf = ({ key, id }: StorageEntry) => `${key}/${id}`;

// The last work on each entry, so that a read sees what was written before it.
const queues = new Map<string, Promise<unknown>>();
const inTurn = <Result>(name: string, work: () => Promise<Result>): Promise<Result> => {
  const turn = (queues.get(name) ?? Promise.resolve()).then(work, work);
  queues.set(name, turn);
  return turn;
};

const open = (stored: unknown): unknown => {
  if (typeof stored !== 'object' || stored === null || !('encryptedData' in stored)) return stored;
  try {
    return JSON.parse(decrypt(String(stored.encryptedData), appConfig.storagePassphrase));
  } catch (error) {
    console.warn('decryptedError:\n', error);
    return stored;
  }
};

/** Reads an entry of the encrypted store. Fails for one that was never written; a damaged one comes as it lies there. */
export const getParamsFromStorage = (entry: StorageEntry): Promise<unknown> =>
  inTurn(nameOf(entry), async () => {
    const text = await keyValueStore.getItem(nameOf(entry));
    if (text === null) throw new Error(`Not Found! Params: ${nameOf(entry)}`);
    return text ? open(JSON.parse(text)) : null;
  });

/** Encrypts and keeps a value. The promise may be ignored: it never fails, and says whether the value was stored. */
export const setParamsFromStorage = (entry: StorageEntry, value: unknown): Promise<boolean> => {
  const text = JSON.stringify({ encryptedData: encrypt(JSON.stringify(value), appConfig.storagePassphrase) });
  return inTurn(nameOf(entry), () => keyValueStore.setItem(nameOf(entry), text)).then(
    () => true,
    (error: unknown) => {
      console.error(`[setParamsFromStorage] ${nameOf(entry)} was not stored:`, error);
      return false;
    },
  );
};
