import { Directory, File, Paths } from 'expo-file-system';

const folder = new Directory(Paths.cache, 'dicoms');
const fileOf = (name: string) => new File(folder, name);

/** Where downloaded images wait for their next showing. */
export const dicomFolder = {
  exists: () => Promise.resolve(folder.exists),
  create: async () => folder.create({ idempotent: true, intermediates: true }),
  delete: async () => {
    if (folder.exists) folder.delete();
  },
  read: async (name: string): Promise<Uint8Array | null> => {
    const file = fileOf(name);
    return file.exists ? file.bytes() : null;
  },
  /** A file bears its name only once it is whole. */
  write: async (name: string, bytes: Uint8Array) => {
    const file = fileOf(`${name}.part`);
    file.write(bytes);
    await file.move(fileOf(name), { overwrite: true });
  },
  remove: async (name: string) => {
    const file = fileOf(name);
    if (file.exists) file.delete();
  },
  uriOf: (name: string) => {
    const file = fileOf(name);
    return file.exists ? file.uri : null;
  },
};
