// Tests run without a phone: what it gives is played by small stand-ins in memory.
jest.mock('../src/core/ports/RNOzvinFileSystem', () => {
  const texts = new Map<string, string>();
  return {
    RNOzvinFileSystem: {
      languages: '',
      getStringByKey: (key: string) =>
        texts.has(key) ? Promise.resolve(texts.get(key)) : Promise.reject(new Error(`No text under ${key}`)),
      setStringByKey: (key: string, text: string) => Promise.resolve(Boolean(texts.set(key, text))),
    },
  };
});
jest.mock('../src/core/ports/keyValueStore', () => {
  const entries = new Map<string, string>();
  return {
    keyValueStore: {
      getItem: (key: string) => Promise.resolve(entries.get(key) ?? null),
      setItem: (key: string, value: string) => Promise.resolve(void entries.set(key, value)),
    },
  };
});
jest.mock('../src/core/ports/device', () => ({
  getUniqueId: () => Promise.resolve('this-phone'),
  readDevice: () =>
    Promise.resolve({ osVersion: '15', platformId: 'this-phone', manufacturer: 'OZVIN', model: 'Test' }),
}));
jest.mock('../src/core/ports/push', () => ({
  PushNotification: { setBadgesCount: jest.fn(), decreaseBadgesCount: jest.fn() },
}));
jest.mock('../src/core/ports/dicomFolder', () => {
  const files = new Map<string, Uint8Array>();
  return {
    dicomFolder: {
      exists: () => Promise.resolve(files.size > 0),
      create: () => Promise.resolve(),
      delete: () => Promise.resolve(files.clear()),
      read: (name: string) => Promise.resolve(files.get(name) ?? null),
      write: (name: string, bytes: Uint8Array) => Promise.resolve(void files.set(name, bytes)),
      remove: (name: string) => Promise.resolve(void files.delete(name)),
      uriOf: (name: string) => `file:///dicoms/${name}`,
    },
  };
});
