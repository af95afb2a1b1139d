import Storage from 'expo-sqlite/kv-store';

/** Small texts under keys, as they are. What must stay secret is encrypted before it comes here. */
export const keyValueStore = {
  getItem: (key: string): Promise<string | null> => Storage.getItem(key),
  setItem: (key: string, value: string): Promise<void> => Storage.setItem(key, value),
};
