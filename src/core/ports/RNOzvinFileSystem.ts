import { Directory, File, Paths } from 'expo-file-system';

const folder = new Directory(Paths.document, 'texts');
const fileOf = (key: string) => new File(folder, `${encodeURIComponent(key)}.b64`);

/** Small texts as files, the one store that can be read before the first drawing. */
export const RNOzvinFileSystem = {
  /** What lies under "languages", for the start of the app. */
  get languages() {
    const file = fileOf('languages');
    return file.exists ? file.textSync() : '';
  },
  getStringByKey: async (key: string) => fileOf(key).text(),
  setStringByKey: async (key: string, base64: string) => {
    folder.create({ idempotent: true, intermediates: true });
    fileOf(key).write(base64);
    return Promise.resolve(true);
  },
};
