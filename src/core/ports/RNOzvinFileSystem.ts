import { Directory, File, Paths } from 'expo-file-system';

const folder = new Directory(Paths.document, 'texts');
const fileOf = (key: string) => new File(folder, `${encodeURIComponent(key)}.b64`);

const readNow = (key: string) => (fileOf(key).exists ? fileOf(key).textSync() : '');

/** Small texts as files, the one store that can be read before the first drawing. */
export const RNOzvinFileSystem = {
  /** What lay under "languages" when the app started. */
  languages: readNow('languages'),
  getStringByKey: async (key: string) => fileOf(key).text(),
  setStringByKey: async (key: string, base64: string) => {
    folder.create({ idempotent: true, intermediates: true });
    fileOf(key).write(base64);
    return Promise.resolve(true);
  },
};
