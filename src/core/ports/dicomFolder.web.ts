const STORE = 'images';

let opened: Promise<IDBDatabase> | undefined;

const open = () => {
  opened ??= new Promise<IDBDatabase>((resolve, reject) => {
    const request = indexedDB.open('dicoms', 1);
    request.onupgradeneeded = () => request.result.createObjectStore(STORE);
    request.onsuccess = () => resolve(request.result);
    request.onerror = () => reject(request.error ?? new Error('The image cache can not be opened'));
  }).catch((error: unknown) => {
    // The next one may have more luck.
    opened = undefined;
    throw error;
  });
  return opened;
};

async function run<Result>(mode: IDBTransactionMode, act: (store: IDBObjectStore) => IDBRequest<Result>) {
  const database = await open();
  return new Promise<Result>((resolve, reject) => {
    const transaction = database.transaction(STORE, mode);
    const request = act(transaction.objectStore(STORE));
    transaction.oncomplete = () => resolve(request.result);
    transaction.onabort = () => reject(transaction.error ?? new Error('The image cache refuses'));
  });
}

/** Where downloaded images wait for their next showing. Browsers have no folders: one that is empty doesn't exist. */
export const dicomFolder = {
  exists: async () => (await run('readonly', (store) => store.count())) > 0,
  create: () => Promise.resolve(),
  delete: () => run('readwrite', (store) => store.clear()),
  read: async (name: string) =>
    (await run('readonly', (store) => store.get(name) as IDBRequest<Uint8Array | undefined>)) ?? null,
  write: async (name: string, bytes: Uint8Array) => void (await run('readwrite', (store) => store.put(bytes, name))),
  remove: (name: string) => run('readwrite', (store) => store.delete(name)),
};
